import { envConfig } from '@/core/config';

// Pages outside the app to which rail bookings lead.

const SUPPORT_SITE = 'https://support.orvane.test/';

/** Where guests ask for the money of added tickets back. */
export const THSR_UPSELLING_CANCEL_FORM_URL = `${SUPPORT_SITE}thsr-add-on-refund`;

/** Where guests name the train that they want, as long as it can't be booked. */
export const THSR_BEYOND_LIMIT_FORM_URL = `${envConfig.WEB_DOMAIN}thsr/train-request/`;

export const APP_PICKUP_URL = `${SUPPORT_SITE}thsr-ticket-pickup`;
export const PAPER_PICKUP_URL = APP_PICKUP_URL;
export const INFO_URL = envConfig.THSR_NOTIFICATION_FAQ_LINK;
