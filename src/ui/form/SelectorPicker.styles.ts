import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Wrap = styled.View`
  flex-direction: column;
`;

type BoxState = { $isDisabled: boolean; $isError: boolean; $isFocused: boolean };

function borderColor({ $isError, $isFocused }: BoxState) {
  if ($isFocused) return colors.primary[5];
  return $isError ? colors.danger[5] : colors.neutral[5];
}

export const SelectorTouchableWrap = styled.TouchableOpacity<BoxState>`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  margin: -1px;
  border: 1px solid ${borderColor};
  border-radius: 3px;
  background-color: ${({ $isDisabled }) => ($isDisabled ? colors.neutral[3] : 'transparent')};
`;

type TextState = { $isDisabled: boolean; $hasValue: boolean };

const getTextColor = ({ $isDisabled, $hasValue }: TextState) => {
  if ($isDisabled) return colors.neutral[6];
  return $hasValue ? colors.neutral[7] : colors.neutral[5];
};

export const SelectorText = styled.Text<TextState>`
  flex: 1;
  padding: 0 ${spacing[2]};
  font-size: 14px;
  color: ${getTextColor};
`;

export const SelectorIcon = styled(Icon).attrs({ name: 'chevron-down', size: 14, color: '#616161', gapWidth: 0 })`
  padding-right: ${spacing[2]};
  line-height: 18px;
`;

export const ErrorMessageWrap = styled.View`
  flex-direction: row;
`;

export const InputFieldsErrorMessage = styled.View`
  flex: 1;
  flex-direction: row;
  margin: ${spacing[2]} 0;
`;
