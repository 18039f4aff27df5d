import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

// Parts that all fields of a form share, so that focus and errors look the same in each.

const FOCUS_RING = 'rgba(30, 159, 210, 0.48)';

export const Outline = styled.View<{ $isFocused: boolean; $isBorderless?: boolean }>`
  margin: -1px;
  padding: 1px;
  border: ${({ $isBorderless }) => ($isBorderless ? '0' : '1px')} solid ${({ $isFocused }) => ($isFocused ? FOCUS_RING : 'transparent')};
  border-radius: ${({ $isFocused }) => ($isFocused ? '4px' : '0')};
`;

export const InputLabelWrap = styled.View`
  margin-bottom: ${spacing[2]};
`;

export const InputLabelText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const MessageWrap = styled.View`
  flex-direction: row;
  margin-top: ${spacing[2]};
`;

export const ErrorIcon = styled(Icon).attrs(({ color }) => ({
  type: 'line',
  name: 'exclamation-circle',
  size: 16,
  gapWidth: 4,
  color: color ?? colors.danger[5],
}))`
  width: 16px;
`;

export const InputFieldsErrorMessageText = styled.Text<{ $color?: string }>`
  flex: 1;
  font-size: 12px;
  font-weight: 300;
  line-height: 16px;
  color: ${({ $color }) => $color ?? colors.danger[5]};
`;
