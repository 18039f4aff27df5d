import type { ViewProps } from 'react-native';

import { Content, Wrapper } from './Badge.styles';

type BadgeProps = ViewProps & {
  level?: 'primary' | 'danger';
  /** A count or a short text; the empty text gives a plain dot. */
  content: number | string;
};

/** What a badge says; null when it is not drawn at all. */
export function getBadgeText(content: number | string): string | null {
  if (content !== '' && Number(content) <= 0) return null;
  const text = String(content);
  return /^\d+$/.test(text) && Number(text) >= 100 ? '99+' : text;
}

export function Badge({ level = 'primary', content, ...rest }: BadgeProps) {
  const text = getBadgeText(content);
  if (text === null) return null;
  return (
    <Wrapper {...rest} $isDanger={level === 'danger'} $isDot={text === ''}>
      {text !== '' && <Content allowFontScaling={false}>{text}</Content>}
    </Wrapper>
  );
}
