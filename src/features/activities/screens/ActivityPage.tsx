import { useNavigation } from '@react-navigation/native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import {
  AUTO_TOOLTIP_DELAY,
  CLUB_MED_DATA,
  HUMAN_TOUCH_PAGE_TYPE,
  VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES,
} from '@/data/rules/customerService';
import { useAppSelector } from '@/data/store';
import { HumanTouchActionButton } from '@/features/content/blocks/HumanTouchActionButton';
import { PhotoGallery } from '@/features/stay-page/blocks/PhotoGallery';
import { Survey } from '@/features/stay-page/blocks/Survey';
import { useSurveyPopup } from '@/features/stay-page/blocks/useSurveyPopup';
import { useRouteParams } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getTabBarStyle, useBlockTabs, usePageHeaderAnimation, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { ACTIVITY_PAGE_TABS, NAV_BAR_HEIGHT, PHOTO_GALLERY_HEIGHT, TAB_ITEM_MAP } from '../blocks/activityPage';
import { Container, FooterSpace, Section } from '../blocks/activityPage.styles';
import { BottomBar } from '../blocks/BottomBar';
import { DynamicContents, getContentTabs, type ProductTab } from '../blocks/DynamicContents';
import { ItinerarySection } from '../blocks/ItinerarySection';
import { Navbar } from '../blocks/Navbar';
import { Overview } from '../blocks/Overview';
import { PackageModuleBottomBar } from '../blocks/PackageModuleBottomBar';
import { PackageModuleSection } from '../blocks/PackageModuleSection';
import { PackageSection } from '../blocks/PackageSection';

const FIRST_TABS: readonly string[] = [TAB_ITEM_MAP.overview, TAB_ITEM_MAP.package];

type ActivityPageProps = {
  activity: ActivityRecord;
  /** Guests put its packages together themselves. */
  isPackageMode?: boolean;
};

/** The activity page, once there is an activity to show. */
export function ActivityPage({ activity, isPackageMode = false }: ActivityPageProps) {
  const { locale } = useLocale();
  const { isGroup = false, parentOrderId } = useRouteParams('Activity');
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const survey = useSurveyPopup();
  const { scroller, blocks, activeTab, setActiveTab, pressTab, scrollToBlock, followScroll } = useBlockTabs({
    onEndReached: survey.schedule,
  });
  const fadeDistance = PHOTO_GALLERY_HEIGHT - (top + NAV_BAR_HEIGHT);
  const { styles, scrollHandler } = usePageHeaderAnimation({
    endInput: fadeDistance,
    middleInput: fadeDistance,
    onMomentumEnd: followScroll,
  });

  const { type, hostId, journey, packageIds = [], dynamicContents = [] } = activity;
  const hasJourney = !!journey && (!!journey.overview || !!journey.daily?.length);
  const hasBottomBar = !FIRST_TABS.includes(activeTab);
  const hasContact =
    VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES.includes(type.id) ||
    (!isPackageMode && CLUB_MED_DATA.HOST_IDS.includes(hostId));
  const surveyLink = isGroup ? envConfig.GROUP_PAGE_SURVEY_LINK : envConfig.ACTIVITY_PAGE_SURVEY_LINK;

  function showPackages() {
    setActiveTab(TAB_ITEM_MAP.package);
    scrollToBlock(TAB_ITEM_MAP.package);
  }

  return (
    <Container testID="activity-page">
      <Animated.ScrollView
        ref={scroller as never}
        testID="activity-page-scroll"
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={scrollHandler}
      >
        <Section noMargin ref={(view) => blocks.setPageTop(view)} collapsable={false}>
          <PhotoGallery bnb={activity} type={CATEGORY_TYPE.ACTIVITY} />
        </Section>
        <ViewPageTabBar
          tabs={getTabs(dynamicContents, hasJourney)}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: top })}
          onTabPress={({ id, trackingGroup = id }) => {
            pressTab(id);
            ZuRivivere.logEvent('view_bar_activity', { group: trackingGroup });
          }}
        />
        <Section noMargin onLayout={blocks.register(TAB_ITEM_MAP.overview)}>
          <Overview activity={activity} />
        </Section>
        <Section onLayout={blocks.register(TAB_ITEM_MAP.package)}>
          {isPackageMode ? (
            <PackageModuleSection
              packageIds={packageIds}
              activityId={activity.id}
              bnbTypeId={type.id}
              isSubProduct={activity.isSubProduct === true}
              parentOrderId={parentOrderId}
            />
          ) : (
            <PackageSection bnbTypeId={type.id} />
          )}
        </Section>
        {!!hasJourney && (
          <Section onLayout={blocks.register(TAB_ITEM_MAP.itinerary)}>
            <ItinerarySection journey={journey} />
          </Section>
        )}
        <DynamicContents contents={dynamicContents} register={blocks.register} isUnfolded={isPackageMode} />
        {locale === LOCALE_ZH_TW && (
          <Section>
            <Survey type="section" link={surveyLink} bnbTypeName={type.name} />
          </Section>
        )}
        <FooterSpace />
      </Animated.ScrollView>
      {!!survey.isOpen && <Survey type="popup" link={surveyLink} bnbTypeName={type.name} onPopupClose={survey.close} />}
      {!!hasBottomBar &&
        (isPackageMode ? (
          <PackageModuleBottomBar packageIds={packageIds} onPress={showPackages} />
        ) : (
          <BottomBar onPress={showPackages} />
        ))}
      <Navbar {...styles} navigation={navigation} activity={activity} activityStartDate={startDate} />
      {!!hasContact && (
        <HumanTouchActionButton
          pageType={HUMAN_TOUCH_PAGE_TYPE.VIEW}
          hostId={hostId}
          bnbTypeId={type.id}
          bnbTypeName={type.name}
          activityId={activity.id}
          autoTooltipDelay={isPackageMode ? undefined : AUTO_TOOLTIP_DELAY.VIEW_PAGE}
          isShiftInView={hasBottomBar}
          countryId={activity.address.country?.id}
        />
      )}
    </Container>
  );
}

function getTabs(contents: NonNullable<ActivityRecord['dynamicContents']>, hasJourney: boolean): ProductTab[] {
  return [
    ...ACTIVITY_PAGE_TABS,
    {
      id: TAB_ITEM_MAP.package,
      label: 'view.activity.tag.title_choose.package',
    },
    ...(hasJourney
      ? [
          {
            id: TAB_ITEM_MAP.itinerary,
            label: 'view.activity.tag.title_itinerary',
          } as const,
        ]
      : []),
    ...getContentTabs(contents),
  ];
}
