import { getCalendars, getLocales } from 'expo-localization';

export const regionSettings = {
  /** Language tags as the traveller ranked them, such as "zh-Hant-TW". */
  getLanguages: (): string[] => getLocales().map((locale) => locale.languageTag),
  getTimeZone: (): string => getCalendars()[0]?.timeZone ?? 'UTC',
};
