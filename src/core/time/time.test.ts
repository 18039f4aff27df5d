import {
  formatCountdown,
  formatTimestampWithTimezone,
  formatTimeToHHmm,
  getEndOfDayTimestamp,
  getFirstDateOfMonth,
  getFormatDate,
  getLaterToday,
  getNextSaturdayAndSunday,
  getTimestampAtTime,
  getUtcFormatTime,
  getUtcOffsetDisplay,
  inDays,
} from '@/core/time';
import { regionSettings } from '@/platform/regionSettings';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-12-31T17:00:00Z') }));
afterEach(() => jest.useRealTimers());

const HALF_PAST_MIDNIGHT_IN_TAIPEI = Date.parse('2024-05-01T16:30:00Z') / 1000;

test.each([
  ['seconds', HALF_PAST_MIDNIGHT_IN_TAIPEI, 'Asia/Taipei', '2024/05/02 00:30'],
  ['milliseconds', HALF_PAST_MIDNIGHT_IN_TAIPEI * 1000, 'Asia/Taipei', '2024/05/02 00:30'],
  ['a fraction', HALF_PAST_MIDNIGHT_IN_TAIPEI + 0.9, 'Asia/Taipei', '2024/05/02 00:30'],
  ['summer time', HALF_PAST_MIDNIGHT_IN_TAIPEI, 'America/New_York', '2024/05/01 12:30'],
  ['winter time', Date.parse('2024-01-01T12:00:00Z'), 'America/New_York', '2024/01/01 07:00'],
  ['the phone’s clock changes later', Date.parse('2024-03-10T00:00:00Z'), 'Asia/Taipei', '2024/03/10 08:00'],
  ['the last number of seconds', 10_000_000_000, 'UTC', '2286/11/20 17:46'],
  ['the first number of milliseconds', 10_000_000_001, 'UTC', '1970/04/26 17:46'],
  ['nothing', undefined, 'UTC', ''],
  ['digits in a text', '1714581000' as unknown as number, 'UTC', ''],
])('an instant on a zone’s clock: %s', (_, timestamp, zone, expected) => {
  expect(getUtcFormatTime(timestamp, zone)).toBe(expected);
});

test.each([
  ['Asia/Kolkata', '+5.5'],
  ['UTC', '+0'],
  ['America/New_York', '-5'],
])('the present offset of %s is %s', (timezone, expected) => {
  expect(getUtcOffsetDisplay({ timezone })).toBe(expected);
  expect(getUtcOffsetDisplay({ timezone, withUtcLabel: true })).toBe(`(UTC${expected})`);
});

test('an unknown zone has the device’s offset', () => {
  expect(getUtcFormatTime(Date.now(), 'Mars/Olympus', 'HH:mm')).toBe(getFormatDate(new Date(), 'HH:mm'));
});

test('a time with its zone', () => {
  expect(formatTimestampWithTimezone(HALF_PAST_MIDNIGHT_IN_TAIPEI, 'Asia/Taipei')).toBe('2024/05/02 00:30:00 (UTC+8)');
  // Now it is winter there.
  expect(formatTimestampWithTimezone(HALF_PAST_MIDNIGHT_IN_TAIPEI, 'America/New_York')).toBe(
    '2024/05/01 12:30:00 (UTC-4)',
  );
  expect(formatTimestampWithTimezone(null)).toBe('');
});

test('plain dates', () => {
  expect(getFormatDate('2024-05-01', 'MM/DD')).toBe('05/01');
  expect(getFormatDate('abc', 'MM/DD')).toBe('');
  expect(getFormatDate(null, 'MM/DD')).toBe('');
  expect(getFormatDate(undefined, 'YYYY')).toMatch(/^202[45]$/);
});

test.each([
  [' 14:30:15 ', '14:30'],
  ['14:30', '14:30'],
  ['2:30', null],
  ['24:00', null],
  [' ', null],
  [undefined, null],
])('the clock time of %p is %p', (text, expected) => {
  expect(formatTimeToHHmm(text)).toBe(expected);
});

test.each([
  [59.9, '00:00:59'],
  [3661, '01:01:01'],
  [360_000, '100:00:00'],
  [-1, '00:00:00'],
])('%p seconds left show as %s', (seconds, expected) => {
  expect(formatCountdown(seconds)).toBe(expected);
});

test.each([
  ['a Saturday', '2024-05-04T11:00', '2024-05-04', '2024-05-05'],
  ['a Saturday that is over in Taipei', '2024-05-04T13:00', '2024-05-11', '2024-05-12'],
  ['a Sunday', '2024-05-05T12:00', '2024-05-11', '2024-05-12'],
])('the weekend that comes on %s', (_, now, saturday, sunday) => {
  jest.setSystemTime(new Date(now));
  expect(getNextSaturdayAndSunday()).toEqual({ nextSaturdayFormatted: saturday, nextSundayFormatted: sunday });
});

test.each([
  ['Asia/Taipei', '2025-01-01'],
  ['America/Los_Angeles', '2024-12-31'],
])('today is that of %s once the guest has flown there', (timeZone, expected) => {
  jest.spyOn(regionSettings, 'getTimeZone').mockReturnValueOnce(timeZone);
  expect(inDays(0)).toBe(expected);
});

test('today is the later one of two zones', () => {
  expect([getLaterToday('Asia/Taipei'), getLaterToday('Pacific/Honolulu')]).toEqual(['2025-01-01', '2024-12-31']);
});

test('a day and a time in a zone give an instant', () => {
  expect(getEndOfDayTimestamp('2024-05-01', 'Asia/Taipei')).toBe(Date.parse('2024-05-01T15:59:59.999Z'));
  expect(getTimestampAtTime('2024-05-01', '10:00', 'Asia/Taipei')).toBe(Date.parse('2024-05-01T02:00:00Z'));
  expect(getTimestampAtTime('2024-05-01', '10:00:00', 'Asia/Taipei')).toBe(Date.parse('2024-05-01T02:00:00Z'));
  expect(getEndOfDayTimestamp('2024-5-1')).toBeUndefined();
  expect(getTimestampAtTime('2024-05-01', '25:00')).toBeUndefined();
});

test('the first day to travel in a month', () => {
  // In Taipei the new year has begun, in New York it has not.
  expect(getFirstDateOfMonth('2025-01', 'Asia/Taipei')).toBe('2025-01-01');
  expect(getFirstDateOfMonth('2024-12', 'America/New_York')).toBe('2024-12-31');
  expect(getFirstDateOfMonth('2025-03', 'America/New_York')).toBe('2025-03-01');
  expect(getFirstDateOfMonth('soon')).toBe('');
});
