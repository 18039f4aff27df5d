import { useActionSheet as useLibrarySheet } from '@expo/react-native-action-sheet';

import { addBackKeyListener } from './backKey';

const ESCAPE_AGAIN_MS = 50;

let isOpen = false;

/** The library's sheet knows no back key in the browser, only Escape, and not while it slides in. */
function closeByBackKey(): (() => void) | undefined {
  if (isOpen) return undefined;
  isOpen = true;
  let timer: ReturnType<typeof setInterval> | undefined;
  const pressEscape = () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  const stopListening = addBackKeyListener(() => {
    pressEscape();
    timer ??= setInterval(pressEscape, ESCAPE_AGAIN_MS);
    return true;
  });
  return () => {
    clearInterval(timer);
    stopListening();
    isOpen = false;
  };
}

export const useActionSheet: typeof import('./useActionSheet').useActionSheet = () => {
  const sheet = useLibrarySheet();
  return {
    showActionSheetWithOptions: (options, onChoose) => {
      const onClosed = closeByBackKey();
      if (!onClosed) return;
      sheet.showActionSheetWithOptions(options, (index) => {
        onClosed();
        return onChoose(index);
      });
    },
  };
};
