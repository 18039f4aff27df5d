import { useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NAV_BAR_HEIGHT, TAB_BAR_HEIGHT, TAB_ITEM_MAP } from '@/core/utils';
import { createBlockPositions } from './blockPositions';
import { type ScrollRecord, scrollspyHandler } from './scrollspyHandler';

const BARS_HEIGHT = NAV_BAR_HEIGHT + TAB_BAR_HEIGHT;
const LOCK_MS = 500;

/** The tabs of the page, which follow its scrolling and scroll it. */
export function useBlockTabs({ onEndReached }: { onEndReached: () => void }) {
  const { height: windowHeight } = useWindowDimensions();
  const { top: topInset } = useSafeAreaInsets();
  const scroller = useRef<ScrollViewInstance>(null);
  const [blocks] = useState(createBlockPositions);
  const [activeTab, setActiveTab] = useState<string>(TAB_ITEM_MAP.overview);
  // While a pressed tab scrolls the page, that tab stays marked.
  const [isScrolling, setIsScrolling] = useState(false);
  const [settledTab, setSettledTab] = useState(activeTab);
  if (!isScrolling && settledTab !== activeTab) setSettledTab(activeTab);

  function scrollToBlock(key: string, extra = 0) {
    const block = blocks.getAll().find((candidate) => candidate.key === key);
    if (!block) return;
    const covered = BARS_HEIGHT + topInset;
    scroller.current?.scrollTo({ y: Math.max(0, block.top - covered - extra), animated: true });
  }

  function pressTab(id: string) {
    setActiveTab(id);
    setIsScrolling(true);
    setTimeout(() => setIsScrolling(false), LOCK_MS);
    scrollToBlock(id);
  }

  const followScroll = (event: ScrollRecord) =>
    scrollspyHandler({
      event,
      windowHeight,
      blockPositionMap: blocks.getAll(),
      setActiveTab,
      statusBarHeight: topInset,
      isScrolling,
      setIsCloseToBottom: (isClose) => {
        if (isClose) onEndReached();
      },
    });

  return { scroller, blocks, activeTab, settledTab, setActiveTab, pressTab, scrollToBlock, followScroll };
}
