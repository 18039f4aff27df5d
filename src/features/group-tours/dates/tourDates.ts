import { dateLibrary, LOCALE_ZH_TW } from '@/core/locale';
import type { BookableDates } from '@/data/http';
import { DEFAULT_INITIAL_LOAD_COUNT } from '@/data/rules/groupAndCruise';

const WINDOW_FORMAT = 'YYYY/MM/DD';

/** Months as "YYYY-MM", in their order. */
type ToursAnalysis = { initialLoadMonths: string[]; remainingMonths: string[] };

/** The months with departures between two days ("YYYY/MM/DD"): those that show the first `limit` of them, and the rest. */
export function analyzeToursInDateRange(
  bookableDates: BookableDates['bookableDates'],
  departureFrom: string,
  departureTo: string,
  limit = DEFAULT_INITIAL_LOAD_COUNT,
): ToursAnalysis {
  const from = dateLibrary(departureFrom, WINDOW_FORMAT);
  const to = dateLibrary(departureTo, WINDOW_FORMAT);

  const counts = new Map<string, number>();
  for (const text of bookableDates.flatMap(({ dates }) => dates)) {
    const date = dateLibrary(text);
    if (!date.isSameOrAfter(from, 'day') || !date.isSameOrBefore(to, 'day')) continue;
    const month = date.format('YYYY-MM');
    counts.set(month, (counts.get(month) ?? 0) + 1);
  }

  const analysis: ToursAnalysis = { initialLoadMonths: [], remainingMonths: [] };
  let total = 0;
  for (const month of [...counts.keys()].sort()) {
    analysis[total < limit ? 'initialLoadMonths' : 'remainingMonths'].push(month);
    total += counts.get(month)!;
  }
  return analysis;
}

const LEAST_TOLD_PERCENT = 5;

type DiscountInfo = { value: string; messageKey: 'view.tag.discount' | 'view.tag.discount_text' };

/** How a discount is told: what is still paid in Chinese, what is taken off elsewhere, and a small one only in words. */
export function getDiscountInfo(locale: string, discountPrice: number, defaultPrice: number): DiscountInfo {
  if (defaultPrice === 0) return { value: '0', messageKey: 'view.tag.discount_text' };
  const percentOff = Math.round((100 * (defaultPrice - discountPrice)) / defaultPrice);
  if (percentOff < LEAST_TOLD_PERCENT) return { value: String(percentOff), messageKey: 'view.tag.discount_text' };
  const value = locale === LOCALE_ZH_TW ? (100 - percentOff) / 10 : percentOff;
  return { value: String(value), messageKey: 'view.tag.discount' };
}
