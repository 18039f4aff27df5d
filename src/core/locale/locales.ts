import { bestLanguage } from '@/platform/localization';
import { type Dictionary, dictionary, type Language } from './dictionaries';

export const LOCALE_ZH_TW = 'zh-tw';
export const LOCALE_KO_KR = 'ko-kr';
export const LOCALE_EN_US = 'en-us';
export const LOCALE_JA_JP = 'ja-jp';
export const LOCALE_ZH_HK = 'zh-hk';
export const LOCALE_ZH_MY = 'zh-my';

export const AVAILABLE_LOCALES: readonly string[] = [
  LOCALE_ZH_HK,
  LOCALE_ZH_MY,
  LOCALE_ZH_TW,
  LOCALE_EN_US,
  LOCALE_KO_KR,
  LOCALE_JA_JP,
];

/** The locales that the app has texts for. */
export type LocaleCode = 'zh-tw' | 'ko-kr' | 'en-us' | 'ja-jp';

interface LocaleEntry {
  name: string;
  /** The language tag that the device is asked for. */
  iOSLocale: string;
  language: Language;
  readonly translations: Dictionary;
}

export const i18n: Readonly<Record<LocaleCode, LocaleEntry>> = {
  'zh-tw': {
    name: '繁體中文',
    iOSLocale: 'zh-Hant',
    language: 0,
    get translations() {
      return dictionary(0);
    },
  },
  'ko-kr': {
    name: '한국어',
    iOSLocale: 'ko',
    language: 3,
    get translations() {
      return dictionary(3);
    },
  },
  'en-us': {
    name: 'English',
    iOSLocale: 'en',
    language: 1,
    get translations() {
      return dictionary(1);
    },
  },
  'ja-jp': {
    name: '日本語',
    iOSLocale: 'ja',
    language: 2,
    get translations() {
      return dictionary(2);
    },
  },
};

function getDeviceLocale(): LocaleCode {
  const candidates = [...Object.values(i18n).map((entry) => entry.iOSLocale), 'zh-TW', 'zh-HK'];
  const tag = bestLanguage(candidates) ?? '';
  if (tag.startsWith('ko')) return LOCALE_KO_KR;
  if (tag.startsWith('zh')) return LOCALE_ZH_TW;
  if (tag.startsWith('ja')) return LOCALE_JA_JP;
  return LOCALE_EN_US;
}

export const DEFAULT_LOCALE = getDeviceLocale();
