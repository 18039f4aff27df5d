import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const FactText = styled.Text`
  padding: 2px 8px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const Value = styled.Text<{ $color?: string }>`
  ${({ $color }) => $color !== undefined && `color: ${$color};`}
`;

export const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 8px;
  padding: 16px 8px 32px;
`;

export const TestButton = styled.Pressable`
  padding: 8px 12px;
  border: 1px solid #1ea1d6;
  border-radius: 4px;
`;

export const TestButtonText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: #1ea1d6;
`;
