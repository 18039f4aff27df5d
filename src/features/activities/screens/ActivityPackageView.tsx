import { CURRENCY_TWD } from '@/core/locale';
import { usePushNotificationTracking } from '@/core/tracking';
import { MULTIPLE_CURRENCY_TYPES } from '@/data/rules/packageTickets';
import { useProductFailure } from '@/features/product/blocks/page/useProductFailure';
import { useRouteParams } from '@/navigation';
import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { useDayBelow } from '../blocks/useDayBelow';
import { useOpeningDate } from '../blocks/useOpeningDate';
import { usePageLanguage } from '../blocks/usePageLanguage';
import { usePackageModeActivity } from '../packageMode/usePackageModeActivity';
import { ActivityPage } from '../page/ActivityPage';
import { usePackagePageReports } from '../page/useActivityPageReports';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ActivityPackageView: {
      /** From a link its digits as text. */
      activityId?: number | string;
      /** "YYYY-MM-DD" */
      activityStartDate?: string | null;
      /** The order that the product is added to. */
      parentOrderId?: string | null;
    };
  }
}

/** An activity whose packages guests put together themselves. */
export function ActivityPackageView() {
  const { activityId } = useRouteParams('ActivityPackageView');
  useDayBelow();
  // A link may bring another activity to the open page, which then starts afresh.
  return <PackageViewLoader key={activityId} />;
}

function PackageViewLoader() {
  usePushNotificationTracking();
  const { activityId, activityStartDate } = useRouteParams('ActivityPackageView');
  const { data: activity, error } = usePackageModeActivity({ id: activityId });

  useOpeningDate(activityStartDate);
  useProductFailure({ error, hasProduct: !!activity, isNowhere: !activityId });
  usePackagePageReports({ activityId, activity, activityStartDate });
  const keepsCurrency = MULTIPLE_CURRENCY_TYPES.includes(activity?.type.id ?? 0);
  const isReady = usePageLanguage({ currency: keepsCurrency ? undefined : CURRENCY_TWD, isEnabled: !!activity });

  if (!activity || !isReady) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  return <ActivityPage isPackageMode activity={activity} />;
}
