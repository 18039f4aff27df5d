import type { CheckoutCoupon, OrderAmount } from '@/data/http';
import { EVENT_TYPES, getHostDiscountKey } from './amountTables';

/** Checkout puts the preview's own coupon into the record, which names the same fields. */
export type PricedAmount = Omit<OrderAmount, 'coupon'> & { coupon?: OrderAmount['coupon'] | CheckoutCoupon };

/** The server writes "none" as an empty list. */
export const readPart = <Part extends object>(part: Part | never[] | null | undefined): Partial<Part> =>
  part && !Array.isArray(part) ? part : {};

const SUBSIDIES: readonly number[] = [
  EVENT_TYPES.MOON_800,
  EVENT_TYPES.MOON_1300,
  EVENT_TYPES.MOON_800_WITH_VACCINATED,
];

export const isTravelSubsidy = ({ type }: { type: number }): boolean => SUBSIDIES.includes(type);

/** What makes up a price besides the plan itself, in the currency that the guest sees; 0 where there is none. */
export function readPriceParts(amount: PricedAmount) {
  const coupon = readPart(amount.coupon);
  return {
    coupon,
    couponOff: coupon.show ?? 0,
    memberOff: readPart(amount.memberPriceDiscount).rebate?.show ?? 0,
    planOff: amount.ratePlan?.discount?.sumRatePlanDiscount?.show ?? 0,
    cleaning: amount.cleaningFee?.total?.show ?? 0,
    // A lodging voucher pays for a plain night; what is left to pay is the surcharge of a holiday.
    surcharge: coupon.isLodgingVoucher ? (amount.final.priceToShowCurrencyShow ?? amount.final.show) : 0,
    discountKey: getHostDiscountKey(amount.discount?.type ?? 0),
  };
}
