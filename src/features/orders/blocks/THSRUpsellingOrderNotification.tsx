import { useState } from 'react';

import { useLocale } from '@/core/locale';
import {
  Description,
  ShowMoreButton,
  ShowMoreText,
  SubTitle,
  Title,
  Wrapper,
} from '@/features/rail-tickets/blocks/THSROrderNotification.styles';
import { ExpandedNotificationDetails } from './ExpandedNotificationDetails';
import { TextBlockWithEmptyLine } from './TextBlockWithEmptyLine';

const SHOWN_LINES = 7;

type THSRUpsellingOrderNotificationProps = {
  isShowMoreButton?: boolean;
  /** Begins with the first lines alone. */
  isHideTextValue?: boolean;
};

/** What to know before adding rail tickets to an order. */
export function THSRUpsellingOrderNotification({
  isShowMoreButton = true,
  isHideTextValue = true,
}: THSRUpsellingOrderNotificationProps) {
  const { t } = useLocale();
  const [isCollapsed, setIsCollapsed] = useState(isHideTextValue);
  const [givenValue, setGivenValue] = useState(isHideTextValue);
  if (isHideTextValue !== givenValue) {
    setGivenValue(isHideTextValue);
    setIsCollapsed(isHideTextValue);
  }

  return (
    <Wrapper testID="thsr-upselling-notes">
      <Title>{t('pre-check_add_on_important_note')}</Title>
      <Description numberOfLines={isCollapsed ? SHOWN_LINES : undefined}>
        <SubTitle>{t('view_block_thsr_upselling_tag_text3_title')}</SubTitle>
        <TextBlockWithEmptyLine disabledBottomEmptyLine>
          {`${t('view_block_thsr_upselling_tag_text3_des')}\n${t('view_block_thsr_upselling_tag_text3_des_note').trim()}`}
        </TextBlockWithEmptyLine>
      </Description>
      {!isCollapsed && <ExpandedNotificationDetails />}
      {!!isShowMoreButton && (
        <ShowMoreButton testID="thsr-upselling-notes-more" role="button" onPress={() => setIsCollapsed(!isCollapsed)}>
          <ShowMoreText>{t(isCollapsed ? 'btn_show_more' : 'action_collapse')}</ShowMoreText>
        </ShowMoreButton>
      )}
    </Wrapper>
  );
}
