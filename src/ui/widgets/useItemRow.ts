import { useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  useWindowDimensions,
} from 'react-native';

import { checkIsScrollToStart, getCurrentIndex, getItemsEdges, getValidIndex, isScrollToEnd } from './selectorScroll';

/** Follows a row of items that scrolls sideways: which one is at its left end, and whether there are more. */
export function useItemRow(ids: string[]) {
  const window = useWindowDimensions();
  const scrollView = useRef<ScrollViewInstance>(null);
  const [widths, setWidths] = useState<Record<string, number>>({});
  const [contentWidth, setContentWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const [isAtStart, setIsAtStart] = useState(true);
  const [isAtEnd, setIsAtEnd] = useState(false);
  const canScroll = contentWidth > window.width;
  const isMeasured = ids.length > 0 && ids.every((id) => widths[id] !== undefined);
  const edges = isMeasured ? getItemsEdges(ids.map((id) => widths[id]!)) : [];

  function showItem(wanted: number) {
    const next = getValidIndex(edges, wanted);
    setIndex(next);
    scrollView.current?.scrollTo({ x: edges[next] ?? 0, animated: true });
  }

  return {
    scrollView,
    /** Where each item begins and the last one ends; empty until all are measured. */
    edges,
    hasPrevious: canScroll && !isAtStart,
    hasNext: canScroll && !isAtEnd,
    showItem,
    showPrevious: () => showItem(index - 1),
    showNext: () => showItem(index + 1),
    /** For the scroll view, which takes `scrollView` as its ref. */
    scrollInputs: {
      horizontal: true,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      onContentSizeChange: setContentWidth,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        setIsAtStart(checkIsScrollToStart(nativeEvent));
        setIsAtEnd(isScrollToEnd(nativeEvent));
        setIndex(getValidIndex(edges, getCurrentIndex(edges, nativeEvent)));
      },
    },
    /** For an item's `onLayout`. */
    measure: (id: string) => (event: LayoutChangeEvent) => {
      const { width } = event.nativeEvent.layout;
      setWidths((now) => ({ ...now, [id]: width }));
    },
  };
}
