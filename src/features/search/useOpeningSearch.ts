import { useLayoutEffect, useState } from 'react';

import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import type { SearchCriteria } from '@/data/store/search';

type Opener = { fromBnb?: boolean; fromFavoriteDetail?: boolean; fromProperty?: boolean };

/**
 * What a picker shows when it opens. A stay and the favourites show nothing that is only staged, so what an earlier
 * picker was left with must not be searched for together with the next choice.
 */
export function useOpeningSearch({ fromBnb, fromFavoriteDetail, fromProperty }: Opener): SearchCriteria {
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector(selectSearch(fromProperty));
  const startsAnew = !!fromBnb || !!fromFavoriteDetail;
  const [search] = useState(startsAnew ? criteria : { ...criteria, ...tempCriteria });

  useLayoutEffect(() => {
    if (startsAnew) dispatch(getSearchActions(fromProperty).clearTempCriteria());
  }, [startsAnew, fromProperty, dispatch]);

  return search;
}
