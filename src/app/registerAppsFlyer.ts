import { envConfig } from '@/core/config';
import { ZuRivivere } from '@/core/tracking';
import { openUrl } from '@/data/links';
import { type AttributionEvent, attribution } from '@/platform/attribution';

/** Starts the attribution SDK, which tells where an install came from and which link led here. Returns its end. */
export function registerAppsFlyer(): () => void {
  let subscriptions = [
    attribution.onInstallConversionData(receive),
    attribution.onAppOpenAttribution(receive),
    attribution.onDeepLink(receive),
  ];
  start();
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe?.();
    subscriptions = [];
  };
}

async function start() {
  try {
    const result = await attribution.start({
      devKey: envConfig.APPSFLYER_KEY,
      appId: envConfig.APP_STORE_ID,
      isDebug: envConfig.ENV === 'development',
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    });
    attribution.logEvent('Init', { result }).catch(() => undefined);
  } catch (error) {
    ZuRivivere.logError(new Error(`[appsFlyer] Error: ${describe(error)}`));
  }
}

// An Error has no fields of its own to write out.
const describe = (error: unknown) => JSON.stringify(error instanceof Error ? error.message : error);

function receive({ data = {} }: AttributionEvent) {
  const { channel, aff_id, conversionID, deep_link_value, is_first_launch, ...fields } = data;
  const campaign = {
    utm_source: String(data.media_source || data.utm_source || ''),
    utm_campaign: String(data.campaign || data.utm_campaign || ''),
    utm_medium: String(channel || ''),
  };
  // Absent where a link reaches an app that was there already.
  const firstLaunch = String(is_first_launch);
  if (firstLaunch === 'true') {
    if (Object.values(campaign).some(Boolean)) ZuRivivere.logUserEvent(campaign);
    ZuRivivere.logEvent('AppsFlyer_first_Launch', { ...campaign, ...fields });
  }
  // Every later launch repeats what the install brought, whose link has been followed by then.
  if (deep_link_value && firstLaunch !== 'false') openUrl(String(deep_link_value)).catch(() => undefined);
}
