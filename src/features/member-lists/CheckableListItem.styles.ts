/*
 * Provides a list row's press target, which changes colour under the finger, and its padded
 * horizontal content.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Frame = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: colors.primary[0] })``;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[3]} ${spacing[4]};
`;
