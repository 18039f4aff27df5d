import { deviceInfo } from '@/platform/deviceInfo';

interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

// For code that runs outside components; a component asks the safe-area hook, which redraws it.
let insets: Partial<Insets> = {};

export function setGlobalSafeAreaInsets(next: Insets): void {
  insets = next;
}

const chooseByShape = (island: number, notch: number, plain: number) => {
  if (deviceInfo.hasDynamicIsland) return island;
  return deviceInfo.hasNotch ? notch : plain;
};

/** Pages that stay open while an iPad's window changes hand over the safe-area hook's `top`. */
export const getIOSStatusBarHeight = (top = insets.top) => top || chooseByShape(59, 44, 20);
export const getBottomSafeAreaInset = () => insets.bottom ?? 0;
export const getBottomDistance = () => 0;
export const getPropertySearchMargin = () => chooseByShape(11, 16, 20);
