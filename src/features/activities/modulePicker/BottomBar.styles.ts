import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Bar = styled.View<{ $bottom: number }>`
  padding-bottom: ${({ $bottom }) => $bottom}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Deposit = styled.Text`
  padding: ${spacing[2]} ${spacing[4]} 0;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const DepositAmount = styled.Text`
  color: ${colors.primary[5]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[4]};
  padding: ${spacing[2]} ${spacing[4]};
`;

export const BottomText = styled.Text`
  flex: 1;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.primary[5]};
`;

export const BottomDisabledText = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
