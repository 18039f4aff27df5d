import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ErrorIcon, InputFieldsErrorMessageText, MessageWrap } from './fieldParts.styles';

type ErrorMessageProps = {
  /** Callers may pass the error text itself. */
  isShow?: unknown;
  children: ReactNode;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The error row of groups that have none of their own. */
export function ErrorMessage({ isShow = false, children, color, style }: ErrorMessageProps) {
  if (!isShow) return null;
  return (
    <MessageWrap style={style}>
      <ErrorIcon color={color} />
      <InputFieldsErrorMessageText $color={color}>{children}</InputFieldsErrorMessageText>
    </MessageWrap>
  );
}
