/*
 * Styles the place picker from top to bottom: the hint, region headers, place rows, the line that
 * lifts a limit, and the message for a search without matches.
 */
import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const HintTitle = styled.Text`
  padding: ${spacing[4]} ${spacing[4]} ${spacing[2]};
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const L1Wrapper = styled.View`
  padding: ${spacing[2]} ${spacing[4]};
  background-color: ${colors.neutral[2]};
`;

export const L1Text = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

/**
 * Pads the row from outside, so the border of `List` within it stops short of the screen's edges
 * while the whole width can be pressed.
 */
export const ListWrapper = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  padding: 0 ${spacing[4]};
`;

/**
 * A minimum rather than a fixed height, so a long name or a second line can make the row grow.
 */
export const List = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 52px;
  padding: ${spacing[2]} 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const StyledIcon = styled(Icon).attrs({ type: 'line', size: 20, gapWidth: 0, color: colors.primary[5] })``;

/**
 * Takes the width left beside the icon, which makes long names wrap instead of running out of the
 * row.
 */
export const ListTextWrapper = styled.View`
  flex: 1;
  margin-left: ${spacing[3]};
`;

export const ListTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

/**
 * Used inside a `ListTitle`, from which it differs only in weight.
 */
export const HighlightText = styled(ListTitle)`
  font-weight: 700;
`;

export const ListSub = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const ToggleAllText = styled.Text`
  padding: ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

/**
 * Sets no size of its own, because nested text inherits that from the text around it.
 */
export const LinkText = styled.Text.attrs({ role: 'link' })`
  color: ${colors.primary[5]};
`;

export const EmptySearchWrapper = styled.View`
  align-items: center;
  gap: ${spacing[1]};
  padding: ${spacing[8]} ${spacing[4]};
`;

export const EmptyResultTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const EmptyResultSubTitle = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
