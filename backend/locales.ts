import type { Locale, Names } from './basics.ts';

export const LOCALES: readonly Locale[] = ['zh-tw', 'en-us', 'ja-jp', 'ko-kr'];

export function names(en: string, zh: string, ja: string, ko: string): Names {
  return { 'zh-tw': zh, 'en-us': en, 'ja-jp': ja, 'ko-kr': ko };
}

export function sameEverywhere(text: string): Names {
  return names(text, text, text, text);
}

/** Names put together from parts, language by language. */
export function joinNames(join: (part: (names: Names) => string, locale: Locale) => string): Names {
  const build = (locale: Locale) => join((part) => part[locale], locale);
  return names(build('en-us'), build('zh-tw'), build('ja-jp'), build('ko-kr'));
}

export function readLocale(text: unknown): Locale {
  return text === 'en-us' || text === 'ja-jp' || text === 'ko-kr' ? text : 'zh-tw';
}

/** The first language that an address or a browser names: "hc/en-001", "terms/ko", "ja,en;q=0.9". */
export function findLocale(text = ''): Locale | undefined {
  const language = text.match(/(?:^|[/,\s])(zh|en|ja|ko)\b/)?.[1];
  return LOCALES.find((locale) => language && locale.startsWith(language));
}
