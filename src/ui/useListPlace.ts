import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import { useIsFocused } from '@/navigation';
import { losesPlaceWhenHidden } from '@/platform/hiddenLists';

/** The `ref` of a list that guests find again where they left it. */
export function useListPlace<Row>() {
  const current = useRef<FlashListRef<Row>>(null);
  const left = useRef<{ list: FlashListRef<Row>; offset: number }>(undefined);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!losesPlaceWhenHidden || !isFocused) return undefined;

    let frame = 0;
    function goBack() {
      const list = current.current;
      // A new search has a new list, which begins at its top.
      if (!list || list !== left.current?.list) return;
      // The rows have no heights before the list has its own again.
      if (list.getChildContainerDimensions().height < 1) frame = requestAnimationFrame(goBack);
      else list.scrollToOffset({ offset: left.current.offset, skipFirstItemOffset: false, animated: false });
    }
    frame = requestAnimationFrame(goBack);

    return () => {
      cancelAnimationFrame(frame);
      const list = current.current;
      // Counted from the first row: what stands above the rows may have lost its height already.
      if (list) left.current = { list, offset: list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() };
    };
  }, [isFocused]);

  return current;
}
