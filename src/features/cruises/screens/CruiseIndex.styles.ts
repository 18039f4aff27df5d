import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const SearchBarContainer = styled.View`
  z-index: 1;
  margin: -32px ${spacing[4]} ${spacing[4]};
`;

export const BannerCarouselContainer = styled.View`
  margin-bottom: ${spacing[4]};
`;

/** Holds the curated sections. */
export const CurationContainer = styled.View`
  padding-bottom: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

/** Lets the end of the page scroll clear of the contact bar. */
export const SpacingView = styled.View`
  height: 100px;
`;
