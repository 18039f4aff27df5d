/*
 * Styles for rows that hold texts and something beside them. `Texts` takes up the free width, so a
 * long label wraps instead of pushing its neighbour out of the row.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Rows = styled.View`
  gap: ${spacing[4]};
  padding-top: ${spacing[6]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[4]};
`;

export const Texts = styled.View`
  flex: 1;
`;

export const Label = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Price = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
