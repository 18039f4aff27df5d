/*
 * Fills the tab with the grey ground on which the header and the invitation stand.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;
