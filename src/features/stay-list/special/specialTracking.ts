/*
 * Reports a view of a special page twice: at once through `ZuRivivere`, then through
 * `segmentation` after the stored tracking values have been read.
 */
import { envConfig } from '@/core/config';
import { getPeopleCount, ITEM_KEY, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import type { TrackingObject } from '@/data/links';
import type { SearchCriteria } from '@/data/store/search';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import { writePageData } from '../blocks/listTracking';

type SpecialView = { id: string; criteria: SearchCriteria; locale: string; trackingObject?: TrackingObject };

export function trackSpecialView({ id, criteria, locale, trackingObject }: SpecialView): void {
  // `trackingObject` is spread last, so its keys win over the id and head count above it.
  ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_SPECIAL_PAGE, {
    special_content_id: id,
    people: getPeopleCount({ adultCount: criteria.adult, childCount: criteria.child.length }),
    ...trackingObject,
  });
  // The caller does not wait for this, and a failed read silently drops the second report.
  TrackingStorage.getAll()
    .then((stored) => {
      // An empty stored locale also falls back to the caller's.
      const data = writePageData({ special_content_id: id }, stored, stored[ITEM_KEY.LOCALE] || locale);
      segmentation.trackEvent({
        ...OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_SPECIAL_PAGE, data),
        location: `${envConfig.DEEP_LINK_SCHEME}://special/${id}`,
        locationTitle: 'Special page',
      });
    })
    .catch(() => undefined);
}
