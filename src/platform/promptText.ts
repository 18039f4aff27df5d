import { Alert, Platform } from 'react-native';

/** Asks for a line of text. Android has no such alert, so nothing happens there. */
export function promptText(title: string, message: string, onSubmit: (text: string) => void): void {
  if (Platform.OS !== 'ios') return;
  Alert.prompt(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK', onPress: (text?: string) => onSubmit(text ?? '') },
  ]);
}
