import type { MessageKey, useLocale } from '@/core/locale';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';

/** Outcomes of a payment that have a name. */
export const paymentStatus = {
  WAITING_PAY: '0101005',
  TRANSACTION_CANCELED: '0101006',
  THSR_FAILED: API_ERROR_CODES.THSR_FAILED,
  MULTIPLE_PAYMENT: 'MULTIPLE_PAYMENT',
} as const;

export interface PaymentErrorView {
  errorMessageTitle: string;
  errorMessage: string;
  returnButtonText: string;
  isModalVisible: boolean;
  /** The payment is still under way, so the screen stays busy. */
  isPaymentLoading: boolean;
  /** The button leads back to the product. */
  isNeedReturn: boolean;
  /** The button leads to the member's orders. */
  isNavToOrder: boolean;
}

interface Explanation {
  title?: MessageKey;
  message: MessageKey;
  button?: MessageKey;
  /** A text of the agency's own, the same in every language. */
  fixedButton?: string;
  hasNoCode?: true;
  next?: 'product' | 'orders';
}

const BACK = 'global.button.back';
const CONFIRM = 'global.button.confirm';

const refusedByBank: Explanation = {
  message: 'alert.wording.please_advise_bank',
  button: CONFIRM,
  next: 'product',
};
const bankIsBusy: Explanation = { message: 'alert.wording.busy_connection_to_bank' };
const canceled: Explanation = { message: 'alert.wording.cancel_payment' };

const EXPLANATIONS = new Map<string, Explanation>([
  [
    '101',
    {
      title: 'payment_error_msg_payment_failed',
      message: 'payment_error_msg_payment_failed_content',
      button: 'alert.button.login_failed_close',
      next: 'product',
    },
  ],
  ['119', { message: 'alert.wording.time_out', button: CONFIRM, next: 'product' }],
  ['121', { message: 'payment_alert_kyc_failed' }],
  ['103', refusedByBank],
  ['10023', refusedByBank],
  ['301', bankIsBusy],
  ['302', bankIsBusy],
  ['303', bankIsBusy],
  ['422', { message: 'alert.wording.busy_connection_please_try_again' }],
  ['923', canceled],
  ['924', canceled],
  ['925', canceled],
  [paymentStatus.TRANSACTION_CANCELED, canceled],
  ['101001', { message: 'alert.wording.soldout', button: CONFIRM, next: 'product' }],
  [
    '102001',
    {
      title: 'alert.wording.bank_pre_authorized',
      message: 'alert.wording.credit_card_atm_period',
      button: CONFIRM,
      next: 'product',
    },
  ],
  [
    '102002',
    {
      message: 'payment.block_wording.gov_travel_used',
      fixedButton: '返回旅宿介紹頁',
      hasNoCode: true,
      next: 'product',
    },
  ],
  ['0101004', { message: 'alert.wording.booked_by_others_after_payment' }],
  [
    paymentStatus.THSR_FAILED,
    {
      title: 'alert.wording.thsr_failed_title',
      message: 'alert.wording.thsr_failed_description',
      hasNoCode: true,
    },
  ],
  [
    paymentStatus.MULTIPLE_PAYMENT,
    { message: 'alert.wording.multiplepayments_error', button: CONFIRM, hasNoCode: true, next: 'orders' },
  ],
]);

/** What the guest is told about a payment that did not succeed, and where the dialog's button leads. */
export function handlePaymentErrors(
  code: string | number | null | undefined,
  t: ReturnType<typeof useLocale>['t'],
): PaymentErrorView {
  const isWaiting = String(code) === paymentStatus.WAITING_PAY;
  const explanation = EXPLANATIONS.get(String(code)) ?? { message: 'alert.wording.unexpected_error' };
  const { title = 'alert.wording.headsup', message, button = BACK, fixedButton, hasNoCode, next } = explanation;
  return {
    errorMessageTitle: isWaiting ? '' : t(title),
    errorMessage: isWaiting ? '' : `${t(message)}${hasNoCode ? '' : ` (${code})`}`,
    returnButtonText: fixedButton ?? t(button),
    isModalVisible: Boolean(code) && !isWaiting,
    isPaymentLoading: isWaiting,
    isNeedReturn: next === 'product',
    isNavToOrder: next === 'orders',
  };
}
