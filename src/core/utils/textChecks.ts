export const isEnglish = (text: string): boolean => /^[A-Za-z0-9\- .]+$/.test(text);

/** All of ASCII's marks but the square brackets. */
export const isEnglishAndPunctuation = (text: string): boolean => /^[A-Za-z0-9\s!-/:-@\\^-`{-~]+$/.test(text);

/** Gives back the marks that were typed, of which an iPhone makes curved quotes, dashes and ellipses. */
export const toPlainMarks = (text: string): string =>
  text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"').replace(/[–—]/g, '-').replace(/…/g, '...');

/** Arabic and Persian keyboards type digits of their own, and their number pads no others. */
export const toPlainDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

/** Despite its name: whether the month is not past yet, as a card's expiry must be. Two-digit year. */
export function isPastYearMonth(year: number, month: number): boolean {
  const now = new Date();
  const currentYear = now.getFullYear() % 100;
  if (year < currentYear) return false;
  return year !== currentYear || month >= now.getMonth() + 1;
}

const WORD = String.raw`[^\s<>()[\]\\.,;:"@]+`;
const EMAIL = new RegExp(
  String.raw`^(?:${WORD}(?:\.${WORD})*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})$`,
);

export const isEmailValid = (text: string): boolean => typeof text === 'string' && EMAIL.test(text);

export const isValidCardHolderNameEn = (text = ''): boolean => text.trim() !== '' && /^[A-Za-z\s\-.,]+$/.test(text);

export const isValidUrl = (text: string): boolean => {
  try {
    return new URL(text).href !== '';
  } catch {
    return false;
  }
};
