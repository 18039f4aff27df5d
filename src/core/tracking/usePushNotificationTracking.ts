import { useEffect } from 'react';

import { clearAppPushDataFromTrackingStorage, getAppPushDataFromTrackingStorage } from './attributionValues';
import { TRACKING_EVENT } from './events';
import { ZuRivivere } from './ZuRivivere';

const DELAY_MS = 300;

async function reportPushClick() {
  // Cleared right behind the reading: the record of a notification that is opened meanwhile stays for its own screen.
  const [pushData] = await Promise.all([getAppPushDataFromTrackingStorage(), clearAppPushDataFromTrackingStorage()]);
  if (!pushData) return;
  // Sent even when the guest has left the page by then.
  setTimeout(() => ZuRivivere.logEvent(TRACKING_EVENT.CLICK_BEBIT_TECH_PUSH_NOTIFICATION, pushData), DELAY_MS);
}

/** Reports the notification that led to this screen: once, by the first screen that opens after it. */
export function usePushNotificationTracking(): void {
  useEffect(() => {
    reportPushClick().catch(() => undefined);
  }, []);
}
