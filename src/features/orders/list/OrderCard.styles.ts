/*
 * Holds the styled parts of an order card, from the pressable frame through notice rows and title
 * to the add-on chips. Several parts extend IconText, SmallText or RatePlanName, so a change to
 * one of those reaches them too. Props with a $ prefix are used for styling only and are not
 * passed on to the native view.
 */
import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Frame = styled.Pressable.attrs({ role: 'button' })`
  margin-top: 8px;
  border: 1px solid ${colors.neutral[3]};
  box-shadow: 0 1px 2px rgba(0, 0, 0, 0.08);
`;

/**
 * Each name must also be a key of colors, because NoticeRow looks up colors[$level]. NoticeText
 * gives every level but warning the primary colour, so a third level needs a case there.
 */
type Level = { $level: 'warning' | 'primary' };

/**
 * A joined row has no top padding, since the row above already ends with spacing[2]. Two notices
 * in a row are thus one spacing[2] apart instead of two.
 */
export const NoticeRow = styled.View<Level & { $isJoined: boolean }>`
  flex-direction: row;
  align-items: center;
  padding: ${({ $isJoined }) => ($isJoined ? 0 : spacing[2])} ${spacing[4]} ${spacing[2]};
  background-color: ${({ $level }) => colors[$level][0]};
`;

export const NoticeIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'exclamation-circle',
  size: 20,
  gapWidth: 8,
})``;

/**
 * Takes the width left by the icon, so long text wraps inside the row and a review link stays at
 * its end.
 */
export const NoticeText = styled.Text<Level>`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${({ $level }) => ($level === 'warning' ? colors.warning[6] : colors.primary[7])};
`;

export const ReviewLink = styled.Text.attrs({ role: 'link', suppressHighlighting: true })`
  margin-left: ${spacing[2]};
  font-size: 12px;
  line-height: 20px;
  color: ${colors.primary[5]};
`;

export const Content = styled.View`
  padding: ${spacing[4]};
`;

export const TopRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const SmallText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const IconText = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const AddOnTag = styled(IconText)`
  padding: 2px ${spacing[2]};
  border-radius: 2px;
  background-color: ${colors.warning[0]};
`;

export const AddOnTagText = styled(SmallText)`
  color: ${colors.warning[6]};
`;

export const TitleRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
  margin-top: ${spacing[2]};
`;

/**
 * Fills what the picture leaves of the row, which gives the title a bounded width to be cut off
 * at.
 */
export const TitleColumn = styled.View`
  flex: 1;
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

/**
 * A plain object, because it is handed to the image component as its style prop.
 */
export const pictureStyle = { width: 48, height: 48, borderRadius: 4 } as const;

export const RatePlanName = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const PackageInfoText = styled(RatePlanName).attrs({ numberOfLines: 1 })``;

export const PassengerTicketInfo = styled(RatePlanName)`
  margin-top: ${spacing[0]};
`;

export const LinkRow = styled(IconText)`
  margin-top: ${spacing[1]};
`;

export const LinkText = styled(SmallText)`
  flex: 1;
`;

export const ChipRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
  margin-top: ${spacing[2]};
  overflow: hidden;
`;

export const Chip = styled.View`
  flex-shrink: 0;
  padding: 2px ${spacing[1]};
  border-radius: 2px;
  background-color: ${colors.neutral[2]};
`;

/** Chips that find no room are cut off; none wraps. */
export const ChipText = styled(SmallText).attrs({ numberOfLines: 1 })`
  flex-shrink: 0;
  color: ${colors.neutral[7]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
