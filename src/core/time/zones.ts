import { regionSettings } from '@/platform/regionSettings';

/**
 * The phone is asked each time: its engine stays in the zone where the app was started, also when the guest has flown on.
 */
export const getDeviceTimeZone = (): string => regionSettings.getTimeZone();

const clocks = new Map<string, Intl.DateTimeFormat>();

// Making a formatter is slow, and order pages show many deadlines.
function getClock(timeZone: string): Intl.DateTimeFormat {
  let clock = clocks.get(timeZone);
  if (!clock) {
    clock = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    clocks.set(timeZone, clock);
  }
  return clock;
}

/**
 * Minutes east of UTC that hold in the zone at that instant. An unknown zone has the device's present offset.
 * The date library's own zone functions fail in some phone engines.
 */
export function getTimezoneOffsetMinutes(timeZone: string, instant: Date): number {
  try {
    const parts = new Map(
      getClock(timeZone)
        .formatToParts(instant)
        .map(({ type, value }) => [type, Number.parseInt(value, 10)]),
    );
    const get = (type: Intl.DateTimeFormatPartTypes) => parts.get(type) ?? Number.NaN;
    // Some engines write midnight as 24.
    const wallClock = Date.UTC(
      get('year'),
      get('month') - 1,
      get('day'),
      get('hour') % 24,
      get('minute'),
      get('second'),
    );
    const offset = Math.round((wallClock - Math.floor(instant.getTime() / 1000) * 1000) / 60_000);
    if (Number.isNaN(offset)) throw new RangeError('No such time');
    return offset;
  } catch {
    return -new Date().getTimezoneOffset();
  }
}
