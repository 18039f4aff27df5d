import { Keyboard } from 'react-native';

export interface KeyboardListeners {
  /** The final height of the on-screen keyboard. */
  onShow?: (height: number) => void;
  onHide?: () => void;
}

export const keyboard = {
  subscribe({ onShow, onHide }: KeyboardListeners): () => void {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => onShow?.(event.endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => onHide?.());
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
  dismiss: (): void => Keyboard.dismiss(),
};
