import type { ReactNode } from 'react';

import { Container, Content, Text } from './Tag.styles';
import { getTagColors, type TagColorProps } from './tagColors';

export type TagProps = TagColorProps & {
  size?: 'small' | 'medium' | 'large';
  icon?: ReactNode;
  children?: ReactNode;
};

export function Tag({ size = 'medium', icon, children, ...colorProps }: TagProps) {
  const { background, border, text } = getTagColors(colorProps);
  return (
    <Container $size={size} $color={background} $borderColor={border}>
      <Content>
        {icon}
        <Text $size={size} $color={text}>
          {children}
        </Text>
      </Content>
    </Container>
  );
}
