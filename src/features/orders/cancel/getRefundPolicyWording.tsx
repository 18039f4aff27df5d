import { Fragment, type ReactNode } from 'react';

import type { useLocale } from '@/core/locale';
import { getUtcFormatTime, getUtcOffsetDisplay } from '@/core/time';
import type { CancelPreview } from '@/data/http';
import { RefundPolicyText } from './cancelPage.styles';
import { getRefundText, isUnconfirmedOrUnpaid, isWithoutFee, REFUND_TYPE, type RefundType } from './refundTerms';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;

const PLACEHOLDER = /%\{\w+\}/;

/** What cancelling costs and until when; empty when only dates that are never refunded count, which have a list. */
export function getRefundPolicyWording(preview: CancelPreview, refundType: RefundType, locale: Locale): ReactNode {
  const { t } = locale;
  if (isUnconfirmedOrUnpaid(preview.orderStatus)) return t('common.cancel_explaination_full_refund');
  if (refundType === REFUND_TYPE.PARTIAL_REFUND && isWithoutFee(preview)) return '';

  // The placeholders come in the same order in every language.
  const { text, values } = getSentence(preview, refundType, locale);
  return text.split(PLACEHOLDER).map((piece, index) => (
    <Fragment key={index}>
      {piece}
      {index < values.length && <RefundPolicyText $refundType={refundType}>{values[index]}</RefundPolicyText>}
    </Fragment>
  ));
}

function getSentence(preview: CancelPreview, refundType: RefundType, locale: Locale) {
  const { t } = locale;
  const { startTimestamp, bnbTimezone } = preview;
  const timestamp = startTimestamp - 1;
  if (refundType === REFUND_TYPE.NO_REFUND) {
    return {
      text: t('member.cancel.cancel_none'),
      values: [
        getUtcFormatTime(timestamp, bnbTimezone, 'YYYY/MM/DD'),
        getUtcOffsetDisplay({ timestamp, timezone: bnbTimezone, withUtcLabel: true }),
        t('member.cancel.cancel_none_2'),
      ],
    };
  }
  const isFree = refundType === REFUND_TYPE.FULL_REFUND;
  return {
    text: t(isFree ? 'member.cancel.cancel_fee' : 'member_cancel_cost_fee'),
    values: [
      getUtcFormatTime(timestamp),
      getUtcOffsetDisplay({ timestamp, withUtcLabel: true }),
      isFree ? '100%' : getRefundText(preview, locale),
    ],
  };
}
