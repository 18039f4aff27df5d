import { dateLibrary } from '@/core/locale';

/** The days between the first and the last of these dates ("YYYY-MM-DD", ascending) that are not among them. */
export function getAvailableDates(dates: readonly string[]): string[] {
  const taken = new Set(dates);
  const last = dates.at(-1) ?? '';
  const available: string[] = [];
  for (let day = dateLibrary(dates[0]); day.format('YYYY-MM-DD') < last; day = day.add(1, 'day')) {
    const date = day.format('YYYY-MM-DD');
    if (!taken.has(date)) available.push(date);
  }
  return available;
}
