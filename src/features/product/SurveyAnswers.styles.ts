/*
 * Sets the answers side by side with an even gap.
 */
import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const Answers = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;
