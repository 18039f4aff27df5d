/*
 * Styles for a bordered search box in a row: icon, text field, clear button. The field takes the
 * width that the other two leave.
 */
import styled from 'styled-components/native';

import { TextInput } from '@/platform/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const BackgroundWrap = styled.View`
  padding: ${spacing[2]} ${spacing[4]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[4]};
  background-color: ${colors.neutral[0]};
`;

/**
 * The 48px minimum includes the 1px border above and below, which leaves 46px inside: the height
 * given to the field and the clear button.
 */
export const SearchInputWrap = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
`;

/**
 * Zero padding overrides the platform's own, so the text's position depends on the row alone.
 */
export const StyledTextInput = styled(TextInput).attrs({ placeholderTextColor: '#BDBDBD' })`
  flex: 1;
  min-height: 46px;
  padding: 0;
  font-size: 16px;
  color: ${colors.neutral[8]};
`;

export const StyledIconWrap = styled.View`
  padding: 0 ${spacing[3]};
`;

export const StyledIcon = styled(Icon).attrs({ type: 'line', name: 'search', size: 24, gapWidth: 0 })`
  color: ${colors.primary[5]};
`;

/**
 * The touch area is 44 by 46, much larger than the 20px icon that it centres.
 */
export const SearchInputClearButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 46px;
`;

export const ClearButtonIcon = styled(Icon).attrs({ type: 'line', name: 'times-circle', size: 20, gapWidth: 0 })`
  color: ${colors.neutral[6]};
`;
