/*
 * Leads to the page of one cruise in steps: first the page language and the Taiwan dollar, then
 * the record for the route's id, then `CruisePage`. A skeleton fills the screen until the record
 * is there. The loader's other hooks are handed the query's error and record as they arrive, so
 * they have to cope with neither being there yet.
 */
import { CURRENCY_TWD } from '@/core/locale';
import { usePushNotificationTracking } from '@/core/tracking';
import type { TrackingObject } from '@/data/links';
import { useCruise } from '@/data/queries/useProductRecord';
import { useDayBelow } from '@/features/activities/blocks/useDayBelow';
import { useOpeningDate } from '@/features/activities/blocks/useOpeningDate';
import { usePageLanguage } from '@/features/activities/blocks/usePageLanguage';
import { useOvCouponForExpiredAlert } from '@/features/product/blocks/page/useOvCouponForExpiredAlert';
import { useProductFailure } from '@/features/product/blocks/page/useProductFailure';
import { useRouteParams } from '@/navigation';
import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { CruisePage } from '../CruisePage';
import { useCruisePageReports } from '../useCruisePageReports';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CruiseView: {
      /** From a link its digits as text. */
      activityId?: number | string;
      /** "YYYY-MM-DD" */
      activityStartDate?: string | null;
      coupon?: string;
      lodgingVoucherId?: number | string;
      /** The order that the cruise is added to. */
      parentOrderId?: string | null;
      isGroup?: boolean;
      trackingObject?: TrackingObject;
      deepLinkValue?: string | null;
    };
  }
}

/** One cruise, with its cabins or packages for the chosen day. */
export function CruiseView() {
  const { activityId } = useRouteParams('CruiseView');
  useDayBelow();
  const isReady = usePageLanguage({ currency: CURRENCY_TWD });
  if (!isReady) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  // A link may bring another cruise to the open page, which then starts afresh.
  return <CruiseLoader key={activityId} />;
}

/**
 * Being keyed by the cruise id, it is mounted anew for another cruise, and no state of its hooks
 * carries over.
 */
function CruiseLoader() {
  usePushNotificationTracking();
  const { activityId, activityStartDate } = useRouteParams('CruiseView');
  const { data: cruise, error } = useCruise({ id: activityId });
  useOpeningDate(activityStartDate);
  // The hook gets three facts: the error, whether a record is there in spite of it, and whether
  // the route named no cruise at all. In the last case there is nothing to load.
  useProductFailure({ error, hasProduct: !!cruise, isNowhere: !activityId });
  useOvCouponForExpiredAlert(cruise?.ovCoupon);
  useCruisePageReports(cruise);

  // An error has no view of its own here. Without a record the skeleton stays, and the response is
  // left to `useProductFailure`.
  return cruise ? <CruisePage cruise={cruise} /> : <SkeletonLoading source={detailPageSkeletonAnimation} />;
}
