import type { MessageKey, useLocale } from '@/core/locale';
import type { CheckoutCoupon } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { COUPON_CANNOT_USE_REASON, COUPON_DISCOUNT_TYPE, COUPON_TYPE } from '@/data/rules/coupons';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;

const DOES_NOT_FIT = 'alert.wording.coupon_dont_fit';

const ERROR_KEYS: Record<string, MessageKey> = {
  [API_ERROR_CODES.NOT_FOUND]: 'alert.wording.invalid_coupon',
  [API_ERROR_CODES.PROMOTION_UNAVAILABLE]: 'alert.wording.invalid_coupon',
  [API_ERROR_CODES.PROMOTION_DATE_EXPIRED]: 'alert.wording.invalid_coupon',
  [API_ERROR_CODES.PROMOTION_UNAVAILABLE_USED_LIMIT]: 'alert.wording.coupon_quota_zero',
  [API_ERROR_CODES.PROMOTION_UNAVAILABLE_MEMBER_USED_LIMIT]: 'alert.wording.coupon_quota_zero',
  [API_ERROR_CODES.PROMOTION_UNAVAILABLE_NEW_MEMBER]: 'alert.wording.only_first_user',
  [API_ERROR_CODES.LODGING_VOUCHER_INELIGIBLE]: 'check.block.error_wording.invalid_coupon.lv_rooms',
  [API_ERROR_CODES.LODGING_VOUCHER_ROOM_NIGHT]: 'check.block.error_wording.invalid_coupon.lv_nights',
  [API_ERROR_CODES.PROMOTION_DATE_NOT_YET_VALID]: 'check.block.error_wording.invalid_coupon.lv_effect',
  [API_ERROR_CODES.USED]: 'check.block.error_wording.invalid_coupon.lv_used',
};

const REASON_KEYS: Record<number, MessageKey> = {
  [COUPON_CANNOT_USE_REASON.QUOTA_ZERO]: 'alert.wording.coupon_quota_zero',
  [COUPON_CANNOT_USE_REASON.NO_FIT]: DOES_NOT_FIT,
  [COUPON_CANNOT_USE_REASON.ONLY_FIRST_USER]: 'alert.wording.only_first_user',
  [COUPON_CANNOT_USE_REASON.INVALID_COUPON]: 'alert.wording.invalid_coupon',
};

const KIND_KEYS: Record<string, MessageKey> = {
  [COUPON_TYPE.OV_COUPON]: 'check.coupon.title.ovcoupon',
  [COUPON_TYPE.NEW_MEMBER]: 'check.coupon.title.new_member',
  [COUPON_TYPE.REVIEW]: 'check.coupon.title.review',
};

function getDiscountText({ type, rate, currency }: CheckoutCoupon, amount: number | undefined, locale: Locale) {
  const discount = type === COUPON_DISCOUNT_TYPE.RATE ? `${rate}%` : locale.formatMoney(amount, currency);
  return locale.t('check.coupon.content.discount', { discount });
}

function getKindTitle({ couponType = '', code = '', isLodgingVoucher }: CheckoutCoupon, { t }: Locale) {
  if (couponType === COUPON_TYPE.MANUAL) return isLodgingVoucher ? t('check.coupon.title.lodging_voucher') : code;
  const key = KIND_KEYS[couponType];
  return key ? t(key) : null;
}

export function getCouponTitle(coupon: CheckoutCoupon, locale: Locale): string | null {
  const { displayText, show = 0, cost } = coupon;
  if (displayText) return show > 0 ? `${displayText}：${getDiscountText(coupon, show, locale)}` : displayText;
  const title = getKindTitle(coupon, locale);
  if (title === null || coupon.isLodgingVoucher) return title;
  return `${title}：${getDiscountText(coupon, show || cost, locale)}`;
}

export function getCouponSubTitle(coupon: CheckoutCoupon, { t, formatMoney }: Locale): string | null {
  const { displayText, expireDate, couponType, maxDiscount, currency } = coupon;
  if (displayText) {
    return expireDate ? t('check.coupon.content.expire_date', { expireDate: expireDate.replaceAll('-', '/') }) : null;
  }
  if (couponType === COUPON_TYPE.OV_COUPON) return t('check.coupon.content.exclusive');
  if (maxDiscount) return t('check.coupon.content.max_discount', { maxDiscount: formatMoney(maxDiscount, currency) });
  return null;
}

export const getCouponExpireDate = ({ expireDate }: CheckoutCoupon, { t }: Pick<Locale, 't'>): string =>
  expireDate ? t('check.coupon.content.expire_date', { expireDate }) : '';

/** Why an order can't have the coupon, by the status that a preview gave it; empty when it can. */
export function getCouponErrorMessage(status: number | string | null | undefined, { t }: Pick<Locale, 't'>): string {
  return String(status) === '0' ? '' : t(ERROR_KEYS[String(status)] ?? DOES_NOT_FIT);
}

/** Why a member's coupon can't be chosen, by the reason in the member's list. */
export function getCouponErrorMessageFromReason(reason: number | null | undefined, { t }: Pick<Locale, 't'>): string {
  const key = REASON_KEYS[reason ?? 0];
  return key ? t(key) : '';
}
