import type { MessageKey, useLocale } from '@/core/locale';
import type { OrderAmount } from '@/data/http';
import { ORDER_TYPES, PAYMENT_METHODS, PAYMENT_TYPES } from '@/data/rules/orderTables';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;
type PaidAmount = Pick<OrderAmount, 'exchange' | 'paymentMethod' | 'paymentCardCode' | 'deposit' | 'balance'>;

const CARDS: readonly unknown[] = [PAYMENT_METHODS.CREDIT, PAYMENT_METHODS.CREDIT_3D, PAYMENT_METHODS.CREDIT_UNION];
const TRANSFERS: readonly unknown[] = [PAYMENT_METHODS.ATM, PAYMENT_METHODS.VATM];
const WALLET_NAMES = new Map<string | undefined, MessageKey>([
  [PAYMENT_METHODS.APPLE_PAY, 'member.order.payment_apple'],
  [PAYMENT_METHODS.LINE_PAY, 'member.order.payment_line'],
  [PAYMENT_METHODS.JKO_PAY, 'member.order.payment_jkopay'],
  [PAYMENT_METHODS.ATOME, 'member.order.payment_atome'],
  [PAYMENT_METHODS.IPASS_MONEY, 'member_order_payment_ipassmoney'],
  [PAYMENT_METHODS.AFTEE, 'member_order_payment_aftee'],
]);

/** How the order's payment stands, in a sentence; empty when there is nothing to say. */
export function getPaymentText(
  isInstantBooking: boolean,
  isPaid: boolean,
  amount: PaidAmount,
  orderStatus: string,
  paymentType: number | undefined,
  { t, formatMoney }: Locale,
): string {
  const { paymentMethod, paymentCardCode = '', deposit, balance } = amount;
  const getNumber = (value: number | undefined) => formatMoney(value, amount.exchange.currency.payment, true).number;
  const isCard = CARDS.includes(paymentMethod);
  const isTransfer = TRANSFERS.includes(paymentMethod);
  const walletName = WALLET_NAMES.get(paymentMethod);

  switch (orderStatus) {
    case ORDER_TYPES.CONFIRMING:
      if (isCard && paymentType === PAYMENT_TYPES.TWO_STAGE && balance) {
        return t('member_order_tsp_unpaid', { depositTotal: getNumber(deposit?.payment), numbers: paymentCardCode });
      }
      if (isCard) return t('success.non_ib.payment_wording', { cardLast4Digit: paymentCardCode });
      if (walletName) return t('payment_status_inquire', { paymentMethod: t(walletName) });
      return isTransfer ? t('payment_status_atm') : '';
    case ORDER_TYPES.UNPAID:
      return isTransfer ? t('payment_status_atm') : '';
    case ORDER_TYPES.DEPOSIT:
      if (!isCard) return '';
      return t('member_order_tsp_rest_unpaid', {
        depositTotal: getNumber(deposit?.payment),
        numbers: paymentCardCode,
        datetime: balance?.date,
        balance: getNumber(balance?.payment),
      });
    default:
      if (!isPaid && (!isInstantBooking || orderStatus === ORDER_TYPES.CANCELED)) return '';
      if (isCard) {
        return `${t('member.order_paid')} ${t('member.order.payment_credit_card', { card_number: paymentCardCode })}`;
      }
      if (walletName) return t('member_order_paid', { paymentMethod: t(walletName) });
      return isTransfer ? t('member_order_paid', { paymentMethod: t('member.order.payment_atm') }) : '';
  }
}
