import type { MessageKey } from '@/core/locale';
import type { OrderAmount, RefundPolicyRule } from '@/data/http';

// Prices and refund terms may change between the product page and the order. The guest is told before paying.

const NOTICEABLE_SHARE = 0.03;

/** What a stay costs in the displayed currency, without coupon and taxes. */
export function calcRoomTotalPrice({ room, ratePlan, extraPeople }: Partial<OrderAmount>): number {
  return (
    (room?.total?.show ?? 0) +
    (ratePlan?.paidItemsTotalShow ?? 0) +
    (ratePlan?.foodsTotalShow ?? 0) +
    (extraPeople?.total?.show ?? 0)
  );
}

export function isFulfillPriceChange(previous: number | null | undefined, current: number): boolean {
  return previous != null && Math.abs(1 - current / previous) > NOTICEABLE_SHARE;
}

type Rules = Pick<RefundPolicyRule, 'rate' | 'startTimestamp'>[] | null | undefined;

/** Only a new rule is a change. Of one that fell away nothing is said, even where it was the free first step. */
export function isRefundPolicyChange(previousRules: Rules, currentRules: Rules): boolean {
  return (currentRules ?? []).some(
    ({ rate, startTimestamp }) =>
      !previousRules?.some((rule) => rule.rate === rate && rule.startTimestamp === startTimestamp),
  );
}

export function checkPriceAndRefundChange({
  previousPrice,
  currentPrice,
  previousRefund,
  currentRefund,
}: {
  previousPrice: number | null | undefined;
  currentPrice: number;
  previousRefund: Rules;
  currentRefund: Rules;
}) {
  return {
    isPriceChange: isFulfillPriceChange(previousPrice, currentPrice),
    isRefundChange: isRefundPolicyChange(previousRefund, currentRefund),
  };
}

const CHANGE_MESSAGES = {
  price: 'global.policy.dynamic_price_alert_pop_up',
  refund: 'global.policy.dynamic_refund_alert_pop_up',
  price_and_refund: 'global.policy.dynamic_price_reufnd_alert_pop_up',
} as const satisfies Record<string, MessageKey>;

export type ChangeKind = keyof typeof CHANGE_MESSAGES;

/** The text's key, for `t`. */
export const getChangeMessage = (kind: ChangeKind): MessageKey => CHANGE_MESSAGES[kind];

/**
 * Whether the refund terms are still in their free first step. For the reports alone: fees, and nights that are never
 * refunded, may cost the guest money all the same.
 */
export function isFreeCancellation({ policies }: { policies?: Rules }, now = Date.now()): boolean {
  const [first] = policies ?? [];
  return first?.rate === 1 && now < first.startTimestamp * 1000;
}
