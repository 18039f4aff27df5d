/*
 * Lays out the page of one loaded cruise, from the gallery and tab bar down to the packages,
 * itinerary, further contents and survey. `useBlockTabs` ties the parts together: sections
 * register their layout under a tab id, a tab press goes through `pressTab`, and the end of a
 * scroll's momentum calls `followScroll`. The active tab in turn decides whether the bottom bar
 * shows and whether the contact button shifts. `type.isPackageMode` picks one of two pairs of
 * package section and bottom bar, and both halves of a pair must be chosen alike.
 */
import { useNavigation } from '@react-navigation/native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import { HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { CRUISE_SUB_PRODUCT_LINE } from '@/data/rules/groupAndCruise';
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
import { PackageModuleBottomBar } from '@/features/activities/blocks/PackageModuleBottomBar';
import { PackageModuleSection } from '@/features/activities/blocks/PackageModuleSection';
import { PackageSection } from '@/features/activities/blocks/PackageSection';
import { HumanTouchActionButton } from '@/features/content/blocks/HumanTouchActionButton';
import { PhotoGallery } from '@/features/stay-page/blocks/PhotoGallery';
import { Survey } from '@/features/stay-page/blocks/Survey';
import { useSurveyPopup } from '@/features/stay-page/blocks/useSurveyPopup';
import { useRouteParams } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getTabBarStyle, useBlockTabs, usePageHeaderAnimation, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { BottomBarBlock } from './CruisePage.styles';

const SURVEY_LINK = envConfig.CRUISE_PAGE_SURVEY_LINK;
/**
 * Tabs on which the bottom bar is hidden. The wider type `readonly string[]` lets `includes` take
 * whatever tab id is active, not just these two.
 */
const TABS_WITHOUT_BAR: readonly string[] = [TAB_ITEM_MAP.overview, TAB_ITEM_MAP.package];

/** The page of a cruise, once there is one to show. */
export function CruisePage({ cruise }: { cruise: ActivityRecord }) {
  // The record must already be loaded: nothing here handles a missing cruise, only missing parts
  // of one.
  const { locale } = useLocale();
  const { parentOrderId } = useRouteParams('CruiseView');
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // The date comes from the search state and not from the route, so a change to it there reaches
  // the navbar.
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const survey = useSurveyPopup();
  // Reaching the end of the page is what schedules the survey popup; its open state is read
  // further down.
  const { scroller, blocks, activeTab, setActiveTab, pressTab, scrollToBlock, followScroll } = useBlockTabs({
    onEndReached: survey.schedule,
  });
  // How far the page scrolls until the gallery's lower edge meets the lower edge of the navbar.
  // With a gallery of 300, a top inset of 44 and a bar of 56, that would be 300 - (44 + 56) = 200.
  const fadeDistance = PHOTO_GALLERY_HEIGHT - (top + NAV_BAR_HEIGHT);
  const { styles, scrollHandler } = usePageHeaderAnimation({
    endInput: fadeDistance,
    middleInput: fadeDistance,
    onMomentumEnd: followScroll,
  });

  // The default for `packageIds` covers undefined only, not null.
  const { id, type, hostId, journey, packageIds = [], extraData } = cruise;
  // Unlike a default in the destructuring above, `??` also turns null into an empty list, which
  // the tabs and the contents can both walk through.
  const dynamicContents = cruise.dynamicContents ?? [];
  // A journey object alone is not enough: it needs an overview or at least one day, so an empty
  // `daily` with no overview counts as none. The same flag steers the tab and the section, so
  // neither appears without the other. The extra test of `journey` in the markup narrows its type
  // for TypeScript.
  const hasJourney = !!journey?.overview || !!journey?.daily?.length;
  // In package mode the bar is unmounted while this is false; otherwise it stays mounted and only
  // its wrapper learns of the change.
  const hasBottomBar = !TABS_WITHOUT_BAR.includes(activeTab);

  // Called from either bottom bar. Making the package tab active also hides the bar that was
  // pressed, as that tab is in `TABS_WITHOUT_BAR`.
  function showPackages() {
    setActiveTab(TAB_ITEM_MAP.package);
    scrollToBlock(TAB_ITEM_MAP.package);
  }

  // The sticky index 1 means the second child of the scroll view, the tab bar, so a child put in
  // before it would shift which one sticks. `collapsable={false}` keeps Android from flattening
  // the top view away, which would leave nothing to measure.
  return (
    <Container testID="cruise-page">
      <Animated.ScrollView
        ref={scroller as never}
        testID="cruise-page-scroll"
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={scrollHandler}
      >
        <Section noMargin ref={(view) => blocks.setPageTop(view)} collapsable={false}>
          <PhotoGallery bnb={cruise} type={CATEGORY_TYPE.ACTIVITY} />
        </Section>
        <ViewPageTabBar
          tabs={getTabs(dynamicContents, hasJourney)}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: top })}
          onTabPress={({ id: tabId, trackingGroup = tabId }) => {
            // The event's group is the tab's own `trackingGroup` if it has one, otherwise its id.
            pressTab(tabId);
            ZuRivivere.logEvent('view_bar_activity', { group: trackingGroup });
          }}
        />
        <Section noMargin onLayout={blocks.register(TAB_ITEM_MAP.overview)}>
          <Overview activity={cruise} />
        </Section>
        <Section onLayout={blocks.register(TAB_ITEM_MAP.package)}>
          {type.isPackageMode ? (
            <PackageModuleSection
              packageIds={packageIds}
              activityId={id}
              bnbTypeId={type.id}
              isSubProduct={false}
              parentOrderId={parentOrderId ?? ''}
            />
          ) : (
            <PackageSection bnbTypeId={type.id} />
          )}
        </Section>
        {!!journey && !!hasJourney && (
          <Section onLayout={blocks.register(TAB_ITEM_MAP.itinerary)}>
            <ItinerarySection journey={journey} />
          </Section>
        )}
        <DynamicContents contents={dynamicContents} register={blocks.register} />
        {locale === LOCALE_ZH_TW && (
          <Section>
            <Survey type="section" link={SURVEY_LINK} bnbTypeName={type.name} />
          </Section>
        )}
        <FooterSpace />
      </Animated.ScrollView>
      {!!survey.isOpen && (
        <Survey type="popup" link={SURVEY_LINK} bnbTypeName={type.name} onPopupClose={survey.close} />
      )}
      {type.isPackageMode ? (
        !!hasBottomBar && <PackageModuleBottomBar packageIds={packageIds} onPress={showPackages} />
      ) : (
        // Its price is asked for from the start, so that it is there when the bar is.
        <BottomBarBlock $isShown={hasBottomBar}>
          <BottomBar onPress={showPackages} />
        </BottomBarBlock>
      )}
      <Navbar {...styles} navigation={navigation} activity={cruise} activityStartDate={startDate} />
      <HumanTouchActionButton
        pageType={HUMAN_TOUCH_PAGE_TYPE.VIEW}
        hostId={hostId}
        bnbTypeId={type.id}
        bnbTypeName={type.name}
        activityId={id}
        isShiftInView={hasBottomBar}
        countryId={cruise.address?.country?.id}
        cruiseSubProductLine={extraData?.subProductLine ?? CRUISE_SUB_PRODUCT_LINE.FLY}
      />
    </Container>
  );
}

/**
 * The order of package, itinerary and contents must match the order of the sections on the page,
 * or the tabs would jump back and forth while the guest scrolls down.
 */
function getTabs(contents: NonNullable<ActivityRecord['dynamicContents']>, hasJourney: boolean): ProductTab[] {
  // Spreading an empty array adds no entry, so without a journey the content tabs follow the
  // package tab directly. `as const` keeps the id and label as literals, which would otherwise
  // widen to plain strings.
  return [
    ...ACTIVITY_PAGE_TABS,
    { id: TAB_ITEM_MAP.package, label: 'view.activity.tag.title_choose.package' },
    ...(hasJourney ? [{ id: TAB_ITEM_MAP.itinerary, label: 'view.activity.tag.title_itinerary' } as const] : []),
    ...getContentTabs(contents),
  ];
}
