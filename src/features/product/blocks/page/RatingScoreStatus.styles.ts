/*
 * Styles for a score in a filled box, with its scale, word and review count in a row after it.
 */
import styled, { css } from 'styled-components/native';

import { colors } from '@/ui/tokens';

type Size = { $isBig: boolean };

/**
 * Shared so that score, scale and level keep one height: 16 px text on 24 px lines when big,
 * otherwise 12 on 16.
 */
const sized = css<Size>`
  font-size: ${({ $isBig }) => ($isBig ? 16 : 12)}px;
  line-height: ${({ $isBig }) => ($isBig ? 24 : 16)}px;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ScoreBox = styled.View`
  padding: 0 4px;
  border-radius: 4px;
  background-color: #1ea1d6;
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
  margin-left: 4px;
  color: #1ea1d6;
`;

export const Count = styled.Text`
  margin-left: 4px;
  font-size: 12px;
  line-height: 16px;
  color: #1ea1d6;
`;
