import { CURRENCY_TWD } from '@/core/locale';
import { usePushNotificationTracking } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { ActivityRecord } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { useActivity } from '@/data/queries/useProductRecord';
import { useProductFailure } from '@/features/product/blocks/page/useProductFailure';
import { ROUTE_NAME_MAP, useReplace, useRouteParams, useWhenInFront } from '@/navigation';
import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { useDayBelow } from '../blocks/useDayBelow';
import { useOpeningDate } from '../blocks/useOpeningDate';
import { usePageLanguage } from '../blocks/usePageLanguage';
import { ActivityPage } from '../page/ActivityPage';
import { useActivityPageReports } from '../page/useActivityPageReports';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Activity: {
      /** From a link its digits as text. */
      activityId?: number | string;
      /** "YYYY-MM-DD" */
      activityStartDate?: string | null;
      /** The opener knows that the product is a group tour. */
      isGroup?: boolean;
      isActivity?: boolean;
      trackingObject?: TrackingObject;
      deepLinkValue?: string | null;
      coupon?: string;
      /** The order that the product is added to. */
      parentOrderId?: string | null;
    };
  }
}

/** One activity, with its packages for the chosen day. Whoever opens a product without knowing its kind comes here. */
export function Activity() {
  const { activityId, isGroup } = useRouteParams('Activity');
  useDayBelow();
  const isReady = usePageLanguage({ currency: isGroup ? CURRENCY_TWD : undefined });
  if (!isReady) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  // A link may bring another activity to the open page, which then starts afresh.
  return <ActivityLoader key={activityId} />;
}

function ActivityLoader() {
  usePushNotificationTracking();
  const { activityId, activityStartDate } = useRouteParams('Activity');
  const { data: activity, error } = useActivity({ id: activityId });

  useOpeningDate(activityStartDate);
  useProductFailure({ error, hasProduct: !!activity, isNowhere: !activityId });
  useActivityPageReports({ activityId, activity, activityStartDate });
  const isElsewhere = useHandOver(activity);

  if (!activity || isElsewhere) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  return <ActivityPage activity={activity} />;
}

/** Gives products with a page of their own over to it. */
function useHandOver(activity: ActivityRecord | undefined): boolean {
  const { activityId, activityStartDate, trackingObject, isGroup = false } = useRouteParams('Activity');
  const replace = useReplace();
  const { isCruise } = getBnbTypeFlags(activity?.type.id);
  const isPackageMode = activity?.type.isPackageMode === true && !isCruise;
  const isUnknownGroup = activity?.isGroup === true && !isGroup;
  const isElsewhere = isPackageMode || isCruise || isUnknownGroup;

  useWhenInFront(isElsewhere && activity?.id, (id) => {
    if (isPackageMode) replace(ROUTE_NAME_MAP.ACTIVITY_PACKAGE_VIEW, { activityId, activityStartDate });
    else if (isCruise) replace(ROUTE_NAME_MAP.CRUISE_VIEW, { activityId: id, trackingObject, activityStartDate });
    else replace(ROUTE_NAME_MAP.ACTIVITY, { activityId: id, isGroup: true, trackingObject });
  });
  return isElsewhere;
}
