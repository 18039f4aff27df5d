/*
 * Styles the card that holds one room, its inner content and the gap below it.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Card = styled.View`
  margin: 0 ${spacing[4]} ${spacing[4]};
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 2px 8px rgba(0, 0, 0, 0.16);
`;

/**
 * The zero `padding-top` must follow the shorthand, which would otherwise set it again.
 */
export const Content = styled.View`
  padding: ${spacing[4]};
  padding-top: 0;
`;

export const Divider = styled.View`
  height: ${spacing[2]};
`;
