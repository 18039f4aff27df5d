/*
 * Asks one question with two answers, laid out as a section or as a popup. Each answer logs its
 * own event; "no" then opens the form, while "yes" shows a thank-you notice. Both end by calling
 * onPopupClose, if there is one.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { openUrl } from '@/data/links';
import { Announcement } from '@/ui/widgets/Announcement';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import {
  NavToSurveyButton,
  PopupButtonGroup,
  PopupWrap,
  SectionButtonGroup,
  SectionTitle,
  SectionWrap,
} from './Survey.styles';

const CLICK_NOT_CLEAR_EVENT = 'view_surveylink_notclear';
const CLICK_CLEAN_EVENT = 'view_surveylink_clear';

type SurveyProps = {
  type: 'section' | 'popup';
  /** The form for those who have something to say. */
  link: string;
  /**
   * Goes along with the logged events only; guests don't see it.
   */
  bnbTypeName: string;
  /** Called after an answer too. */
  onPopupClose?: () => void;
};

/** Asks whether a product's page is clear enough. */
export function Survey({ type, link, bnbTypeName, onPopupClose }: SurveyProps) {
  const { t } = useLocale();
  const question = t('common.user_research.view_property_title');

  function complain() {
    ZuRivivere.logEvent(CLICK_NOT_CLEAR_EVENT, { bnb_type: bnbTypeName });
    // Not awaited, so the popup closes at once. The empty catch keeps a link that fails to open
    // from becoming an unhandled rejection.
    openUrl(link).catch(() => undefined);
    onPopupClose?.();
  }

  function praise() {
    ZuRivivere.logEvent(CLICK_CLEAN_EVENT, { bnb_type: bnbTypeName });
    FlashNoticeWithButton.show({
      title: t('common.user_research.view_received.notice'),
      onRemove: () => undefined,
    });
    onPopupClose?.();
  }

  // Built once for both layouts; the type within the test ids tells the buttons of a section from
  // those of a popup.
  const answers = (
    <>
      <NavToSurveyButton testID={`survey-${type}-no`} onPress={complain}>
        {t('common.user_research.clear_no')}
      </NavToSurveyButton>
      <NavToSurveyButton testID={`survey-${type}-yes`} onPress={praise}>
        {t('common.user_research.clear_yes')}
      </NavToSurveyButton>
    </>
  );

  if (type === 'section') {
    return (
      <SectionWrap testID="survey-section">
        <SectionTitle>{question}</SectionTitle>
        <SectionButtonGroup>{answers}</SectionButtonGroup>
      </SectionWrap>
    );
  }
  if (type !== 'popup') return null;
  // Closing the announcement itself calls onPopupClose directly, so no event is logged without an
  // answer.
  return (
    <PopupWrap testID="survey-popup">
      <Announcement type="info" title={question} enableClose onClose={onPopupClose}>
        <PopupButtonGroup>{answers}</PopupButtonGroup>
      </Announcement>
    </PopupWrap>
  );
}
