import { LOCALE_EN_US, type useLocale } from '@/core/locale';

type Locale = Pick<ReturnType<typeof useLocale>, 'locale' | 'formatDate'>;

/** "Jan 5", or "1月5日" where the day has a word of its own. */
export const formatShortDay = (date: string, { locale, formatDate }: Locale): string =>
  formatDate(date, locale === LOCALE_EN_US ? 'MMM D' : 'MMMDo');
