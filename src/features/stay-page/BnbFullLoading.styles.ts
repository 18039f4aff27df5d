/*
 * Fills the space it is given and clips what overflows.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Fill = styled.View`
  flex: 1;
  align-items: center;
  overflow: hidden;
  background-color: ${colors.neutral[0]};
`;
