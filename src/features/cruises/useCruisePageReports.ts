import { useEffect, useEffectEvent, useRef } from 'react';

import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateViewItem, reportPagePath, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { ActivityRecord } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { addBrowsingHistory } from '@/data/store/app';
import { useActivityPackagesData } from '@/features/activities/blocks/useActivityPackagesData';
import { usePackages } from '@/features/activities/blocks/usePackages';
import { useProductViewReport } from '@/features/activities/blocks/useProductViewReport';
import { useRouteParams } from '@/navigation';

const NO_IDS: readonly number[] = [];

/** What of the cruise can be booked: cabins, or packages to put together. */
function useOffers(cruise: ActivityRecord | undefined) {
  const { activityStartDate } = useRouteParams('CruiseView');
  const chosenDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const packageIds = cruise?.packageIds ?? NO_IDS;
  const isPackageMode = cruise?.type.isPackageMode === true;

  const cabins = useActivityPackagesData({
    packageIds: isPackageMode ? NO_IDS : packageIds,
    activityStartDate,
    isCruise: true,
    cruiseData: cruise,
  });
  const packages = usePackages({
    packageIds: isPackageMode ? packageIds.join(',') : '',
    activityStartDate: chosenDate || activityStartDate || '',
  });
  if (!isPackageMode) return cabins.packages;
  return (packages.data?.data?.packages ?? []).map(({ id, lowestPrice }) => ({
    ratePlan: { id, defaultPrice: lowestPrice ?? undefined },
  }));
}

/** Reports a visit of a cruise's page. */
export function useCruisePageReports(cruise: ActivityRecord | undefined): void {
  const { activityId, activityStartDate } = useRouteParams('CruiseView');
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const offers = useOffers(cruise);
  const reported = useRef<{ date?: string | null }>(undefined);

  useEffect(() => {
    reportPagePath(`/${locale}/cruiseView/${activityId}`);
  }, [locale, activityId]);

  useProductViewReport({ product: cruise, activityStartDate });

  const reportItem = useEffectEvent(async () => {
    if (!cruise) return;
    // The first report is about the day of the link, each later one about another day that the guest looks at.
    const laterDate = reported.current && criteria.activityStartDate;
    const date = activityStartDate && (laterDate || activityStartDate);
    const isFirst = !reported.current;
    if (reported.current?.date && reported.current.date === date) return;
    reported.current = { date };
    const payload = await generateViewItem({
      bnbData: { ...cruise, type: { nameEn: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.CRUISE] } },
      roomsData: offers,
      quantity: criteria.roomQuantity,
      currency: CURRENCY_TWD,
      query: { ...criteria, activityStartDate: date },
    });
    ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM, payload);
    if (isFirst) dispatch(addBrowsingHistory(cruise));
  });
  const cruiseId = cruise?.id;
  const offerCount = offers.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day may be another view.
  useEffect(() => {
    if (cruiseId && offerCount > 0) reportItem().catch(() => undefined);
  }, [cruiseId, offerCount, criteria.activityStartDate, activityStartDate]);
}
