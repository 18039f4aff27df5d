import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZuRivivere } from '@/core/tracking';
import { useSurveyPopup } from '@/features/product/blocks/page/useSurveyPopup';
import { useBlockTabs, usePageHeaderAnimation } from '@/ui/widgets/detailPage';
import { NAV_BAR_HEIGHT, PHOTO_GALLERY_HEIGHT, TAB_ITEM_MAP } from './activityPage';
import type { ProductTab } from './DynamicContents';

const TABS_WITHOUT_BAR: readonly string[] = [TAB_ITEM_MAP.overview, TAB_ITEM_MAP.package];

/** How the page of an activity, tour or cruise scrolls, for `ProductPage`, and what its sections need of that. */
export function useProductPage() {
  const { top } = useSafeAreaInsets();
  const survey = useSurveyPopup();
  const { scroller, blocks, activeTab, setActiveTab, pressTab, scrollToBlock, followScroll } = useBlockTabs({
    onEndReached: survey.schedule,
  });
  const fadeDistance = PHOTO_GALLERY_HEIGHT - (top + NAV_BAR_HEIGHT);
  const header = usePageHeaderAnimation({
    endInput: fadeDistance,
    middleInput: fadeDistance,
    onMomentumEnd: followScroll,
  });

  return {
    scroller,
    blocks,
    activeTab,
    survey,
    header,
    /** Gives the layout handler of a section. */
    register: blocks.register,
    /** The guest has left the section in which something is chosen. */
    hasBottomBar: !TABS_WITHOUT_BAR.includes(activeTab),
    showPackages: () => {
      setActiveTab(TAB_ITEM_MAP.package);
      scrollToBlock(TAB_ITEM_MAP.package);
    },
    openTab: ({ id, trackingGroup = id }: ProductTab) => {
      pressTab(id);
      ZuRivivere.logEvent('view_bar_activity', { group: trackingGroup });
    },
  };
}
