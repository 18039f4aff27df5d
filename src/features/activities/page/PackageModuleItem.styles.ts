import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Bottom = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const Price = styled.Text`
  flex: 1;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const PriceUp = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[7]};
`;

export const SoldOut = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
