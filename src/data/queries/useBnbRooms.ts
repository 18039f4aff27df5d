import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { generateRoomQuery } from '@/data/builders/searchQueries';
import { api, type Bnb, type BnbRoom } from '@/data/http';
import { getIsValidCoupon } from '@/data/rules/coupons';
import { selectSearch, useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { useRouteParams } from '@/navigation';
import { joinRooms } from './joinRooms';
import { type StayId, useBnb } from './useBnb';

interface StayRooms {
  rooms: BnbRoom[];
  rtxSessionId?: string;
  /** The search that these rooms answer. */
  roomsCriteriaHash: string | null;
}

type RoomsInput = {
  bnbId?: StayId;
  /** Opened from the favourites, where no filter was set: the rooms come in their own order. */
  isFromFavorite?: boolean;
  isFromProperty?: boolean;
  /** A stay sold together with rail tickets. */
  isTHSRHoliday?: boolean;
};

const getCouponCode = (bnb: Bnb | undefined) => (bnb && getIsValidCoupon(bnb) ? bnb.ovCoupon?.code : undefined);

const NO_ROOMS: BnbRoom[] = [];

/** The rooms of a stay with their rate plans, priced for the current search. They are shared like the stay itself. */
export function useBnbRooms(
  { bnbId, isFromFavorite, isFromProperty, isTHSRHoliday }: RoomsInput,
  options: Omit<UseQueryOptions<StayRooms>, 'queryKey' | 'queryFn'> = {},
) {
  const { locale, currency } = useLocale();
  const { lv } = useRouteParams('Bnb');
  const { bnb } = useBnb({ bnbId, isFromProperty });
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { criteria, searchQuery, advancedSearchOptions } = useAppSelector(selectSearch(isFromProperty));
  const thsrCriteria = useThsrCriteriaStore((state) => state.criteria);

  const roomIds = bnb?.roomIds.join(',') ?? '';
  const query = {
    ...generateRoomQuery({
      roomIds,
      criteria,
      searchQuery,
      currency,
      advancedSearchOptions,
      isFromFavorite,
      lodgingVoucherId: lv,
      coupon: getCouponCode(bnb),
      isTHSRHoliday,
      thsrCriteria,
    }),
    locale,
  };
  const roomsCriteriaHash = criteria.criteriaHash;

  const state = useQuery({
    refetchOnMount: false,
    ...options,
    queryKey: ['getBnbRooms', bnbId, locale, query, roomsCriteriaHash, isLoggedIn],
    queryFn: async () => {
      const { data } = await api.bnb.fetchBnbRoom(query);
      return { rooms: joinRooms(data), rtxSessionId: data.rtxSessionId, roomsCriteriaHash };
    },
    enabled: options.enabled !== false && roomIds !== '',
  });
  return { ...state, rooms: state.data?.rooms ?? NO_ROOMS, rtxSessionId: state.data?.rtxSessionId ?? null };
}
