import type { CheckoutCoupon } from '@/data/http';
import { getCouponList, modifyPreviewCoupon } from './couponList';

const locale = { t: (key: string) => key, formatMoney: (amount: number) => `TWD ${amount}` } as unknown as Parameters<
  typeof getCouponList
>[1];

const preview = (coupon?: CheckoutCoupon) => ({
  token: 'quote',
  originPrice: 1000,
  finalPrice: 900,
  currency: 'TWD',
  coupon,
});

const reviewCoupon = (code: string, expireDate?: string, more: CheckoutCoupon = {}) => ({
  code,
  promotionType: 4,
  type: 1,
  cost: 50,
  isApplicable: true,
  expireDate,
  ...more,
});

const MEMBER_COUPONS = [
  reviewCoupon('LATE', '2031-09-01'),
  reviewCoupon('FIRST', '2031-05-01', { isApplicable: false, cannotApplyReason: 3 }),
  reviewCoupon('SOON', '2031-06-01'),
  reviewCoupon('ALWAYS'),
];

const NOTHING = { type: 'NOT_USE', code: '' } as const;

function list(chosen: Parameters<typeof modifyPreviewCoupon>[0], applied?: CheckoutCoupon, own?: CheckoutCoupon) {
  const currentCoupon = modifyPreviewCoupon(chosen, preview(applied));
  const ovCoupon = own && { code: 'OWN' };
  const input = { memberCoupons: MEMBER_COUPONS, ovCoupon, firstPreview: preview(own), currentCoupon };
  return getCouponList(input, locale).map(({ code, displayStatus }) => `${code} ${displayStatus}`);
}

test.each([
  [
    'without any, the soonest to end first',
    list(NOTHING),
    ['ALWAYS NORMAL', 'SOON NORMAL', 'LATE NORMAL', 'FIRST IS_DISABLED'],
  ],
  [
    'the applied one once, ahead of all',
    list({ type: 'REVIEW', code: 'LATE' }, { status: 0 }),
    ['LATE IS_SELECTED', 'ALWAYS NORMAL', 'SOON NORMAL', 'FIRST IS_DISABLED'],
  ],
  [
    'the stay’s own, which applies by itself',
    list(NOTHING, { status: 0 }, { status: 0 }),
    ['OWN IS_SELECTED', 'ALWAYS NORMAL', 'SOON NORMAL', 'LATE NORMAL', 'FIRST IS_DISABLED'],
  ],
  [
    'the stay’s own beside a better one',
    list({ type: 'MANUAL', code: 'TYPED' }, { status: 0 }, { status: 0 }),
    ['TYPED IS_SELECTED', 'OWN NORMAL', 'ALWAYS NORMAL', 'SOON NORMAL', 'LATE NORMAL', 'FIRST IS_DISABLED'],
  ],
])('coupons: %s', (_, listed, expected) => expect(listed).toEqual(expected));
