import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SoldOutBox = styled.View<{ $isBelowDates: boolean }>`
  margin-top: ${({ $isBelowDates }) => ($isBelowDates ? spacing[4] : 0)};
  padding: ${spacing[4]};
  border-radius: 4px;
  background-color: ${colors.neutral[2]};
`;

export const SoldOutText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;
