/*
 * Asks for the guide's language with radio buttons and keeps the chosen ID in the form under
 * tourGuideLanguage.languageId. The choices are the supplier's option IDs; the form gives back the
 * selected value and the error to show.
 */
import { useLocale } from '@/core/locale';
import type { CheckCustomerField } from '@/data/http';
import { TOUR_LANGUAGE_ITEMS } from '@/data/rules/customerFields';
import * as Check from '@/ui/form/checkPage.styles';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import { DescribedTitle } from './DescribedTitle';

type TourGuideLanguageProps = { tourGuideField?: CheckCustomerField<number | string> | null };

/** The language in which the guide is to speak. */
export function TourGuideLanguage({ tourGuideField }: TourGuideLanguageProps) {
  const { t, tServer } = useLocale();
  const form = useCheckForm();
  const { value, error } = useCheckField('tourGuideLanguage.languageId');
  // Without a field or options the list is empty, so the titles stay but there is nothing to
  // choose. Each ID is looked up in TOUR_LANGUAGE_ITEMS for its title, while the ID itself is what
  // gets stored.
  const languages = tourGuideField?.options ?? [];
  return (
    <>
      <DescribedTitle title={t('check_block_guest_info_guide_language')} description={tourGuideField?.desc} />
      <Check.RadioButtonGroupTitle>{t('check_block_guest_info_guide_language')}</Check.RadioButtonGroupTitle>
      <ErrorMessage isShow={error}>{error}</ErrorMessage>
      <Check.CheckboxWrap>
        <RadioButtonGroup
          testIDPrefix="check-guide-language"
          fieldName="tourGuideLanguage.languageId"
          selectedValue={value}
          radioButtons={languages.map((id) => ({ title: tServer(TOUR_LANGUAGE_ITEMS[id]), value: id }))}
          onChange={(id) => form.setFieldValue('tourGuideLanguage.languageId', id)}
        />
      </Check.CheckboxWrap>
    </>
  );
}
