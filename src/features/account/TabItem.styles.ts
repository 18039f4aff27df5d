import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Item = styled.Pressable`
  flex: 1;
  align-items: center;
`;

export const Glyph = styled.View``;

export const badgeStyle = { position: 'absolute', top: -8, right: -8 } as const;

export const Label = styled.Text<{ $isPressed: boolean }>`
  margin-top: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: center;
  color: ${({ $isPressed }) => ($isPressed ? colors.primary[7] : colors.neutral[8])};
`;
