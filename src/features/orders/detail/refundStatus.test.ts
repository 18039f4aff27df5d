/*
 * Checks getRefundStatus against a fixed clock, so no result depends on the day the tests run. The
 * table uses a stub translator to see which message and colour are chosen; the last test uses the
 * real translations to see how share and time are written.
 */
import { OvLocale } from '@/core/locale';
import { colors } from '@/ui/tokens';
import { getRefundStatus, type RefundFacts } from './refundStatus';

// The last test reads real English texts, so the locale has to be set up before it runs.
beforeAll(() => OvLocale.init({ locale: 'en-us' }));

/**
 * Milliseconds, as getRefundStatus expects for its clock.
 */
const NOW = Date.parse('2031-05-02T04:00:00Z');
/**
 * Rule times are in seconds, hence the division: hours(24) is the clock's second count plus 86400,
 * and a negative count lies in the past.
 */
const hours = (count: number) => NOW / 1000 + count * 3600;
const free = { rate: 1, startTimestamp: hours(24) };
const half = { rate: 0.575, startTimestamp: hours(48) };

// Each row holds the end of the test's name, the facts, a part of the expected message key and the
// expected colour.
test.each<[string, RefundFacts, string, string]>([
  ['can be cancelled freely', { policies: [free, half] }, 'free_cancellation_with_time', colors.success[5]],
  [
    'has dates that are never refunded',
    { policies: [free], nonrefundableDateRanges: [{ startDate: '2031-05-05', endDate: '2031-05-06' }] },
    'order_partial_refund',
    colors.warning[5],
  ],
  ['costs a night of a full refund', { policies: [{ ...free, nights: 1 }] }, 'order_partial_refund', colors.warning[5]],
  ['a voucher has paid', { policies: [{ ...half, refundPrice: 0 }] }, 'order_partial_refund', colors.warning[5]],
  [
    'is past its free days',
    { policies: [{ ...free, startTimestamp: hours(-1) }, half] },
    'minsu_policy_refund_with_time',
    colors.warning[5],
  ],
  [
    'is past all its rules',
    { policies: [{ ...free, startTimestamp: hours(-1) }] },
    'minsu_policy_no_refund',
    colors.danger[5],
  ],
  ['costs a night', { policies: [{ ...half, rate: 0, nights: 1 }] }, 'order_partial_refund', colors.warning[5]],
  [
    'costs a share and a fee',
    { policies: [{ ...half, cancelAmount: 300 }] },
    'order_partial_refund',
    colors.warning[5],
  ],
  ['is a cruise', { policies: [free], bnbTypeId: 9 }, 'view_git_conditional_cancel_policy', colors.warning[6]],
  ['is a package', { policies: [free], isPackageMode: true }, 'conditional_cancel_policy', colors.warning[6]],
])('an order that %s', (_, facts, key, color) => {
  // Returns the key with its options, so the assertion sees the chosen message without depending
  // on any translation.
  const t = (name: string, options = {}) => `${name} ${JSON.stringify(options)}`;
  const status = getRefundStatus(facts, NOW, t as never);
  expect(status.text).toContain(key);
  expect(status.color).toBe(color);
});

test('a share is told with one decimal, until the second before its rule ends', () => {
  const t = OvLocale.t.bind(OvLocale);
  const { text } = getRefundStatus({ policies: [half] }, NOW, t);
  // The rate 0.575 must read 57.5, not be rounded to a whole number. The rule ends on a full hour,
  // so one second earlier ends in :59.
  expect(text).toMatch(/57\.5/);
  expect(text).toMatch(/:59 /);
});
