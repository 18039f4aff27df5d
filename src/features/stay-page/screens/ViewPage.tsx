import { useState } from 'react';

import { dateInDays } from '@/core/time';
import { usePushNotificationTracking } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import type { TrackingObject } from '@/data/links';
import { type StayId, useBnb } from '@/data/queries/useBnb';
import { useBnbRooms } from '@/data/queries/useBnbRooms';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { useOvCouponForExpiredAlert } from '@/features/product/blocks/page/useOvCouponForExpiredAlert';
import { useProductFailure } from '@/features/product/blocks/page/useProductFailure';
import { useSurveyPopup } from '@/features/product/blocks/page/useSurveyPopup';
import { getFreshDates } from '@/features/search/blocks/freshDates';
import { navigate, ROUTE_NAME_MAP, useOnLeave, useRouteParams, useWayHome, useWhenInFront } from '@/navigation';
import { BnbFullLoading } from '../BnbFullLoading';
import { isFarAhead } from '../isFarAhead';
import { useBnbComments } from '../reviews/useBnbComments';
import { StayPage } from '../StayPage';
import { useBnbRoomSchedule } from '../useBnbRoomSchedule';
import { useDatePickerLimits } from '../useDatePickerLimits';
import { useLodgingVoucher } from '../useLodgingVoucher';
import { useStayPageReports } from '../useStayPageReports';
import { useVoucherSearch } from '../useVoucherSearch';
import { Container } from './ViewPage.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Bnb: {
      /** From a link its digits as text. */
      bnbId?: StayId | null;
      bnbName?: string | null;
      /** The search of the list that the guest comes from; the page reads the store's own. */
      criteria?: object;
      /** The stay belongs to the search of the property landing page. */
      isFromProperty?: boolean;
      isFromFavorite?: boolean;
      /** A lodging voucher. */
      lv?: string;
      coupon?: string;
      trackingObject?: TrackingObject;
      deepLinkValue?: string | null;
      /** A search led here without a list; `nextPage` is the tab where it began. */
      fromSearch?: boolean;
      nextPage?: string;
    };
  }
}

const NO_ROOMS: ReturnType<typeof useBnbRooms>['rooms'] = [];

/** One stay, with its rooms for the dates and guests of the search. */
export function ViewPage() {
  const { bnbId, lv } = useRouteParams('Bnb');
  // A link may bring another stay or voucher to the open page, which then starts afresh.
  return <StayLoader key={`${bnbId}/${lv ?? ''}`} />;
}

function StayLoader() {
  usePushNotificationTracking();
  const { lv, coupon, trackingObject, isFromFavorite, isFromProperty, ...params } = useRouteParams('Bnb');
  const bnbId = Number(params.bnbId) || 0;
  const { criteria } = useAppSelector(selectSearch(isFromProperty));
  const thsrCriteria = useThsrCriteriaStore((state) => state.criteria);

  const stay = useBnb({ bnbId, isFromProperty, refetchOnMount: true });
  const isForActivityPage = stay.bnb?.isActivity || stay.bnb?.isGroup;
  const bnb = isForActivityPage ? undefined : stay.bnb;
  const isTHSRHoliday = bnb?.bnbType === BNB_TYPE.THSR_BNB;
  const roomsQuery = useBnbRooms({ bnbId, isFromFavorite, isFromProperty, isTHSRHoliday }, { refetchOnMount: true });
  const areRoomsFetched = roomsQuery.isSuccess && !roomsQuery.isFetching;
  const rooms = roomsQuery.isFetching ? NO_ROOMS : roomsQuery.rooms;
  const reviews = useBnbComments({ bnbId });
  const schedule = useBnbRoomSchedule({ bnbId, isFromProperty });
  const { data: voucher } = useLodgingVoucher({ bnbId, lv });
  // A search in a picker leads to the rooms, once the stay has come for it.
  const [isRoomsWish, setIsRoomsWish] = useState<boolean>();
  const hasSearched = isRoomsWish !== undefined;

  const search = {
    checkInDate: isTHSRHoliday ? thsrCriteria.checkInDate : criteria.checkinDate,
    checkOutDate: isTHSRHoliday ? thsrCriteria.checkOutDate : criteria.checkoutDate,
    roomQuantity: isTHSRHoliday ? thsrCriteria.roomQuantity : criteria.roomQuantity,
    people: (criteria.adult ?? 1) + (criteria.child?.length ?? 0),
  };

  useProductFailure({ error: stay.error, hasProduct: !!stay.bnb, isNowhere: !bnbId });
  useOvCouponForExpiredAlert(bnb?.ovCoupon);
  useDatePickerLimits(bnb, schedule.fullDates);
  // Who has searched before a slow voucher came keeps that search.
  useVoucherSearch(hasSearched ? undefined : voucher);
  useOwnRailPlan(bnb?.roomIds);
  useActivityHandOver(stay.bnb, trackingObject);
  useFarDatesReset({ ...search, isFromProperty, isTHSRHoliday });
  const { reportCheckout } = useStayPageReports({
    ...search,
    bnbId,
    bnb,
    bnbComments: reviews.bnbComments,
    rooms,
    isStayFetched: stay.isFetched,
    areRoomsFetched,
    isTHSRHoliday,
    criteria,
    thsrCriteria,
    lv,
    trackingObject,
  });
  const survey = useSurveyPopup();

  // What failed is asked for again when the network returns, and the page stays meanwhile.
  const isReady = !stay.isPending && [reviews, schedule].every(({ isLoading, isFetched }) => isFetched || !isLoading);
  return (
    <Container testID="stay-page">
      {bnb && isReady ? (
        <StayPage
          {...search}
          bnbId={bnbId}
          bnb={bnb}
          bnbComments={reviews.bnbComments}
          packageDays={rooms[0]?.packageDays ?? null}
          voucher={voucher}
          survey={survey}
          isRoomsWish={isRoomsWish ?? false}
          onRoomsWish={setIsRoomsWish}
          onRatePlanSelect={(ratePlan) => {
            reportCheckout(ratePlan).catch(() => undefined);
          }}
          isShowAddFavorite={!voucher && !coupon}
        />
      ) : (
        <BnbFullLoading />
      )}
    </Container>
  );
}

/** Some links to activities and tours name them as stays. */
function useActivityHandOver(bnb: ReturnType<typeof useBnb>['bnb'], trackingObject: TrackingObject | undefined) {
  const { id, isActivity = false, isGroup = false } = bnb ?? {};
  const goHome = useWayHome();
  useWhenInFront((isActivity || isGroup) && id, () => {
    // The way back from there leads home, or to an open booking.
    goHome();
    navigate(ROUTE_NAME_MAP.MAIN_STACK, {
      screen: ROUTE_NAME_MAP.ACTIVITY,
      params: { activityId: id, trackingObject: trackingObject ?? {}, isGroup, isActivity },
    });
  });
}

/** A rail plan that was selected on the page of another stay has no card here. */
function useOwnRailPlan(roomIds: number[] | undefined) {
  const plan = useThsrCriteriaStore(({ criteria }) => criteria.selectedRatePlan);
  const isForeign = plan && roomIds && !roomIds.includes(plan.roomId);
  useWhenInFront(isForeign && plan, () => useThsrCriteriaStore.getState().setCriteria({ selectedRatePlan: null }));
}

type PageDates = { checkInDate: string; checkOutDate: string; isFromProperty?: boolean; isTHSRHoliday: boolean };

function useFarDatesReset({ checkInDate, checkOutDate, isFromProperty, isTHSRHoliday }: PageDates) {
  const dispatch = useAppDispatch();
  useOnLeave(() => {
    const now = dateInDays(0).toDate();
    if (!isFarAhead(checkInDate, now) && !isFarAhead(checkOutDate, now)) return;
    const dates = getFreshDates(false);
    if (isTHSRHoliday && !isFromProperty) {
      const { checkinDate, checkoutDate } = dates;
      useThsrCriteriaStore.getState().setTempCriteria({ checkInDate: checkinDate, checkOutDate: checkoutDate });
      return;
    }
    const actions = getSearchActions(isFromProperty);
    dispatch(actions.setCriteriaByTemp(dates));
    dispatch(actions.setTempCriteriaDateRange(dates));
  });
}
