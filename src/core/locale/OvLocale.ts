import { setPageLanguage } from '@/platform/pageLanguage';
import { DEFAULT_CURRENCY } from './currencies';
import { dateLibrary } from './dateLibrary';
import { findText, type MessageKey } from './dictionaries';
import { DEFAULT_LOCALE, i18n, LOCALE_EN_US, type LocaleCode } from './locales';

/** Values for the placeholders of a text; `smart_count` chooses its plural form. A number alone is the count. */
export type TextOptions = number | Record<string, string | number | null | undefined>;

export type Amount = number | string | null | undefined;

export interface MoneyParts {
  sign: string;
  number: string;
}

const DATE_LIBRARY_LOCALES: Record<string, string> = { 'en-us': 'en', 'ko-kr': 'ko', 'ja-jp': 'ja' };
const TWO_DECIMALS = ['USD', 'SGD', 'MYR', 'EUR'];

function toLocaleCode(locale: string | null | undefined): LocaleCode {
  return locale && Object.hasOwn(i18n, locale) ? (locale as LocaleCode) : DEFAULT_LOCALE;
}

function formatNumber(amount: Amount, decimals: number): string {
  const value = Number(amount) || 0;
  // 15 digits drop the noise of binary fractions, so that 1.005 counts as exactly halfway.
  const rounded = Math.round(Number((value * 10 ** decimals).toPrecision(15))) / 10 ** decimals;
  return rounded.toFixed(decimals).replace(/\B(?=(\d{3})+(?!\d))/g, ',');
}

export class LocaleEngine {
  locale: LocaleCode = DEFAULT_LOCALE;
  i18n = i18n;
  /** Finds a text of the language by its key. */
  catalogue: ((key: string) => string | undefined) | undefined;
  currency: string = DEFAULT_CURRENCY;
  listeners = new Set<() => void>();

  mapToDateLibraryLocale(locale: string): string {
    return DATE_LIBRARY_LOCALES[locale] ?? locale;
  }

  setDateLibraryLocale(locale: string): void {
    dateLibrary.locale(this.mapToDateLibraryLocale(locale));
  }

  subscribe(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  notifyListeners(): void {
    for (const listener of this.listeners) {
      try {
        listener();
      } catch {
        // One broken screen must not keep the others in the old language.
      }
    }
  }

  /** Start-up only, so no screen has to be told. */
  init(options: { locale?: string | null; currency?: string | null } = {}): { locale: LocaleCode; currency: string } {
    this.switchTo(toLocaleCode(options.locale));
    this.currency = options.currency ?? DEFAULT_CURRENCY;
    return { locale: this.locale, currency: this.currency };
  }

  getLocale(): LocaleCode {
    return this.locale;
  }

  setLocale(locale: string): LocaleCode {
    const code = toLocaleCode(locale);
    if (code !== this.locale) {
      this.switchTo(code);
      this.notifyListeners();
    }
    return code;
  }

  private switchTo(locale: LocaleCode): void {
    this.locale = locale;
    const { language, iOSLocale } = i18n[locale];
    setPageLanguage(iOSLocale);
    this.catalogue = (key) => findText(key, language);
    this.setDateLibraryLocale(locale);
  }

  getLocaleName(): string {
    return i18n[this.locale].name;
  }

  getSupportedLocale(): typeof i18n {
    return this.i18n;
  }

  t(key: MessageKey, options?: TextOptions): string {
    return this.tServer(key, options);
  }

  /** For keys that come with server data; one that has no text shows as it is. */
  tServer(key: string | null | undefined, options?: TextOptions): string {
    if (!key?.trim()) return '';
    const text = this.catalogue?.(key);
    if (text === undefined) return key;
    return this.fillIn(text, options).replace('\\n', '\n');
  }

  private fillIn(text: string, options: TextOptions | undefined): string {
    const values = typeof options === 'number' ? { smart_count: options } : options;
    if (!values) return text;
    const form = values.smart_count == null ? text : this.choosePlural(text, Number(values.smart_count));
    // A placeholder without a value stays: screens split the text there to put a link in its place.
    return form.replace(/%\{(.*?)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
  }

  private choosePlural(text: string, count: number): string {
    const [one = '', many = one] = text.split('||||');
    return (this.locale === LOCALE_EN_US && count !== 1 ? many : one).trim();
  }

  getCurrency(): string {
    return this.currency;
  }

  setCurrency(currency: string): string {
    if (currency !== this.currency) {
      this.currency = currency;
      this.notifyListeners();
    }
    return currency;
  }

  formatMoney(amount: Amount, currency: string | null | undefined, split: true): MoneyParts;
  formatMoney(amount: Amount, currency?: string | null, split?: false): string;
  formatMoney(amount: Amount, currency?: string | null, split = false): string | MoneyParts {
    const sign = currency ?? this.currency;
    const number = formatNumber(amount, TWO_DECIMALS.includes(sign) ? 2 : 0);
    return split ? { sign, number } : `${sign} ${number}`;
  }

  /** Names for calendars; weeks begin with Sunday. */
  calendarLocaleConfig(): {
    monthNames: string[];
    monthNamesShort: string[];
    dayNames: string[];
    dayNamesShort: string[];
  } {
    this.setDateLibraryLocale(this.locale);
    const names = dateLibrary.localeData();
    return {
      monthNames: names.months(),
      monthNamesShort: names.monthsShort(),
      dayNames: names.weekdays(),
      dayNamesShort: names.weekdaysMin(),
    };
  }
}

export const OvLocale = new LocaleEngine();
