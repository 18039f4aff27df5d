import { useState } from 'react';
import { Dimensions, type LayoutChangeEvent } from 'react-native';

/** The width of the view that gets `onLayout`. A phone's sheet is as wide as the window, an iPad's is narrower. */
export function useOwnWidth() {
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  return {
    width,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // While another screen covers it, a view may have no size at all.
      if (layout.width > 0) setWidth(layout.width);
    },
  };
}
