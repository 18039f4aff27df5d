/*
 * Gives the explanation its column and text styles; Strong sets only the weight and inherits the
 * rest inside a Paragraph.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Block = styled.View`
  flex: 1;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Paragraph = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Strong = styled.Text`
  font-weight: bold;
`;
