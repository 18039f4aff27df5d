import { envConfig } from '@/core/config';

/** Who is paid, as Apple Pay's sheet wants to know it. */
export const APPLE_MERCHANT = {
  merchantName: envConfig.APPLE_MERCHANT_NAME,
  merchantIdentifier: envConfig.APPLE_MERCHANT_ID,
  countryCode: 'TW',
  currencyCode: 'TWD',
};
