import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { htmlDecode } from '@/core/utils';
import { api, type CruiseRoomsReply, type GroupToursReply, type RoomsReply } from '@/data/http';
import { getIsValidCoupon, type ProductCoupons } from '@/data/rules/coupons';
import { useAppSelector } from '@/data/store';
import { useRouteParams } from '@/navigation';

// What of a product can be booked on a day: its packages, departures or cabins.

type Options<Reply> = Omit<UseQueryOptions<Reply>, 'queryKey' | 'queryFn'>;

/** How a group tour's departures are looked for: on one day, or in its whole month, as when nothing is said. */
export const TOUR_SEARCH_MODE = { DAY: 'day', MONTH: 'month' } as const;

type PackagesInput = Options<RoomsReply> & {
  /** Ids joined by ",". */
  roomIds?: string;
  roomQuantity?: number;
  adult?: number;
  /** Ages joined by ",". */
  childAges?: string;
  /** A booking's own day, in place of the search's. */
  checkInDate?: string;
};

/** The packages of an activity on the search's day. They are asked for only when `enabled` says so. */
export function useActivityPackages({
  checkInDate: ownDate,
  roomIds,
  roomQuantity,
  adult,
  childAges,
  enabled,
  ...options
}: PackagesInput) {
  const { locale, currency } = useLocale();
  const searchDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const checkInDate = ownDate ?? searchDate;
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  return useQuery({
    ...options,
    queryKey: [
      'getActivityPackages',
      locale,
      currency,
      roomIds,
      checkInDate,
      roomQuantity,
      adult,
      childAges,
      isLoggedIn,
    ],
    queryFn: async () => {
      const query = { locale, currency, roomIds, checkInDate, roomQuantity, adult, childAges };
      const { data } = await api.bnb.fetchBnbRoom(query);
      return { ...data, rooms: data.rooms.map((room) => ({ ...room, name: htmlDecode(room.name) })) };
    },
    enabled: enabled === true && !!roomIds && !!checkInDate,
  });
}

type ToursInput = Options<GroupToursReply> & {
  tourIds?: string;
  quantity?: number;
  searchMode?: (typeof TOUR_SEARCH_MODE)[keyof typeof TOUR_SEARCH_MODE];
  requireFreshFlightInfo?: boolean;
  /** A booking's own day, in place of the search's. */
  activityStartDate?: string;
};

/** The departures of a group tour around the search's day. */
export function useGroupTours({
  tourIds,
  quantity,
  searchMode,
  requireFreshFlightInfo = false,
  activityStartDate: ownDate,
  ...options
}: ToursInput) {
  const { locale, currency } = useLocale();
  const searchDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const activityStartDate = ownDate ?? searchDate;
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  // A whole month has one answer, whichever of its days is asked for.
  const period = searchMode === TOUR_SEARCH_MODE.DAY ? activityStartDate : activityStartDate?.slice(0, 7);
  return useQuery({
    queryKey: [
      'getGroupTours',
      locale,
      currency,
      tourIds,
      period,
      quantity,
      searchMode,
      isLoggedIn,
      requireFreshFlightInfo,
    ],
    queryFn: async () => {
      const query = { locale, currency, tourIds, activityStartDate, quantity, searchMode, requireFreshFlightInfo };
      return (await api.group.fetchGroupTours(query)).data;
    },
    staleTime: 30_000,
    enabled: !!tourIds && !!activityStartDate,
    ...options,
  });
}

type CruiseRoomsInput = Options<CruiseRoomsReply> & {
  roomIds?: string;
  checkInDate?: string | null;
  roomQuantity?: number;
  adult?: number;
  childAges?: string;
  coupon?: ProductCoupons['coupon'];
  ovCoupon?: (ProductCoupons['ovCoupon'] & { code?: string }) | null;
};

/** The cabins of a cruise. */
export function useCruiseRooms({
  roomIds,
  checkInDate,
  roomQuantity,
  adult,
  childAges,
  coupon,
  ovCoupon,
  ...options
}: CruiseRoomsInput) {
  const { locale, currency } = useLocale();
  const { lodgingVoucherId } = useRouteParams('CruiseView');
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const lv = lodgingVoucherId ? Number(lodgingVoucherId) : undefined;
  const couponCode = getIsValidCoupon({ coupon, ovCoupon }) ? ovCoupon?.code : undefined;
  const isPreview = false;
  return useQuery({
    queryKey: [
      'getCruiseRooms',
      locale,
      currency,
      roomIds,
      lv,
      checkInDate,
      isPreview,
      roomQuantity,
      adult,
      childAges,
      couponCode,
      isLoggedIn,
    ],
    queryFn: async () => {
      const query = {
        locale,
        currency,
        roomIds,
        checkInDate,
        lv,
        isPreview,
        roomQuantity,
        adult,
        childAges,
        couponCode,
      };
      return (await api.cruise.fetchCruiseRooms(query)).data;
    },
    enabled: !!roomIds,
    ...options,
  });
}
