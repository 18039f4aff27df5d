import { useEffect, useEffectEvent, useRef } from 'react';

import { CURRENCY_TWD } from '@/core/locale';
import { countNights, getDaysUntil } from '@/core/time';
import { GA_STANDARD_EVENT, generateViewItemList, reportPagePath, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { GroupRegion, GroupSearchResult } from '@/data/http';
import type { GroupSort } from '@/data/rules/groupAndCruise';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';
import { useIsFocused } from '@/navigation';
import { findPoi } from '../findPoi';
import { sendListCustomEvent, sendListStandardEvent } from '../groupTracking';

interface SeenList {
  criteria: GroupCriteria;
  sortBy: GroupSort;
  /** The newest page. */
  page?: GroupSearchResult;
  offset: number;
  regions: readonly GroupRegion[];
}

type ListState = SeenList & { isFetching: boolean; search: number; isLoadingRegions: boolean };

/** Reports each search once, when the guest sees its tours; one that finds none at every look. */
export function useGroupListReports(list: ListState): void {
  const { criteria, isFetching, search, isLoadingRegions } = list;
  const isFocused = useIsFocused();
  const reportedSearch = useRef<number>(undefined);

  // A list that a link has opened gets the name of its destination with the regions.
  const isNamed = !isLoadingRegions && Boolean(criteria.gitName || !findPoi({ ...criteria, regions: list.regions }).l2);
  const isSeen = isFocused && !isFetching && isNamed;

  const report = useEffectEvent(() => {
    if (!list.page || reportedSearch.current === search) return;
    if (list.page.total > 0) {
      reportedSearch.current = search;
      reportList(list, list.page);
    } else {
      const { gitName } = criteria;
      ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_GIT_LIST_NO_RESULT_PAGE, {
        git_poi: gitName,
        date_period: getPeriod(criteria),
      });
    }
  });
  useEffect(() => {
    if (isSeen) report();
  }, [isSeen]);

  useEffect(() => {
    const path = `/group/list/region/${criteria.regionId}/area/${criteria.poiId}`;
    reportPagePath(path);
  }, [criteria]);
}

const getPeriod = ({ departureFrom, departureTo }: GroupCriteria) => countNights(departureFrom, departureTo);

function reportList({ criteria, sortBy, offset, regions }: SeenList, { groups }: GroupSearchResult): void {
  const { regionId, poiId, gitName, departureFrom } = criteria;
  const { l1, l2, l3 } = findPoi({ regions, regionId, poiId });
  generateViewItemList({
    bnbListData: groups.map((group) => ({
      ...group,
      type: { nameEn: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP] },
      item_location: l1?.name ?? '',
      item_location2: l2?.name ?? '',
      item_location3: l3?.name ?? '',
    })),
    offset,
    currency: CURRENCY_TWD,
    poi: { id: poiId ?? 0, name: (l3 ?? l2)?.name },
    query: { ...criteria, sortBy },
  })
    .then((payload) => ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM_LIST, { ...payload }))
    .catch(() => undefined);

  ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_GIT_LIST_PAGE, {
    git_poi: gitName,
    match_count: groups.length,
    date_diff: getDaysUntil(departureFrom),
    date_period: getPeriod(criteria),
  });
  sendListStandardEvent({ groupCriteria: criteria, list: groups });
  sendListCustomEvent({ groupCriteria: criteria, regions });
}
