import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Band = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[1]} ${spacing[4]};
  background-color: ${colors.primary[0]};
`;

export const Text = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  font-variant: tabular-nums;
  color: ${colors.neutral[8]};
`;

export const Accent = styled.Text`
  font-weight: 700;
  color: ${colors.success[5]};
`;

export const CopyButton = styled.Pressable`
  padding: ${spacing[2]} 0 ${spacing[2]} ${spacing[4]};
`;

export const CopyText = styled.Text<{ $isPressed: boolean }>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${({ $isPressed }) => ($isPressed ? colors.primary[7] : colors.primary[5])};
`;
