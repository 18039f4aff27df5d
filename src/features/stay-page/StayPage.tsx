/*
 * Lays out one stay as a scrolling column of blocks, with a tab bar that sticks and a bottom bar
 * for dates and guests. Blocks report their layout to `useBlockTabs` under an id, and tab presses,
 * the house rules link and the rail rate plans scroll by those ids. A search in a picker raises
 * the rooms wish with the caller; an effect then scrolls to the rooms and lowers the wish again.
 * Rail stays, told by `bnbType`, get their own last tabs, closing blocks and date selector.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import {
  BNB_TYPE,
  NAV_BAR_HEIGHT,
  PHOTO_GALLERY_HEIGHT,
  RATE_PLAN_SCROLL_OFFSET,
  TAB_ITEM_MAP,
  VIEW_PAGE_TABS_BASE,
} from '@/core/utils';
import type { Bnb, BnbComments, LodgingVoucher } from '@/data/http';
import { AUTO_TOOLTIP_DELAY, CLUB_MED_DATA, VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES } from '@/data/rules/customerService';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { THSR_MAX_STAY_DAYS } from '@/data/rules/rail';
import { getReceiptType } from '@/data/rules/receipt';
import { selectSearch, useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { HumanTouchActionButton } from '@/features/product/blocks/HumanTouchActionButton';
import { PhotoGallery } from '@/features/product/blocks/page/PhotoGallery';
import { Survey } from '@/features/product/blocks/page/Survey';
import type { useSurveyPopup } from '@/features/product/blocks/page/useSurveyPopup';
import { RoomList } from '@/features/rooms/blocks/RoomList';
import { THSRCancellation } from '@/features/rooms/blocks/THSRCancellation';
import { THSRDateSelector } from '@/features/rooms/blocks/THSRDateSelector';
import { THSRNotice } from '@/features/rooms/blocks/THSRNotice';
import { DateQuantityTrigger } from '@/features/search/blocks/DateQuantityTrigger';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import {
  getFlashMessageBottom,
  getTabBarStyle,
  type PageTab,
  useBlockTabs,
  usePageHeaderAnimation,
  ViewPageTabBar,
} from '@/ui/widgets/detailPage';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { BnbCheckInInfo } from './blocks/BnbCheckInInfo';
import { Description } from './blocks/Description';
import { TranslationDisclaimer } from './blocks/TranslationDisclaimer';
import { Navbar } from './Navbar';
import { HighlightReview } from './reviews/HighlightReview';
import { Block, BottomBar, LastBlock } from './screens/ViewPage.styles';
import { BnbFacilities } from './sections/BnbFacilities';
import { Overview } from './sections/Overview';
import { RefundPolicy } from './sections/RefundPolicy';
import { StarDescription } from './sections/StarDescription';

type StayPageProps = {
  bnbId: number;
  bnb: Bnb;
  bnbComments: BnbComments | undefined;
  checkInDate: string;
  checkOutDate: string;
  roomQuantity: number;
  people: number;
  /** The length of a package, which the date picker keeps. */
  packageDays: number | null;
  voucher: LodgingVoucher | undefined;
  /**
   * The caller owns the popup's state; this page schedules it when the end is reached, shows it
   * while it is open and closes it.
   */
  survey: ReturnType<typeof useSurveyPopup>;
  /** The page should scroll to its rooms. */
  isRoomsWish: boolean;
  /**
   * True asks for the scroll to the rooms, false reports that it has been done. The caller must
   * feed the value back through `isRoomsWish`, or nothing scrolls.
   */
  onRoomsWish: (isWish: boolean) => void;
  onRatePlanSelect: (ratePlan: { id: number; price: number }) => void;
  isShowAddFavorite: boolean;
};

/**
 * The last tabs of each list must match the blocks rendered for the same kind of stay, because a
 * tab finds its place through the id that a block registers.
 */
const RAIL_TABS: PageTab[] = [
  ...VIEW_PAGE_TABS_BASE,
  { id: TAB_ITEM_MAP.THSRNotice, label: 'view.bnb.block.title_THSR_important_information' },
  { id: TAB_ITEM_MAP.THSRCancellation, label: 'view.bnb.block.subtitle_THSR_Cancellation_Policy' },
];
const STAY_TABS: PageTab[] = [
  ...VIEW_PAGE_TABS_BASE,
  { id: TAB_ITEM_MAP.cancellation, label: 'view.tag.title.cancellation' },
];

/**
 * The wait starts once the rooms are both wanted and laid out, and is cancelled if either
 * condition changes.
 */
const ROOMS_DELAY_MS = 100;

/** The stay page, once there is a stay to show. */
export function StayPage({
  bnbId,
  bnb,
  bnbComments,
  checkInDate,
  checkOutDate,
  roomQuantity,
  people,
  packageDays,
  voucher,
  survey,
  isRoomsWish,
  onRoomsWish,
  onRatePlanSelect,
  isShowAddFavorite,
}: StayPageProps) {
  const { t, locale } = useLocale();
  const { isFromFavorite, isFromProperty, trackingObject } = useRouteParams('Bnb');
  // Only the navbar uses this query, for the link it shares. The dates and guest counts on the
  // page come from the props.
  const { searchQuery } = useAppSelector(selectSearch(isFromProperty));
  const userLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { top } = useSafeAreaInsets();
  const messages = useRef<FlashMessageHandle>(null);
  // A ref is enough here, as the value is read only on a press and a change need not redraw the
  // page.
  const houseRulesTop = useRef(0);

  const { scroller, blocks, activeTab, settledTab, pressTab, scrollToBlock, followScroll } = useBlockTabs({
    onEndReached: survey.schedule,
  });
  // How far the page scrolls before the photos end at the lower edge of the navbar. If the gallery
  // were 300 high, the inset 44 and the bar 56, this would be 300 - (44 + 56) = 200.
  const fadeDistance = PHOTO_GALLERY_HEIGHT - (top + NAV_BAR_HEIGHT);
  const { styles, scrollHandler } = usePageHeaderAnimation({
    endInput: fadeDistance,
    middleInput: fadeDistance,
    onMomentumEnd: followScroll,
  });

  // Turns true at the first layout of the rooms and stays so, which means that a later wish on the
  // same mounted page waits for the delay alone.
  const [areRoomsLaidOut, setAreRoomsLaidOut] = useState(false);
  // An effect event sees the latest `scrollToBlock` and `onRoomsWish` without being a dependency
  // of the effect. As dependencies, functions that are new on each render would restart the timer
  // each time.
  const showRooms = useEffectEvent(() => {
    scrollToBlock(TAB_ITEM_MAP.roomType);
    // Lowering the wish lets the next search turn it from false to true, which is what runs the
    // effect again.
    onRoomsWish(false);
  });
  // The rooms have no known position until they are laid out, so a wish that comes earlier, such
  // as one present when the page opens, is kept waiting. The clean-up drops a pending scroll when
  // the page unmounts.
  useEffect(() => {
    if (!isRoomsWish || !areRoomsLaidOut) return undefined;
    const timer = setTimeout(() => showRooms(), ROOMS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isRoomsWish, areRoomsLaidOut]);

  const isRail = bnb.bnbType === BNB_TYPE.THSR_BNB;
  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const isActivity = bnb.isActivity ?? false;
  const { maxScheduleMonths } = bnb;
  // Either a supported type of stay or a listed host is enough. The same flag adds the padding at
  // the end of the scroll view, so button and padding come and go together.
  const hasContactButton =
    VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES.includes(bnb.bnbType) || CLUB_MED_DATA.HOST_IDS.includes(bnb.hostId);
  const barType = settledTab === TAB_ITEM_MAP.roomType ? 'large' : 'small';
  // Raises the wish and leaves the scroll to the effect, which can wait for the layout.
  const onSearch = () => onRoomsWish(true);
  // Parameters that the date and guest pickers share. The rail date picker takes only `onSearch`
  // from here.
  const picker = { from: ROUTE_NAME_MAP.BNB, fromBnb: true, fromProperty: isFromProperty, bnbId: bnb.id, onSearch };

  // The room list calls this for rail stays too, although their bottom bar uses `openRailDates`.
  // That is why the rail hint and the limit on days are added here; for other stays the spread of
  // `false` adds nothing.
  function openDates() {
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'date' });
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: {
        ...picker,
        disableSelectBefore: true,
        bnbName: bnb.name ?? '',
        bnbType: bnb.bnbType,
        ...(isRail && { dateRangeHint: t('view.block.inblock_THSR_extend_stay'), maxStayDays: THSR_MAX_STAY_DAYS }),
        maxScheduleMonths,
        isActivity,
        packageDays,
      },
    });
  }

  function openGuests() {
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'quantity' });
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.QUANTITY_PICKER,
      params: { ...picker, bnbName: bnb.name ?? '' },
    });
  }

  // The current dates are handed over through the store instead of the parameters, so they have to
  // be set before the screen opens.
  function openRailDates() {
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'date' });
    useThsrCriteriaStore.getState().setTempCriteria({ checkInDate, checkOutDate });
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.THSR_DATE_PICKER,
      params: { isActivity, maxScheduleMonths, onSearch },
    });
  }

  // Serves both the nearby spots and the location. Stopping the event keeps the press from also
  // reaching a handler on a parent view.
  function openMap(event: GestureResponderEvent) {
    event.stopPropagation();
    navigate(ROUTE_NAME_MAP.BNB_MAP, { bnb });
  }

  // The press is logged even if the stay has no id, but the reviews open only with one, since they
  // are looked up by it.
  function openReviews() {
    ZuRivivere.logEvent('view_review');
    if (bnb.id) navigate(ROUTE_NAME_MAP.BNB_COMMENT, { bnbId: bnb.id, isHalcyra });
  }

  // `stickyHeaderIndices` counts the scroll view's children, so the tab bar must remain the second
  // child; a block put before it would stick in its place. `collapsable={false}` on the first
  // block keeps Android from flattening that view away, so its ref has a native view to measure.
  // The bars, popup and messages are siblings of the scroll view and therefore do not scroll with
  // it.
  return (
    <>
      <Animated.ScrollView
        ref={scroller as never}
        testID="stay-page-scroll"
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        // The contact button lies over the end.
        contentContainerStyle={hasContactButton && { paddingBottom: 56 }}
        onScroll={scrollHandler}
      >
        <Block ref={(view) => blocks.setPageTop(view)} style={{ marginBottom: 0 }} collapsable={false}>
          <PhotoGallery bnb={bnb} type={CATEGORY_TYPE.BNB} />
        </Block>
        <ViewPageTabBar
          tabs={isRail ? RAIL_TABS : STAY_TABS}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: top })}
          onTabPress={({ id }) => {
            // Only presses are logged here; a tab that becomes active through scrolling does not
            // pass this handler.
            pressTab(id);
            ZuRivivere.logEvent('view_bar', { group: id });
          }}
        />
        <Block onLayout={blocks.register(TAB_ITEM_MAP.overview)}>
          <Overview
            bnb={bnb}
            infoKeySet={bnb.infoKeySet ?? {}}
            onFlashMessageShow={(message) => messages.current?.showMessage(message)}
            onNearBySpotPress={openMap}
            onBnbLocationPress={openMap}
          />
        </Block>
        <Block onLayout={blocks.register(TAB_ITEM_MAP.review)}>
          <HighlightReview bnbComments={bnbComments} isHalcyra={isHalcyra} onQuoteCommentPress={openReviews} />
        </Block>
        <Block
          onLayout={(event) => {
            // `register` returns a layout handler, which is called by hand because this block has
            // a second task. The position must be recorded before the flag is set, as the flag can
            // start the scroll that needs it.
            blocks.register(TAB_ITEM_MAP.roomType)(event);
            setAreRoomsLaidOut(true);
          }}
        >
          <RoomList
            bnbId={bnbId}
            partnerNameHash={bnb.partnerNameHash}
            bnbType={bnb.bnbType}
            bnbTimezone={bnb.timezone}
            checkinDate={checkInDate}
            checkOutDate={checkOutDate}
            // The terms are written in Chinese only.
            lodgingVoucher={locale === LOCALE_ZH_TW ? voucher : null}
            onPickerSearch={onSearch}
            onRatePlanSelect={onRatePlanSelect}
            isFromFavorite={isFromFavorite}
            isFromProperty={isFromProperty}
            handleHouseRuleLinkPress={() => scrollToBlock(TAB_ITEM_MAP.rules, -houseRulesTop.current)}
            onDatePress={openDates}
            onLayout={blocks.register}
          />
        </Block>
        <Block onLayout={blocks.register(TAB_ITEM_MAP.amenities)}>
          <BnbFacilities partnerNameHash={bnb.partnerNameHash} bnbFacility={bnb.infoKeySet?.bnbFacility} />
        </Block>
        <Block onLayout={blocks.register(TAB_ITEM_MAP.rules)}>
          <BnbCheckInInfo
            receipt={getReceiptType(bnb.invoiceType)}
            country={bnb.address.country}
            currency={bnb.currency}
            houseRule={bnb.houseRule}
            checkInInfo={bnb.checkInInfo}
            isAllowChild={bnb.isAllowChild}
            partnerNameHash={bnb.partnerNameHash}
            handleHouseRuleOnLayout={({ nativeEvent }) => {
              // A layout's `y` counts from the parent view, not from the top of the page. The
              // house rules link therefore scrolls to the whole rules block and passes this value,
              // negated, as the offset: 300 becomes -300.
              houseRulesTop.current = nativeEvent.layout.y;
            }}
          />
        </Block>
        {isRail && (
          <Block onLayout={blocks.register(TAB_ITEM_MAP.THSRNotice)}>
            <THSRNotice />
          </Block>
        )}
        {isRail && (
          <Block onLayout={blocks.register(TAB_ITEM_MAP.THSRCancellation)}>
            <THSRCancellation />
          </Block>
        )}
        {!isRail && (
          <LastBlock onLayout={blocks.register(TAB_ITEM_MAP.cancellation)}>
            <RefundPolicy />
          </LastBlock>
        )}
        <Block>
          <Description legalLicenseId={bnb.legalId} description={bnb.description} />
        </Block>
        {(bnb.bnbStarRating ?? 0) > 0 && (
          <Block>
            <StarDescription star={bnb.bnbStarRating!} />
          </Block>
        )}
        <Block>
          <TranslationDisclaimer bnbCountry={bnb.address.country} />
        </Block>
        {locale === LOCALE_ZH_TW && (
          <Block>
            <Survey type="section" link={envConfig.STAY_PAGE_SURVEY_LINK} bnbTypeName={bnb.bnbTypeName} />
          </Block>
        )}
      </Animated.ScrollView>
      {!!survey.isOpen && (
        <Survey
          type="popup"
          link={envConfig.STAY_PAGE_SURVEY_LINK}
          bnbTypeName={bnb.bnbTypeName}
          onPopupClose={survey.close}
        />
      )}
      <BottomBar>
        {isRail ? (
          <THSRDateSelector
            type={barType}
            isActivity={isActivity}
            checkInDate={checkInDate}
            checkOutDate={checkOutDate}
            onDatePress={openRailDates}
            onRatePlanPress={(plan) => {
              // The id must have the same form as the one registered for the plan through the room
              // list's `onLayout`: room 12 with plan 34 gives "12-34". Without a plan the page
              // scrolls to the top of the rooms.
              if (plan) scrollToBlock(`${plan.roomId}-${plan.ratePlanId}`, RATE_PLAN_SCROLL_OFFSET);
              else scrollToBlock(TAB_ITEM_MAP.roomType);
            }}
          />
        ) : (
          <DateQuantityTrigger
            type={barType}
            isActivity={isActivity}
            people={people}
            roomQuantity={roomQuantity}
            checkinDate={checkInDate}
            checkoutDate={checkOutDate}
            onDatePress={openDates}
            onQuantityPress={openGuests}
          />
        )}
      </BottomBar>
      <Navbar
        headerStyles={styles.headerStyles}
        reversedHeaderStyles={styles.reversedHeaderStyles}
        checkInDate={checkInDate}
        checkOutDate={checkOutDate}
        peopleQuantity={people}
        roomQuantity={roomQuantity}
        searchQuery={searchQuery}
        bnb={bnb}
        bnbComments={bnbComments}
        userLoggedIn={userLoggedIn}
        trackingObject={trackingObject}
        isShowAddFavorite={isShowAddFavorite}
      />
      <FlashMessageLayer
        ref={messages}
        bottom={getFlashMessageBottom({ activeTab, isIphoneX: () => deviceInfo.hasNotch })}
      />
      {!!hasContactButton && (
        <HumanTouchActionButton
          isShiftInView
          hostId={bnb.hostId}
          bnbTypeId={bnb.bnbType}
          bnbTypeName={bnb.bnbTypeName}
          activityId={bnb.id}
          autoTooltipDelay={AUTO_TOOLTIP_DELAY.VIEW_PAGE}
          countryId={bnb.address.country.id}
        />
      )}
    </>
  );
}
