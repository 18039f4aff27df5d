import { phoneSdk } from './phoneSdk';

export interface AttributionOptions {
  devKey: string;
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
}

/** What the service tells of an install or a link; any field may be missing. */
export interface AttributionEvent {
  data?: Record<string, unknown>;
}

type Handler = (event: AttributionEvent) => void;

const loadAppsFlyer = phoneSdk(
  'AppsFlyer',
  () => (require('react-native-appsflyer') as typeof import('react-native-appsflyer')).default,
);

// A service that is not linked has nothing to tell; the start says what is missing.
function subscribe(subscribeTo: (sdk: ReturnType<typeof loadAppsFlyer>) => () => void): () => void {
  try {
    return subscribeTo(loadAppsFlyer());
  } catch {
    return () => undefined;
  }
}

/** AppsFlyer. */
export const attribution = {
  // An install is reported once only, and an iPhone gives its advertising id only after its owner has agreed.
  start: async (options: AttributionOptions): Promise<unknown> =>
    loadAppsFlyer().initSdk({ ...options, timeToWaitForATTUserAuthorization: 60 }),
  logEvent: async (name: string, values: Record<string, unknown>): Promise<void> => {
    await loadAppsFlyer().logEvent(name, values);
  },
  onInstallConversionData: (handler: Handler): (() => void) => subscribe((sdk) => sdk.onInstallConversionData(handler)),
  onAppOpenAttribution: (handler: Handler): (() => void) => subscribe((sdk) => sdk.onAppOpenAttribution(handler)),
  onDeepLink: (handler: Handler): (() => void) => subscribe((sdk) => sdk.onDeepLink(handler)),
};
