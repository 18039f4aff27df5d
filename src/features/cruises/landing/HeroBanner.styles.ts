/*
 * Stacks a gradient and a picture behind the title of a banner of fixed height.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * The search bar of the index page has a top margin of -32px and so covers the lower part of this
 * height.
 */
export const Banner = styled.View`
  height: 126px;
`;

/**
 * Takes both backgrounds out of the flow, so the title is laid out as if it were the only child.
 */
const layer = `
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
`;

export const BackgroundGradient = styled(LinearGradient).attrs({ colors: [colors.primary[6], colors.primary[3]] })`
  ${layer}
`;

export const BannerImage = styled(Image).attrs({
  source: require('../../../../assets/images/cruise_index_hero_banner.png'),
  contentFit: 'cover',
})`
  ${layer}
`;

export const Title = styled.Text`
  margin: ${spacing[5]} ${spacing[4]} 0;
  font-size: 24px;
  line-height: 32px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;
