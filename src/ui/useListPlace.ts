import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import { useIsFocused } from '@/navigation';
import { losesPlaceWhenHidden } from '@/platform/hiddenLists';

/** The `ref` of a list that guests find again where they left it. */
export function useListPlace<Row>() {
  const current = useRef<FlashListRef<Row>>(null);
  // The node that scrolls, since the list's handle is another one once it was hidden.
  const left = useRef<{ node: unknown; offset: number }>(undefined);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!losesPlaceWhenHidden || !isFocused) return undefined;

    let frame = 0;
    function goBack() {
      const list = current.current;
      // A new search has a new list, which begins at its top.
      if (!list || !left.current || list.getScrollableNode() !== left.current.node) return;
      // The rows have no heights before the list has its own again.
      if (list.getChildContainerDimensions().height < 1) frame = requestAnimationFrame(goBack);
      else list.scrollToOffset({ offset: left.current.offset, skipFirstItemOffset: false, animated: false });
    }
    frame = requestAnimationFrame(goBack);

    return () => {
      cancelAnimationFrame(frame);
      const list = current.current;
      if (!list) return;
      // Counted from the first row: what stands above the rows may have lost its height already.
      const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
      left.current = { node: list.getScrollableNode(), offset };
    };
  }, [isFocused]);

  return current;
}
