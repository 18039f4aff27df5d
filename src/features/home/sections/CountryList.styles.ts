/*
 * Lays the banners out two to a row, each a picture of fixed height above a label line with room
 * for a badge.
 */
import { Dimensions } from 'react-native';
import styled from 'styled-components/native';

import { ifTablet } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';
import { SectionHeading, SectionWrapper } from './SectionHeading.styles';

/**
 * Measured once, when the module loads, so a later change of window size does not reach it. In the
 * second argument, a window 375 wide gives 144 and one 360 wide gives 108, because the comparison
 * is strict.
 */
const BANNER_HEIGHT = ifTablet(216, Dimensions.get('window').width > 360 ? 144 : 108);

export const Wrapper = SectionWrapper;

export const Heading = SectionHeading;

export const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: 0 ${spacing[2]} ${spacing[2]};
`;

export const Banner = styled.TouchableOpacity`
  width: 50%;
  padding: ${spacing[4]} ${spacing[2]} 0;
`;

export const BannerPicture = styled.View`
  height: ${BANNER_HEIGHT}px;
  border-radius: 4px;
  overflow: hidden;
  background-color: ${colors.primary[5]};
`;

export const LabelRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
  margin-top: ${spacing[2]};
`;

export const Label = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;
