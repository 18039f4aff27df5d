import { regionSettings } from './regionSettings';

/**
 * The candidate that suits the traveller's languages best: "zh-Hant-TW" takes itself, "zh-Hant", "zh-TW" or
 * "zh", in this order, before the next language has its turn.
 */
export function bestLanguage(candidates: readonly string[]): string | undefined {
  for (const tag of regionSettings.getLanguages()) {
    const [language = '', ...rest] = tag.split('-');
    for (const wanted of [tag, ...rest.map((part) => `${language}-${part}`), language]) {
      const match = candidates.find((candidate) => candidate.toLowerCase() === wanted.toLowerCase());
      if (match) return match;
    }
  }
  return undefined;
}
