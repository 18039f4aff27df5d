import { useRef, useState } from 'react';
import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { hasScrollEndEvents, SCROLL_REST_MS } from '@/platform/scrollEnd';
import type { ScrollRecord } from './scrollspyHandler';

type PageHeaderInputs = {
  /** The scroll distance after which the opaque header stays as it is. */
  endInput: number;
  /** The scroll distance at which the opaque header is fully there. */
  middleInput: number;
  onScroll?: (record: ScrollRecord) => void;
  onMomentumEnd?: (record: ScrollRecord) => void;
};

/** Fades an opaque page header in, and a see-through one out, while the gallery scrolls away below them. */
export function usePageHeaderAnimation({ endInput, middleInput, onScroll, onMomentumEnd }: PageHeaderInputs) {
  const scrollY = useSharedValue(0);
  const [scrollEvent, setScrollEvent] = useState<ScrollRecord>();

  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const waitForRest = (record: ScrollRecord) => {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => {
      setScrollEvent(record);
      onMomentumEnd?.(record);
    }, SCROLL_REST_MS);
  };

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: (event) => {
      // In the browser a page that was just covered by another still tells of a last scroll: to its top, without a height.
      if (event.layoutMeasurement.height === 0) return;
      scrollY.set(event.contentOffset.y);
      if (onScroll) scheduleOnRN(onScroll, toRecord(event));
      if (!hasScrollEndEvents) scheduleOnRN(waitForRest, toRecord(event));
    },
    onMomentumEnd: (event) => {
      if (onMomentumEnd) scheduleOnRN(onMomentumEnd, toRecord(event));
    },
    onEndDrag: (event) => {
      scheduleOnRN(setScrollEvent, toRecord(event));
    },
  });

  const headerStyles = useAnimatedStyle(() => {
    const opacity = fade(scrollY.get(), middleInput, endInput, [0, 1, 1]);
    // Still invisible, it must not keep touches from the photos.
    return { opacity, pointerEvents: opacity > 0 ? 'auto' : 'none' };
  });
  const reversedHeaderStyles = useAnimatedStyle(() => ({
    opacity: fade(scrollY.get(), middleInput, endInput, [1, 0, 0]),
  }));

  return { styles: { headerStyles, reversedHeaderStyles }, scrollEvent, scrollHandler };
}

function toRecord({ contentOffset, contentSize, layoutMeasurement }: ScrollRecord): ScrollRecord {
  'worklet';
  return {
    contentOffset: { y: contentOffset.y },
    contentSize: { height: contentSize.height },
    layoutMeasurement: { height: layoutMeasurement.height },
  };
}

function fade(y: number, middle: number, end: number, opacities: number[]): number {
  'worklet';
  return interpolate(y, [0, middle, end], opacities, Extrapolation.CLAMP);
}
