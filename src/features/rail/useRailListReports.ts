import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateViewItemList, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { StaySearchResult } from '@/data/http';
import type { RootState } from '@/data/store';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { getBnbQueryParams } from './railListQuery';

/** Reports every page of stays that has come. */
export function useRailListReports(answer: StaySearchResult | undefined, answeredAt: number): void {
  const { locale, currency } = useLocale();
  const store = useStore<RootState>();

  const report = useEffectEvent(({ rows, locationInfo }: StaySearchResult) => {
    const { searchCriteria, advancedSearchCriteria, searchResultOffset: offset } = useTHSRBnbListFilterStore.getState();
    const { city, area } = locationInfo ?? {};
    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_THSR_LIST_PAGE, {
      city: city?.defaultName ?? '',
      city_id: city?.id ?? '',
      area: area?.defaultName ?? '',
      area_id: area?.id ?? '',
    });
    generateViewItemList({
      bnbListData: rows ?? [],
      location: locationInfo,
      offset,
      currency,
      query: {
        ...store.getState().search.criteria,
        ...getBnbQueryParams({ searchCriteria, advancedSearchCriteria, offset, locale, currency }),
        // The page's own address names the whole country "all".
        city: searchCriteria.city,
      },
    })
      .then((payload) => ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM_LIST, { ...payload }))
      .catch(() => undefined);
  });
  useEffect(() => {
    if (answer && answeredAt) report(answer);
  }, [answer, answeredAt]);
}
