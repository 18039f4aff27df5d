import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { generateBnbListQuery } from '@/data/builders/searchQueries';
import { type ApiError, api, type StaySearchResult } from '@/data/http';
import { hasFailed } from '@/data/queryClient';
import { BNB_LIST_LIMIT } from '@/data/rules/orderTables';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';

/**
 * The stays of the committed search, page by page. A new search, another language or currency and a login start at
 * the first page again. `round` counts these starts.
 */
export function useStayPages(isInPlace: boolean, isFromProperty = false) {
  const dispatch = useAppDispatch();
  const { locale, currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const criteria = useAppSelector((state) => selectSearch(isFromProperty)(state).stayCriteria);
  const searchQuery = useAppSelector((state) => selectSearch(isFromProperty)(state).searchQuery);
  const advancedSearchOptions = useAppSelector((state) => selectSearch(isFromProperty)(state).advancedSearchOptions);

  const search = [criteria, searchQuery, locale, currency, isLoggedIn];
  const [asked, setAsked] = useState({ search, offset: 0, round: 0 });
  const isNewSearch = search.some((part, index) => part !== asked.search[index]);
  const { offset, round } = isNewSearch ? { offset: 0, round: asked.round + 1 } : asked;
  if (isNewSearch) setAsked({ search, offset, round });

  const offsets = Array.from({ length: offset / BNB_LIST_LIMIT + 1 }, (_, page) => page * BNB_LIST_LIMIT);
  const pages = useQueries({
    queries: offsets.map((pageOffset) => ({
      // Until it is in place, the search is still the one before, whose answer must not count.
      queryKey: ['BnbList', pageOffset, ...(isInPlace ? search : [])],
      queryFn: async () => {
        const query = { offset: pageOffset, criteria, searchQuery, locale, currency, advancedSearchOptions };
        const { data } = await api.list.fetchBnbList(generateBnbListQuery(query));
        return data;
      },
      enabled: isInPlace,
      retry: false,
      refetchOnReconnect: hasFailed,
      // Of a search that comes back, only the page at the end is asked for again.
      staleTime: pageOffset === offset ? 0 : Number.POSITIVE_INFINITY,
    })),
    combine: joinPages,
  });
  const { first, last, answer } = pages;
  const { data, dataUpdatedAt, refetch } = last;

  useEffect(() => {
    if (data && dataUpdatedAt) dispatch(getSearchActions(isFromProperty).receiveBnbList({ data }, offset));
  }, [data, dataUpdatedAt, offset, isFromProperty, dispatch]);

  const { error, errorUpdatedAt } = first;
  useEffect(() => {
    if (!error || !errorUpdatedAt) return;
    dispatch(getSearchActions(isFromProperty).failedFetchingBnbList((error as ApiError).response?.status));
  }, [error, errorUpdatedAt, isFromProperty, dispatch]);

  const lastRound = useRef(round);
  useEffect(() => {
    if (lastRound.current === round) return;
    lastRound.current = round;
    if (isInPlace) refetch({ cancelRefetch: false });
  }, [round, isInPlace, refetch]);

  function fetchNextPage() {
    const next = offset + BNB_LIST_LIMIT;
    if (last.error) refetch({ cancelRefetch: false });
    else if (data && (answer?.totalBnbs ?? 0) > next) setAsked({ search, offset: next, round });
  }

  return { ...pages, offset, round, fetchNextPage };
}

function joinPages(pages: UseQueryResult<StaySearchResult>[]) {
  const first = pages[0]!;
  const { data, dataUpdatedAt, error, isFetching, refetch } = pages.at(-1)!;
  const stays = pages.flatMap((page) => page.data?.rows ?? []);
  return {
    first: { error: first.error, errorUpdatedAt: first.errorUpdatedAt },
    last: { data, dataUpdatedAt, error, refetch },
    // Each answer counts the whole search, so the newest one stands until the next comes.
    answer: pages.findLast((page) => page.data)?.data,
    // A stay that is added between two requests moves the others down, and one of them comes twice.
    stays: [...new Map(stays.map((stay) => [stay.id, stay])).values()],
    isFetching,
    // Any later page that fails leaves those before it, and is asked for again at their end.
    isFailed: first.error !== null,
  };
}
