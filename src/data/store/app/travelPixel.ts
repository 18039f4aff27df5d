/*
 * Posts one marketing event with details of the device and the app. The advertising id is read
 * first and decides whether anything else happens; carrier and IP address follow, and then a
 * single record goes out. The thunk neither reads nor changes the store.
 */
import { envConfig, getVersion } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { getUtcFormatTime } from '@/core/time';
import { api } from '@/data/http';
import { deviceInfo } from '@/platform/deviceInfo';
import type { AppThunk } from '../types';

export const IDFA = { getIDFA: () => deviceInfo.getAdvertisingId() };

export type TravelPixelEvent =
  'HOME_PAGE' | 'HOTEL_SEARCH' | 'HOTEL_PRODUCT' | 'HOTEL_SHOPPING_CART' | 'HOTEL_CONFIRMATION';

/** Tells the travel-marketing service (Sojern) of an event, unless the traveller gives no advertising id. */
export const sendSojernTracking =
  (eventName: TravelPixelEvent, data: object): AppThunk<Promise<void>> =>
  async () => {
    const id = await IDFA.getIDFA();
    if (!id) return;
    // Both lookups start together, and only once an id is known, so a traveller without one causes
    // neither.
    const [carrier, ip] = await Promise.all([deviceInfo.getCarrier(), deviceInfo.getIpAddress()]);
    try {
      // `utcm` is made from whole seconds, since Date.now() counts milliseconds, and the event's
      // own data travels as one JSON string.
      await api.app.sendSojernTracking({
        partner_id: envConfig.PIXEL_PARTNER_ID,
        app_name: 'orvane',
        app_version: getVersion(),
        vendor_sdk_version: 'Direct',
        brand: deviceInfo.getBrand(),
        carrier,
        language: OvLocale.getLocale(),
        id,
        model: deviceInfo.getModel(),
        os: deviceInfo.getSystemName(),
        osVersion: deviceInfo.getSystemVersion(),
        ip,
        utcm: getUtcFormatTime(Math.floor(Date.now() / 1000), 'Asia/Taipei', 'YYYY-MM-DD HH:mm:ss'),
        event_name: eventName,
        json: JSON.stringify(data),
      });
    } catch {
      // Marketing never gets in the traveller's way.
    }
  };
