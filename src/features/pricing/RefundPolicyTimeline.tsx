import { useLocale } from '@/core/locale';
import type { RefundPolicyRule } from '@/data/http';
import { getColor, getStepDeadline, getStepTip, getVisibleSteps } from './blocks/refundSteps';
import { RefundPolicyTimelineTemplate } from './RefundPolicyTimelineTemplate';

type RefundPolicyTimelineProps = {
  policies: RefundPolicyRule[];
  timezone?: string;
  checkInDate: string;
  /** Of the amounts that steps give back. */
  currency?: string;
  showAllPolicies?: boolean;
};

export function RefundPolicyTimeline({
  policies,
  timezone,
  checkInDate,
  currency,
  showAllPolicies,
}: RefundPolicyTimelineProps) {
  const locale = useLocale();
  const nodes = getVisibleSteps(policies, showAllPolicies).map((step) => ({
    tip: getStepTip(step, currency, locale),
    deadline: getStepDeadline(step, { timezone, checkInDate }, locale.t),
    color: getColor(step),
  }));
  return <RefundPolicyTimelineTemplate nodes={nodes} />;
}
