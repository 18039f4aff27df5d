import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const END_MARGIN = 4;

/** Tells whether a vertical list goes on below what is seen. The list takes `listeners` as inputs. */
export function useSeeMore() {
  // Either height may be reported first.
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(Number.POSITIVE_INFINITY);
  const [isAtEnd, setIsAtEnd] = useState(false);

  return {
    hasMore: contentHeight > visibleHeight && !isAtEnd,
    forgetEnd: () => setIsAtEnd(false),
    listeners: {
      // Not on every scroll: a list that gets shorter while the guest types is moved up by the system.
      keyboardDismissMode: 'on-drag' as const,
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setVisibleHeight(nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => setContentHeight(height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        setIsAtEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - END_MARGIN);
      },
    },
  };
}
