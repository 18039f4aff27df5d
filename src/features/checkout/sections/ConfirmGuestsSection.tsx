import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { Checkbox } from '@/ui/form/Checkbox';
import * as Check from '@/ui/form/checkPage.styles';
import { Announcement } from '@/ui/widgets/Announcement';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';

/** What was said of an activity's travellers can't be changed after the booking, so the guest reads it once more. */
export function ConfirmGuestsSection({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  return (
    <>
      <Check.Section>
        <Announcement
          title={t('check_block_guest_info_confirm_title')}
          desc={t('check_block_guest_info_confirm_content')}
        />
      </Check.Section>
      <Check.Section>
        {children}
        <ConsumerInfoCheckbox />
      </Check.Section>
    </>
  );
}

function ConsumerInfoCheckbox() {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value = false, error } = useCheckField('isConsumerInfoChecked');
  return (
    <Check.Wrapper>
      <Check.CheckboxWrapper>
        <Checkbox
          testID="check-consumer-info"
          fieldName="isConsumerInfoChecked"
          title={t('check_block_guest_info_confirm_check_box')}
          defaultValue={value}
          isError={!!error}
          paddingVertical="0"
          paddingHorizon="0"
          onChange={(isChecked) => form.setFieldValue('isConsumerInfoChecked', isChecked)}
        />
      </Check.CheckboxWrapper>
      {!!error && (
        <Check.InputFieldsErrorMessage>
          <Check.ErrorIcon />
          <Check.ErrorText>{error}</Check.ErrorText>
        </Check.InputFieldsErrorMessage>
      )}
    </Check.Wrapper>
  );
}
