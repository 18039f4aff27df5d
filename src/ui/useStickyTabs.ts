import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** For a page whose tabs stick to its top: what a pressed tab shows begins right below them. */
export function useStickyTabs() {
  const scrollView = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const tabsTop = useRef(0);

  return {
    scrollView,
    /** For the scroll view, which takes `scrollView` as its ref. */
    scrollInputs: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    },
    /** For the `onLayout` of what stands above the tabs. */
    measureAbove: ({ nativeEvent }: LayoutChangeEvent) => {
      tabsTop.current = nativeEvent.layout.height;
    },
    showFromTop: () => {
      if (offset.current > tabsTop.current) scrollView.current?.scrollTo({ y: tabsTop.current, animated: false });
    },
  };
}
