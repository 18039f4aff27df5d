import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateViewItem, reportPagePath, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { ActivityRecord } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { addBrowsingHistory } from '@/data/store/app';
import { useProductViewReport } from '@/features/activities/blocks/useProductViewReport';
import { useRouteParams } from '@/navigation';
import { useActivityToursData } from './useActivityToursData';

/** Reports a visit of a group tour's page, without ever getting in its way. */
export function useGroupPageReports(group: ActivityRecord | undefined): void {
  const { activityId, activityStartDate } = useRouteParams('GroupView');
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const { tours } = useActivityToursData({ packageIds: group?.packageIds ?? [] });
  const isItemReported = useRef(false);
  const isInHistory = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: in another language it is another page.
  useEffect(() => {
    reportPagePath(`/group/${activityId}`);
  }, [locale, activityId]);

  useProductViewReport({ product: group, activityStartDate });

  const reportItem = useEffectEvent(async () => {
    if (!group || isItemReported.current) return;
    isItemReported.current = true;
    if (!isInHistory.current) dispatch(addBrowsingHistory(group));
    isInHistory.current = true;

    const payload = await generateViewItem({
      bnbData: { ...group, type: { nameEn: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP] } },
      roomsData: tours,
      quantity: criteria.roomQuantity,
      currency: CURRENCY_TWD,
      query: { ...criteria, activityStartDate },
    });
    const places = getPlaces(group);
    ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM, {
      ...payload,
      items: payload.items.map((item) => ({ ...item, ...places })),
    });
  });
  useEffect(() => {
    // Another day that the guest looks at may be a view of its own.
    if (criteria.activityStartDate !== activityStartDate) isItemReported.current = false;
  }, [criteria.activityStartDate, activityStartDate]);

  // While a month is loaded, the count is still that of the month before.
  const [tourCount, setTourCount] = useState(0);
  if (tours.length > 0 && tours.length !== tourCount) setTourCount(tours.length);
  const groupId = group?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may make it another view.
  useEffect(() => {
    if (groupId && tourCount > 0) reportItem().catch(() => undefined);
  }, [groupId, tourCount, criteria.roomQuantity, activityStartDate]);
}

/** The regions and places of a tour, as the reports name them. */
function getPlaces({ regions = [] }: ActivityRecord) {
  const regionNames = regions.map(({ name }) => name).join();
  const placeNames = regions.flatMap(({ pois = [] }) => pois.map(({ name }) => name)).join();
  return { ...(regionNames && { item_location2: regionNames }), ...(placeNames && { item_location3: placeNames }) };
}
