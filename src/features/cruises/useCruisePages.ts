import { useQueries } from '@tanstack/react-query';
import { useState } from 'react';

import { CURRENCY_TWD, LOCALE_ZH_TW } from '@/core/locale';
import { CRUISE_LIST_LIMIT } from '@/data/rules/groupAndCruise';
import { useAppSelector } from '@/data/store';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { searchCruises } from './searchCruises';

/**
 * The cruises of the current search, as far as the guest has scrolled. Another search, the same one started anew
 * (`updateAt`) and a login each begin at the first page.
 */
export function useCruisePages(updateAt?: number) {
  const criteria = useCruiseCriteriaStore((state) => state.criteria);
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const search = JSON.stringify(criteria);
  const round = [updateAt, isLoggedIn, search].join();
  const [list, setList] = useState({ round, pageCount: 1 });
  if (list.round !== round) setList({ round, pageCount: 1 });
  const pageCount = list.round === round ? list.pageCount : 1;

  const pages = useQueries({
    queries: Array.from({ length: pageCount }, (_, page) => {
      const offset = page * CRUISE_LIST_LIMIT;
      return {
        queryKey: ['CruiseList', updateAt, offset, CURRENCY_TWD, LOCALE_ZH_TW, search, isLoggedIn],
        queryFn: () => searchCruises(criteria, offset, CRUISE_LIST_LIMIT),
        retry: false,
      };
    }),
  });
  const answers = pages.flatMap(({ data }) => data ?? []);
  const answer = answers.at(-1);
  const cruises = answers.flatMap((page) => page.cruises);
  const offset = (pageCount - 1) * CRUISE_LIST_LIMIT;

  function fetchNextPage() {
    const last = pages.at(-1)?.data;
    if (last && last.total > offset + CRUISE_LIST_LIMIT) setList({ round, pageCount: pageCount + 1 });
  }

  return {
    criteria,
    round,
    /** Of this search by this guest, however often it is started. */
    searchKey: `${isLoggedIn} ${search}`,
    offset,
    answer,
    // A cruise that is added between two requests moves the others down, and one of them may come twice.
    cruises: [...new Map(cruises.map((cruise) => [cruise.id, cruise])).values()],
    total: answer?.total,
    isLoading: pages.some((page) => page.isLoading),
    fetchNextPage,
  };
}
