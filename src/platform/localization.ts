import { getCalendars, getLocales } from 'expo-localization';

const getLanguages = (): string[] => getLocales().map((locale) => locale.languageTag);

/**
 * The candidate that suits the traveller's languages best: "zh-Hant-TW" takes itself, "zh-Hant", "zh-TW" or
 * "zh", in this order, before the next language has its turn.
 */
export function bestLanguage(candidates: readonly string[]): string | undefined {
  for (const tag of getLanguages()) {
    const [language = '', ...rest] = tag.split('-');
    for (const wanted of [tag, ...rest.map((part) => `${language}-${part}`), language]) {
      const match = candidates.find((candidate) => candidate.toLowerCase() === wanted.toLowerCase());
      if (match) return match;
    }
  }
  return undefined;
}

export const localization = {
  /** Language tags as the traveller ranked them, such as "zh-Hant-TW". */
  getLanguages,
  getTimeZone: (): string => getCalendars()[0]?.timeZone ?? 'UTC',
};
