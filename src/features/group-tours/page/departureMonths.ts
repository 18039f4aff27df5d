import type { CardFilterOption } from '@/data/http';

const getYear = (month: string): string => month.slice(0, 4);

/** The years of months such as "2031-03". */
export const getYears = (months: readonly string[]): string[] => [...new Set(months.map(getYear))];

/** The first month on offer in a year. */
export const findFirstMonth = (months: readonly string[], year: string): string | undefined =>
  months.find((month) => getYear(month) === year);

/** What the guest can choose from: the months on offer in the chosen date's year. */
export function getMonthChoice(
  months: readonly string[],
  chosenDate: string | null | undefined,
  formatDate: (date: string, format: string) => string,
): { year: string; month: string; chips: CardFilterOption[] } {
  if (!chosenDate) return { year: '', month: '', chips: [] };
  const year = getYear(chosenDate);
  return {
    year,
    month: chosenDate.slice(0, 7),
    chips: months
      .filter((month) => getYear(month) === year)
      .map((month) => ({ filterId: month, showText: formatDate(`${month}-01`, 'MMM') })),
  };
}
