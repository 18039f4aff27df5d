/*
 * Layout pieces shared by the forms for tickets and trains. A `Section` spans the full width and
 * pads only above and below; titles, texts and groups of controls bring their own side padding
 * through `paddingStyle`, so other content may reach the edges. A few wrappers preset props of the
 * shared icon and number picker, so that the forms need not repeat them.
 */
import type { ComponentProps } from 'react';
import styled, { css } from 'styled-components/native';

import { NumberPicker } from '@/ui/form/NumberPicker';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

// What the forms share in which tickets and trains are chosen.

/** Titles, texts and groups of controls stand this far from the edge. */
export const paddingStyle = css`
  padding-left: ${spacing[4]};
  padding-right: ${spacing[4]};
`;

export const Wrapper = styled.View``;

/** The grey page shows between two of them. */
export const Section = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

const titleText = css`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

/**
 * Pads its own sides because it stands directly in a `Section`. Inside a group that is padded
 * already, use `SelectorTitle`, which has the same text style; this one would be indented twice.
 */
export const Title = styled.Text`
  ${titleText}
  ${paddingStyle}
  margin-bottom: ${spacing[2]};
`;

export const SelectorTitle = styled.Text`
  ${titleText}
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const DescriptionWrapper = styled.View`
  ${paddingStyle}
  gap: ${spacing[2]};
  margin-bottom: ${spacing[4]};
`;

export const TicketWrapper = styled.View`
  ${paddingStyle}
  gap: ${spacing[4]};
`;

export const Row = styled.View`
  flex-direction: row;
  gap: ${spacing[4]};
`;

/**
 * Columns in a `Row` share its width equally: two of them get half each of what the gap leaves.
 */
export const Column = styled.View`
  flex: 1;
`;

export const SelectorGroupWrapper = styled.View`
  ${paddingStyle}
  gap: ${spacing[4]};
`;

export const SelectorWrapper = styled.View``;

export const SelectorLabel = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

/**
 * The calendar icon with its props preset, so that a date picker can take it as a bare
 * `<StyledIcon />`.
 */
export const StyledIcon = styled(Icon).attrs({
  type: 'line',
  name: 'calendar',
  size: 24,
  gapWidth: 0,
  color: colors.primary[5],
})`
  margin-left: ${spacing[2]};
`;

/**
 * The side margins use the same token as `paddingStyle`, so the line begins and ends level with
 * the titles. Change both together.
 */
export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[2]} ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

/**
 * Takes the width left in its row, so that a long title wraps there.
 */
export const RadioTitleWrapper = styled.View`
  flex: 1;
  margin: 0 ${spacing[4]} 0 ${spacing[2]};
`;

export const RadioTitle = styled.Text`
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const RadioSubTitle = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const ButtonSectionWrapper = styled.View`
  ${paddingStyle}
  gap: ${spacing[2]};
`;

export const PriceWrapper = styled.View`
  align-items: center;
`;

export const PriceText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

export const ErrorMessageWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

/**
 * Fills what the icon leaves of the row; without `flex` a long message would run past the edge
 * instead of wrapping.
 */
export const ErrorMessageText = styled.Text`
  flex: 1;
  font-size: 12px;
  font-weight: 300;
  line-height: 16px;
  color: ${colors.danger[5]};
`;

export const ExclamationIcon = styled(Icon).attrs({
  type: 'line',
  name: 'exclamation-circle',
  size: 16,
  color: colors.danger[5],
})``;

/** Its two lines of text begin level with the buttons. */
export const StyledNumberPicker = styled(NumberPicker).attrs<Partial<ComponentProps<typeof NumberPicker>>>({
  labelSubtitleBold: undefined,
})`
  align-items: flex-start;
  gap: ${spacing[2]};
`;
