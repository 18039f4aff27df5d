import type { CheckoutCoupon, OrderAmount } from '@/data/http';
import { EVENT_TYPES } from './amountTables';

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

/** A lodging voucher pays for a plain night; what is left to pay is the surcharge of a holiday. */
export const getHolidaySurcharge = ({ final }: Pick<OrderAmount, 'final'>): number =>
  final.priceToShowCurrencyShow ?? final.show;
