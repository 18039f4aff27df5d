import { useEffect, useEffectEvent, useRef } from 'react';

import { CURRENCY_TWD } from '@/core/locale';
import { GA_STANDARD_EVENT, generateViewItemList, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import { useIsFocused } from '@/navigation';
import { sendCruiseListCustomEvent, sendCruiseListStandardEvent, trackCruiseUtmEvent } from './cruiseReports';
import type { useCruisePages } from './useCruisePages';

/** Reports each search once when the guest sees its cruises, and each look at a list without any. */
export function useCruiseListReports(pages: ReturnType<typeof useCruisePages>): void {
  const { searchKey, round, isLoading, total } = pages;
  const isFocused = useIsFocused();
  const reportedKey = useRef<string>(undefined);

  const report = useEffectEvent(() => {
    const { criteria, answer, cruises, offset } = pages;
    if (!total) {
      ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_CRUISE_LIST_NO_RESULT_PAGE);
      return;
    }
    const bnbListData = (answer?.cruises ?? []).map((cruise) => ({
      ...cruise,
      type: { nameEn: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.CRUISE] },
      item_location: String(criteria.routeId || ALL_ROUTE),
      item_location2: String(criteria.portId || ALL_PORT),
    }));
    const query = { ...criteria };
    generateViewItemList({ bnbListData, offset, currency: CURRENCY_TWD, poi: { id: null, name: '' }, query })
      .then((payload) => {
        ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM_LIST, payload);
        reportedKey.current = searchKey;
      })
      .catch(() => undefined);
    trackCruiseUtmEvent(TRACKING_EVENT.LIST_LIST_PAGE_CRUISE);
    sendCruiseListStandardEvent({ cruiseCriteria: criteria, list: cruises });
    sendCruiseListCustomEvent({ cruiseCriteria: criteria, action: TRACKING_EVENT.LIST_LIST_PAGE_CRUISE });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same search started anew may still find nothing.
  useEffect(() => {
    if (reportedKey.current === searchKey) return;
    // A search that the guest comes back to is a new one, also when the one between found nothing.
    reportedKey.current = undefined;
    if (isFocused && !isLoading) report();
  }, [isFocused, isLoading, searchKey, round]);
}
