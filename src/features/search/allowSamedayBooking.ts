import { getTimestampAtTime, getUtcFormatTime } from '@/core/time';
import type { BookTodayInfo } from '@/data/store/bnb';
import { DATE_FORMAT } from './calendar/calendarMarks';

/**
 * Whether guests may still arrive today. The stay that is open says until when, by its own clock. Without one, only a search
 * in Taiwan or in no country allows it.
 */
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
