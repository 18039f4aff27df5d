/*
 * Shows a notice that starts folded to a few lines and unfolds or folds again with a press. One
 * translated text is cut at its link marker, so that a pressable link can sit inside the sentence.
 * The fold state lives in the component, so a new mount starts folded.
 */
import { useState } from 'react';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { openExternal } from '@/platform/openExternal';
import { Description, ShowMoreButton, ShowMoreText, StyledLink, Title, Wrapper } from './THSROrderNotification.styles';

const SHOWN_LINES = 4;
const LINK = '{link}';

/** What to know before buying a stay with rail tickets. */
export function THSROrderNotification() {
  const { t } = useLocale();
  const [isCollapsed, setIsCollapsed] = useState(true);
  // The marker itself is dropped: "a {link} b" gives "a " and " b". In a text without a marker
  // `after` is undefined and the link stands at the end.
  const [before, after] = t('pre.check_THSR.holiday.reminder.des').split(LINK);

  return (
    <Wrapper testID="thsr-notification">
      <Title>{t('pre.check_THSR.important.note')}</Title>
      <Description numberOfLines={isCollapsed ? SHOWN_LINES : undefined}>
        {before}
        <StyledLink
          testID="thsr-notification-link"
          role="link"
          onPress={() => void openExternal(envConfig.THSR_NOTIFICATION_FAQ_LINK)}
        >
          {t('pre.check_THSR.holiday.reminder.link')}
        </StyledLink>
        {after}
      </Description>
      <ShowMoreButton testID="thsr-notification-more" role="button" onPress={() => setIsCollapsed(!isCollapsed)}>
        <ShowMoreText>{t(isCollapsed ? 'btn_show_more' : 'action_collapse')}</ShowMoreText>
      </ShowMoreButton>
    </Wrapper>
  );
}
