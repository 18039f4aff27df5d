/*
 * A padded box for grey text, and a colour for the parts of it that stand out.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const PriceRangeWrap = styled.View`
  width: 100%;
  padding: 0 0 8px 8px;
`;

export const PriceRange = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const PriceHighLight = styled.Text`
  color: ${colors.primary[5]};
`;
