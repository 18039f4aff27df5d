import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.ScrollView.attrs<{ $hasHomeIndicator: boolean }>(({ $hasHomeIndicator }) => ({
  contentContainerStyle: { paddingBottom: $hasHomeIndicator ? 74 : 40 },
}))`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const THSRBookingTooEarlyMessage = styled.Text`
  margin: 0 ${spacing[4]} ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  text-align: justify;
  color: ${colors.neutral[7]};
`;
