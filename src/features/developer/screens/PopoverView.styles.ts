import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  margin: 20px;
`;

export const Row = styled.View<{ $isUpper: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: ${({ $isUpper }) => ($isUpper ? 'flex-start' : 'flex-end')};
`;

export const Column = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

export const Label = styled.Text`
  margin-left: 2px;
  font-size: 14px;
  color: ${colors.neutral[7]};
`;
