import type { useLocale } from '@/core/locale';
import type { MemberOrderDetail } from '@/data/http';
import { DEPOSIT_TYPES, PAYMENT_METHODS } from '@/data/rules/orderTables';
import { readPart } from './blocks/amountParts';
import { WALLET_REFUND_TEXTS } from './blocks/amountTables';
import { toPercentage } from './blocks/refundSteps';

type Translate = ReturnType<typeof useLocale>['t'];

export type RefundedOrder = Pick<MemberOrderDetail, 'refund' | 'isPaid' | 'depositType' | 'amount'>;

/** Where the money of a cancelled order goes, and when. A refund below zero is still to be paid. */
export function getRefundExplanation({ refund, isPaid, depositType, amount }: RefundedOrder, t: Translate): string {
  const { price = 0, rate = 0 } = refund ?? {};
  const { paymentMethod } = amount;
  const charge = toPercentage(rate);
  const isTransfer = paymentMethod === PAYMENT_METHODS.VATM;

  if (isTransfer && !isPaid) return t('member.refund_explanation.atm_none');
  if (price < 0) return t('member.cancel.additional_payment.notes_desc');
  if (price === 0) {
    const isVoucher = !isTransfer && readPart(amount.coupon).isLodgingVoucher;
    return t(isVoucher ? 'member.cancel.refund.lodging_voucher.explaination' : 'member.refund_explanation.none');
  }
  if (isTransfer) {
    return `${t('member.refund_explanation.atm_percentage', { charge })}\n\n${t('member.refund_explanation.atm')}`;
  }
  if (paymentMethod === PAYMENT_METHODS.CREDIT || paymentMethod === PAYMENT_METHODS.CREDIT_3D) {
    if (depositType === DEPOSIT_TYPES.PARTIAL) return t('member_refund_explanation_rest_unpaid');
    const share = t('member.refund_explanation.credit_card_percentage', { charge });
    return `${share}\n\n${t('member.refund_explanation.credit_card')}`;
  }
  return t(WALLET_REFUND_TEXTS.get(paymentMethod) ?? 'member.refund_explanation.credit_card_percentage', { charge });
}
