import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const StatusBarStrip = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
  background-color: #1ea1d6;
`;

export const Bar = styled.View`
  height: 56px;
  padding: ${spacing[4]} 0 0 ${spacing[4]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
  elevation: 2;
`;

export const Logo = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 104px;
  height: 24px;
`;
