/**
 * Shared types: a Names record must hold all four locales.
 */
export type Locale = 'zh-tw' | 'en-us' | 'ja-jp' | 'ko-kr';
export type Names = Record<Locale, string>;
export type Id = number | string;
