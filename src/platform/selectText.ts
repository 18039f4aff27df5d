import type { TextInputInstance } from 'react-native';

/** Selects all of a text box's text, so that what is typed next replaces it. */
export function selectText(box: TextInputInstance, text: string): void {
  box.setSelection(0, text.length);
}
