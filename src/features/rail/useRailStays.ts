import { type UseQueryResult, useQueries } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type StaySearchResult } from '@/data/http';
import { hasFailed } from '@/data/queryClient';
import { BNB_LIST_LIMIT } from '@/data/rules/orderTables';
import { useAppSelector } from '@/data/store';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { getBnbQueryParams } from './railListQuery';

/** The stays with rail tickets that the filters find, page by page. */
export function useRailStays() {
  const { locale, currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { searchCriteria, advancedSearchCriteria, searchResultOffset, updateSearchResultOffset } =
    useTHSRBnbListFilterStore();
  const offsets = Array.from({ length: searchResultOffset / BNB_LIST_LIMIT + 1 }, (_, page) => page * BNB_LIST_LIMIT);

  const pages = useQueries({
    queries: offsets.map((offset) => ({
      queryKey: ['THSRBnbList', searchCriteria, advancedSearchCriteria, offset, locale, currency, isLoggedIn],
      queryFn: async () => {
        const query = { searchCriteria, advancedSearchCriteria, offset, locale, currency };
        return (await api.list.fetchBnbList(getBnbQueryParams(query))).data;
      },
      retry: false,
      refetchOnReconnect: hasFailed,
      // Only the newest page is asked for again, and never under the guest's eyes.
      staleTime: offset === searchResultOffset ? 0 : Number.POSITIVE_INFINITY,
    })),
    combine: joinPages,
  });

  function fetchNextPage() {
    const next = searchResultOffset + BNB_LIST_LIMIT;
    if ((pages.answer?.totalBnbs ?? 0) > next) updateSearchResultOffset(next);
  }

  return { ...pages, offset: searchResultOffset, fetchNextPage };
}

function joinPages(pages: UseQueryResult<StaySearchResult>[]) {
  const { data, dataUpdatedAt, isFetching, isError } = pages.at(-1)!;
  const stays = pages.flatMap((page) => page.data?.rows ?? []);
  const { totalBnbs = 0, totalRooms = 0 } = pages.findLast((page) => page.data)?.data ?? {};
  return {
    /** Of the whole search, as the last page that came counts it. */
    totalBnbs,
    totalRooms,
    /** Of the newest page; none while that is under way. */
    answer: data,
    answeredAt: dataUpdatedAt,
    // A stay that is added between two requests moves the others down, and one of them comes twice.
    stays: [...new Map(stays.map((stay) => [stay.id, stay])).values()],
    isFetching,
    isFailed: isError,
  };
}
