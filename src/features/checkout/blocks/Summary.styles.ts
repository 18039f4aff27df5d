import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SummaryWrap = styled.View`
  margin-bottom: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const PriceRow = styled.View<{ $inCash?: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[2]};
  padding: ${spacing[3]} ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${({ $inCash }) => ($inCash ? colors.warning[0] : colors.primary[0])};
`;

export const PriceWrap = styled.View`
  flex: 1;
`;

export const Row = styled.View<{ $marginTop?: number }>`
  flex-direction: row;
  flex-wrap: wrap;
  margin-top: ${({ $marginTop = 0 }) => $marginTop}px;
`;

export const PriceCaption = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const PriceTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const InCashSection = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const TaxWrapper = styled.View`
  margin-top: ${spacing[1]};
`;
