import { Alert } from 'react-native';

export interface AlertButton {
  text?: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  /** Whether a tap outside or the back key closes it. */
  cancelable?: boolean;
  /** After such a closing; a button calls its own `onPress` only. */
  onDismiss?: () => void;
}

/** The system's alert. Without buttons it has one that says "OK". */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  Alert.alert(title, message, buttons, options);
}
