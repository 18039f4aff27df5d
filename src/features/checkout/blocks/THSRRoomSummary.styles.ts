import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';

export const SummaryWrapper = styled.View`
  margin-bottom: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const ButtonWrapper = styled.View<{ $hasFinalPrice?: boolean }>`
  ${({ $hasFinalPrice }) => ($hasFinalPrice ? `flex-direction: row; align-items: center; gap: ${spacing[4]};` : '')}
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.primary[0]};
`;

export const FinalPrice = styled.Text`
  flex: 1;
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const StyledButton = styled(Button).attrs({ isFluid: true })``;
