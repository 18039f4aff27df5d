/*
 * Styles for a small rounded badge that shrinks to its text instead of stretching across the
 * column.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const TypeBadge = styled.View`
  align-self: flex-start;
  padding: ${spacing[0.5]} ${spacing[2]};
  border-radius: 4px;
  background-color: ${colors.primary[7]};
`;

export const TypeName = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;
