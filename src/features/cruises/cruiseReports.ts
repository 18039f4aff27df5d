import { envConfig } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { ITEM_KEY, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import type { CruiseListItem } from '@/data/http';
import { ALL_PORT } from '@/data/rules/groupAndCruise';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import { OSGEventBuilder, type SegmentationEvent, segmentation } from '@/platform/segmentation';

type Place = Partial<Pick<CruiseCriteria, 'portId' | 'routeId'>>;

export const getCruiseListPathname = ({ portId, routeId }: Place): string =>
  `cruise/list/port/${portId}/route/${routeId}`;

const atListPage = (event: SegmentationEvent, place: Place): SegmentationEvent => ({
  ...event,
  location: `${envConfig.DEEP_LINK_SCHEME}://${getCruiseListPathname(place)}`,
  locationTitle: 'Cruise list page',
});

/** Logs an event together with the campaign that brought the guest. */
export function trackCruiseUtmEvent(eventName: string): void {
  TrackingStorage.getAll()
    .then((stored) =>
      ZuRivivere.logEvent(eventName, {
        utm_source: stored[ITEM_KEY.UTM_SOURCE] || null,
        utm_medium: stored[ITEM_KEY.UTM_MEDIUM] || null,
        utm_campaign: stored[ITEM_KEY.UTM_CAMPAIGN] || null,
      }),
    )
    // A report that can't be made is not the guest's business.
    .catch(() => undefined);
}

/** Tells the segmentation service which cruises were seen. */
export function sendCruiseListStandardEvent({
  cruiseCriteria,
  list = [],
}: {
  cruiseCriteria: Place;
  list?: readonly Pick<CruiseListItem, 'id' | 'name'>[];
}): void {
  const items = list.map(({ id, name }) => ({ id, name }));
  segmentation.trackEvent(atListPage(OSGEventBuilder.productImpression(items), cruiseCriteria));
}

/** Tells the segmentation service more of a search, once the stored values of the visit are read. */
export function sendCruiseListCustomEvent({ cruiseCriteria, action }: { cruiseCriteria: Place; action: string }): void {
  TrackingStorage.getAll()
    .then((stored) => {
      const { portId } = cruiseCriteria;
      const data = JSON.stringify({
        locale: stored[ITEM_KEY.LOCALE] || OvLocale.getLocale() || null,
        aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
        cruise_port: portId === ALL_PORT ? null : portId || null,
      });
      const event = OSGEventBuilder.custom(action, data);
      const isListView = action === TRACKING_EVENT.LIST_LIST_PAGE_CRUISE;
      segmentation.trackEvent(isListView ? atListPage(event, cruiseCriteria) : event);
    })
    .catch(() => undefined);
}
