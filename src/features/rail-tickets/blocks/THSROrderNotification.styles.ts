/*
 * Styled React Native pieces for a notice: a box with side padding, a title, body text, a link
 * colour for use inside that text, and a button at the right edge to unfold it. Sizes and colours
 * come from the shared tokens.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';

// The notices of all rail bookings look like this; those of add-ons also have subtitles and pictures.

export const Wrapper = styled.View`
  padding: 0 ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

/**
 * The height follows from the width at 5:3, so a picture 300 wide is 180 high.
 */
export const Image = styled(PlaceHolderFastImage)`
  width: 100%;
  aspect-ratio: 5 / 3;
  margin: ${spacing[4]} 0;
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const StyledLink = styled.Text`
  color: ${colors.primary[5]};
`;

export const ShowMoreButton = styled.Pressable`
  align-self: flex-end;
  margin-top: ${spacing[1.5]};
  padding: ${spacing[1.5]} 0;
`;

export const ShowMoreText = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.primary[5]};
`;
