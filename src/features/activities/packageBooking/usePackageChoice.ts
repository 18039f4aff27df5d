import { keepPreviousData } from '@tanstack/react-query';

import type { ActivityRecord } from '@/data/http';
import { TOUR_SEARCH_MODE, useActivityPackages, useCruiseRooms, useGroupTours } from '@/data/queries/useProductUnits';
import { useAppSelector } from '@/data/store';
import { MIN_QUANTITY } from './guestLimits';
import { findPackage, findTour, type ShownPackage } from './shownPackage';

type Choice = {
  /** As the product's page showed it. */
  opened: ShownPackage;
  isGroup: boolean;
  isCruise: boolean;
  /** None while it is loaded. */
  product: ActivityRecord | undefined;
  quantity: number;
  adult: number;
  childAges: readonly number[];
  /** The guest wants something else than one unit for those it includes. */
  isChanged: boolean;
};

const PAGE_FRESH_MS = 30_000;

/** A package with the price of exactly what the guest has chosen. */
export function usePackageChoice({ opened, isGroup, isCruise, product, isChanged, ...guests }: Choice) {
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const allIds = product?.packageIds?.join(',') ?? '';
  const ownId = String(opened.room.id);
  const isActivity = !!product && !isGroup && !isCruise;
  const coupons = { coupon: product?.coupon, ovCoupon: product?.ovCoupon };
  const wish = {
    roomQuantity: guests.quantity,
    adult: guests.adult,
    childAges: guests.childAges.join(','),
  };

  // What the product's page has asked for just now.
  const allTours = useGroupTours({ tourIds: allIds, enabled: isGroup && !!allIds && !!startDate });
  const allCabins = useCruiseRooms({
    roomIds: allIds,
    checkInDate: startDate,
    ...coupons,
    enabled: isCruise && !!allIds,
    staleTime: PAGE_FRESH_MS,
  });
  const allPackages = useActivityPackages({ roomIds: allIds, enabled: isActivity, staleTime: PAGE_FRESH_MS });

  const listed = isGroup
    ? findTour(allTours.data, opened, startDate)
    : findPackage((isCruise ? allCabins : allPackages).data, opened);
  const isSoldOut = ({ ratePlan }: ShownPackage) => guests.quantity < MIN_QUANTITY || ratePlan.inventory === 0;
  const needsPrice = !isSoldOut(listed ?? opened);

  const ownTour = useGroupTours({
    tourIds: ownId,
    quantity: guests.quantity,
    searchMode: TOUR_SEARCH_MODE.DAY,
    requireFreshFlightInfo: true,
    enabled: needsPrice && isGroup && !!startDate,
    placeholderData: keepPreviousData,
  });
  const ownCabin = useCruiseRooms({
    roomIds: ownId,
    checkInDate: startDate,
    ...wish,
    ...coupons,
    enabled: needsPrice && isCruise && !!product,
  });
  const ownPackage = useActivityPackages({
    roomIds: ownId,
    ...wish,
    enabled: needsPrice && isActivity,
    placeholderData: keepPreviousData,
  });

  const [list, own] = isGroup ? [allTours, ownTour] : isCruise ? [allCabins, ownCabin] : [allPackages, ownPackage];
  const isLoading = (isChanged || !!own.data) && (list.isFetching || own.isFetching);

  function findShown(): ShownPackage | undefined {
    if (!isChanged || !needsPrice || !own.data) return listed;
    if (isGroup) return findTour(ownTour.data, opened, startDate);
    return findPackage((isCruise ? ownCabin : ownPackage).data, opened);
  }
  const shown = findShown() ?? opened;
  return { shown, isLoading, isSoldOut: isSoldOut(shown) };
}
