import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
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
  const { currency } = useLocale();
  const [openedCurrency] = useState(currency);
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

  /** The last price stays until that of another number has come, but never under the name of another currency. */
  const keepPrice = <Reply>(known: Reply | undefined, before: { queryKey: QueryKey } | undefined) =>
    before?.queryKey[2] === currency ? known : undefined;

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
    placeholderData: keepPrice,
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
    placeholderData: keepPrice,
  });

  const [list, own] = isGroup ? [allTours, ownTour] : isCruise ? [allCabins, ownCabin] : [allPackages, ownPackage];
  const isLoading = (isChanged || !!own.data) && (list.isFetching || own.isFetching);

  function findShown(): ShownPackage | undefined {
    if (!isChanged || !needsPrice || !own.data) return listed;
    if (isGroup) return findTour(ownTour.data, opened, startDate);
    return findPackage((isCruise ? ownCabin : ownPackage).data, opened);
  }
  const found = findShown();
  const shown = found ?? opened;
  return {
    shown,
    /** What was opened is priced in the currency of that moment. */
    hasPrice: !!found || currency === openedCurrency,
    query: {
      isFetching: list.isFetching,
      isLoadingError: list.isLoadingError,
      refetch: () => Promise.all([list.refetch(), own.refetch()]),
    },
    isLoading,
    isSoldOut: isSoldOut(shown),
  };
}
