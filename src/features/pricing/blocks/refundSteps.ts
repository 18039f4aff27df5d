import type { useLocale } from '@/core/locale';
import { getEndOfDayTimestamp, getFormatDate, getUtcFormatTime, getUtcOffsetDisplay } from '@/core/time';
import type { RefundPolicyRule, RoomRefundPolicy } from '@/data/http';
import { colors } from '@/ui/tokens';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;
type Terms = Pick<RefundPolicyRule, 'rate' | 'nights' | 'cancelAmount'>;

export interface RefundTimelineNode {
  tip: string;
  deadline: string;
  color?: string;
}

/** Orders carry the steps alone, rate plans the whole policy. */
export type GivenRefundPolicy = Partial<RoomRefundPolicy> | RefundPolicyRule[];

export const severityColorMapping = {
  success: colors.success[5],
  warning: colors.warning[5],
  danger: colors.danger[5],
} as const;

export const getIsNoRefund = ({ rate, nights, cancelAmount }: Terms): boolean => rate === 0 && !nights && !cancelAmount;

/** How much a step takes from the guest. An order with dates that are never refunded is not free to cancel. */
export function getColor(terms: Terms, nonrefundableDateRanges?: readonly unknown[]): string {
  const isFree = terms.rate === 1 && !terms.nights && !terms.cancelAmount;
  if (isFree && !nonrefundableDateRanges?.length) return severityColorMapping.success;
  return getIsNoRefund(terms) ? severityColorMapping.danger : severityColorMapping.warning;
}

export const getSteps = (policy: GivenRefundPolicy): RefundPolicyRule[] =>
  Array.isArray(policy) ? policy : (policy.policies ?? []);

/** The steps still ahead; when all are over, the last one holds for good. */
export function getVisibleSteps(steps: RefundPolicyRule[], showAllPolicies = false, nowMs = Date.now()) {
  if (showAllPolicies) return steps;
  const ahead = steps.filter(({ startTimestamp }) => startTimestamp * 1000 > nowMs);
  return ahead.length > 0 ? ahead : steps.slice(-1);
}

/** A share as a percentage with at most one decimal: 57.5 */
export const toPercentage = (share: number): number => Math.round(Number((share * 1000).toPrecision(15))) / 10;

function getTerms({ rate, nights, cancelAmount, cancelCurrency }: RefundPolicyRule, { t, formatMoney }: Locale) {
  const refunded = toPercentage(rate);
  if (refunded === 100 && !nights && !cancelAmount) return t('global.policy.refund_percentage', { charge: refunded });
  const fees = [
    ...(refunded > 0 && refunded < 100 ? [`${toPercentage(1 - refunded / 100)}%`] : []),
    ...(nights ? [t('cancel_refund_night_unit', { nights })] : []),
    ...(cancelAmount ? [t('cancel_refund_amount_unit', { price: formatMoney(cancelAmount, cancelCurrency) })] : []),
  ];
  if (fees.length === 0) return t('global.policy.no_refund');
  return t('cancel_refund_calculation_label', { calculation: fees.join(' + ') });
}

/** What a step gives back; an order's also says the amount, in the currency it was paid in. */
export function getStepTip(step: RefundPolicyRule, currency: string | undefined, locale: Locale): string {
  const terms = getTerms(step, locale);
  return step.refundPrice ? `${locale.formatMoney(step.refundPrice, currency)} (${terms})` : terms;
}

type Stay = { timezone?: string; checkInDate: string };

/** Until when a step holds, in the guest's own time; what is never refunded ends with the check-in, at the property. */
export function getStepDeadline(step: RefundPolicyRule, { timezone, checkInDate }: Stay, t: Locale['t']): string {
  const lastSecond = step.startTimestamp - 1;
  const [time, zone, offset] = getIsNoRefund(step)
    ? [
        getFormatDate(checkInDate, 'MM/DD'),
        t('global.minsu_time_zone'),
        getUtcOffsetDisplay({ timestamp: getEndOfDayTimestamp(checkInDate, timezone), timezone }),
      ]
    : [
        getUtcFormatTime(lastSecond, undefined, 'MM/DD, HH:mm'),
        t('global.user_time_zone'),
        getUtcOffsetDisplay({ timestamp: lastSecond }),
      ];
  return `${time} (${zone}: UTC${offset})`.trimStart();
}
