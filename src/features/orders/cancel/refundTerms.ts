import type { useLocale } from '@/core/locale';
import type { CancelPreview } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { toPercentage } from '@/features/pricing/blocks/refundSteps';

export const REFUND_TYPE = {
  FULL_REFUND: 'FULL_REFUND',
  PARTIAL_REFUND: 'PARTIAL_REFUND',
  NO_REFUND: 'NO_REFUND',
} as const;

export type RefundType = keyof typeof REFUND_TYPE;

type Fee = Pick<CancelPreview, 'cancelRate' | 'cancelNights' | 'cancelAmount'>;

export const isWithoutFee = ({ cancelRate, cancelNights, cancelAmount }: Fee) =>
  !cancelRate && !cancelNights && !cancelAmount;

export function getRefundType(terms: Fee & Pick<CancelPreview, 'nonrefundableDateRanges'>): RefundType {
  if (isWithoutFee(terms) && !terms.nonrefundableDateRanges?.length) return REFUND_TYPE.FULL_REFUND;
  const isPartial = terms.cancelRate !== 1 || Boolean(terms.cancelAmount) || Boolean(terms.cancelNights);
  return isPartial ? REFUND_TYPE.PARTIAL_REFUND : REFUND_TYPE.NO_REFUND;
}

/** What the host keeps: "30% + 1-night charge + TWD 500". */
export function getRefundText(
  { cancelRate, cancelNights, cancelAmount, cancelCurrency }: Fee & Pick<CancelPreview, 'cancelCurrency'>,
  { t, formatMoney }: Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>,
): string {
  const share = toPercentage(cancelRate || 0);
  return [
    ...(share !== 0 && share !== 100 ? [`${share}%`] : []),
    ...(cancelNights ? [t('cancel_refund_night_unit', { nights: cancelNights })] : []),
    ...(cancelAmount ? [t('cancel_refund_amount_unit', { price: formatMoney(cancelAmount, cancelCurrency) })] : []),
  ].join(' + ');
}

/** Until the property has confirmed and the money has come, everything is given back. */
export const isUnconfirmedOrUnpaid = (orderStatus: string) =>
  orderStatus === ORDER_TYPES.CONFIRMING || orderStatus === ORDER_TYPES.UNPAID;
