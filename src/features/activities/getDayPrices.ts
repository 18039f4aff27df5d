import { dateLibrary, type OvLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { ActivityScheduleEntry } from './blocks/bookableDates';

type Texts = Pick<typeof OvLocale, 't' | 'formatMoney'>;

const DAY = 'YYYY-MM-DD';

/** What a calendar shows of a product's schedule: its first day, its months and the days in them that can't be chosen. */
export function getCalendarLimits(entries: readonly ActivityScheduleEntry[]) {
  const bookable = entries.filter(({ isBookable }) => isBookable).map(({ date }) => date);
  const [first] = bookable;
  const last = bookable.at(-1);
  if (!first || !last) return undefined;

  const start = dateLibrary(first).startOf('month');
  const end = dateLibrary(last).endOf('month');
  const open = new Set(bookable);
  const fullDates: string[] = [];
  for (let day = start; !day.isAfter(end); day = day.add(1, 'day')) {
    const date = day.format(DAY);
    if (!open.has(date)) fullDates.push(date);
  }
  return { firstEnableDate: first, maxScheduleMonths: end.diff(start, 'month') + 1, fullDates };
}

/** The text under each day: that it is sold out, or its lowest price in short. */
export function getDayPrices(
  entries: readonly ActivityScheduleEntry[],
  texts: Texts,
  bnbTypeId?: number,
): Record<string, string> {
  const { isCruise } = getBnbTypeFlags(bnbTypeId);

  function getText({ isBookable, lowestPrice, lowestPricePerPerson }: ActivityScheduleEntry) {
    if (!isBookable) return texts.t('view.activity.block.inblock_button.soldout');
    const price = Math.trunc((isCruise ? lowestPricePerPerson : lowestPrice) ?? 0);
    const [unit, suffix] = price >= 1_000_000 ? [1_000_000, 'M'] : price >= 10_000 ? [1000, 'K'] : [1, ''];
    return `${texts.formatMoney(Math.trunc(price / unit), null, true).number}${suffix}+`;
  }
  return Object.fromEntries(entries.map((entry) => [entry.date, getText(entry)]));
}
