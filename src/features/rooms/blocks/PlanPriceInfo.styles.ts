import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isAtStart: boolean; $isAtBottom: boolean }>`
  align-items: ${({ $isAtStart }) => ($isAtStart ? 'flex-start' : 'flex-end')};
  justify-content: ${({ $isAtBottom }) => ($isAtBottom ? 'flex-end' : 'flex-start')};
`;

export const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: ${spacing[1]};
`;

export const PriceRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
`;

export const DiscountTag = styled.View`
  padding: ${spacing[0.5]} ${spacing[1.5]};
  border-radius: 4px;
  background-color: ${colors.danger[5]};
`;

export const DiscountText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;

export const ListPrice = styled.Text<{ $isFromActivity: boolean }>`
  margin-top: ${({ $isFromActivity }) => ($isFromActivity ? spacing[2] : spacing[0.5])};
  font-size: 12px;
  line-height: 16px;
  text-decoration-line: line-through;
  color: ${colors.neutral[6]};
`;

export const Price = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const SmallText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[8]};
`;

export const UnitText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
