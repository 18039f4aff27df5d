/*
 * Reduces a refund policy to one of three kinds, and decides whether a plan shows its coupon.
 */
import type { RatePlanMeta, RoomRefundPolicy } from '@/data/http';
import { RATE_PLAN_INVENTORY_STATUS } from '../blocks/inventoryStatus';

type RefundTerms = { kind: 'free'; untilTimestamp: number } | { kind: 'none' } | { kind: 'partly' };

/** What a cancellation costs right now, by the rule in force; the last one holds to the end. */
export function getRefundTerms({ policies, nonrefundableDateRanges }: RoomRefundPolicy, now: Date): RefundTerms {
  // Relies on policies sorted by rising startTimestamp, since the first later one is taken. An
  // empty list leaves no rule and ends as partly.
  const rule = policies.find(({ startTimestamp }) => startTimestamp * 1000 > now.getTime()) ?? policies.at(-1);
  // Checked before the rate: a rate of 0 with a cancelAmount of 500 is partly, not none.
  if (!rule || rule.nights || rule.cancelAmount) return { kind: 'partly' };
  if (rule.rate === 0) return { kind: 'none' };
  if (rule.rate !== 1 || nonrefundableDateRanges?.length) return { kind: 'partly' };
  return { kind: 'free', untilTimestamp: rule.startTimestamp - 1 };
}

type PlanCoupon = Partial<Pick<RatePlanMeta, 'ovCoupon' | 'inventoryStatus'>>;

export function getIsShowOvCoupon({ ovCoupon, inventoryStatus }: PlanCoupon): boolean {
  return !!ovCoupon?.displayText && inventoryStatus === RATE_PLAN_INVENTORY_STATUS.BOOKABLE;
}
