/*
 * Styles a scrolling page with padding and the muted body text shown on it.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView`
  flex: 1;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Body = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
