import { envConfig } from './envConfig';

export const PAYMENT_METHOD_VATM = 'VATM';
export const PAYMENT_METHOD_ATM = 'ATM';
export const PAYMENT_METHOD_TAP_PAY = 'credit_tappay';
export const PAYMENT_METHOD_BRAINTREE = 'credit_braintree';
export const PAYMENT_METHOD_IPASS_MONEY = 'ipass_money';
export const PAYMENT_METHOD_AFTEE = 'aftee';

export const ACCEPT_PAYMENT = {
  TAP_PAY: PAYMENT_METHOD_TAP_PAY,
  BRAINTREE: PAYMENT_METHOD_BRAINTREE,
  VATM: PAYMENT_METHOD_VATM,
  ATM: PAYMENT_METHOD_ATM,
  IPASS_MONEY: PAYMENT_METHOD_IPASS_MONEY,
  AFTEE: PAYMENT_METHOD_AFTEE,
} as const;

/** Payment channels other than a plain card form. */
export const thirdPartyPayment = {
  APPLE_PAY: 'apple_pay',
  LINE_PAY: 'line_pay',
  THREE_D: '3DS',
  JKO_PAY: 'jko_pay',
  IPASS_MONEY: PAYMENT_METHOD_IPASS_MONEY,
  AFTEE: PAYMENT_METHOD_AFTEE,
} as const;

/** Wallets that are paid by leaving the app. */
export const thirdParties: readonly string[] = [
  thirdPartyPayment.LINE_PAY,
  thirdPartyPayment.JKO_PAY,
  thirdPartyPayment.IPASS_MONEY,
  thirdPartyPayment.AFTEE,
];

/** The store slices that wait while a wallet outside the app is paid. */
export const PREV_STORE = 'PREV_STORE';
/** The order on the payment screen, for as long as nobody has tried to pay it. */
export const UNTOUCHED_ORDER = 'UNTOUCHED_ORDER';
export const OV_MEMBER_TOKEN = 'ov_member_token';
export const OV_MEMBER_ID = 'ov_member_id';

/** Pictures and static files are addressed as this origin and a path that begins with "/static/". */
export const CDN_URL = envConfig.CDN_URL;

export const ICON_TYPE = { LINE: 'line', SOLID: 'solid', FACILITY: 'facility' } as const;

export default { thirdPartyPayment };
