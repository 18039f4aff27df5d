import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View``;

export const row = { gap: 8, paddingHorizontal: 16 };

export const FloatButton = styled.Pressable.attrs({ role: 'button' })<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: -${spacing[1]};
  ${({ $side }) => $side}: ${spacing[2]};
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
  border-radius: 24px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 2px 6px rgba(0, 0, 0, 0.24);
`;
