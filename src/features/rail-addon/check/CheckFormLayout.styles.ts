/*
 * Styles for the checkout's frame: a full-height background and the column of buttons at its end.
 */
import type { ViewStyle } from 'react-native';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

/**
 * A plain object, as it is passed to FormScrollView as a style.
 */
export const pageStyle: ViewStyle = { flex: 1 };

/** Below the last section. */
export const ButtonContainer = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[2]} ${spacing[4]} ${spacing[4]};
`;
