/*
 * Styles the parts of a promotion card: a frame with a shadow, a picture with a badge over it, and
 * the text below. HotSpotSection uses the same frame.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const CardFrame = styled.Pressable`
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 1px 4px rgba(0, 0, 0, 0.16);
`;

/**
 * Clips the picture to the card's upper corners, which CardFrame leaves unclipped.
 */
export const PictureFrame = styled.View`
  overflow: hidden;
  height: 200px;
  border-top-left-radius: 4px;
  border-top-right-radius: 4px;
`;

/**
 * Placed against PictureFrame, flush with its left edge.
 */
export const Badge = styled.View`
  position: absolute;
  top: 16px;
  left: 0;
  padding: 4px 8px;
  background-color: ${colors.primary[9]};
`;

export const BadgeText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;

/**
 * Grows to fill a card that is stretched beyond its own content.
 */
export const Content = styled.View`
  flex-grow: 1;
  padding: ${spacing[2]} ${spacing[4]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 16px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[2]} 0;
  background-color: ${colors.neutral[3]};
`;

export const ExtraLines = styled.View`
  gap: ${spacing[1]};
`;

/**
 * The minimum height keeps a row in place when its text is missing.
 */
export const ExtraLine = styled.Text`
  min-height: 24px;
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Highlight = styled.View`
  flex-direction: row;
  align-items: center;
`;
