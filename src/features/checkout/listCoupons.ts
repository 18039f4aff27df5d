import type { useLocale } from '@/core/locale';
import type { CheckoutCoupon, MemberCoupon } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_STATUS, COUPON_TYPE, PROMOTION_TYPE } from '@/data/rules/coupons';
import {
  getCouponErrorMessage,
  getCouponErrorMessageFromReason,
  getCouponExpireDate,
  getCouponSubTitle,
  getCouponTitle,
} from './blocks/couponTexts';

export interface ListedCoupon extends CheckoutCoupon {
  displayStatus: (typeof COUPON_STATUS)[keyof typeof COUPON_STATUS];
  title: string | null;
  subTitle: string | null;
  errorMessage: string;
}

const isUsable = (coupon?: CheckoutCoupon | null) => coupon?.status === AVAILABLE_COUPON_STATUS_CODE;

const isDisabled = ({ status, isApplicable }: CheckoutCoupon) =>
  (status != null && status !== AVAILABLE_COUPON_STATUS_CODE) || isApplicable === false;

export const withKind = (coupon: MemberCoupon): CheckoutCoupon => ({
  couponType: coupon.promotionType === PROMOTION_TYPE.NEW_MEMBER ? COUPON_TYPE.NEW_MEMBER : COUPON_TYPE.REVIEW,
  ...coupon,
});

/**
 * The coupon that the order has, or gets when the guest chose none that works: the product's own. Its code stands first
 * in the list.
 */
export function findAppliedCoupon(ovCoupon?: CheckoutCoupon | null, currentCoupon?: CheckoutCoupon | null) {
  if (isUsable(currentCoupon)) return currentCoupon;
  return ovCoupon && !isDisabled(ovCoupon) ? ovCoupon : null;
}

/** Selected ones first, then those that can be chosen, the product's own and the soonest to expire ahead. */
export function getSortedCouponList(
  {
    ovCoupon,
    memberCoupons,
    currentCoupon,
  }: { ovCoupon?: CheckoutCoupon | null; memberCoupons: CheckoutCoupon[]; currentCoupon?: CheckoutCoupon | null },
  locale: Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>,
): ListedCoupon[] {
  const listed = [...memberCoupons, ...(ovCoupon ? [ovCoupon] : [])];
  const isTyped = isUsable(currentCoupon) && !listed.some(({ code }) => code === currentCoupon?.code);
  if (isTyped && currentCoupon) listed.push(currentCoupon);
  const applied = findAppliedCoupon(ovCoupon, currentCoupon);

  function getDisplayStatus(coupon: CheckoutCoupon) {
    if (isDisabled(coupon)) return COUPON_STATUS.IS_DISABLED;
    return applied && coupon.code === applied.code ? COUPON_STATUS.IS_SELECTED : COUPON_STATUS.NORMAL;
  }

  const rank = { [COUPON_STATUS.IS_SELECTED]: 0, [COUPON_STATUS.NORMAL]: 1, [COUPON_STATUS.IS_DISABLED]: 2 };
  const isOwn = ({ couponType }: CheckoutCoupon) => couponType === COUPON_TYPE.OV_COUPON;
  // A coupon without a last day can wait.
  const getLastDay = ({ expireDate }: CheckoutCoupon) => expireDate || '9999';

  return listed
    .map((coupon) => ({ coupon, displayStatus: getDisplayStatus(coupon) }))
    .sort(
      (a, b) =>
        rank[a.displayStatus] - rank[b.displayStatus] ||
        Number(isOwn(b.coupon)) - Number(isOwn(a.coupon)) ||
        getLastDay(a.coupon).localeCompare(getLastDay(b.coupon)),
    )
    .map(({ coupon, displayStatus }) => ({
      ...coupon,
      displayStatus,
      title: getCouponTitle(coupon, locale),
      subTitle: getCouponSubTitle(coupon, locale),
      expireDate: getCouponExpireDate(coupon, locale),
      errorMessage: coupon.cannotApplyReason
        ? getCouponErrorMessageFromReason(coupon.cannotApplyReason, locale)
        : coupon.status != null
          ? getCouponErrorMessage(coupon.status, locale)
          : '',
    }));
}
