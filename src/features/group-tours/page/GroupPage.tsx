import { useEffect, useEffectEvent, useState } from 'react';

import { envConfig } from '@/core/config';
import type { ActivityRecord } from '@/data/http';
import { ACTIVITY_PAGE_TABS, TAB_ITEM_MAP } from '@/features/activities/blocks/activityPage';
import { Section } from '@/features/activities/blocks/activityPage.styles';
import { BottomBar } from '@/features/activities/blocks/BottomBar';
import { DynamicContents, getContentTabs, type ProductTab } from '@/features/activities/blocks/DynamicContents';
import { hasItinerary } from '@/features/activities/blocks/hasItinerary';
import { ItinerarySection } from '@/features/activities/blocks/ItinerarySection';
import { ProductContact } from '@/features/activities/blocks/ProductContact';
import { ProductPage } from '@/features/activities/blocks/ProductPage';
import { useProductPage } from '@/features/activities/blocks/useProductPage';
import { useRouteParams, useSetRouteParams } from '@/navigation';
import { GroupRefundPolicy } from './GroupRefundPolicy';
import { HighlightSection } from './HighlightSection';
import { TourSection } from './TourSection';

const ENTRY_SCROLL_DELAY_MS = 300;

/** The page of a group tour, once there is one to show. */
export function GroupPage({ group }: { group: ActivityRecord }) {
  const { scrollToPackageSection = false } = useRouteParams('GroupView');
  const setRouteParams = useSetRouteParams();
  const page = useProductPage();
  const { register, hasBottomBar, showPackages } = page;

  const { journey, highlightContents = [], dynamicContents = [] } = group;
  const hasJourney = !!journey && hasItinerary(journey);
  const hasHighlights = highlightContents.length > 0;

  const [hasTours, setHasTours] = useState(false);
  const openTours = useEffectEvent(() => {
    showPackages();
    // Once only: later the guest comes back to where they were.
    setRouteParams({ scrollToPackageSection: undefined });
  });
  useEffect(() => {
    if (!scrollToPackageSection || !hasTours) return;
    const timer = setTimeout(() => openTours(), ENTRY_SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [scrollToPackageSection, hasTours]);

  const tabs: ProductTab[] = [
    ...ACTIVITY_PAGE_TABS,
    { id: TAB_ITEM_MAP.package, label: 'view.git.block.title_date' },
    ...(hasHighlights
      ? [{ id: TAB_ITEM_MAP.highlight, label: 'view_git_block_inblock_highlight_title' } as const]
      : []),
    ...(hasJourney ? [{ id: TAB_ITEM_MAP.itinerary, label: 'view.activity.tag.title_itinerary' } as const] : []),
    ...getContentTabs(dynamicContents),
    { id: TAB_ITEM_MAP.refundPolicy, label: 'view.tab.cancelation' },
  ];

  return (
    <ProductPage
      testID="group-page"
      product={group}
      page={page}
      tabs={tabs}
      surveyLink={envConfig.GROUP_PAGE_SURVEY_LINK}
      bottomBar={!!hasBottomBar && <BottomBar onPress={showPackages} />}
      contact={<ProductContact product={group} isShiftInView={hasBottomBar} />}
    >
      <Section
        onLayout={(event) => {
          register(TAB_ITEM_MAP.package)(event);
          setHasTours(true);
        }}
      >
        <TourSection />
      </Section>
      {!!hasHighlights && (
        <Section onLayout={register(TAB_ITEM_MAP.highlight)}>
          <HighlightSection highlightContents={highlightContents} />
        </Section>
      )}
      {!!hasJourney && (
        <Section onLayout={register(TAB_ITEM_MAP.itinerary)}>
          <ItinerarySection journey={journey} isGroup />
        </Section>
      )}
      <DynamicContents contents={dynamicContents} register={register} />
      <Section onLayout={register(TAB_ITEM_MAP.refundPolicy)}>
        <GroupRefundPolicy />
      </Section>
    </ProductPage>
  );
}
