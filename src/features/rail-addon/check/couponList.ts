import type { useLocale } from '@/core/locale';
import type { CheckoutCoupon, ExclusiveCoupon, MemberCoupon, THSRUpsellingPreview } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_STATUS, COUPON_TYPE, PROMOTION_TYPE } from '@/data/rules/coupons';
import {
  getCouponErrorMessageFromReason,
  getCouponExpireDate,
  getCouponSubTitle,
  getCouponTitle,
} from '@/features/checkout/blocks/couponTexts';
import type { CheckFormValues } from './checkFormSchema';

type DisplayStatus = (typeof COUPON_STATUS)[keyof typeof COUPON_STATUS];

/** A coupon and how it stands to this booking. */
type CouponEntry = CheckoutCoupon & { code: string; couponType: string; displayStatus: DisplayStatus };

type ChosenCoupon = CheckFormValues['bookingInfo']['coupon'];

const isGood = (coupon: CheckoutCoupon | undefined) => coupon?.status === AVAILABLE_COUPON_STATUS_CODE;

/** What the tickets cost before and after the coupon. */
export const getPriceDetails = ({ originPrice, finalPrice, coupon }: THSRUpsellingPreview) => ({
  thsrPrice: { origin: originPrice, final: finalPrice },
  couponDetails: coupon && { payment: coupon.payment ?? 0, show: coupon.show ?? 0, isLodgingVoucher: false },
});

/** The coupon that the guest chose, with what the price's answer says about it. */
export function modifyPreviewCoupon({ type, code = '' }: ChosenCoupon, preview: THSRUpsellingPreview): CouponEntry {
  return {
    ...preview.coupon,
    code,
    couponType: type,
    currency: preview.currency,
    displayStatus: isGood(preview.coupon) && code !== '' ? COUPON_STATUS.IS_SELECTED : COUPON_STATUS.IS_DISABLED,
  };
}

function getMemberCouponType({ promotionType }: MemberCoupon) {
  if (promotionType === PROMOTION_TYPE.NEW_MEMBER) return COUPON_TYPE.NEW_MEMBER;
  return promotionType === PROMOTION_TYPE.MEMBER_REVIEW ? COUPON_TYPE.REVIEW : COUPON_TYPE.NOT_USE;
}

const toMemberEntry = (coupon: MemberCoupon): CouponEntry => ({
  ...coupon,
  code: coupon.code ?? '',
  couponType: getMemberCouponType(coupon),
  displayStatus: coupon.isApplicable ? COUPON_STATUS.NORMAL : COUPON_STATUS.IS_DISABLED,
});

type CouponListInput = {
  memberCoupons: MemberCoupon[];
  /** The stay's own coupon. */
  ovCoupon?: ExclusiveCoupon | null;
  /** The answer to the price without a coupon, to which the server adds the stay's own. */
  firstPreview: THSRUpsellingPreview;
  currentCoupon: CouponEntry;
};

const RANK = { [COUPON_STATUS.IS_SELECTED]: 0, [COUPON_STATUS.NORMAL]: 1, [COUPON_STATUS.IS_DISABLED]: 2 };

const getLastDay = ({ expireDate }: CheckoutCoupon) => (expireDate ? Date.parse(expireDate) || 0 : 0);

/**
 * The applied coupon, then those that can be used, then the others; in each group the stay's own, then those without a
 * last day, then the soonest to end.
 */
export function getCouponList(
  { memberCoupons, ovCoupon, firstPreview, currentCoupon }: CouponListInput,
  locale: Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>,
) {
  const ownCoupon: CouponEntry | undefined =
    ovCoupon && firstPreview.coupon
      ? {
          ...firstPreview.coupon,
          code: ovCoupon.code,
          couponType: COUPON_TYPE.OV_COUPON,
          currency: firstPreview.currency,
          displayStatus: isGood(firstPreview.coupon) ? COUPON_STATUS.NORMAL : COUPON_STATUS.IS_DISABLED,
        }
      : undefined;
  const offered = [...(ownCoupon ? [ownCoupon] : []), ...memberCoupons.map(toMemberEntry)];

  function getSelected(): CouponEntry[] {
    const { couponType, displayStatus } = currentCoupon;
    if (couponType !== COUPON_TYPE.NOT_USE && displayStatus !== COUPON_STATUS.IS_DISABLED) return [currentCoupon];
    return ownCoupon && isGood(firstPreview.coupon) ? [{ ...ownCoupon, displayStatus: COUPON_STATUS.IS_SELECTED }] : [];
  }
  const selected = getSelected();
  const others = offered.filter(
    ({ code, displayStatus }) =>
      displayStatus === COUPON_STATUS.IS_DISABLED || !selected.some((coupon) => coupon.code === code),
  );
  const isOwn = ({ couponType }: CouponEntry) => Number(couponType === COUPON_TYPE.OV_COUPON);

  return [...selected, ...others]
    .sort(
      (a, b) => RANK[a.displayStatus] - RANK[b.displayStatus] || isOwn(b) - isOwn(a) || getLastDay(a) - getLastDay(b),
    )
    .map(({ cost, currency, rate, type, code, couponType, maxDiscount, displayStatus, ...coupon }) => ({
      code,
      couponType,
      displayStatus,
      title: getCouponTitle({ cost, currency, rate, type, code, couponType }, locale),
      subTitle: getCouponSubTitle({ couponType, maxDiscount, currency }, locale),
      expireDate: getCouponExpireDate(coupon, locale),
      errorMessage: getCouponErrorMessageFromReason(coupon.cannotApplyReason, locale),
    }));
}
