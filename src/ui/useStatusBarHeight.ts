import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getIOSStatusBarHeight, isAndroid } from '@/core/config';

/** The height to keep free at the top of a page that reaches under the status bar. */
export function useStatusBarHeight(): number {
  const { top } = useSafeAreaInsets();
  return isAndroid ? top : getIOSStatusBarHeight(top);
}
