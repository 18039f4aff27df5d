import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { htmlDecode } from '@/core/utils';
import { generateRoomQuery } from '@/data/builders/searchQueries';
import { api, getErrorCode, type RoomsReply } from '@/data/http';
import { useBnb } from '@/data/queries/useBnb';
import { useActivity, useCruise, useGroup } from '@/data/queries/useProductRecord';
import { TOUR_SEARCH_MODE, useActivityPackages, useCruiseRooms, useGroupTours } from '@/data/queries/useProductUnits';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { FOOD_WORDING, getConversionId } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { selectSearch, useAppSelector } from '@/data/store';
import { useCheckStore } from '@/data/store/useCheckStore';
import { THSR_BNB_PRE_CHECK_PAGE } from '@/data/store/useThsrCriteriaStore';
import { navigate, ROUTE_NAME_MAP, useWhenInFront } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { getCheckInTimeRange } from '../checkoutFacts';
import type { CheckProduct, CheckRatePlan, CheckRoom } from '../form/checkRecords';
import { getOwnFailure, type Load } from '../getOwnFailure';
import { type CheckRouteParams, getThsrCriteria } from './checkRouteParams';
import type { OrderDetailParams } from './orderDetailParams';

const NOT_SOLD_ANY_MORE: unknown[] = [
  API_ERROR_CODES.BNB_NOT_FOUND,
  API_ERROR_CODES.ACTIVITY_NOT_FOUND,
  API_ERROR_CODES.CRUISE_NOT_FOUND,
];

const NOTHING = {};

type Units = Partial<Pick<RoomsReply, 'rooms' | 'ratePlans' | 'paidItems'>>;

/** The product, the room and the rate plan that the route names, for every kind of product. */
export function useCheckData(params: CheckRouteParams) {
  const { criteria, bnbId, roomId, ratePlanId, roomCount, isFromProperty = false } = params;
  const { isActivity, isGroup, isCruise, isTHSRHoliday } = useCheckStore();
  const { locale, currency, t } = useLocale();
  const thsrCriteria = getThsrCriteria(params);
  const member = useAppSelector(({ user }) => user.member);
  const currentSearch = useAppSelector(selectSearch(isFromProperty));
  // The guest may search on in a page above.
  const [search] = useState(currentSearch);

  const isStay = !(isActivity || isGroup || isCruise);
  const isPlainActivity = isActivity && !isGroup && !isCruise;
  const activityStartDate = criteria.activityStartDate ?? criteria.checkinDate ?? '';
  const roomIds = roomId === undefined ? undefined : String(roomId);

  const stayCriteria = { ...search.criteria, ...criteria, child: criteria.child ?? [] };
  const stay = useBnb({
    bnbId,
    criteria: stayCriteria,
    enabled: isStay && !!bnbId,
    refetchOnMount: true,
  });
  const group = useGroup({ id: bnbId, activityStartDate, enabled: isGroup && !!bnbId });
  const cruise = useCruise({ id: bnbId, activityStartDate, enabled: isCruise && !!bnbId });
  const plainActivity = useActivity({ id: bnbId, activityStartDate, enabled: isPlainActivity && !!bnbId });
  const activity = chooseByKind(group, cruise, plainActivity);

  const roomQuery = generateRoomQuery({
    roomIds: roomIds ?? '',
    criteria: stayCriteria,
    searchQuery: params.searchQuery ?? search.searchQuery,
    currency,
    advancedSearchOptions: search.advancedSearchOptions,
    isTHSRHoliday,
    thsrCriteria,
  });
  const stayRooms = useQuery({
    queryKey: ['BnbRoom', locale, roomQuery],
    queryFn: async () => (await api.bnb.fetchBnbRoom(roomQuery)).data,
    enabled: !isActivity && !!roomIds,
  });
  const packages = useActivityPackages({
    roomIds,
    checkInDate: activityStartDate,
    roomQuantity: criteria.roomQuantity,
    adult: criteria.adult,
    childAges: criteria.child?.join(','),
    enabled: isPlainActivity && !!plainActivity.data && plainActivity.data.type.isPackageMode !== true,
  });
  const tours = useGroupTours({
    tourIds: roomIds,
    activityStartDate,
    quantity: criteria.roomQuantity,
    searchMode: TOUR_SEARCH_MODE.DAY,
    enabled: isGroup && !!roomIds,
  });
  const cabins = useCruiseRooms({
    roomIds,
    checkInDate: activityStartDate,
    coupon: cruise.data?.coupon,
    ovCoupon: cruise.data?.ovCoupon,
    // Its coupon lowers the cabins' prices.
    enabled: isCruise && !!roomIds && !!cruise.data,
  });

  function chooseByKind<Answer>(ofGroup: Answer, ofCruise: Answer, ofActivity: Answer): Answer {
    if (isGroup) return ofGroup;
    return isCruise ? ofCruise : ofActivity;
  }

  function findChoice(): { room?: CheckRoom; ratePlan?: CheckRatePlan } {
    if (isGroup) {
      const tour = tours.data?.tours.find(({ id }) => id === roomId);
      return { room: tour as CheckRoom | undefined, ratePlan: tour?.ratePlan };
    }
    const units: Units = (isActivity ? chooseByKind(undefined, cabins.data, packages.data) : stayRooms.data) ?? NOTHING;
    const ratePlan = units.ratePlans?.find(({ id }) => id === ratePlanId);
    return {
      room: units.rooms?.find(({ id }) => id === roomId) as CheckRoom | undefined,
      ratePlan: ratePlan ?? (isActivity ? undefined : units.ratePlans?.[0]),
    };
  }
  const choice = findChoice();
  const room = withPlainName(choice.room);
  const ratePlan = withPlainName(choice.ratePlan);

  useLeaveOnFailure(stay, activity, stayRooms);

  const bnb = (stay.bnb ?? NOTHING) as CheckProduct;
  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const { startTime = '', endTime } = (isHalcyra && bnb.checkInInfo?.checkInTime) || {};

  /** What the summary shows while a bundle's trains are being chosen. */
  const preCheckOrderDetailsParams: OrderDetailParams = {
    page: THSR_BNB_PRE_CHECK_PAGE,
    roomCount: thsrCriteria.roomQuantity,
    bnb,
    room: { name: room.name, images: room.images },
    ratePlan: { name: ratePlan.name, isDefault: ratePlan.isDefault, items: getItemNames() },
    criteria,
    order: {
      bnbId,
      roomId,
      checkInTime: startTime,
      checkInTimeRange: getCheckInTimeRange(startTime, endTime),
    },
    isTHSRBnb: true,
    thsrCriteria,
  };

  function getItemNames(): string[] {
    const { foods, paidItemIds } = ratePlan;
    const paidItems = stayRooms.data?.paidItems;
    if (!paidItemIds || !paidItems) return [];
    const meals: Partial<Record<string, MessageKey>> = FOOD_WORDING;
    return [
      ...(foods ?? []).map((food) => (meals[food] ? t(meals[food]) : food)),
      ...paidItems.filter(({ id }) => paidItemIds.includes(id)).map(({ name }) => name),
    ];
  }

  async function getPreCheckOrderPreviewPayload() {
    return {
      checkInDate: thsrCriteria.checkInDate,
      checkOutDate: thsrCriteria.checkOutDate,
      roomCount,
      rooms: thsrCriteria.thsrGuests,
      currency,
      roomId,
      ratePlanId,
      consumerEmail: member?.email ?? '',
      affiliateConversionId: await getConversionId(),
      locale,
      residentCountryCode: 'TW',
    };
  }

  return {
    isFetching: [stay, activity, stayRooms, tours, packages, cabins].some((query) => query.isFetching),
    bnb,
    activity: activity.data,
    bnbRoom: stayRooms.data ?? (NOTHING as Partial<RoomsReply>),
    room,
    ratePlan,
    isFromProperty,
    isActivity,
    roomName: room.name,
    preCheckOrderDetailsParams,
    getPreCheckOrderPreviewPayload,
  };
}

/** The rooms answer writes "&amp;amp;" for "&". */
const withPlainName = <Named extends { name?: string }>(record: Named | undefined): Named | Record<string, never> =>
  record?.name ? { ...record, name: htmlDecode(record.name) } : (record ?? {});

/** A product that can't be loaded can't be bought: the guest is told and starts over at home. */
function useLeaveOnFailure(...loads: Load[]) {
  const { t } = useLocale();
  const error = loads.map(getOwnFailure).find((one) => one !== null);

  useWhenInFront(error, (failure) => {
    const isGone = NOT_SOLD_ANY_MORE.includes(getErrorCode(failure));
    showAlert(t(isGone ? 'alert.wording.bnb_not_available' : 'alert.wording.unexpected_error'));
    navigate(ROUTE_NAME_MAP.TAB_STACK, {
      screen: ROUTE_NAME_MAP.INDEX_STACK,
      params: { screen: ROUTE_NAME_MAP.INDEX },
    });
  });
}
