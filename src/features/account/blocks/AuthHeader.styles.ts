import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Tabs = styled.View`
  flex-direction: row;
  background-color: ${colors.neutral[0]};
`;

// The thinner border of the other tab gets one more pixel of space, so that both are equally high.
export const Tab = styled.Pressable<{ $isSelected: boolean }>`
  flex: 1;
  align-items: center;
  padding-top: 16px;
  padding-bottom: ${({ $isSelected }) => ($isSelected ? 14 : 15)}px;
  border-bottom-width: ${({ $isSelected }) => ($isSelected ? 2 : 1)}px;
  border-bottom-color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[3])};
`;

export const Label = styled.Text<{ $isSelected: boolean }>`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[7])};
`;
