import styled, { css } from 'styled-components/native';

import { colors } from '@/ui/tokens';

export type BadgeSize = 'small' | 'medium' | 'large';

type Size = { $size: BadgeSize };

const FONT_SIZE = { small: 12, medium: 14, large: 16 };
const LINE_HEIGHT = { small: 16, medium: 20, large: 24 };

const sized = css<Size>`
  font-size: ${({ $size }) => FONT_SIZE[$size]}px;
  line-height: ${({ $size }) => LINE_HEIGHT[$size]}px;
`;

export const Wrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ScoreBox = styled.View`
  padding: 0 4px;
  border-radius: 4px;
  background-color: ${colors.primary[5]};
`;

export const Score = styled.Text<Size>`
  ${sized}
  color: ${colors.neutral[0]};
`;

export const Scale = styled.Text<Size>`
  ${sized}
  margin-left: 2px;
  color: ${colors.neutral[6]};
`;

export const Level = styled.Text<Size>`
  ${sized}
  flex-shrink: 1;
  margin-left: 4px;
  color: ${colors.primary[5]};
`;

export const Count = styled.Text<Size>`
  ${sized}
  color: ${colors.primary[5]};
`;
