import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { InfoRow, InfoText, InfoTitle, Title } from './upselling.styles';

export { TotalPrice as FinalAmount } from '../priceRows.styles';
export { Divider, Title } from './upselling.styles';

export const Content = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Header = styled.View`
  flex-direction: row;
  align-items: flex-end;
  justify-content: space-between;
  padding: ${spacing[4]} 0 ${spacing[2]} ${spacing[4]};
`;

export const PriceDetailsBlock = styled.View``;

export const OriginPriceRow = InfoRow;
export const OriginPriceTitle = InfoTitle;

export const OriginPrice = styled(InfoText)`
  margin-left: ${spacing[4]};
`;

export const DiscountPrice = styled(InfoTitle)<{ $paddingRight?: number }>`
  padding-right: ${({ $paddingRight = 0 }) => $paddingRight}px;
  color: ${colors.success[5]};
`;

export const DiscountValue = styled(OriginPrice)`
  color: ${colors.success[5]};
`;

export const FinalAmountBlock = styled(InfoRow)`
  align-items: center;
  background-color: ${colors.primary[0]};
`;

export const FinalAmountText = styled(Title)`
  flex: 1;
`;
