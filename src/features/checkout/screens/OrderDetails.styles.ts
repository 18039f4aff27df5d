import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Container = styled.ScrollView.attrs<{ $hasHomeIndicator: boolean }>(({ $hasHomeIndicator }) => ({
  contentContainerStyle: { paddingBottom: $hasHomeIndicator ? 74 : 40 },
}))`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;
