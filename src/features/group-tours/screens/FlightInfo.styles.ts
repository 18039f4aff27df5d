import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Screen = styled.View`
  flex: 1;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Footer = styled.View<{ $bottomSpace: number }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding-top: ${spacing[4]};
  padding-bottom: ${({ $bottomSpace }) => $bottomSpace}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const Notice = styled.Text`
  flex-shrink: 1;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;
