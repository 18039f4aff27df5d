import styled, { css } from 'styled-components/native';

import { TextInput } from '@/platform/TextInput';
import { colors, spacing } from '@/ui/tokens';
import { InputFieldsErrorMessageText } from './fieldParts.styles';

export const RelativeView = styled.View`
  position: relative;
`;

export type TextBoxState = {
  $isWarning: boolean;
  $isError: boolean;
  $isReadOnly: boolean;
  $isFocused: boolean;
  $isBorderless: boolean;
};

function borderColor({ $isWarning, $isError, $isReadOnly, $isFocused }: TextBoxState) {
  if ($isFocused) return colors.primary[5];
  if ($isReadOnly) return colors.neutral[5];
  if ($isError) return colors.danger[5];
  return $isWarning ? colors.warning[5] : colors.neutral[5];
}

// The system centres the line. With space above and below, the line would not quite fit, and Android then keeps a finger
// that lands here from scrolling the form. Nor does Android offer what it has saved until a box on the screen is laid out
// anew, so the focus adds a pixel at its end.
export const TextBox = styled(TextInput)<TextBoxState>`
  min-height: 48px;
  margin: -1px;
  padding: 0 ${({ $isFocused }) => ($isFocused ? '9px' : spacing[2])} 0 ${spacing[2]};
  border: 1px solid ${borderColor};
  border-radius: 3px;
  background-color: ${({ $isReadOnly }) => ($isReadOnly ? colors.neutral[3] : 'transparent')};
  font-size: 14px;
  font-weight: 400;
  color: ${({ $isReadOnly }) => ($isReadOnly ? colors.neutral[6] : colors.neutral[7])};
  ${({ $isBorderless }) =>
    $isBorderless &&
    css`
      min-height: 46px;
      margin: 0;
      border-width: 0;
    `}
`;

export const InputFieldsWarningMessageText = styled(InputFieldsErrorMessageText)`
  color: ${colors.warning[5]};
`;
