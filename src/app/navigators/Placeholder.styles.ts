/*
 * Styles the placeholder page, whose wrapper scrolls so that a long print of the parameters can be
 * read to its end.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.ScrollView`
  flex: 1;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Name = styled.Text`
  font-size: 18px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Parameters = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;
