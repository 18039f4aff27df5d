import { getIsValidCoupon, type ProductCoupons } from './coupons';

const now = 1_900_000_000;
const preDiscount = { promotionType: 12, isHiddenMode: true };

beforeEach(() => jest.useFakeTimers({ now: now * 1000 + 999 }));
afterEach(() => jest.useRealTimers());

test.each<[string, ProductCoupons | undefined, boolean]>([
  ['nothing at all', undefined, false],
  ['no coupon', { coupon: null, ovCoupon: null }, false],
  ['an own coupon alone, even an ended one', { ovCoupon: { endTimestamp: now - 1 } }, true],
  ['an ordinary promotion', { coupon: { promotionType: 1 } }, true],
  [
    'a hidden pre-discount, a second before its end',
    { coupon: preDiscount, ovCoupon: { endTimestamp: now + 1 } },
    true,
  ],
  ['a hidden pre-discount at its end', { coupon: preDiscount, ovCoupon: { endTimestamp: now } }, false],
  ['a pre-discount in the open', { coupon: { promotionType: 12 }, ovCoupon: { endTimestamp: now + 1 } }, false],
  ['a pre-discount without an end', { coupon: preDiscount }, false],
])('%s', (_, coupons, expected) => {
  expect(getIsValidCoupon(coupons)).toBe(expected);
});
