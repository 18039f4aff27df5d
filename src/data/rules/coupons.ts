import type { ExclusiveCoupon, ProductCoupon } from '@/data/http';

/** The kind of coupon chosen at checkout. An empty text also means none. */
export const COUPON_TYPE = {
  OV_COUPON: 'OV_COUPON',
  MANUAL: 'MANUAL',
  NEW_MEMBER: 'NEW_MEMBER',
  REVIEW: 'REVIEW',
  NOT_USE: 'NOT_USE',
} as const;

export type CouponType = (typeof COUPON_TYPE)[keyof typeof COUPON_TYPE];

export const COUPON_STATUS = {
  NORMAL: 'NORMAL',
  IS_SELECTED: 'IS_SELECTED',
  IS_DISABLED: 'IS_DISABLED',
} as const;

/** The status with which a preview accepts a coupon. */
export const AVAILABLE_COUPON_STATUS_CODE = 0;

export const COUPON_CANNOT_USE_REASON = { QUOTA_ZERO: 1, NO_FIT: 2, ONLY_FIRST_USER: 3, INVALID_COUPON: 4 } as const;

export const COUPON_DISCOUNT_TYPE = { COST: 1, RATE: 2 } as const;

export const PROMOTION_TYPE = {
  COMPANY_WELFARE: 1,
  NEW_MEMBER: 2,
  FIRST_BOOKING_SUCCESS: 3,
  MEMBER_REVIEW: 4,
  BACKEND_ADD: 5,
  SPORTS_EVENT_PARTNERSHIP: 6,
  AIRLINE: 7,
  UNIVERSITY_CLUB: 8,
  PROFESSIONAL_EXHIBITION: 9,
  BANK: 10,
  LIMITED_TIME_DISCOUNT: 11,
  OV_PRE_DISCOUNT: 12,
  ELECTRONIC_TICKET: 13,
  ZERO_PAYMENT: 14,
} as const;

export interface ProductCoupons {
  coupon?: ProductCoupon | null;
  ovCoupon?: Pick<ExclusiveCoupon, 'endTimestamp'> | null;
}

/**
 * Whether a product's own coupon may lower its room prices. Only a pre-discount has conditions: it must be hidden and
 * still running.
 */
export function getIsValidCoupon({ coupon, ovCoupon }: ProductCoupons = {}): boolean {
  if (!coupon && !ovCoupon) return false;
  if (coupon?.promotionType !== PROMOTION_TYPE.OV_PRE_DISCOUNT) return true;
  const nowSeconds = Math.floor(Date.now() / 1000);
  return coupon.isHiddenMode === true && ovCoupon?.endTimestamp != null && nowSeconds < ovCoupon.endTimestamp;
}
