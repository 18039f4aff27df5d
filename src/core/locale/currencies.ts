export const CURRENCY_JPY = 'JPY';
export const CURRENCY_KRW = 'KRW';
export const CURRENCY_TWD = 'TWD';
export const CURRENCY_THB = 'THB';
export const CURRENCY_USD = 'USD';
export const CURRENCY_HKD = 'HKD';
export const CURRENCY_MYR = 'MYR';
export const CURRENCY_RMB = 'RMB';
export const CURRENCY_SGD = 'SGD';

export const currencies: readonly string[] = [
  CURRENCY_JPY,
  CURRENCY_KRW,
  CURRENCY_TWD,
  CURRENCY_THB,
  CURRENCY_USD,
  CURRENCY_HKD,
  CURRENCY_MYR,
  CURRENCY_RMB,
  CURRENCY_SGD,
];

export const DEFAULT_CURRENCY = CURRENCY_TWD;

/** Country code to currency. */
export const CURRENCY_OPTIONS: Record<string, string> & { TW: string } = {
  TW: CURRENCY_TWD,
  US: CURRENCY_USD,
  JP: CURRENCY_JPY,
  KR: CURRENCY_KRW,
  TH: CURRENCY_THB,
  HK: CURRENCY_HKD,
  MY: CURRENCY_MYR,
  CN: CURRENCY_RMB,
  SG: CURRENCY_SGD,
};

/** Locale to the currency it starts with. */
export const currencyMapByLocal: Record<string, string> = {
  'zh-tw': CURRENCY_TWD,
  'en-us': CURRENCY_USD,
  'ko-kr': CURRENCY_KRW,
  'ja-jp': CURRENCY_JPY,
};

export function isSupportedCurrency(code: string | null | undefined): boolean {
  return !!code && currencies.includes(code.toUpperCase());
}
