/*
 * Draws one group tour as a single scroll of blocks under a pinned tab bar, with a floating
 * header, a bottom bar and a help button on top. Each block registers its layout with useBlockTabs
 * under a tab id, and a tab press or a jump to the departures scrolls to the place registered for
 * that id. The active tab also decides whether the bottom bar shows. Reaching the end of the
 * scroll schedules the survey popup. When the route asks for the departures, the page waits for
 * that block's first layout before it jumps.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import { HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { useAppSelector } from '@/data/store';
import {
  ACTIVITY_PAGE_TABS,
  NAV_BAR_HEIGHT,
  PHOTO_GALLERY_HEIGHT,
  TAB_ITEM_MAP,
} from '@/features/activities/blocks/activityPage';
import { Container, FooterSpace, Section } from '@/features/activities/blocks/activityPage.styles';
import { BottomBar } from '@/features/activities/blocks/BottomBar';
import { DynamicContents, getContentTabs, type ProductTab } from '@/features/activities/blocks/DynamicContents';
import { ItinerarySection } from '@/features/activities/blocks/ItinerarySection';
import { Navbar } from '@/features/activities/blocks/Navbar';
import { Overview } from '@/features/activities/blocks/Overview';
import { HumanTouchActionButton } from '@/features/content/blocks/HumanTouchActionButton';
import { PhotoGallery } from '@/features/stay-page/blocks/PhotoGallery';
import { Survey } from '@/features/stay-page/blocks/Survey';
import { useSurveyPopup } from '@/features/stay-page/blocks/useSurveyPopup';
import { useRouteParams, useSetRouteParams } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getTabBarStyle, useBlockTabs, usePageHeaderAnimation, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { GroupRefundPolicy } from '../GroupRefundPolicy';
import { HighlightSection } from '../HighlightSection';
import { TourSection } from '../TourSection';

/**
 * While one of these tabs is active the bottom bar is hidden, and the help button is not shifted
 * to make room for it.
 */
const TABS_WITHOUT_BAR: readonly string[] = [TAB_ITEM_MAP.overview, TAB_ITEM_MAP.package];
const ENTRY_SCROLL_DELAY_MS = 300;

/** The page of a group tour, once there is one to show. */
export function GroupPage({ group }: { group: ActivityRecord }) {
  const { locale } = useLocale();
  const { scrollToPackageSection = false } = useRouteParams('GroupView');
  const setRouteParams = useSetRouteParams();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const survey = useSurveyPopup();
  // The survey hook has to run first, because its schedule function is handed over here as the
  // end-of-page callback.
  const { scroller, blocks, activeTab, setActiveTab, pressTab, scrollToBlock, followScroll } = useBlockTabs({
    onEndReached: survey.schedule,
  });
  // The part of the gallery that scrolls by before its lower edge meets the navbar. With a gallery
  // of 300, an inset of 44 and a bar of 56, that would be 200.
  const fadeDistance = PHOTO_GALLERY_HEIGHT - (top + NAV_BAR_HEIGHT);
  const { styles, scrollHandler } = usePageHeaderAnimation({
    endInput: fadeDistance,
    middleInput: fadeDistance,
    onMomentumEnd: followScroll,
  });

  // The empty defaults cover only undefined, and let the length check and the tab list below work
  // on a record without these contents.
  const { id, type, hostId, journey, highlightContents = [], dynamicContents = [] } = group;
  // Either an overview or at least one day is enough. An empty daily list has length 0 and so does
  // not count.
  const hasJourney = !!journey?.overview || !!journey?.daily?.length;
  const hasHighlights = highlightContents.length > 0;
  const hasBottomBar = !TABS_WITHOUT_BAR.includes(activeTab);
  const surveyLink = envConfig.GROUP_PAGE_SURVEY_LINK;

  // Shared by the bottom bar and the jump on entry. Setting the tab hides the bottom bar at once,
  // as the package tab is one of those without it.
  function showTours() {
    setActiveTab(TAB_ITEM_MAP.package);
    scrollToBlock(TAB_ITEM_MAP.package);
  }

  // Turns true at the first layout of the departures block. Before that no position is registered
  // under its id, so a jump would have no target.
  const [hasTours, setHasTours] = useState(false);
  // An effect event sees the latest showTours without being a dependency, so a new render does not
  // restart the timer below.
  const openTours = useEffectEvent(() => {
    showTours();
    // Once only: later the guest comes back to where they were.
    setRouteParams({ scrollToPackageSection: undefined });
  });
  // Needs both the request and the laid-out block, in whichever order they come. Clearing the
  // route parameter runs this effect again, and the guard then ends it. The cleanup drops a
  // pending jump when the page goes away.
  useEffect(() => {
    if (!scrollToPackageSection || !hasTours) return;
    const timer = setTimeout(() => openTours(), ENTRY_SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [scrollToPackageSection, hasTours]);

  // The tabs follow the order of the sections below, and the optional ones use the same flags as
  // their sections. Change both together, or a tab will point to a block that was never
  // registered.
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

  // The index in stickyHeaderIndices counts the scroll view's children from zero, so the tab bar
  // must stay the second child. The gallery's section is not collapsable, which keeps a native
  // view behind the ref.
  return (
    <Container testID="group-page">
      <Animated.ScrollView
        ref={scroller as never}
        testID="group-page-scroll"
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={scrollHandler}
      >
        <Section noMargin ref={(view) => blocks.setPageTop(view)} collapsable={false}>
          <PhotoGallery bnb={group} type={CATEGORY_TYPE.ACTIVITY} />
        </Section>
        <ViewPageTabBar
          tabs={tabs}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: top })}
          onTabPress={({ id: tabId, trackingGroup = tabId }) => {
            // The logged group is the tab's own trackingGroup, or its id where it has none.
            pressTab(tabId);
            ZuRivivere.logEvent('view_bar_activity', { group: trackingGroup });
          }}
        />
        <Section noMargin onLayout={blocks.register(TAB_ITEM_MAP.overview)}>
          <Overview activity={group} />
        </Section>
        <Section
          onLayout={(event) => {
            // The position is registered before the flag is set, so the entry jump finds it. Later
            // layouts register again, while setting true once more changes nothing.
            blocks.register(TAB_ITEM_MAP.package)(event);
            setHasTours(true);
          }}
        >
          <TourSection />
        </Section>
        {!!hasHighlights && (
          <Section onLayout={blocks.register(TAB_ITEM_MAP.highlight)}>
            <HighlightSection highlightContents={highlightContents} />
          </Section>
        )}
        {!!journey && !!hasJourney && (
          <Section onLayout={blocks.register(TAB_ITEM_MAP.itinerary)}>
            <ItinerarySection journey={journey} isGroup />
          </Section>
        )}
        <DynamicContents contents={dynamicContents} register={blocks.register} />
        <Section onLayout={blocks.register(TAB_ITEM_MAP.refundPolicy)}>
          <GroupRefundPolicy />
        </Section>
        {locale === LOCALE_ZH_TW && (
          <Section>
            <Survey type="section" link={surveyLink} bnbTypeName={type.name} />
          </Section>
        )}
        <FooterSpace />
      </Animated.ScrollView>
      {!!survey.isOpen && <Survey type="popup" link={surveyLink} bnbTypeName={type.name} onPopupClose={survey.close} />}
      {!!hasBottomBar && <BottomBar onPress={showTours} />}
      <Navbar {...styles} navigation={navigation} activity={group} activityStartDate={startDate} />
      <HumanTouchActionButton
        pageType={HUMAN_TOUCH_PAGE_TYPE.VIEW}
        hostId={hostId}
        bnbTypeId={type.id}
        bnbTypeName={type.name}
        activityId={id}
        isShiftInView={hasBottomBar}
        countryId={group.address?.country?.id}
      />
    </Container>
  );
}
