import { dateLibrary } from '@/core/locale';
import { getUtcFormatTime } from './formats';
import { getDeviceTimeZone, getTimezoneOffsetMinutes } from './zones';

const DAY = 'YYYY-MM-DD';

/** The start of the day that comes after so many days, on the phone's clock. */
export const dateInDays = (days: number) =>
  dateLibrary(getUtcFormatTime(Date.now(), getDeviceTimeZone(), DAY)).add(days, 'day');

/** The same day as a text, as searches carry it. */
export const inDays = (days: number): string => dateInDays(days).format(DAY);

/** Today here or in another zone, whichever is later: a night before it is over there, or can't be chosen here. */
export function getLaterToday(timeZone: string): string {
  const there = getUtcFormatTime(Date.now(), timeZone, DAY);
  return [inDays(0), there].sort()[1]!;
}

/**
 * The coming weekend; on a Saturday that is today and tomorrow.
 * Most stays are in Taiwan, where a Saturday in America is already over in the evening.
 */
export function getNextSaturdayAndSunday() {
  const today = dateLibrary.utc(getLaterToday('Asia/Taipei'));
  const saturday = today.add((6 - today.day() + 7) % 7, 'day');
  return {
    nextSaturdayFormatted: saturday.format(DAY),
    nextSundayFormatted: saturday.add(1, 'day').format(DAY),
  };
}

type Text = string | null | undefined;

// The zone's offset at noon stands for the whole day.
function getInstant(date: Text, timeOfDay: string, timeZone: string): number | undefined {
  if (!dateLibrary(date ?? '', DAY, true).isValid()) return undefined;
  const offset = getTimezoneOffsetMinutes(timeZone, new Date(`${date}T12:00:00Z`));
  return Date.parse(`${date}T${timeOfDay}Z`) - offset * 60_000;
}

/** The last millisecond of a day on the clock of a zone. */
export const getEndOfDayTimestamp = (date: Text, timeZone = getDeviceTimeZone()): number | undefined =>
  getInstant(date, '23:59:59.999', timeZone);

/** Milliseconds of a day at a time ("10:00" or "10:00:00") on the clock of a zone. */
export function getTimestampAtTime(date: Text, time: Text, timeZone = getDeviceTimeZone()): number | undefined {
  const format = time?.split(':').length === 3 ? 'HH:mm:ss' : 'HH:mm';
  const clock = dateLibrary(time ?? '', format, true);
  return clock.isValid() ? getInstant(date, clock.format('HH:mm:ss'), timeZone) : undefined;
}

/** The first day of a "YYYY-MM" month, but today in the current one. */
export function getFirstDateOfMonth(yearMonth: Text, timeZone = getDeviceTimeZone()): string {
  const firstDay = `${yearMonth}-01`;
  if (!dateLibrary(firstDay, DAY, true).isValid()) return '';
  const today = getUtcFormatTime(Date.now(), timeZone, DAY);
  return today.startsWith(`${yearMonth}-`) ? today : firstDay;
}
