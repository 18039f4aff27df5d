/*
 * Styles the rows of editors' cards: a heading line with a link at its end, and cards of fixed
 * width with capped texts.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * The heading may shrink, so a long title wraps and leaves the link its place.
 */
export const HeadingRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${spacing[2]};
`;

export const MoreLink = styled.TouchableOpacity`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[1]} ${spacing[4]};
`;

export const MoreText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.primary[5]};
`;

/** The lower space leaves room for the cards' shadows. */
export const row = { gap: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12 };

/**
 * The width and the upper corners repeat those of `CardFrame`, which does not clip its content;
 * change them together, or the picture no longer follows the card's outline.
 */
export const picture = { width: 280, height: 190, borderTopLeftRadius: 4, borderTopRightRadius: 4 };

export const CardFrame = styled.TouchableOpacity`
  width: 280px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 1px 4px rgba(0, 0, 0, 0.16);
`;

export const CardTexts = styled.View`
  gap: ${spacing[1]};
  padding: ${spacing[3]} ${spacing[4]} ${spacing[4]};
`;

export const CardTitle = styled.Text.attrs({ numberOfLines: 2 })`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

/**
 * Limited to two lines, so that one long description cannot stretch the whole row.
 */
export const CardText = styled.Text.attrs({ numberOfLines: 2 })`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;
