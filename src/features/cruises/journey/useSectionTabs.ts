import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { createBlockPositions } from '@/ui/widgets/detailPage';

const TABS_HEIGHT = 54;
const SEARCH_BAR_HEIGHT = 82;
const SECTION_SPACE = 16;
const SPY_REST_MS = 500;
/** Between the events of one scroll there is less. */
const SCROLL_GAP_MS = 150;

/** The tabs over the sections of a page, which follow its scrolling and scroll it. */
export function useSectionTabs(firstTab: string | undefined) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [sections] = useState(createBlockPositions);
  const [selectedTab, setSelectedTab] = useState(firstTab);
  // While a pressed tab scrolls the page, that tab stays marked.
  const spyRestsUntil = useRef(0);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const now = Date.now();
    if (now < spyRestsUntil.current) {
      spyRestsUntil.current = Math.max(spyRestsUntil.current, now + SCROLL_GAP_MS);
      return;
    }
    const all = sections.getAll();
    const y = nativeEvent.contentOffset.y + TABS_HEIGHT + SECTION_SPACE;
    setSelectedTab((all.findLast(({ top }) => top <= y) ?? all[0])?.key);
  }

  function showSection(id: string) {
    spyRestsUntil.current = Date.now() + SPY_REST_MS;
    setSelectedTab(id);
    const all = sections.getAll();
    const place = all.findIndex(({ key }) => key === id);
    if (place === -1) return;
    const space = place === 0 ? 0 : SECTION_SPACE;
    scroller.current?.scrollTo({ x: 0, y: all[place]!.top - TABS_HEIGHT - space - SEARCH_BAR_HEIGHT, animated: true });
  }

  return { scroller, sections, selectedTab, followScroll, showSection };
}
