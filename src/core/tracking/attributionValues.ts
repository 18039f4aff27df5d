import { envConfig } from '@/core/config';
import { dateLibrary } from '@/core/locale';
import { createAffiliateClient } from '@/platform/affiliate';
import { TrackingStorage } from './TrackingStorage';

export const ITEM_KEY = {
  VISITOR_ID: 'visitor_id',
  CRM_ID: 'crm_id',
  LOCALE: 'locale',
  AFF_ID: 'aff_id',
  UTM_SOURCE: 'utm_source',
  UTM_MEDIUM: 'utm_medium',
  UTM_CAMPAIGN: 'utm_campaign',
  DPL: 'DPL',
  ENTERED_AUTH_FROM: 'entered_auth_from',
  FBCLID: 'fbclid',
  APP_PUSH_DATA: 'app_push_data',
} as const;

const LONG_LIVED = [ITEM_KEY.VISITOR_ID, ITEM_KEY.CRM_ID];
const SHORT_LIVED = [
  ITEM_KEY.LOCALE,
  ITEM_KEY.UTM_SOURCE,
  ITEM_KEY.UTM_MEDIUM,
  ITEM_KEY.UTM_CAMPAIGN,
  ITEM_KEY.DPL,
  ITEM_KEY.FBCLID,
];

const inMinutes = (minutes: number) => dateLibrary().add(minutes, 'minute').unix();
const inDays = (days: number) => dateLibrary().add(days, 'day').unix();

type TrackingData = Record<string, unknown>;

/** Keeps the tracking fields of an opened link or notification, each for its own time. */
export async function setDataToTrackingStorage(data: TrackingData = {}): Promise<void> {
  const longExpiry = inDays(365);
  const shortExpiry = inMinutes(30);
  for (const key of LONG_LIVED) {
    if (data[key]) await TrackingStorage.set(key, data[key], { expires: longExpiry });
  }
  for (const key of SHORT_LIVED) {
    if (data[key]) await TrackingStorage.set(key, data[key], { expires: shortExpiry });
  }
  const affiliateId = data[ITEM_KEY.AFF_ID];
  if (!affiliateId) return;
  // The same partner's next link does not start the 45 days anew.
  const stored = await TrackingStorage.getAll();
  if (stored[ITEM_KEY.AFF_ID] !== affiliateId) {
    await TrackingStorage.set(ITEM_KEY.AFF_ID, affiliateId, { expires: inDays(45) });
  }
}

/** The record of the notification that opened the app; the page it leads to reports it once. */
export const setAppPushDataToTrackingStorage = (data: TrackingData = {}): Promise<void> =>
  TrackingStorage.set(ITEM_KEY.APP_PUSH_DATA, data, { expires: inMinutes(30) });

export const getAppPushDataFromTrackingStorage = async (): Promise<TrackingData | null> =>
  ((await TrackingStorage.get(ITEM_KEY.APP_PUSH_DATA)) as TrackingData | undefined) ?? null;

export const clearAppPushDataFromTrackingStorage = (): Promise<void> => TrackingStorage.remove(ITEM_KEY.APP_PUSH_DATA);

/** The affiliate service, which calls the preview environment "beta". */
export const ChannelExpansionSdk = createAffiliateClient(envConfig.ENV === 'preview' ? 'beta' : envConfig.ENV);

/** The partner that brought the traveller, or null. Every request asks this, so it never fails. */
export async function getAffiliateId(): Promise<string | number | null> {
  const stored = await TrackingStorage.getAll().catch(() => ({}) as TrackingData);
  const affiliateId = stored[ITEM_KEY.AFF_ID] as string | number | undefined;
  if (affiliateId && affiliateId !== 'null') return affiliateId;
  return ChannelExpansionSdk.getAffiliateId();
}
