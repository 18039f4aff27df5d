/*
 * Styles for a numbered list of instructions and the line above it; the fixed width of the numbers
 * makes the texts start at the same edge.
 */
import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]} 0;
  background-color: ${colors.neutral[3]};
`;

export const Line = styled.View`
  flex-direction: row;
`;

const lineText = css`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const LineNumber = styled.Text`
  ${lineText}
  width: 16px;
`;

export const LineText = styled.Text`
  ${lineText}
  flex: 1;
`;
