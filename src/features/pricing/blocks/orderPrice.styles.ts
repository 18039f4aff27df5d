import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { basicTextStyle, FlexItem } from './amountRows.styles';

// The money of a booked order: what it cost and what comes back.

export const Title = styled(FlexItem)`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubMoreTitle = styled.Text`
  ${basicTextStyle}
  padding-bottom: ${spacing[2]};
  color: ${colors.success[5]};
`;

/** A link inside a sentence. */
export const SubTitleId = styled.Text.attrs({ role: 'link' })`
  ${basicTextStyle}
  font-weight: 500;
  text-decoration: underline;
  color: ${colors.primary[5]};
`;

export const DetailTitle = styled.Text`
  ${basicTextStyle}
  font-weight: 500;
  color: ${colors.primary[5]};
`;

export const CollapseButton = styled.Pressable.attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  padding: ${spacing[2]} 0;
`;

export const Item = styled(FlexItem)`
  color: ${colors.neutral[6]};
`;

export const Value = styled.Text`
  ${basicTextStyle}
  margin-left: ${spacing[4]};
  color: ${colors.primary[9]};
`;

export const DiscountItem = styled(Item)<{ $paddingRight?: number }>`
  padding-right: ${({ $paddingRight = 0 }) => $paddingRight}px;
  color: ${colors.success[5]};
`;

export const DiscountValue = styled(Value)`
  color: ${colors.success[5]};
`;

export const TotalPrice = styled.Text<{ $lineHeight: 28 | 24 }>`
  margin-left: ${spacing[4]};
  font-size: 20px;
  font-weight: 700;
  line-height: ${({ $lineHeight }) => $lineHeight}px;
  color: ${colors.primary[9]};
`;

export const SubTotalPrice = styled.Text<{ $isHalcyra?: boolean }>`
  margin-left: ${spacing[4]};
  font-size: ${({ $isHalcyra }) => ($isHalcyra ? 20 : 16)}px;
  font-weight: 700;
  line-height: 24px;
  color: ${colors.primary[9]};
`;

const GreyIcon = styled(Icon).attrs({ size: 24, gapWidth: 0, color: colors.neutral[6] })``;

export const ATMIcon = styled(GreyIcon).attrs({ type: 'facility', name: 'ATM' })``;

export const CreditCardIcon = styled(GreyIcon).attrs({ name: 'credit-card-front' })``;

/** A list that is closed. */
export const ArrowRightIcon = styled(Icon).attrs({ name: 'chevron-right', size: 16, color: colors.primary[5] })``;

/** A list that is open. */
export const ArrowUpIcon = styled(Icon).attrs({ name: 'chevron-up', size: 16, color: colors.primary[5] })``;

export const TaxTotalPriceWrapper = styled.View`
  flex: 1;
  align-items: flex-end;
`;

export const TaxRow = styled.View`
  flex-direction: row;
  width: 100%;
  justify-content: space-between;
`;

export const TaxWrapper = styled.View`
  margin-top: ${spacing[1]};
`;

export const InCashDescWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding-bottom: ${spacing[4]};
`;

export const InCashDesc = styled.Text`
  ${basicTextStyle}
  flex: 1;
  color: ${colors.neutral[6]};
`;

export const StyledIcon = GreyIcon;
