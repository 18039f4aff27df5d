import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Footer = styled.View<{ $bottomInset: number }>`
  flex-direction: row;
  justify-content: flex-end;
  gap: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} ${({ $bottomInset }) => 16 + $bottomInset}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
  box-shadow: 0 -2px 8px rgba(0, 0, 0, 0.08);
`;

export const closeButton = { width: 72, paddingHorizontal: 0 };

export const footerButton = { width: 136, paddingHorizontal: 0 };
