import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export {
  InputLabelText as LabelText,
  InputLabelWrap as Label,
  MessageWrap,
} from './fieldParts.styles';

function borderColor({ $isFocused, $isError }: { $isFocused: boolean; $isError: boolean }) {
  if ($isFocused) return colors.primary[5];
  return $isError ? colors.danger[5] : colors.neutral[5];
}

export const PhoneNumberWrap = styled.View<{ $isFocused: boolean; $isError: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  margin: -1px;
  border: 1px solid ${borderColor};
  border-radius: 3px;
`;

export const SelectorTouchableWrap = styled.Pressable`
  flex-direction: row;
  align-items: center;
  min-height: 46px;
  padding: 0 ${spacing[2]};
`;

export const SelectorText = styled.Text`
  padding: 0 ${spacing[1]} 0 ${spacing[2]};
  font-size: 14px;
  color: ${colors.neutral[7]};
`;

export const SelectorIcon = styled(Icon).attrs({
  type: 'line',
  name: 'chevron-down',
  size: 14,
  gapWidth: 0,
  color: '#616161',
})``;

export const MobileNumberInputWrap = styled.View`
  flex: 1;
`;

export const InputFieldsMessage = styled.View`
  flex: 1;
  flex-direction: row;
`;

export const ValidIcon = styled(Icon).attrs({
  type: 'line',
  name: 'check-circle',
  size: 16,
  gapWidth: 4,
  color: colors.success[5],
})`
  width: 16px;
`;

export const InputFieldsMessageText = styled.Text<{ $isError?: boolean }>`
  flex: 1;
  font-size: 12px;
  font-weight: 300;
  line-height: 16px;
  color: ${({ $isError }) => ($isError ? colors.danger[5] : colors.success[5])};
`;
