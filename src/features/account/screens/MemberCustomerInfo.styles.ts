import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const listStyle = { padding: 16 } as const;

export const Gap = styled.View`
  height: ${spacing[4]};
`;

export const Card = styled.Pressable`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
`;

export const Name = styled.Text`
  flex: 1;
  margin-left: ${spacing[3]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const Footer = styled.View`
  padding: ${spacing[4]} 0;
`;

export const EmptyFooter = styled.View`
  padding: 0 ${spacing[4]};
`;
