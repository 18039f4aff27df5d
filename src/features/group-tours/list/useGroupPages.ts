import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { useState } from 'react';

import { CURRENCY_TWD, LOCALE_ZH_TW } from '@/core/locale';
import { generateGroupListQuery } from '@/data/builders/searchQueries';
import { api, type GroupSearchResult } from '@/data/http';
import { hasFailed } from '@/data/queryClient';
import { GROUP_LIST_LIMIT, type GroupFilters, type GroupSort } from '@/data/rules/groupAndCruise';
import { useAppSelector } from '@/data/store';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';

type Wishes = { criteria: GroupCriteria; filters: GroupFilters; sortBy: GroupSort };

/**
 * The tours that a search finds, page by page. A new search, filter or order and a login start at the first page
 * again. `round` counts these starts; `search` leaves out the new filters.
 */
export function useGroupPages({ criteria, filters, sortBy }: Wishes) {
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const [asked, setAsked] = useState({
    criteria,
    filters,
    sortBy,
    isLoggedIn,
    // Prices stay those of a member until the next start.
    isMember: isLoggedIn,
    offset: 0,
    round: 0,
    search: 0,
  });

  const hasLoggedIn = isLoggedIn && !asked.isLoggedIn;
  const isNamed = isOnlyRenamed(asked.criteria, criteria);
  const isNewSearch = (criteria !== asked.criteria && !isNamed) || sortBy !== asked.sortBy || hasLoggedIn;
  let current = asked;
  if (isNewSearch || filters !== asked.filters) {
    const round = asked.round + 1;
    const search = asked.search + (isNewSearch ? 1 : 0);
    current = { criteria, filters, sortBy, isLoggedIn, isMember: isLoggedIn, offset: 0, round, search };
  } else if (isNamed || isLoggedIn !== asked.isLoggedIn) {
    current = { ...asked, criteria, isLoggedIn };
  }
  if (current !== asked) setAsked(current);

  const { offset, round, search, isMember } = current;
  const { gitName: _, ...place } = criteria;
  const pages = useQueries({
    queries: Array.from({ length: offset / GROUP_LIST_LIMIT + 1 }, (_, page) => {
      const pageOffset = page * GROUP_LIST_LIMIT;
      return {
        // An equal search that is made again asks again.
        queryKey: ['GroupList', pageOffset, place, filters, sortBy, isMember, round],
        queryFn: async () => {
          const { data } = await api.list.fetchGroupList(
            generateGroupListQuery({
              offset: pageOffset,
              locale: LOCALE_ZH_TW,
              currency: CURRENCY_TWD,
              isLoggedIn: isMember,
              groupCriteria: criteria,
              filters,
              sortBy,
            }),
          );
          return data;
        },
        retry: false,
        refetchOnReconnect: hasFailed,
      };
    }),
    combine: joinPages,
  });

  /** Tells whether there is one. */
  function fetchNextPage(): boolean {
    const next = offset + GROUP_LIST_LIMIT;
    if (!pages.isComplete || pages.total <= next) return false;
    setAsked({ ...current, offset: next });
    return true;
  }

  return { ...pages, offset, round, search, fetchNextPage };
}

/** The search bar writes the name of the destination into a search as soon as it knows it: that is no new search. */
function isOnlyRenamed(before: GroupCriteria, after: GroupCriteria): boolean {
  if (before.gitName === after.gitName) return false;
  return Object.entries(after).every(
    ([key, value]) => key === 'gitName' || before[key as keyof GroupCriteria] === value,
  );
}

function joinPages(pages: UseQueryResult<GroupSearchResult>[]) {
  const last = pages.at(-1)!;
  const groups = pages.flatMap(({ data }) => data?.groups ?? []);
  return {
    // Each answer counts the whole search, so the newest one stands until the next comes.
    total: pages.findLast(({ data }) => data)?.data?.total ?? 0,
    /** The page at the end. */
    page: last.data,
    // A tour that is added between two requests moves the others down, and one of them comes twice.
    groups: [...new Map(groups.map((group) => [group.id, group])).values()],
    isComplete: last.data !== undefined,
    isFetching: last.isFetching,
    isFailed: last.error !== null,
  };
}
