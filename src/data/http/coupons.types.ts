/** A coupon as checkout reads it: of a preview, of a member, or a product's own. */
export interface CheckoutCoupon {
  code?: string;
  couponType?: string;
  /** 0 when the order can have it, else an error code as a number. */
  status?: number;
  type?: number;
  rate?: number;
  show?: number;
  payment?: number;
  cost?: number;
  currency?: string;
  displayText?: string;
  expireDate?: string;
  maxDiscount?: number;
  isLodgingVoucher?: boolean;
  isHiddenMode?: boolean;
  isApplicable?: boolean;
  cannotApplyReason?: number;
  promotionType?: number;
  endTimestamp?: number;
}
