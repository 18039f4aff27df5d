import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Screen = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

/** Below the filter bar. */
export const Area = styled.View<{ $isPlain?: boolean }>`
  flex: 1;
  overflow: hidden;
  background-color: ${({ $isPlain = false }) => ($isPlain ? colors.neutral[0] : 'transparent')};
`;
