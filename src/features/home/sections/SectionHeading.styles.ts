/*
 * Gives home sections a common frame and heading.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SectionWrapper = styled.View`
  padding: ${spacing[4]} 0 ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

/**
 * Shrinks, so that a long title wraps when it shares a row with something else.
 */
export const SectionHeading = styled.Text.attrs({ role: 'heading' })`
  flex-shrink: 1;
  padding: 0 ${spacing[4]};
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;
