import { useLocale } from '@/core/locale';
import type { RefundPolicyRule } from '@/data/http';
import { getColor, getStepDeadline, getStepTip, getVisibleSteps, severityColorMapping } from './blocks/refundSteps';
import { RefundPolicyTimelineTemplate } from './RefundPolicyTimelineTemplate';

type RefundPolicyTimelineProps = {
  policies: RefundPolicyRule[];
  timezone?: string;
  checkInDate: string;
  /** Of the amounts that steps give back. */
  currency?: string;
  /** Some nights are never refunded: what a step gives back is for the others. */
  hasKeptNights: boolean;
  showAllPolicies?: boolean;
};

export function RefundPolicyTimeline({
  policies,
  timezone,
  checkInDate,
  currency,
  hasKeptNights,
  showAllPolicies,
}: RefundPolicyTimelineProps) {
  const locale = useLocale();
  const nodes = getVisibleSteps(policies, showAllPolicies).map((step) => {
    const color = getColor(step);
    const terms = getStepTip(step, currency, locale);
    const isForOthers = hasKeptNights && color !== severityColorMapping.danger;
    return {
      tip: isForOthers ? locale.t('nonrefundable_date_range_other_nights', { terms }) : terms,
      deadline: getStepDeadline(step, { timezone, checkInDate }, locale.t),
      color,
    };
  });
  return <RefundPolicyTimelineTemplate nodes={nodes} />;
}
