/*
 * Styles the itinerary's frame, the block that holds its introduction, and the text in that block.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[4]};
`;

export const Overview = styled.View`
  gap: ${spacing[2]};
  margin-bottom: 16px;
`;

export const Description = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;
