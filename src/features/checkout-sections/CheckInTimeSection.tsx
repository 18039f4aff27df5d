import { useLocale } from '@/core/locale';
import { useCheckField, useCheckForm } from '@/features/checkout/blocks/CheckFormContext';
import { genCheckInTimeOption } from '@/features/checkout/blocks/checkInTimes';
import * as Check from '@/features/checkout/blocks/checkPage.styles';
import type { CheckProduct } from '@/features/checkout/blocks/checkSteps';
import { SelectorPicker } from '@/ui/form/SelectorPicker';

export function CheckInTimeSection({ bnb, isShortStay }: { bnb: CheckProduct; isShortStay: boolean }) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value, error } = useCheckField('checkInTime');

  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('check.subtitle.checkin_time')}</Check.Title>
      <Check.SubTitle>{t('check.droplist_wording.checkin_earlier')}</Check.SubTitle>
      <SelectorPicker
        testID="check-in-time"
        fieldName="checkInTime"
        options={genCheckInTimeOption(bnb.checkInInfo)}
        value={value}
        showErrorMessage={!!error}
        errorMessage={error}
        onChange={(time) => form.setFieldValue('checkInTime', time)}
      />
      {isShortStay && !error && (
        <Check.InputFieldsWarningMessage>
          <Check.WarningIcon />
          <Check.WarningText>{t('check.wording.hourly_rental_reminder')}</Check.WarningText>
        </Check.InputFieldsWarningMessage>
      )}
    </Check.Section>
  );
}
