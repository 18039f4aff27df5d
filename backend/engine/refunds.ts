import { addDays, instantOf, nightsOf, now, toSeconds } from '../clock.ts';
import type { Db, Order, RefundCharge, RefundPolicy } from '../db.ts';
import { totalsOf } from './amount.ts';
import type { Wish } from './availability.ts';
import { timezoneOf } from './orderStatus.ts';

/** A rule holds until `startTimestamp`; then the next one does. */
export interface DatedRule {
  rate: number;
  nights: number;
  cancelAmount: number;
  cancelCurrency: string;
  startTimestamp: number;
}

/** A policy's rules for one check-in day, earliest first. */
export function dateRules(policy: Pick<RefundPolicy, 'rules'>, checkIn: string, timezone: string): DatedRule[] {
  return policy.rules
    .map(({ rate, nights = 0, amount = 0, days, time }) => ({
      rate,
      nights,
      cancelAmount: amount,
      cancelCurrency: 'TWD',
      startTimestamp: toSeconds(instantOf(timezone, addDays(checkIn, -days), time)),
    }))
    .sort((a, b) => a.startTimestamp - b.startTimestamp);
}

export function ruleInForce(db: Db, rules: DatedRule[]): DatedRule {
  const time = toSeconds(now(db));
  return rules.find(({ startTimestamp }) => time < startTimestamp) ?? rules.at(-1)!;
}

/** A policy names days of the whole year; a guest is told only of those that the stay holds. */
export function noRefundNights(
  { noRefundDates }: Pick<RefundPolicy, 'noRefundDates'>,
  checkIn: string,
  checkOut: string,
): string[] {
  return noRefundDates.filter((day) => checkIn <= day && day < checkOut);
}

export function isFreeNow(
  db: Db,
  policy: RefundPolicy,
  { checkIn, checkOut }: Pick<Wish, 'checkIn' | 'checkOut'>,
  timezone: string,
): boolean {
  const rule = ruleInForce(db, dateRules(policy, checkIn, timezone));
  const isWhole = rule.rate === 1 && rule.nights === 0 && rule.cancelAmount === 0;
  return isWhole && noRefundNights(policy, checkIn, checkOut).length === 0;
}

export function rulesOfOrder(db: Db, order: Order): DatedRule[] {
  return dateRules(order.refundPolicy, order.checkInDate, timezoneOf(db, order));
}

/** What cancelling costs under one rule. */
export function chargeUnder(order: Order, { rate, nights, cancelAmount, startTimestamp }: DatedRule): RefundCharge {
  const { sale, coupon } = order.bill;
  const stayNights = nightsOf(order.checkInDate, order.checkOutDate);
  const nightPrice = (totalsOf(order.bill).payable - sale.price.cleaning) / Math.max(1, stayNights.length);
  // A used lodging voucher is worth its price to the property, but nobody gets it back in cash.
  const worth = order.paid + (coupon?.isLodgingVoucher ? coupon.value : 0);
  const fixedFee = nights * nightPrice + cancelAmount;
  const keptNights = noRefundNights(order.refundPolicy, order.checkInDate, order.checkOutDate).length * nightPrice;
  const charge = (rate === 0 && fixedFee > 0 ? 0 : worth * (1 - rate)) + fixedFee + keptNights;
  const refundCharge = Math.min(worth, Math.round(charge));
  const finalPrice = order.paid - refundCharge;
  return {
    cancelRate: 1 - rate,
    cancelNights: nights,
    cancelAmount,
    paidPrice: order.paid,
    refundCharge,
    finalPrice,
    refundRate: fixedFee + keptNights > 0 && order.paid > 0 ? Math.max(0, finalPrice / order.paid) : rate,
    startTimestamp,
  };
}

/** What cancelling costs now: nothing until the property has said yes and the money has come. */
export function chargeNow(db: Db, order: Order): RefundCharge {
  const rule = ruleInForce(db, rulesOfOrder(db, order));
  if (order.status === 'deposit' || order.status === 'success') return chargeUnder(order, rule);
  return {
    cancelRate: 0,
    cancelNights: 0,
    cancelAmount: 0,
    paidPrice: order.paid,
    refundCharge: 0,
    finalPrice: order.paid,
    refundRate: 1,
    startTimestamp: rule.startTimestamp,
  };
}
