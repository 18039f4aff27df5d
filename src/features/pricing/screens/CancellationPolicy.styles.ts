/*
 * Lays out a scrolling page that fills its parent, with padded content and an empty strip below
 * it.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Wrap = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const BottomSpace = styled.View`
  height: ${spacing[10]};
`;
