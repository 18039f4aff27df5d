/*
 * Checks the refund terms around the moments at which rules end. Each row gives a time and the
 * policy fields that replace the base, a free rule followed by a half refund.
 */
import type { RoomRefundPolicy } from '@/data/http';
import { getRefundTerms } from './refundTerms';

/**
 * The policies count in seconds, Date in milliseconds.
 */
const at = (time: string) => new Date(time).getTime() / 1000;
const FIRST = at('2031-05-02T16:00:00Z');
const SECOND = at('2031-05-05T16:00:00Z');
/**
 * A rule applies while now is before its startTimestamp, so this one is free until FIRST and the
 * half refund follows until SECOND.
 */
const free = { rate: 1, startTimestamp: FIRST };
const half = { rate: 0.5, startTimestamp: SECOND };
const range = { startDate: '2031-05-01', endDate: '2031-05-03' };

test.each<[string, string, Partial<RoomRefundPolicy>, object]>([
  ['is free up to a second before its end', '2031-05-02T15:59:59Z', {}, { kind: 'free', untilTimestamp: FIRST - 1 }],
  ['costs something from that moment on', '2031-05-02T16:00:00Z', {}, { kind: 'partly' }],
  [
    'goes by the last rule when all are over',
    '2031-06-01T00:00:00Z',
    { policies: [free, { ...half, rate: 0 }] },
    { kind: 'none' },
  ],
  [
    'is not free near dates without refund',
    '2031-05-01T00:00:00Z',
    { nonrefundableDateRanges: [range] },
    { kind: 'partly' },
  ],
  ['costs a night', '2031-05-01T00:00:00Z', { policies: [{ ...free, nights: 1 }] }, { kind: 'partly' }],
  [
    'costs an amount',
    '2031-05-01T00:00:00Z',
    { policies: [{ ...free, rate: 0, cancelAmount: 500 }] },
    { kind: 'partly' },
  ],
  ['gives nothing back', '2031-05-01T00:00:00Z', { policies: [{ ...free, rate: 0 }] }, { kind: 'none' }],
])('a cancellation %s', (_, now, policy, expected) => {
  // The row is spread last, so its policies replace the pair as a whole.
  expect(getRefundTerms({ id: 1, policies: [free, half], ...policy }, new Date(now))).toEqual(expected);
});
