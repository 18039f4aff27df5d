import { CURRENCY_TWD } from '@/core/locale';
import type { TrackingObject } from '@/data/links';
import { useOpeningDate } from '@/features/activities/blocks/useOpeningDate';
import { usePageLanguage } from '@/features/activities/blocks/usePageLanguage';
import { useCruise } from '@/features/checkout/blocks/useProductRecord';
import { usePushNotificationTracking } from '@/features/stay-list/blocks/usePushNotificationTracking';
import { useOvCouponForExpiredAlert } from '@/features/stay-page/blocks/useOvCouponForExpiredAlert';
import { useProductFailure } from '@/features/stay-page/blocks/useProductFailure';
import { useRouteParams } from '@/navigation';
import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { useCruisePageReports } from '../useCruisePageReports';
import { CruisePage } from './CruisePage';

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
  const isReady = usePageLanguage({ currency: CURRENCY_TWD });
  if (!isReady) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  // A link may bring another cruise to the open page, which then starts afresh.
  return <CruiseLoader key={activityId} />;
}

function CruiseLoader() {
  usePushNotificationTracking();
  const { activityId, activityStartDate } = useRouteParams('CruiseView');
  const { data: cruise, error } = useCruise({ id: activityId });
  useOpeningDate(activityStartDate);
  useProductFailure({ error, hasProduct: !!cruise, isNowhere: !activityId });
  useOvCouponForExpiredAlert(cruise?.ovCoupon);
  useCruisePageReports(cruise);

  return cruise ? <CruisePage cruise={cruise} /> : <SkeletonLoading source={detailPageSkeletonAnimation} />;
}
