/*
 * Styles for the seat figures on one line: a centred row, its small texts and a thin upright
 * separator.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SeatInfoWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
`;

export const SeatInfoItem = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const Separator = styled.View`
  width: 1px;
  height: 12px;
  background-color: ${colors.neutral[4]};
`;
