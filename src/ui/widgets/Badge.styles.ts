import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isDanger: boolean; $isDot: boolean }>`
  min-width: ${({ $isDot }) => ($isDot ? '8px' : '16px')};
  min-height: 8px;
  border-radius: 8px;
  background-color: ${({ $isDanger }) => ($isDanger ? colors.danger[5] : colors.primary[7])};
`;

export const Content = styled.Text`
  padding: 0 4px;
  font-size: 12px;
  line-height: 16px;
  font-weight: 400;
  text-align: center;
  color: ${colors.neutral[0]};
`;
