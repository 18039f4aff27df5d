import { getFormatDate } from '@/core/time';
import type { ActivitySchedule, BookableDates } from '@/data/http';

export type BookableDatesResponse = BookableDates;

/** A day of a product: whether it can be booked, and from which price. */
export type ActivityScheduleEntry = ActivitySchedule['dates'][number];

type PackageDates = BookableDates['bookableDates'];

const sortOnce = (texts: readonly string[]) => [...new Set(texts)].sort();

/** The days on which one package can be booked. */
export const getPackageDates = (bookableDates: PackageDates, id: number): readonly string[] =>
  bookableDates.find(({ packageId }) => packageId === id)?.dates ?? [];

/** Every day on which any of the packages can be booked. */
export const getSortedAllBookableDates = (bookableDates: PackageDates): string[] =>
  sortOnce(bookableDates.flatMap(({ dates }) => dates));

/** Every month with such a day, as "YYYY-MM". */
export const getSortedBookableMonths = (bookableDates: PackageDates): string[] =>
  sortOnce(getSortedAllBookableDates(bookableDates).map((date) => getFormatDate(date, 'YYYY-MM')));
