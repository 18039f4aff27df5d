/*
 * Styles for the cruise filter: a search field laid over a scrolling list of checkboxes, and a row
 * of two buttons beneath. The field is positioned absolutely and takes no room in the layout, so
 * the list makes up for it with its own top padding; the two have to be changed together.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { TextInput } from '@/platform/TextInput';
import { colors, spacing } from '@/ui/tokens';

export const SEARCH_ICON_COLOR = colors.primary[5];
export const CLEAR_ICON_COLOR = colors.neutral[5];
export const EXPAND_ICON_COLOR = colors.neutral[7];

/**
 * Only the bottom edge is inset, which keeps the buttons clear of the home indicator; no space is
 * added at the top.
 */
export const Container = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Wrapper = styled.View`
  flex: 1;
`;

/** Lies over the list, whose first row begins below it. */
export const SearchInputWrapper = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const SearchInputContainer = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: ${spacing[12]};
  padding-left: ${spacing[3]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
`;

/**
 * Zero padding removes the default that Android gives text inputs. A minimum height instead of a
 * fixed one lets the field grow with larger system fonts.
 */
export const SearchInput = styled(TextInput).attrs({ placeholderTextColor: colors.neutral[5] })`
  flex: 1;
  min-height: 46px;
  padding: 0;
  font-size: 16px;
  color: ${colors.neutral[8]};
`;

/**
 * The touch area is larger than the icon of 20 that the modal draws in it, leaving (44 - 20) / 2 =
 * 12 on either side. Its height equals the input's minimum, so its coming and going does not
 * change the row.
 */
export const ClearButton = styled.Pressable.attrs({ role: 'button' })`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 46px;
`;

/**
 * The 80 belongs to the content, not the frame, so rows start below the search field but can
 * scroll beneath it. With `handled`, a tap on a checkbox works at once while the keyboard is open,
 * where the default would spend the first tap on closing it.
 */
export const ScrollableContent = styled.ScrollView.attrs({
  contentContainerStyle: { paddingTop: 80 },
  keyboardShouldPersistTaps: 'handled',
})`
  flex: 1;
`;

export const FilterItem = styled.View``;

export const FilterItemWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const FilterItemContent = styled.View`
  flex: 1;
`;

/**
 * A square of 52 around an icon of 20 leaves 16 on each side to press.
 */
export const ExpandIcon = styled.Pressable.attrs({ role: 'button' })`
  align-items: center;
  justify-content: center;
  width: 52px;
  height: 52px;
`;

export const FilterSubItemWrapper = styled.View``;

export const FilterSubItem = styled.View`
  padding-left: ${spacing[8]};
`;

export const EmptyMessage = styled.View`
  align-items: center;
  gap: ${spacing[2]};
  padding: ${spacing[8]} ${spacing[4]};
`;

export const EmptyMessageTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const EmptyMessageDescription = styled.Text`
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[6]};
`;

export const ButtonBlock = styled.View`
  flex-direction: row;
  gap: ${spacing[4]};
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const ResetButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex: 1;
  align-items: center;
  justify-content: center;
  height: ${spacing[12]};
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
`;

/**
 * Takes its size and border from the reset button. The border has the same colour as the fill, so
 * it does not show but keeps both buttons equally large.
 */
export const SubmitButton = styled(ResetButton)`
  background-color: ${colors.primary[5]};
`;

export const ResetText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;

export const SubmitText = styled(ResetText)`
  color: ${colors.neutral[0]};
`;
