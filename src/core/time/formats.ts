import { dateLibrary } from '@/core/locale';
import { getDeviceTimeZone, getTimezoneOffsetMinutes } from './zones';

// The server sends seconds in some records and milliseconds in others.
const MAX_SECONDS = 10_000_000_000;
const toSeconds = (timestamp: number) => Math.trunc(Math.abs(timestamp) > MAX_SECONDS ? timestamp / 1000 : timestamp);

type Timestamp = number | null | undefined;

/** An instant on the clock of a zone; the empty text without an instant. */
export function getUtcFormatTime(
  timestamp: Timestamp,
  timeZone = getDeviceTimeZone(),
  format = 'YYYY/MM/DD HH:mm',
): string {
  if (!Number.isFinite(timestamp)) return '';
  const instant = dateLibrary.unix(toSeconds(timestamp as number)).utc();
  // The library's own utcOffset() is an hour off where the phone's clock changes between the two times.
  return instant.add(getTimezoneOffsetMinutes(timeZone, instant.toDate()), 'minute').format(format);
}

/** The zone's offset in hours at an instant, or now without one: "+8", or "(UTC+8)" with its label. */
export function getUtcOffsetDisplay({
  timestamp,
  timezone = getDeviceTimeZone(),
  withUtcLabel = false,
}: {
  timestamp?: Timestamp;
  timezone?: string;
  withUtcLabel?: boolean;
} = {}): string {
  const instant = new Date(toSeconds(timestamp || Date.now()) * 1000);
  const hours = getTimezoneOffsetMinutes(timezone, instant) / 60;
  const text = hours < 0 ? String(hours) : `+${hours}`;
  return withUtcLabel ? `(UTC${text})` : text;
}

/** "2024/05/01 13:00:00 (UTC+8)" */
export function formatTimestampWithTimezone(
  timestamp: Timestamp,
  timezone = getDeviceTimeZone(),
  format = 'YYYY/MM/DD HH:mm:ss',
): string {
  const time = getUtcFormatTime(timestamp, timezone, format);
  return time && `${time} ${getUtcOffsetDisplay({ timestamp, timezone, withUtcLabel: true })}`;
}

/** A plain date in a pattern: the empty text for null and what is no date, but today for `undefined`. */
export function getFormatDate(date: string | number | Date | null | undefined, pattern: string): string {
  const day = dateLibrary(date);
  return day.isValid() ? day.format(pattern) : '';
}

/** "14:30" of "14:30:15"; null for anything but a clock time. */
export function formatTimeToHHmm(text: string | null | undefined): string | null {
  const time = dateLibrary(text?.trim() ?? '', ['HH:mm:ss', 'HH:mm'], true);
  return time.isValid() ? time.format('HH:mm') : null;
}

/** "01:01:01" of 3661 seconds; hours go on beyond a day. */
export function formatCountdown(seconds: number): string {
  const left = Math.max(0, Math.floor(seconds));
  return [left / 3600, (left % 3600) / 60, left % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}
