import { useEffect } from 'react';

import { envConfig, getDataFromStorage, OV_MEMBER_ID } from '@/core/config';
import {
  getAffiliateId,
  OMNI_SEGMENT_DEFAULT_DATA_KEYS,
  setAppPushDataToTrackingStorage,
  setDataToTrackingStorage,
} from '@/core/tracking';
import { isValidUrl } from '@/core/utils';
import { markOffersStale } from '@/data/markOffersStale';
import { isBookingOpen } from '@/navigation';
import { errorReports } from '@/platform/errorReports';
import { type PushNotification, pushMessaging } from '@/platform/pushMessaging';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import { openUrl } from './openUrl';
import { addSearchParamsToUrl, checkIsDPL, getSearchParams } from './urls';

/** Tells the segmentation service that its notification was opened; it answers with the page it counts. */
async function pingTrackingLink(trackingUrl: string): Promise<void> {
  try {
    const response = await fetch(addSearchParamsToUrl(trackingUrl, { goto: 0 }));
    const location = await response.text();
    segmentation.trackEvent({ ...OSGEventBuilder.productImpression([]), location });
  } catch (error) {
    errorReports.captureException(error);
  }
}

export async function openNotification(notification: PushNotification | null): Promise<void> {
  if (!notification) return;
  const data = notification.data ?? {};
  const destination = data.destination_url || `${envConfig.DEEP_LINK_SCHEME}://`;
  if (!isValidUrl(destination)) {
    errorReports.captureMessage(`Invalid destination_url from push notification, ${destination}`);
    return;
  }

  const url = addSearchParamsToUrl(destination, { DPL: checkIsDPL(destination) });
  const query = getSearchParams(url);
  const ownData = Object.entries(data).filter(([key]) => !OMNI_SEGMENT_DEFAULT_DATA_KEYS.includes(key));
  const affiliateId = await getAffiliateId();
  const record = {
    ...query,
    ...Object.fromEntries(ownData),
    url,
    aff_id: query.aff_id ?? data.aff_id ?? affiliateId,
  };
  try {
    await setDataToTrackingStorage(record);
    await setAppPushDataToTrackingStorage(record);
  } catch {
    // A notification that can't be counted is opened all the same.
  }
  // The notification may tell of a lower price, and the product be open at the old one. Read anew, a page loses the
  // guest's place, so news of an order leaves it alone.
  if (!isBookingOpen() && !url.includes('//orders/')) markOffersStale();
  // The tracking service may take its time, and by then the guest has gone on alone.
  openUrl(url).catch(() => undefined);

  if (data.omnisegment_tracking_url) {
    await pingTrackingLink(data.omnisegment_tracking_url);
  } else {
    const memberId = await getDataFromStorage(OV_MEMBER_ID);
    const details = JSON.stringify({ message: notification, memberId });
    errorReports.captureException(new Error(`omnisegment_tracking_url is not found, ${details}`));
  }
}

/** Leads from a pressed notification to the page it announces, also when the press launched the app. */
export function usePushNotificationRouting(): void {
  useEffect(() => {
    pushMessaging.getInitialNotification().then(openNotification);
    return pushMessaging.onOpened(openNotification);
  }, []);
}
