import type { CardFilterOption } from '@/data/http';
import { OTHER_DATES } from '@/features/product/blocks/list/CardFilter';

const SHOWN_DATES = 4;

type Texts = { formatDate: (date: string, format: string) => string; otherDates: string };

/** The first days on offer and the chosen one, by year, and a way to the others. */
export function getDateChips(
  allDates: readonly string[],
  chosen: string | null | undefined,
  { formatDate, otherDates }: Texts,
): Record<string, CardFilterOption[]> {
  if (!chosen || allDates.length === 0) return {};
  const dates = [...new Set([...allDates.slice(0, SHOWN_DATES), chosen])];

  const chips: Record<string, CardFilterOption[]> = {};
  for (const date of dates) {
    const year = date.slice(0, 4);
    chips[year] = [...(chips[year] ?? []), { filterId: date, showText: formatDate(date, 'MM/DD (dd)') }];
  }
  return dates.length > 1 ? { ...chips, [OTHER_DATES]: [{ filterId: OTHER_DATES, showText: otherDates }] } : chips;
}
