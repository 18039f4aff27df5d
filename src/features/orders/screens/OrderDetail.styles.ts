import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Scroller = styled.ScrollView`
  flex: 1;
`;

export const WhiteSection = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Heading = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const ButtonBand = styled.View`
  padding: ${spacing[4]};
`;

/** For blocks that keep their own distance from the sides. */
export const NoticeBand = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;
