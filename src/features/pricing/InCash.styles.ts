import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { basicTextStyle } from './blocks/amountRows.styles';
import { Title as PriceTitle } from './priceRows.styles';

export { TotalPrice, TotalPriceWrapper } from './priceRows.styles';

export const Title = styled(PriceTitle)`
  flex: 1;
`;

export const InCashBlock = styled.View<{ $isFromOrderDetail: boolean }>`
  padding: ${({ $isFromOrderDetail }) => ($isFromOrderDetail ? `0 0 ${spacing[4]}` : spacing[4])};
  background-color: ${({ $isFromOrderDetail }) => ($isFromOrderDetail ? 'transparent' : colors.warning[0])};
`;

export const InCashRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const InCashText = styled.Text`
  ${basicTextStyle}
  margin-top: ${spacing[1]};
  color: ${colors.neutral[6]};
`;
