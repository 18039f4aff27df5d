import { OvLocale } from '@/core/locale';
import type { CheckoutCoupon } from '@/data/http';
import { getCouponErrorMessage, getCouponExpireDate, getCouponSubTitle, getCouponTitle } from './couponTexts';

const locale = { t: OvLocale.t.bind(OvLocale), formatMoney: OvLocale.formatMoney.bind(OvLocale) };
beforeEach(() => OvLocale.init({ locale: 'en-us' }));

test.each<[string, CheckoutCoupon, string | null, string | null]>([
  ['a percentage', { couponType: 'NEW_MEMBER', type: 2, rate: 10 }, 'New member offer：10% off', null],
  [
    'a typed code whose worth on this order is known',
    { couponType: 'MANUAL', code: 'TRIP', type: 1, show: 9.5, cost: 10, currency: 'USD', maxDiscount: 20 },
    'TRIP：USD 9.50 off',
    'Up to USD 20.00 off',
  ],
  [
    'the amount of the coupon itself',
    { couponType: 'OV_COUPON', type: 1, show: 0, cost: 300, currency: 'TWD' },
    'Orvane exclusive：TWD 300 off',
    "Can't be combined with other coupons",
  ],
  ['a lodging voucher', { couponType: 'MANUAL', code: 'LV1', isLodgingVoucher: true }, 'Lodging voucher', null],
  [
    'a campaign without an amount',
    { displayText: 'Spring', show: 0, expireDate: '2031-12-31' },
    'Spring',
    'Valid until 2031/12/31',
  ],
  ['no coupon', { couponType: 'NOT_USE' }, null, null],
])('%s is named', (_, coupon, title, subTitle) => {
  expect(getCouponTitle(coupon, locale)).toBe(title);
  expect(getCouponSubTitle(coupon, locale)).toBe(subTitle);
});

test.each([
  [0, ''],
  [505007, 'This coupon has been used up'],
  ['504003', 'This coupon has been used'],
  [1, "This order doesn't meet the conditions of the coupon"],
  [undefined, "This order doesn't meet the conditions of the coupon"],
])('status %s is explained', (status, message) => {
  expect(getCouponErrorMessage(status, locale)).toBe(message);
});

test('a coupon without a last day names none', () => {
  expect(getCouponExpireDate({ expireDate: '2031-12-31' }, locale)).toBe('Valid until 2031-12-31');
  expect(getCouponExpireDate({}, locale)).toBe('');
});
