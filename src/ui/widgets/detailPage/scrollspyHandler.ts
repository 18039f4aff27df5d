import { NAV_BAR_HEIGHT, TAB_BAR_HEIGHT } from '@/core/utils';

export type ScrollRecord = {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
};

/** Where a block of the page lies in the scroll content; `key` is the id of its tab. */
export type BlockPosition = { key: string; top: number; bottom: number };

type ScrollspyInputs = {
  event?: ScrollRecord | null;
  windowHeight: number;
  /** In page order. */
  blockPositionMap: readonly BlockPosition[];
  setActiveTab: (key: string) => void;
  statusBarHeight: number;
  /** While a pressed tab scrolls the page, that tab stays active. */
  isScrolling: boolean;
  hasOffset?: boolean;
  setIsCloseToBottom?: (isClose: boolean) => void;
};

export function scrollspyHandler({
  event,
  windowHeight,
  blockPositionMap,
  setActiveTab,
  statusBarHeight,
  isScrolling,
  hasOffset = true,
  setIsCloseToBottom,
}: ScrollspyInputs): void {
  if (!event) return;
  const { contentOffset, contentSize, layoutMeasurement } = event;

  const line = contentOffset.y + (hasOffset ? statusBarHeight + NAV_BAR_HEIGHT + TAB_BAR_HEIGHT : 0);
  const first = blockPositionMap[0];
  const last = blockPositionMap.at(-1);
  // The page may be scrolled before any of its blocks is laid out.
  if (!isScrolling && first && last) {
    const isAtEnd = line + windowHeight >= last.bottom;
    const current = isAtEnd ? last : blockPositionMap.findLast(({ top }) => top <= line);
    setActiveTab(current?.key || first.key);
  }

  setIsCloseToBottom?.(layoutMeasurement.height + contentOffset.y >= contentSize.height - 10);
}
