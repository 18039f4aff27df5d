import { useLocale } from '@/core/locale';
import { toPlainMarks } from '@/core/utils';
import * as Check from '@/ui/form/checkPage.styles';
import { MultilineInputField } from '@/ui/form/MultilineInputField';
import { getSpecialRequestTitle } from '../checkoutFacts';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { CheckinInfoProps } from '../form/checkSteps';

export function SpecialRequestSection({ bnb, facts }: Pick<CheckinInfoProps, 'bnb' | 'facts'>) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value, error } = useCheckField('specialRequest');
  const languages = getSpecialRequestTitle(bnb.address?.country?.secName, facts.isTlLincoln);

  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('check.subtitle.add_special_request')}</Check.Title>
      <Check.SubTitle>{t('check.wording.special_request_description')}</Check.SubTitle>
      <Check.SpecialRequestTitleWrap>
        <Check.SpecialRequestTitle>
          {t(facts.isGroup || facts.isCruise ? 'check_block_form_title_special_request' : languages)}
        </Check.SpecialRequestTitle>
      </Check.SpecialRequestTitleWrap>
      <MultilineInputField
        testID="check-special-request"
        fieldName="specialRequest"
        // The box keeps the text as typed; the form needs no blanks around it.
        defaultValue={value}
        placeholder={t('check.form_wording.please_enter_special_request')}
        showErrorMessage={!!error}
        errorMessage={error}
        onChangeText={(text) =>
          form.setFieldValue('specialRequest', (facts.isTlLincoln ? toPlainMarks(text) : text).trim())
        }
        onBlur={() => form.setFieldTouched('specialRequest')}
      />
    </Check.Section>
  );
}
