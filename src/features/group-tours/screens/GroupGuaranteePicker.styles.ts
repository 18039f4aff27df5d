import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SectionTitle = styled.Text`
  padding: ${spacing[4]} ${spacing[4]} 0;
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Footer = styled.View<{ $bottomInset: number }>`
  flex-direction: row;
  justify-content: flex-end;
  padding: ${spacing[3]} ${spacing[4]};
  margin-bottom: ${({ $bottomInset }) => $bottomInset}px;
`;
