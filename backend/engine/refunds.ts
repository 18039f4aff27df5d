import { addDays, instantOf, now, toSeconds } from '../clock.ts';
import type { Db, RefundPolicy } from '../db.ts';

/** A rule holds until `startTimestamp`; then the next one does. */
export interface DatedRule {
  rate: number;
  nights: number;
  cancelAmount: number;
  startTimestamp: number;
}

/** A policy's rules for one check-in day, earliest first. */
export function dateRules(policy: RefundPolicy, checkIn: string, timezone: string): DatedRule[] {
  return policy.rules
    .map(({ rate, nights = 0, amount = 0, days, time }) => ({
      rate,
      nights,
      cancelAmount: amount,
      startTimestamp: toSeconds(instantOf(timezone, addDays(checkIn, -days), time)),
    }))
    .sort((a, b) => a.startTimestamp - b.startTimestamp);
}

export function ruleInForce(db: Db, rules: DatedRule[]): DatedRule {
  const time = toSeconds(now(db));
  return rules.find(({ startTimestamp }) => time < startTimestamp) ?? rules.at(-1)!;
}

export function isFreeNow(db: Db, policy: RefundPolicy, checkIn: string, timezone: string): boolean {
  const rule = ruleInForce(db, dateRules(policy, checkIn, timezone));
  return rule.rate === 1 && rule.nights === 0 && rule.cancelAmount === 0 && policy.noRefundDates.length === 0;
}
