import { wait } from '@/core/utils';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { pushMessaging } from '@/platform/pushMessaging';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

const LAST_ATTEMPT = 4;

export const getRetryDelay = (attempt: number) => Math.min(500 * 2 ** attempt, 4000);

async function getPushToken(): Promise<string | undefined> {
  for (let attempt = 0; attempt <= LAST_ATTEMPT; attempt += 1) {
    try {
      const token = await pushMessaging.getToken();
      if (token) return token;
    } catch {
      if (attempt < LAST_ATTEMPT) await wait(getRetryDelay(attempt));
    }
  }
  return undefined;
}

/** Starts the customer-segmentation SDK. Without a push token it starts all the same. */
export async function initializeOmniSegment(): Promise<void> {
  const appInstanceId = await analytics.getAppInstanceId();
  const pushToken = await getPushToken();
  if (pushToken) segmentation.setPushToken(pushToken);
  segmentation.setAppId(deviceInfo.getBundleId());
  segmentation.setAppName(deviceInfo.getApplicationName());
  segmentation.setAppVersion(deviceInfo.getVersion());
  segmentation.setDeviceId(appInstanceId ?? '');
  segmentation.trackEvent(OSGEventBuilder.appOpen());
}
