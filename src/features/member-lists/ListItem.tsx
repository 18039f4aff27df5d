/*
 * Lays out one notice's title, text and day, with a dot before the title until it is read.
 */
import { getUtcFormatTime } from '@/core/time';
import type { MemberNotification } from '@/data/http';
import { Day, Description, Dot, Title, TitleLine, Wrapper } from './ListItem.styles';

/**
 * Taken from `MemberNotification`, so a changed field type there reaches this component too.
 */
type ListItemProps = Pick<MemberNotification, 'isRead' | 'title' | 'body' | 'timestamp'>;

/** What a notice says. */
export function ListItem({ isRead, title, body, timestamp }: ListItemProps) {
  return (
    <Wrapper>
      <TitleLine>
        {!isRead && <Dot testID="unread-dot" />}
        <Title>{title}</Title>
      </TitleLine>
      <Description>{body}</Description>
      <Day>{getUtcFormatTime(timestamp, undefined, 'YYYY/MM/DD')}</Day>
    </Wrapper>
  );
}
