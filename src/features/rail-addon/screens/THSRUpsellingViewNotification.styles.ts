/*
 * Styles the explanation page. The padding is set on the scroll view's content container, so it
 * scrolls along with the text.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView.attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const PageTitle = styled.Text`
  margin-bottom: ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;
