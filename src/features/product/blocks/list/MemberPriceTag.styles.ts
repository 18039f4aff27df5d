import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const TagWrap = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 3px;
  border: 1px solid rgba(255, 179, 0, 0.16);
  border-radius: 4px;
  background-color: ${colors.warning[0]};
`;

export const TagText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;

export const LinkWrap = styled.Pressable`
  flex-direction: row;
  padding: 4px 0;
`;

export const Logo = styled.Image<{ $isLower?: boolean }>`
  width: 16px;
  height: 16px;
  margin-top: ${({ $isLower }) => ($isLower ? 2 : 0)}px;
  margin-right: 4px;
`;

export const LinkText = styled.Text<{ $isLarge: boolean }>`
  flex-shrink: 1;
  font-size: ${({ $isLarge }) => ($isLarge ? 14 : 12)}px;
  line-height: ${({ $isLarge }) => ($isLarge ? 20 : 16)}px;
  font-weight: 500;
  text-decoration: underline ${colors.primary[5]};
  color: ${colors.primary[5]};
`;
