import { OvLocale } from '@/core/locale';
import { getColor, getStepDeadline, getStepTip, getVisibleSteps, severityColorMapping } from './refundSteps';

const { success, warning, danger } = severityColorMapping;
const startTimestamp = Date.parse('2031-03-14T16:00:00Z') / 1000;
const locale = { t: OvLocale.t.bind(OvLocale), formatMoney: OvLocale.formatMoney.bind(OvLocale) };
beforeEach(() => OvLocale.init({ locale: 'en-us' }));

test.each([
  [{ rate: 1 }, success, '100% refund'],
  [{ rate: 1, nights: 1 }, warning, 'Cancellation fee deducted: 1-night charge'],
  [{ rate: 0.9999 }, warning, '100% refund'],
  [{ rate: 0.701 }, warning, 'Cancellation fee deducted: 29.9%'],
  [{ rate: 0.5, nights: 2 }, warning, 'Cancellation fee deducted: 50% + 2-night charge'],
  [
    { rate: 0, nights: 1, cancelAmount: 500, cancelCurrency: 'TWD' },
    warning,
    'Cancellation fee deducted: 1-night charge + TWD 500',
  ],
  [{ rate: 0, nights: 0, cancelAmount: 0 }, danger, 'No refund'],
  [{ rate: 0.5, refundPrice: 1200 }, warning, 'TWD 1,200 (Cancellation fee deducted: 50%)'],
])('a step with the terms %j', (terms, color, tip) => {
  expect(getColor(terms)).toBe(color);
  expect(getStepTip({ startTimestamp, ...terms }, 'TWD', locale)).toBe(tip);
});

test('dates without a refund keep an order from being free to cancel', () => {
  expect(getColor({ rate: 1 }, [])).toBe(success);
  expect(getColor({ rate: 1 }, [{}])).toBe(warning);
});

test.each([
  ['all', 0, false, [10, 20, 30]],
  ['those ahead', 10, false, [20, 30]],
  ['the last when all are over', 30, false, [30]],
  ['all on demand', 30, true, [10, 20, 30]],
])('%s of the steps show', (_, nowSeconds, showAll, expected) => {
  const steps = [10, 20, 30].map((seconds) => ({ rate: 1, startTimestamp: seconds }));
  const visible = getVisibleSteps(steps, showAll, nowSeconds * 1000);
  expect(visible.map((step) => step.startTimestamp)).toEqual(expected);
});

test("a deadline is the guest's own last minute, and the check-in day at the property for what is never refunded", () => {
  const stay = { timezone: 'Asia/Tokyo', checkInDate: '2031-03-15' };
  const getDeadline = (rate: number) => getStepDeadline({ rate, startTimestamp }, stay, locale.t);
  expect(getDeadline(1)).toBe('03/14, 11:59 (Deadline, your time: UTC-4)');
  expect(getDeadline(0)).toBe('03/15 (First day, local time: UTC+9)');
});
