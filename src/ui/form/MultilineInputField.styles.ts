import styled from 'styled-components/native';

import { TextInput } from '@/platform/TextInput';
import { colors, spacing } from '@/ui/tokens';

export const Wrap = styled.View``;

type BoxState = { $isFocus: boolean; $isError: boolean; $hasMaxLimit: boolean };

function borderColor({ $isFocus, $isError }: BoxState) {
  if ($isError) return colors.danger[5];
  return $isFocus ? colors.primary[5] : colors.neutral[5];
}

export const StyledTextInput = styled(TextInput)<BoxState>`
  min-height: 76px;
  margin: -1px;
  padding: ${spacing[2]};
  padding-bottom: ${({ $hasMaxLimit }) => ($hasMaxLimit ? '30px' : spacing[2])};
  border: 1px solid ${borderColor};
  border-radius: 3px;
  font-size: 14px;
  color: ${colors.neutral[7]};
`;

export const Reminder = styled.View`
  position: absolute;
  right: ${spacing[2]};
  bottom: ${spacing[2]};
  pointer-events: none;
`;

export const ReminderText = styled.Text<{ $isOutOfLimit: boolean }>`
  font-size: 12px;
  color: ${({ $isOutOfLimit }) => ($isOutOfLimit ? colors.danger[5] : colors.neutral[6])};
`;
