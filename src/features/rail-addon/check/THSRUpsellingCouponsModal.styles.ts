/*
 * Lays out the coupons modal with a padded scrolling container and a wrapper placed at its end
 * edge.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/**
 * With 'handled', a tap on a button works while the keyboard is open instead of only closing it.
 */
export const Container = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { padding: 16 },
})`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const NotUse = styled.View`
  align-self: flex-end;
`;
