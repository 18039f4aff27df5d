import styled from 'styled-components/native';

import { MemberPriceTag } from '@/features/product/blocks/list/MemberPriceTag';
import { colors, spacing } from '@/ui/tokens';

export const Card = styled.View<{ $isFirst: boolean }>`
  margin-top: ${({ $isFirst }) => ($isFirst ? spacing[4] : '0px')};
  margin-bottom: ${spacing[3]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
  overflow: hidden;
`;

export const BestChoice = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[1]} ${spacing[3]};
  background-color: ${colors.success[0]};
`;

export const BestChoiceText = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.success[6]};
`;

export const Body = styled.View`
  padding: ${spacing[3]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Lines = styled.View`
  gap: ${spacing[1]};
`;

export const Line = styled.View`
  flex-direction: row;
  align-items: flex-start;
`;

/** Keeps an icon in the middle of the first line beside it. */
export const LineIcon = styled.View`
  justify-content: center;
  height: 24px;
`;

export const Label = styled.Text`
  flex-shrink: 1;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const FoodText = styled(Label)`
  color: ${colors.success[6]};
`;

export const DangerText = styled(Label)`
  color: ${colors.danger[5]};
`;

export const Footer = styled.View`
  padding: ${spacing[3]};
  background-color: ${colors.primary[0]};
`;

export const Centre = styled.View`
  align-items: center;
`;

export const PriceRow = styled.View`
  flex-direction: row;
`;

export const PriceSide = styled.View`
  flex: 1;
  justify-content: flex-end;
  padding-right: ${spacing[2]};
`;

export const ActionSide = styled.View`
  align-items: flex-end;
  justify-content: flex-end;
`;

export const UrgencyText = styled.Text`
  margin-bottom: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  text-align: right;
  color: ${colors.danger[5]};
`;

export const CleanFeeText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const FooterMemberTag = styled(MemberPriceTag)`
  margin-top: ${spacing[2]};
`;

export const UnavailableReason = styled.Text`
  margin-top: 8px;
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.danger[5]};
`;

/** For the text links among the labels. */
export const LINK_STYLE = { fontSize: 16, textDecorationLine: 'underline' } as const;
