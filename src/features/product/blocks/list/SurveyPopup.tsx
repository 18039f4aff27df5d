import { useLocale } from '@/core/locale';
import { Announcement } from '@/ui/widgets/Announcement';
import { SurveyAnswers } from '../../SurveyAnswers';
import { AnswersBox, Float } from './SurveyPopup.styles';

type SurveyPopupProps = { bnbTypeId: number; onClose: () => void };

/** The survey's question over a list. The list shows it once a launch, in Chinese only. */
export function SurveyPopup({ bnbTypeId, onClose }: SurveyPopupProps) {
  const { t } = useLocale();
  return (
    <Float testID="survey-popup">
      <Announcement type="info" title={t('common.user_research.list_property_title')} enableClose onClose={onClose}>
        <AnswersBox>
          <SurveyAnswers bnbTypeId={bnbTypeId} onAnswer={onClose} />
        </AnswersBox>
      </Announcement>
    </Float>
  );
}
