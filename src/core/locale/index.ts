export * from './currencies';
export { dateLibrary } from './dateLibrary';
export type { Dictionary, MessageKey } from './dictionaries';
export {
  AVAILABLE_LOCALES,
  DEFAULT_LOCALE,
  i18n,
  LOCALE_EN_US,
  LOCALE_JA_JP,
  LOCALE_KO_KR,
  LOCALE_ZH_HK,
  LOCALE_ZH_MY,
  LOCALE_ZH_TW,
  type LocaleCode,
} from './locales';
export { type Amount, type MoneyParts, OvLocale, type TextOptions } from './OvLocale';
export { useLocale } from './useLocale';
