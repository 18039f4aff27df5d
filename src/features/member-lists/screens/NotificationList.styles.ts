/*
 * Lays out the notification list together with the parts that appear only while notices are being
 * selected: the checkbox strip above and the bar below. Body takes the height that these leave
 * over.
 */
import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';
import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

/**
 * Fills the height of its place in the header, and the minimum width keeps a short label easy to
 * press.
 */
export const SelectButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  min-width: 60px;
  height: 100%;
  padding: 0 ${spacing[2]};
`;

export const StyledText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: center;
  color: ${colors.primary[5]};
`;

export const CheckboxWrapper = styled.View`
  margin-bottom: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Body = styled.View`
  flex: 1;
`;

export const EmptyFrame = styled.View`
  padding-top: 100px;
`;

export const Row = styled.View`
  background-color: ${colors.neutral[0]};
`;

/**
 * A 1px line that seems to start further in: its left border has the background colour of the
 * rows, so only the part after it shows as grey.
 */
export const Rule = styled.View`
  height: 1px;
  border-left-width: ${spacing[4]};
  border-left-color: ${colors.neutral[0]};
  background-color: ${colors.neutral[3]};
`;

/**
 * Read once, when the module loads. A device with a notch gets 34px more (82 instead of 48); the
 * button sits at the top of the bar, so the extra height lies beneath it.
 */
export const BottomBar = styled.View`
  height: ${deviceInfo.hasNotch ? 82 : 48}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const SetAsReadButton = styled.Pressable`
  align-self: center;
  padding: ${spacing[3.5]} 18px;
`;
