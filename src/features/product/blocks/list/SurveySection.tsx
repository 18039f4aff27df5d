import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { SurveyAnswers } from '../../SurveyAnswers';
import { Box, Title } from './SurveySection.styles';

/** A row between results that asks whether the page is any good. Only the Chinese app has a survey. */
export function SurveySection({ bnbTypeId }: { bnbTypeId: number }) {
  const { t, locale } = useLocale();
  if (locale !== LOCALE_ZH_TW) return null;
  return (
    <Box testID="survey-row">
      <Title>{t('common.user_research.list_property_title')}</Title>
      <SurveyAnswers bnbTypeId={bnbTypeId} />
    </Box>
  );
}
