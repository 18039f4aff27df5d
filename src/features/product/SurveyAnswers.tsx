/*
 * Asks whether the guest is satisfied and logs the answer. A no opens a survey chosen by the
 * product type, a yes shows a notice in the app, and both then call `onAnswer`, through which the
 * parent learns that a button was pressed.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { openUrl } from '@/data/links';
import { Button } from '@/ui/widgets/Button';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { Answers } from './SurveyAnswers.styles';
import { surveyKeyHandler } from './surveyKeyHandler';

type SurveyAnswersProps = { bnbTypeId: number; onAnswer?: () => void };

export function SurveyAnswers({ bnbTypeId, onAnswer }: SurveyAnswersProps) {
  const { t } = useLocale();

  function complain() {
    ZuRivivere.logEvent('list_surveylink_notsatisfied');
    // Opening the link is not awaited: a failure is swallowed, and `onAnswer` runs whether or not
    // the survey opens.
    openUrl(surveyKeyHandler(bnbTypeId)).catch(() => undefined);
    onAnswer?.();
  }

  function praise() {
    ZuRivivere.logEvent('list_surveylink_satisfied');
    FlashNoticeWithButton.show({
      title: t('common.user_research.view_received.notice'),
      onRemove: () => undefined,
    });
    onAnswer?.();
  }

  return (
    <Answers>
      <Button type="outline" size="small" level="secondary" testID="survey-no" onPress={complain}>
        {t('common.user_research.satisfy_no')}
      </Button>
      <Button type="outline" size="small" level="secondary" testID="survey-yes" onPress={praise}>
        {t('common.user_research.satisfy_yes')}
      </Button>
    </Answers>
  );
}
