/*
 * Pins the clock and checks the rail rules against it: which travel dates can be booked, when
 * booking closes, and what an order's rail offer still allows. Day-offset tables pass through
 * `inDays`, which counts from the pinned clock, so `setNow` has to run first in each test. The
 * remaining tests need no clock; they cover reshaping ticket counts and building the add-on's
 * details.
 */
import { dateLibrary } from '@/core/locale';
import {
  calculateFreeChildCount,
  flattenTHSRTicketInfo,
  getPassengerBreakdown,
  getTHSRUpsellingCheckOrderDetails,
  getTHSRUpsellingStatus,
  isBookingDateExceedLimit,
  isOverBookingWorkDays,
  isSingleDateExceedLimit,
  normalizeTicketCounts,
} from './rail';

const setNow = (time: string) => jest.useFakeTimers({ now: new Date(time) });
/**
 * Tables hold offsets instead of dates because they are evaluated before any test has set the
 * clock.
 */
const inDays = (days: number) => dateLibrary().add(days, 'day').format('YYYY-MM-DD');

// Without this, a pinned clock would carry over into the next test.
afterEach(() => jest.useRealTimers());

// February 23 is 38 days after January 16, so only the released holiday period lets it through. An
// unreadable date gives an offset that fails every comparison, and a missing one counts as 0 days.
test.each([
  ['28 days ahead', '2026-07-10', '2026-08-07', false],
  ['29 days ahead', '2026-07-10', '2026-08-08', true],
  ['in a holiday, on its release day', '2026-01-16', '2026-02-23', false],
  ['in a holiday, the day before its release', '2026-01-15', '2026-02-23', true],
  ['a day after a released holiday', '2026-01-16', '2026-02-24', true],
  ['an unreadable date', '2026-07-10', 'soon', false],
  ['no date', '2026-07-10', undefined, false],
])('%s', (_, today, date, isBeyond) => {
  // The day has begun for the railway, but not yet for a guest in America.
  setNow(`${today}T01:00:00Z`);
  expect(isSingleDateExceedLimit(date)).toBe(isBeyond);
  // With the second date left out, its offset is 0, so both functions must agree.
  expect(isBookingDateExceedLimit(date)).toBe(isBeyond);
});

test('one date in a released holiday opens the other too', () => {
  setNow('2026-01-16T12:00');
  // 45 days would exceed the limit of 29 alone, but the holiday date returns before offsets are
  // compared.
  expect(isBookingDateExceedLimit('2026-02-13', inDays(45))).toBe(false);
});

// The railway closes the booking at 21:00 in Taipei, which is 13:00 UTC.
test.each([
  ['a second before closing', '2026-07-10T12:59:59Z', 1, false],
  ['at closing', '2026-07-10T13:00:00Z', 1, true],
  ['two days ahead, after closing', '2026-07-10T13:00:00Z', 2, false],
  ['today', '2026-07-10T04:00:00Z', 0, true],
])('%s', (_, now, days, isLate) => {
  setNow(now);
  // The hour matters only for tomorrow: offset 0 is late at noon, offset 2 is open even after
  // closing.
  expect(isOverBookingWorkDays(inDays(days))).toBe(isLate);
});

test.each([
  ['nothing left', [5, 7, 0, 0], { isReachUpsellingLimit: true, isButtonDisabled: true, isInUpsellingPeriod: true }],
  [
    'only the way there is left, and it is today',
    [0, 3, 2, 0],
    {
      isButtonDisabled: true,
      isShowOverWorkDayMessage: true,
      isShowOverBookableDateMessage: false,
      isInUpsellingPeriod: true,
    },
  ],
  [
    'only the way back is left, and it is too far',
    [27, 30, 0, 2],
    { isButtonDisabled: true, isShowOverBookableDateMessage: true, isInUpsellingPeriod: true },
  ],
  ['one of two directions blocked', [27, 30, 2, 2], { isButtonDisabled: false, isShowOverBookableDateMessage: false }],
  ['both too far', [30, 32, 2, 2], { isButtonDisabled: true, isInUpsellingPeriod: false }],
] as const)('rail offer: %s', (_, [checkIn, checkOut, outbound, inbound], expected) => {
  setNow('2026-07-10T04:00:00Z');
  // Only the listed flags are compared. In the fourth case the way back is 30 days off, yet the
  // open way there keeps the button enabled.
  expect(getTHSRUpsellingStatus(inDays(checkIn), inDays(checkOut), outbound, inbound)).toMatchObject(expected);
});

test('trips change between forms and orders', () => {
  expect(normalizeTicketCounts({ trainNo: '110', adult: 2, child: undefined })).toEqual({
    trainNo: '110',
    tickets: { adult: 2, child: 0, senior: 0, disabled: 0 },
  });
  expect(normalizeTicketCounts(null)).toBeNull();
  // The trip's own `adult: 3` wins over the 1 inside `tickets`.
  expect(flattenTHSRTicketInfo({ adult: 3, tickets: { adult: 1, child: 1 } })).toEqual({ adult: 3, child: 1 });
});

test('free children can be fewer than none', () => {
  // One child minus three child tickets gives -2; the result is not clamped at 0.
  expect(calculateFreeChildCount(3, { childWithBedCount: 1 })).toBe(-2);
  expect(() => getPassengerBreakdown({ inbound: null })).toThrow('Invalid THSR itinerary');
});

test('an order without a coupon shows none', () => {
  const leg = { departureStation: 2, destinationStation: 7, departureDate: '', trainClass: 'Y', trainNo: '110' };
  const order = {
    currency: 'TWD',
    amount: {
      exchange: { currency: { price: 'TWD', payment: 'TWD', show: 'TWD' } },
      final: { payment: 1300, show: 1300 },
      payable: { price: 1400, payment: 1400, show: 1400 },
      coupon: [],
    },
    parentOrder: { bnb: { id: 1001, name: 'Stay', bnbType: 2 } },
    thsr: { outbound: { ...leg, tickets: { adult: 2, child: 0, senior: 0, disabled: 0 } } },
  };
  // An empty coupon array counts as no coupon. With no way back, passengers are taken from the
  // outbound trip.
  expect(getTHSRUpsellingCheckOrderDetails(order)).toMatchObject({
    bnb: { id: 1001, isActivity: false, isGroup: false },
    couponDetails: undefined,
    thsrUpsellingInfo: { passengerCount: 2, ticketCount: 2 },
    thsrPrice: { final: 1300, origin: 1400 },
  });
  expect(getTHSRUpsellingCheckOrderDetails({ ...order, parentOrder: undefined })).toBeUndefined();
});
