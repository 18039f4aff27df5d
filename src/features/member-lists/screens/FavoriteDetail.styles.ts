/*
 * Gives the list of saved stays its grey ground and centres each card, with a gap below it.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

/**
 * The cards get a fixed width narrower than the screen, so centring leaves equal margins at both
 * sides.
 */
export const CardWrapper = styled.View`
  align-items: center;
  margin-bottom: ${spacing[2]};
`;
