import { envConfig } from '@/core/config';
import { TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import type { AppThunk } from '@/data/store';
import {
  getPageTracking,
  type ReportedSearch,
  sendTravelSearch,
  writePageData,
} from '@/features/stay-list/blocks/listTracking';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

/** Reports the property page with the first stays it shows. */
export const reportPropertyPage =
  (search: ReportedSearch & { locale: string; path: string }): AppThunk =>
  (dispatch) => {
    const { page, event } = getPageTracking(search);
    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_PROPERTY_PAGE, event);
    dispatch(sendTravelSearch(search));
    TrackingStorage.getAll()
      .then((stored) =>
        segmentation.trackEvent({
          ...OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_PROPERTY_PAGE, writePageData(page, stored, search.locale)),
          location: `${envConfig.DEEP_LINK_SCHEME}://${search.path}`,
          locationTitle: 'Property page',
        }),
      )
      .catch(() => undefined);
  };
