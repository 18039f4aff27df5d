/*
 * Sums up a refund policy as a button with one line of text and an icon. The policy is weighed
 * against the current time by `getRefundTerms`, and the kind it returns picks both the wording and
 * the icon. Pressing hands the same policy back to the caller, except on a package card.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { getUtcFormatTime, getUtcOffsetDisplay } from '@/core/time';
import type { RoomRefundPolicy } from '@/data/http';
import { RefundPolicyButtonBase } from '../plan/RefundPolicyButtonBase';
import { getRefundTerms } from '../plan/refundTerms';

type RefundPolicyProps = {
  refundPolicy: RoomRefundPolicy;
  onPolicyPress?: (refundPolicy: RoomRefundPolicy) => void;
  fromPackageView?: boolean;
};

/** The refund terms of a plan in one line. */
export function RefundPolicy({ refundPolicy, onPolicyPress, fromPackageView = false }: RefundPolicyProps) {
  const { t } = useLocale();
  // Taken once, at the first render, and kept while the component is mounted, so that later
  // renders judge the policy by the same moment.
  const [now] = useState(() => new Date());
  const terms = getRefundTerms(refundPolicy, now);

  // The first two returns leave only the free kind, which carries the deadline. It is written as
  // in "03/05 18:00", and the offset is worked out for that same timestamp, as a zone's offset can
  // change over the year.
  function getText() {
    if (terms.kind === 'none') return t('member.inblock_text.minsu_policy_no_refund');
    if (terms.kind === 'partly') return t('view.wording.check_cancel_policy');
    return t('member.inblock_text.free_cancellation_with_time', {
      dateTime: getUtcFormatTime(terms.untilTimestamp, undefined, 'MM/DD HH:mm'),
      timezone: getUtcOffsetDisplay({ timestamp: terms.untilTimestamp, withUtcLabel: true }),
    });
  }

  return (
    <RefundPolicyButtonBase
      buttonText={getText()}
      iconType={terms.kind === 'free' ? 'check' : 'exclamation'}
      fromPackageView={fromPackageView}
      onPress={fromPackageView ? undefined : () => onPolicyPress?.(refundPolicy)}
    />
  );
}
