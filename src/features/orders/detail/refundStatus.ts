/*
 * Turns the refund rules of an order into one line of text, its colour and a flag for free
 * cancellation. Group and cruise products are answered first, then packages, then orders without a
 * refund, then free ones, and what remains is a partial refund. The order of these checks matters,
 * because an earlier answer hides the later ones.
 */
import type { useLocale } from '@/core/locale';
import { getUtcFormatTime, getUtcOffsetDisplay } from '@/core/time';
import { getBnbTypeFlags } from '@/core/utils';
import type { DateRange, RefundPolicyRule } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getColor, getIsNoRefund, severityColorMapping, toPercentage } from '@/features/pricing/blocks/refundSteps';
import { colors } from '@/ui/tokens';

export type RefundFacts = {
  /** In the order of time. */
  policies?: RefundPolicyRule[];
  nonrefundableDateRanges?: DateRange[];
  partnerNameHash?: string;
  bnbTypeId?: number;
  isPackageMode?: boolean;
};

/** What a booked guest gets back by cancelling now, and until when that holds. */
export function getRefundStatus(facts: RefundFacts, nowMs: number, t: ReturnType<typeof useLocale>['t']) {
  const { policies = [], nonrefundableDateRanges, partnerNameHash, bnbTypeId, isPackageMode } = facts;
  const { isGroup, isCruise } = getBnbTypeFlags(bnbTypeId);
  // Returns before any rule is read, so isFree is false here even if a rule would allow a free
  // cancellation.
  if (isGroup || isCruise) {
    return { text: t('view_git_conditional_cancel_policy'), color: colors.warning[6], isFree: false };
  }

  // The first rule whose time is still ahead applies, which is why the list must be sorted. With
  // rules at +24 and +48 hours the first one holds now, and the second once the first has passed.
  // When none is left, the severity is danger.
  const rule = policies.find(({ startTimestamp }) => startTimestamp * 1000 > nowMs);
  const severity = rule ? getColor(rule, nonrefundableDateRanges) : severityColorMapping.danger;
  const isFree = severity === severityColorMapping.success;
  // The text is fixed for a package, but isFree still follows its rules, so this comes after the
  // severity is known.
  if (isPackageMode) return { text: t('conditional_cancel_policy'), color: colors.warning[6], isFree };
  if (!rule || getIsNoRefund(rule)) {
    return { text: t('member.inblock_text.minsu_policy_no_refund'), color: severity, isFree };
  }

  // The rule holds up to but not including its time, so the last valid second is shown: 04:00:00
  // becomes 03:59:59.
  const timestamp = rule.startTimestamp - 1;
  const dateTime = getUtcFormatTime(timestamp);
  const timezone = getUtcOffsetDisplay({ timestamp, withUtcLabel: true });
  if (isFree) {
    return {
      text: t('member.inblock_text.free_cancellation_with_time', { dateTime, timezone }),
      color: severity,
      isFree,
    };
  }
  // Where the fee is nights or an amount, nights are never refunded, or a voucher has paid, the rate does not say how
  // much comes back.
  const hasOtherFee =
    Boolean(rule.nights || rule.cancelAmount || nonrefundableDateRanges?.length) || rule.refundPrice === 0;
  // A refundPrice counts only when it is exactly 0, so a missing one still allows a percentage. A
  // rate of 0.575 is then told as 57.5.
  const text =
    hasOtherFee || partnerNameHash === PARTNER_NAME_HASH.Halcyra
      ? t('order_partial_refund_policy_status', { dateTime, timezone: `UTC${getUtcOffsetDisplay({ timestamp })}` })
      : t('member.inblock_text.minsu_policy_refund_with_time', {
          dateTime,
          timezone,
          percentage: toPercentage(rule.rate),
        });
  return { text, color: severity, isFree };
}
