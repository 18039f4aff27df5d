import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** Below the page's content, which ends above it. */
export const Bar = styled.View<{ $bottom: number }>`
  padding-bottom: ${({ $bottom }) => $bottom + 8}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[4]};
  padding: ${spacing[2]} ${spacing[4]} 0;
`;

export const Prices = styled.View`
  flex: 1;
`;

export const Price = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const SmallText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[7]};
`;

export const Accent = styled.Text`
  color: ${colors.primary[5]};
`;
