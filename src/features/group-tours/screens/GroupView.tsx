import { CURRENCY_TWD } from '@/core/locale';
import { usePushNotificationTracking } from '@/core/tracking';
import type { TrackingObject } from '@/data/links';
import { useGroup } from '@/data/queries/useProductRecord';
import { useDayBelow } from '@/features/activities/blocks/useDayBelow';
import { usePageLanguage } from '@/features/activities/blocks/usePageLanguage';
import { useProductFailure } from '@/features/product/blocks/page/useProductFailure';
import { useRouteParams } from '@/navigation';
import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { GroupPage } from '../page/GroupPage';
import { useGroupPageReports } from '../page/useGroupPageReports';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GroupView: {
      /** From a link its digits as text. */
      activityId?: number | string;
      /** "YYYY-MM-DD". The page opens at its month. */
      activityStartDate?: string | null;
      /** The page opens at the departures. */
      scrollToPackageSection?: boolean;
      /** The order that the tour is added to. */
      parentOrderId?: string | null;
      isGroup?: boolean;
      trackingObject?: TrackingObject;
      deepLinkValue?: string | null;
    };
  }
}

/** One group tour, with its departures month by month. */
export function GroupView() {
  const { activityId } = useRouteParams('GroupView');
  useDayBelow();
  const isReady = usePageLanguage({ currency: CURRENCY_TWD });
  if (!isReady) return <SkeletonLoading source={detailPageSkeletonAnimation} />;
  // A link may bring another tour to the open page, which then starts afresh.
  return <GroupLoader key={activityId} />;
}

function GroupLoader() {
  usePushNotificationTracking();
  const { activityId } = useRouteParams('GroupView');
  const { data: group, error } = useGroup({ id: activityId });
  useProductFailure({ error, hasProduct: !!group, isNowhere: !activityId });
  useGroupPageReports(group);

  return group ? <GroupPage group={group} /> : <SkeletonLoading source={detailPageSkeletonAnimation} />;
}
