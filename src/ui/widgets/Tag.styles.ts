import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

type Size = 'small' | 'medium' | 'large';

const PADDING = { small: spacing[1], medium: spacing[1], large: `${spacing[1]} ${spacing[2]}` };
const FONT_SIZE = { small: '12px', medium: '14px', large: '16px' };
const LINE_HEIGHT = { small: '16px', medium: '20px', large: '24px' };

export const Container = styled.View<{ $size: Size; $color: string; $borderColor: string }>`
  align-self: flex-start;
  align-items: center;
  justify-content: center;
  padding: ${({ $size }) => PADDING[$size]};
  border: 1px solid ${({ $borderColor }) => $borderColor};
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
`;

export const Text = styled.Text<{ $size: Size; $color: string }>`
  flex-shrink: 1;
  font-size: ${({ $size }) => FONT_SIZE[$size]};
  line-height: ${({ $size }) => LINE_HEIGHT[$size]};
  color: ${({ $color }) => $color};
`;
