import { OvLocale } from '@/core/locale';
import { getPaymentText } from './getPaymentText';
import { getRefundExplanation, type RefundedOrder } from './getRefundExplanation';

const locale = { t: OvLocale.t.bind(OvLocale), formatMoney: OvLocale.formatMoney.bind(OvLocale) };
beforeEach(() => OvLocale.init({ locale: 'en-us' }));

const exchange = { currency: { price: 'USD', show: 'USD', payment: 'TWD' } };
const part = (payment: number) => ({ price: 0, show: 0, payment, date: '2031-04-01' });
const twoStage = { deposit: part(1200), balance: part(3600) };

test.each([
  ['confirming', 'credit', 2, twoStage, /deposit of TWD 1,200 will be charged.* 4242$/],
  ['confirming', 'credit_union', 2, {}, /4242 will be charged/],
  ['confirming', 'aftee', 1, {}, /charged through/],
  ['confirming', 'VATM', 1, {}, /ATM transfer/],
  ['unpaid', 'ATM', 1, {}, /ATM transfer/],
  ['unpaid', 'credit', 1, {}, /^$/],
  ['deposit', 'credit_3d', 2, twoStage, /TWD 1,200 was paid.*4242.*TWD 3,600 by 2031-04-01/],
  ['canceled', 'credit', 1, {}, /^Paid by credit card ending in 4242$/],
  ['success', 'line_pay', 1, {}, /^Paid with LINE Pay$/],
  ['success', 'free', 1, {}, /^$/],
])('an order that is %s and paid by %s', (status, paymentMethod, paymentType, parts, expected) => {
  const amount = { exchange, paymentMethod, paymentCardCode: '4242', ...parts };
  expect(getPaymentText(false, true, amount, status, paymentType, locale)).toMatch(expected);
});

test('an order that was never paid says nothing once it is over', () => {
  const amount = { exchange, paymentMethod: 'credit', paymentCardCode: '4242' };
  expect(getPaymentText(false, false, amount, 'canceled', 1, locale)).toBe('');
  expect(getPaymentText(true, false, amount, 'canceled', 1, locale)).toBe('');
  expect(getPaymentText(true, false, amount, 'success', 1, locale)).not.toBe('');
});

test.each<[string, number, number, Partial<RefundedOrder>, string]>([
  ['credit', 1200, 0.575, {}, '57.5% of the amount paid is refunded.\n\nIf your card was charged'],
  ['credit', 1200, 0.5, { depositType: 1 }, 'What you have paid is refunded'],
  ['jko_pay', 1200, 0.07, {}, '7% of the amount paid is refunded to your JKOPAY account'],
  ['ipass_money', 1200, 0.5, {}, '50% of the amount paid is refunded to your iPASS MONEY account'],
  ['credit_union', 1200, 0.5, {}, '50% of the amount paid is refunded.'],
  ['credit', -300, 0, {}, 'email you about the additional payment'],
  ['VATM', -300, 0, {}, 'email you about the additional payment'],
  ['VATM', 500, 1, {}, '100% of the amount paid is refunded.\n\nThe refund reaches the bank account'],
  ['VATM', 500, 1, { isPaid: false }, 'You have not paid yet'],
])('a refund by %s of %i at %d is explained', (paymentMethod, price, rate, order, expected) => {
  const amount = { exchange, paymentMethod, final: { payment: 0, show: 0 } };
  const text = getRefundExplanation({ isPaid: true, refund: { price, rate }, amount, ...order }, locale.t);
  expect(text).toContain(expected);
});

test('a lodging voucher comes back in place of money', () => {
  const coupon = { show: 1, payment: 1, isLodgingVoucher: true };
  const amount = { exchange, paymentMethod: 'free', final: { payment: 0, show: 0 }, coupon };
  expect(getRefundExplanation({ amount }, locale.t)).toContain('the voucher is returned');
});
