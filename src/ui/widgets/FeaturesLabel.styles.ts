import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/** Half a row wide, so that a wrapping row holds two. */
export const Container = styled.View`
  flex-direction: row;
  align-items: flex-start;
  width: 50%;
  margin-bottom: 16px;
  padding-right: 8px;
`;

export const TextWrap = styled.View`
  flex-shrink: 1;
`;

export const Name = styled.Text<{ $isSupported: boolean }>`
  font-size: 14px;
  line-height: 20px;
  color: ${({ $isSupported }) => ($isSupported ? colors.neutral[7] : colors.neutral[5])};
  text-decoration-line: ${({ $isSupported }) => ($isSupported ? 'none' : 'line-through')};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const PopoverWrap = styled.View`
  margin-left: 4px;
`;
