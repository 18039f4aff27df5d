import type { MessageKey, useLocale } from '@/core/locale';
import { filterEmojiInString } from '@/core/utils';
import type { CancelPreview } from '@/data/http';
import { CANCEL_REASON_MAX_LENGTH, CANCEL_TYPES, PAYMENT_METHODS } from '@/data/rules/orderTables';
import { WALLET_REFUND_TEXTS } from '@/features/pricing/blocks/amountTables';
import { toPercentage } from '@/features/pricing/blocks/refundSteps';

export interface CancelFormValues {
  /** `CANCEL_TYPES`; empty until one is chosen. */
  cancelStatus: number | '';
  cancelReason: string;
  bankId: string;
  /** The branch. */
  bankName: string;
  accountId: string;
  accountName: string;
  /** The notes on an additional payment were read. */
  acceptTermsLodgingVoucher: boolean;
}

export const INITIAL_VALUES: CancelFormValues = {
  cancelStatus: '',
  cancelReason: '',
  bankId: '',
  bankName: '',
  accountId: '',
  accountName: '',
  acceptTermsLodgingVoucher: false,
};

/** What is kept of what the guest typed. The fields show it as typed, or nobody could write a second word. */
export const cleanValues = (typed: CancelFormValues): CancelFormValues => ({
  ...typed,
  cancelReason: filterEmojiInString(typed.cancelReason.trim()),
  bankName: typed.bankName.trim(),
  accountId: typed.accountId.trim(),
  accountName: typed.accountName.trim(),
});

export const CANCEL_ERROR_MESSAGES = {
  notSelect: 'check.wording.please_choose',
  requiredField: 'payment.form_wording.required_field',
  exceedUpperLimit: 'common_word_count_exceed_error',
  notReadLodgingVoucher: 'general_empty_check_warning',
} as const satisfies Record<string, MessageKey>;

type ErrorCode = keyof typeof CANCEL_ERROR_MESSAGES;

/** What the rules know of the cancellation besides what the guest enters. */
type CancelOptions = { needsAccount: boolean; hasAdditionalPayment: boolean };

type Rule = (values: CancelFormValues, options: CancelOptions) => ErrorCode | false;

const ofAccount =
  (field: 'bankId' | 'bankName' | 'accountId' | 'accountName', code: ErrorCode): Rule =>
  (values, { needsAccount }) =>
    needsAccount && values[field] === '' && code;

export const CANCEL_FORM_SCHEMA: Record<keyof CancelFormValues, Rule> = {
  cancelStatus: ({ cancelStatus }) => cancelStatus === '' && 'notSelect',
  cancelReason: ({ cancelStatus, cancelReason }) => {
    if (cancelStatus !== CANCEL_TYPES.OTHERS) return false;
    if (cancelReason === '') return 'requiredField';
    return cancelReason.length > CANCEL_REASON_MAX_LENGTH && 'exceedUpperLimit';
  },
  bankId: ofAccount('bankId', 'notSelect'),
  bankName: ofAccount('bankName', 'requiredField'),
  accountId: ofAccount('accountId', 'requiredField'),
  accountName: ofAccount('accountName', 'requiredField'),
  acceptTermsLodgingVoucher: ({ acceptTermsLodgingVoucher }, { hasAdditionalPayment }) =>
    hasAdditionalPayment && !acceptTermsLodgingVoucher && 'notReadLodgingVoucher',
};

export type CancelErrors = Partial<Record<keyof CancelFormValues, MessageKey>>;

export function validate(values: CancelFormValues, options: CancelOptions): CancelErrors {
  const errors: CancelErrors = {};
  for (const [field, rule] of Object.entries(CANCEL_FORM_SCHEMA)) {
    const code = rule(values, options);
    if (code) errors[field as keyof CancelFormValues] = CANCEL_ERROR_MESSAGES[code];
  }
  return errors;
}

export const hasRefund = ({ refundRate, finalPrice }: Pick<CancelPreview, 'refundRate' | 'finalPrice'>) =>
  refundRate > 0 && finalPrice > 0;

/** A bank transfer has no way back of its own. Where nothing comes back, no account is asked for. */
export const needsAccount = (preview: Pick<CancelPreview, 'refundRate' | 'finalPrice' | 'paymentMethod'>) =>
  hasRefund(preview) && preview.paymentMethod === PAYMENT_METHODS.VATM;

/** Where the money goes, and when it is there. */
export function getRefundAccountWording(
  refundRate: number,
  paymentMethod: string,
  t: ReturnType<typeof useLocale>['t'],
): string {
  if (paymentMethod === PAYMENT_METHODS.VATM) return t('member.refund_explanation.atm');
  const key = WALLET_REFUND_TEXTS.get(paymentMethod) ?? 'member.refund_explanation.credit_card';
  return t(key, { charge: toPercentage(refundRate) });
}
