/*
 * Fetches the tours of several months side by side and joins them into one list sorted by date.
 * Each month is a query of its own, so adding a month sends one more request and leaves the others
 * alone. The joined flags describe the months as a group.
 */
import { type UseQueryResult, useQueries } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { getFirstDateOfMonth } from '@/core/time';
import { api, type GroupTour } from '@/data/http';
import { TOUR_SEARCH_MODE } from '@/data/queries/useProductUnits';

type ModalToursInput = {
  /** Ids joined by ",". */
  packageIds: string;
  /** "YYYY-MM", in their order. */
  monthsToLoad: readonly string[];
  isLoggedIn: boolean;
  enabled?: boolean;
};

/** The departures of several months, one request each. */
export function useModalTours({ packageIds, monthsToLoad, isLoggedIn, enabled = true }: ModalToursInput) {
  const { locale, currency } = useLocale();
  return useQueries({
    queries: monthsToLoad.map((month) => ({
      queryKey: ['modal-tours', packageIds, month, isLoggedIn, locale, currency],
      // The request does not carry isLoggedIn; the flag stands in the key, so that a guest's reply
      // is not reused for a member.
      queryFn: async () => {
        const reply = await api.group.fetchGroupTours({
          tourIds: packageIds,
          activityStartDate: getFirstDateOfMonth(month),
          searchMode: TOUR_SEARCH_MODE.MONTH,
          locale,
          currency,
          quantity: 1,
        });
        return reply.data.tours;
      },
      // Seats and prices of an earlier opening may no longer be true.
      gcTime: 0,
      enabled: enabled && !!packageIds,
    })),
    combine: joinMonths,
  });
}

/**
 * Declared outside the hook so that its identity stays the same between renders, which lets
 * useQueries skip it while no result has changed. One busy month is enough for isFetching, but
 * isSuccess needs all of them and at least one. A month without data adds no tours.
 */
function joinMonths(months: UseQueryResult<GroupTour[]>[]) {
  return {
    tours: months.flatMap(({ data }) => data ?? []).sort((one, other) => one.date.localeCompare(other.date)),
    isLoading: months.some(({ isLoading }) => isLoading),
    isFetching: months.some(({ isFetching }) => isFetching),
    isError: months.some(({ isError }) => isError),
    isSuccess: months.length > 0 && months.every(({ isSuccess }) => isSuccess),
  };
}
