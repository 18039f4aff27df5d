import { getTimestampAtTime, getUtcFormatTime } from '@/core/time';
import type { BookTodayInfo } from '@/data/store/bnb';
import { DATE_FORMAT } from './calendar/calendarMarks';

/** Whether guests may still arrive today: by the clock of the stay that is open, or else of the country searched. */
export function allowSamedayBooking(
  bookTodayInfo: BookTodayInfo | undefined,
  countryCode: string | null | undefined,
  now = Date.now(),
): boolean {
  if (!bookTodayInfo || Object.keys(bookTodayInfo).length === 0) return countryCode === 'tw' || countryCode === null;
  const { hasBookToday, lastBookTime, timezone } = bookTodayInfo;
  const deadline = getTimestampAtTime(getUtcFormatTime(now, undefined, DATE_FORMAT), lastBookTime, timezone);
  return hasBookToday !== false && deadline !== undefined && now < deadline;
}
