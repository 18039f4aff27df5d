import { useEffect, useEffectEvent, useRef } from 'react';

import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateViewItem, reportPagePath, ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { ActivityRecord } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { addBrowsingHistory } from '@/data/store/app';
import { useActivityPackagesData } from '../blocks/useActivityPackagesData';
import { useProductViewReport } from '../blocks/useProductViewReport';
import { useListedPackages } from '../packageMode/useListedPackages';

type ActivityVisit = {
  activityId?: number | string;
  activity: ActivityRecord | undefined;
  /** The day that the page was opened with. */
  activityStartDate?: string | null;
};

type Offers = {
  offers: Parameters<typeof generateViewItem>[0]['roomsData'];
  /** The answer that they come from; none while it is awaited. */
  answer: unknown;
  currency: string;
  isPackageMode?: boolean;
};

/** Reports a visit of an activity's page. */
export function useActivityPageReports(visit: ActivityVisit) {
  const { currency } = useLocale();
  const { activity, activityStartDate } = visit;
  const { packages, packageData } = useActivityPackagesData({
    packageIds: activity?.packageIds ?? [],
    activityStartDate,
    isCruise: getBnbTypeFlags(activity?.type.id).isCruise,
  });
  const answer = packages.length > 0 ? packageData : undefined;
  useVisitReports(visit, { offers: packages, answer, currency });
}

/** Reports a visit of an activity whose packages guests put together. */
export function usePackagePageReports(visit: ActivityVisit) {
  const { currency } = useLocale();
  const { packages, query } = useListedPackages(visit.activity?.packageIds ?? []);
  const offers = packages.map(({ id, lowestPrice }) => ({ ratePlan: { id, defaultPrice: lowestPrice } }));
  useVisitReports(visit, { offers, answer: query.data, currency, isPackageMode: true });
}

/** Reports beside the page, without ever getting in its way. */
function useVisitReports(
  { activityId, activity, activityStartDate }: ActivityVisit,
  { offers, answer, currency, isPackageMode }: Offers,
) {
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const isItemReported = useRef(false);
  const isInHistory = useRef(false);

  useEffect(() => {
    reportPagePath(`/${locale}/activity/${activityId}`);
  }, [locale, activityId]);

  useProductViewReport({ product: activity, activityStartDate, isPackageMode });

  const reportItem = useEffectEvent(async (bnbData: ActivityRecord) => {
    const query = { ...criteria, activityStartDate: activityStartDate ? criteria.activityStartDate : undefined };
    const quantity = criteria.roomQuantity;
    const payload = await generateViewItem({ bnbData, roomsData: offers, quantity, currency, query });
    ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM, payload);
  });
  useEffect(() => {
    // Each other day that the guest looks at is a view of its own.
    if (criteria.activityStartDate !== activityStartDate) isItemReported.current = false;
  }, [criteria, activityStartDate]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the criteria may have asked for another report.
  useEffect(() => {
    if (!activity || !answer || isItemReported.current) return;
    isItemReported.current = true;
    reportItem(activity).catch(() => undefined);
    if (!isInHistory.current) dispatch(addBrowsingHistory(activity));
    isInHistory.current = true;
  }, [activity, answer, criteria, dispatch]);
}
