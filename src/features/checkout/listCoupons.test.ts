import { OvLocale } from '@/core/locale';
import type { CheckoutCoupon } from '@/data/http';
import { COUPON_TYPE } from '@/data/rules/coupons';
import { findAppliedCoupon, getSortedCouponList } from './listCoupons';

const texts = { t: OvLocale.t.bind(OvLocale), formatMoney: (amount: unknown) => String(amount) } as Parameters<
  typeof getSortedCouponList
>[1];

const june: CheckoutCoupon = { code: 'JUNE', couponType: COUPON_TYPE.REVIEW, expireDate: '2031-06-30' };
const may: CheckoutCoupon = { ...june, code: 'MAY', expireDate: '2031-05-31' };
const tooDear: CheckoutCoupon = { ...june, code: 'DEAR', expireDate: '2031-04-01', isApplicable: false };
const own: CheckoutCoupon = { code: 'OWN', couponType: COUPON_TYPE.OV_COUPON, status: 0 };
const typed: CheckoutCoupon = { code: 'TYPED', couponType: COUPON_TYPE.MANUAL, status: 0 };
const refused = { ...typed, status: 505003 };

test.each([
  ['the soonest to expire first, unusable ones last', null, null, '', ['MAY', 'JUNE', 'DEAR']],
  ['a typed code that is in force', own, typed, 'TYPED', ['TYPED', 'OWN', 'MAY', 'JUNE', 'DEAR']],
  ['the own coupon in place of one that is refused', own, refused, 'OWN', ['OWN', 'MAY', 'JUNE', 'DEAR']],
  ['none when both are refused', { ...own, status: 505003 }, refused, '', ['MAY', 'JUNE', 'OWN', 'DEAR']],
])('coupons: %s', (_, ovCoupon, currentCoupon, selected, codes) => {
  const list = getSortedCouponList({ ovCoupon, currentCoupon, memberCoupons: [june, tooDear, may] }, texts);
  expect(list.map(({ code }) => code)).toEqual(codes);
  expect(list.filter(({ displayStatus }) => displayStatus === 'IS_SELECTED').map(({ code }) => code)).toEqual(
    selected ? [selected] : [],
  );
  expect(findAppliedCoupon(ovCoupon, currentCoupon)?.code ?? '').toBe(selected);
});
