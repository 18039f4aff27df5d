import type { Db } from './db.ts';

const DAY_MS = 86_400_000;

/** Milliseconds since 1970 on the stand-in's own clock. */
export function now(db: Db): number {
  return Date.now() + db.clock.aheadMs;
}

export function toSeconds(ms: number): number {
  return Math.floor(ms / 1000);
}

const dayFormats = new Map<string, Intl.DateTimeFormat>();

function wallClock(ms: number, timezone: string): Record<string, string> {
  let format = dayFormats.get(timezone);
  if (!format) {
    format = new Intl.DateTimeFormat('en-CA', {
      timeZone: timezone,
      hourCycle: 'h23',
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
    });
    dayFormats.set(timezone, format);
  }
  return Object.fromEntries(format.formatToParts(ms).map(({ type, value }) => [type, value]));
}

/** The calendar day "YYYY-MM-DD" in a zone. */
export function dayIn(timezone: string, ms: number): string {
  const { year, month, day } = wallClock(ms, timezone);
  return `${year}-${month}-${day}`;
}

/** The time "HH:mm" in a zone. */
export function timeIn(timezone: string, ms: number): string {
  const { hour, minute } = wallClock(ms, timezone);
  return `${hour}:${minute}`;
}

/** The instant at which a zone's clocks show this day and time. */
export function instantOf(timezone: string, day: string, time = '00:00'): number {
  const asUtc = Date.parse(`${day}T${time}:00Z`);
  const { year, month, day: shownDay, hour, minute, second } = wallClock(asUtc, timezone);
  const shown = Date.parse(`${year}-${month}-${shownDay}T${hour}:${minute}:${second}Z`);
  return asUtc - (shown - asUtc);
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + count * DAY_MS).toISOString().slice(0, 10);
}

export function daysBetween(from: string, to: string): number {
  return Math.round((Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / DAY_MS);
}

/** The nights of a stay: each day from check-in to the one before check-out. */
export function nightsOf(checkIn: string, checkOut: string): string[] {
  return Array.from({ length: Math.max(0, daysBetween(checkIn, checkOut)) }, (_, index) => addDays(checkIn, index));
}

/** 0 is Sunday. */
export function weekday(day: string): number {
  return new Date(`${day}T00:00:00Z`).getUTCDay();
}

export function isDay(text: string | undefined): text is string {
  if (text === undefined || !/^\d{4}-\d{2}-\d{2}$/.test(text)) return false;
  // The 30th of February reads as a day in March.
  return !Number.isNaN(Date.parse(`${text}T00:00:00Z`)) && addDays(text, 0) === text;
}
