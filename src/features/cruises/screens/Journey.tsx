/*
 * Shows the page of one journey, whose content and promotion settings are loaded by the route's
 * `type`. Both are shared with the sections through `JourneyPageContext`, along with the selected
 * tabs and the handlers for presses and layout. For a cruise there is also a bar that sticks while
 * scrolling and opens a sheet for editing search criteria. Those criteria stay local to the page
 * until the guest searches; then they go to the shared store and the cruise list opens.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { envConfig } from '@/core/config';
import { inDays } from '@/core/time';
import { usePushNotificationTracking } from '@/core/tracking';
import { BNB_TYPE, doNothing } from '@/core/utils';
import { api } from '@/data/http';
import {
  ALL_PORT,
  ALL_ROUTE,
  CRUISE_LIST_SORTING_KEY_MAP,
  DEFAULT_JOURNEY_DEPARTURE_FROM_DAY,
  DEFAULT_JOURNEY_DEPARTURE_TO_DAY,
} from '@/data/rules/groupAndCruise';
import { type CruiseCriteria, useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { FAQSection } from '@/features/content/blocks/FAQSection';
import { Footer } from '@/features/content/blocks/Footer';
import { JourneyPageContext } from '@/features/content/blocks/JourneyPageContext';
import { PROMOTION_PAGE_TYPES, usePromotionConfig } from '@/features/content/blocks/promotionPages';
import { reportPromotion } from '@/features/content/blocks/promotionTracking';
import { usePromotionHeader } from '@/features/content/blocks/usePromotionHeader';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useSetRouteParams } from '@/navigation';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { Separator } from '@/ui/widgets/Separator';
import { CruiseEditSheet } from '../CruiseEditSheet';
import { ExcursionInformationSection } from '../journey/ExcursionInformationSection';
import { FacilitySection } from '../journey/FacilitySection';
import { InfoSection } from '../journey/InfoSection';
import { InstructionsSection } from '../journey/InstructionsSection';
import { IntroductionSection } from '../journey/IntroductionSection';
import { reportJourneyPress } from '../journey/journeyActions';
import { OtherCruiseSection } from '../journey/OtherCruiseSection';
import { ScheduleSection } from '../journey/ScheduleSection';
import { SearchBarSection } from '../journey/SearchBarSection';
import { TabsSection } from '../journey/TabsSection';
import { useJourneyReports } from '../journey/useJourneyReports';
import { useSectionTabs } from '../journey/useSectionTabs';
import { PageNotFound } from '../PageNotFound';
import { Page } from './Journey.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Journey: {
      /** Names the page's files. */
      type?: string;
      title?: string;
      selectedTab?: string;
      /** The tab of the schedule. */
      subTab?: string;
    };
  }
}

function useJourney() {
  const { type = '' } = useRouteParams(ROUTE_NAME_MAP.JOURNEY);
  // With `type` in the key each journey has its own cache entry, and components asking for the
  // same one share a single request.
  return useQuery({ queryKey: ['journey', type], queryFn: () => api.s3.getJourney(type) });
}

/** A page about one cruise: its schedule, the ship and what there is to see on the way. */
export function Journey() {
  usePushNotificationTracking();
  const { type } = useRouteParams(ROUTE_NAME_MAP.JOURNEY);
  // A card or a link may lead to another journey while this one is open.
  return <JourneyLoader key={type} />;
}

/** Any sailing of the next months; a page about one ship looks only for that. */
const getFirstCriteria = (): CruiseCriteria => ({
  portId: ALL_PORT,
  routeId: ALL_ROUTE,
  startDate: inDays(DEFAULT_JOURNEY_DEPARTURE_FROM_DAY),
  endDate: inDays(DEFAULT_JOURNEY_DEPARTURE_TO_DAY),
  companyIds: null,
  cruiseIds: null,
  sortBy: CRUISE_LIST_SORTING_KEY_MAP.DEPARTURE_DATE_ASC,
});

/**
 * Keyed by `type`, so another journey starts with no chosen sub-tab, no edited criteria and a
 * closed sheet.
 */
function JourneyLoader() {
  const { type = '', title: ownTitle, selectedTab: firstTab } = useRouteParams(ROUTE_NAME_MAP.JOURNEY);
  const setRouteParams = useSetRouteParams();
  const { data: journey, isPending } = useJourney();
  const { data: promotion } = usePromotionConfig('journey', type);
  const { scroller, sections, selectedTab, followScroll, showSection } = useSectionTabs(firstTab);
  const [selectedSubTab, setSelectedSubTab] = useState<string | null>(null);
  // Stays 0 until a reader of the context reports a height through `handleFooterHeight`.
  const [footerHeight, setFooterHeight] = useState(0);
  // Passed as an initialiser so that the dates are reckoned once. Calling it on each render could
  // move them if the page were open past midnight.
  const [firstCriteria] = useState(getFirstCriteria);
  // Holds only what the guest has changed. The journey arrives after the first render, so copying
  // full criteria into state here would miss its ship. Each edit is merged over the earlier ones:
  // a new start date followed by a new port keeps both.
  const [changes, setChanges] = useState<Partial<CruiseCriteria>>({});
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const setCriteria = useCruiseCriteriaStore((state) => state.setCriteria);

  // A missing or zero id becomes null, meaning no particular ship; 512 becomes the text "512".
  const cruiseIds = journey?.cruiseId ? String(journey.cruiseId) : null;
  // Later spreads win. The journey's ship replaces the null of the first criteria, and the guest's
  // changes replace both. For ship 512, changing only the start date keeps "512", while a change
  // of `cruiseIds` to null looks for any ship.
  const criteria = { ...firstCriteria, cruiseIds, ...changes };
  // `Number` accepts the type as text too. While the journey is missing it gives NaN, which equals
  // nothing, so the result is false.
  const isCruise = Number(journey?.bnbType) === BNB_TYPE.CRUISE;

  useJourneyReports({ type, journey, promotion });
  // A title from the route goes before the journey's own. The link is built in a function, so it
  // can be put together when it is needed, from the tabs chosen by then.
  usePromotionHeader(ownTitle || journey?.title, () => {
    // Filtering drops a tab that is not chosen. A main tab "ship" alone gives `?mainTab=ship`,
    // with a sub-tab "day2" it is `?mainTab=ship&subTab=day2`, and with neither there is no
    // question mark.
    const tabs = [selectedTab && `mainTab=${selectedTab}`, selectedSubTab && `subTab=${selectedSubTab}`].filter(
      Boolean,
    );
    // The path is joined on directly, so `WEB_DOMAIN` has to end in a slash.
    return `${envConfig.WEB_DOMAIN}zh-tw/journey/${type}${tabs.length > 0 ? `?${tabs.join('&')}` : ''}`;
  });

  // The early returns come after all hooks, whose order must not change between renders. Once
  // nothing is pending, a missing journey means that none could be loaded, and the not-found page
  // is shown.
  if (isPending) return <NativeLoading />;
  if (!journey) return <PageNotFound />;

  // Besides scrolling to the section, it stores the tab in the route and sends two reports. They
  // take the new tab from `id`, because `selectedTab` still has the value of the last render.
  function handleTabPress(id: string) {
    showSection(id);
    setRouteParams({ selectedTab: id });
    // The check for a missing journey above does not narrow its type inside a hoisted function,
    // hence the `?.`. A tab that is not found is reported without a name.
    const name = journey?.tabs?.find((tab) => tab.id === id)?.name;
    reportJourneyPress(promotion?.gaEventKey, 'ClickMainTab', { maintab_des: name });
    reportPromotion({ type, mainTab: id, subTab: selectedSubTab, isJourney: true });
  }

  // The store is set before navigating, so that the list finds the new criteria when it opens.
  function search() {
    setCriteria(criteria);
    // The time makes each press a search of its own, even with unchanged criteria. Spreading null
    // adds nothing, so `cruiseIds` is left out of the params when no ship is set.
    const params = { updateAt: Date.now(), ...(criteria.cruiseIds && { cruiseIds: criteria.cruiseIds }) };
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.CRUISE_LIST, params },
    });
    // This page can stay mounted beneath the list, and the sheet would otherwise still be open on
    // the way back.
    setIsSheetOpen(false);
  }

  // The bar at index 1 exists for cruises alone. React leaves out a false child, so with a fixed
  // index the introduction would stick on the other pages.
  return (
    <JourneyPageContext
      value={{
        journey,
        promotion,
        selectedTab,
        selectedSubTab,
        footerHeight,
        setSelectedSubTab,
        handleTabPress,
        // A section without an id gets a function that does nothing, so callers can pass the
        // result on as a layout handler without checking it.
        handleOnLayout: (id) => (id ? sections.register(id) : doNothing),
        handleFooterHeight: setFooterHeight,
        handleSearchBarPress: () => setIsSheetOpen(true),
      }}
    >
      <Page testID="journey-page">
        <ScrollView
          ref={scroller}
          testID="journey-scroll"
          stickyHeaderIndices={isCruise ? [1] : undefined}
          scrollEventThrottle={16}
          onScroll={followScroll}
        >
          <View ref={(view) => sections.setPageTop(view)} collapsable={false}>
            <InfoSection />
          </View>
          {!!isCruise && (
            <View>
              <SearchBarSection criteria={criteria} />
              <TabsSection />
            </View>
          )}
          <IntroductionSection />
          <Separator />
          <ScheduleSection />
          <Separator />
          <FacilitySection />
          <Separator />
          <InstructionsSection />
          <Separator margin="0 16px 24px" />
          <ExcursionInformationSection />
          {!!promotion?.faq && (
            <>
              <Separator margin="8px 16px 24px" />
              <FAQSection
                pageType={PROMOTION_PAGE_TYPES.JOURNEY}
                faq={promotion.faq}
                gaEventKey={promotion.gaEventKey}
                onLayout={sections.register('faq')}
              />
            </>
          )}
          <OtherCruiseSection />
        </ScrollView>
        <Footer ext={journey.ext} promotionName={type} />
        <CruiseEditSheet
          criteria={criteria}
          onChange={(further) => setChanges((earlier) => ({ ...earlier, ...further }))}
          isVisible={isSheetOpen}
          isUseCruiseId
          onClose={() => setIsSheetOpen(false)}
          onSearch={search}
        />
      </Page>
    </JourneyPageContext>
  );
}
