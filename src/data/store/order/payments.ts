/*
 * Runs the payments of an order by card, by wallet and through Braintree, and turns their outcomes
 * into order actions. Each thunk first dispatches a start action, which raises `attempt`, and then
 * wraps `dispatch` so that an answer counts only while that number still stands. Refusing replies
 * and thrown errors meet in the same failure helpers, which reduce them to one code for the
 * screens. The thunks catch request errors themselves, so callers learn the outcome from the state
 * and not from a rejected promise.
 */
import { thirdPartyPayment } from '@/core/config';
import { ZuRivivere } from '@/core/tracking';
import { api, thirdPartyPost } from '@/data/http';
import { BraintreeBridge, TappayLib } from '@/data/payment';
import type { AppDispatch, AppThunk, RootState } from '../types';
import type { OrderAction, PaymentFailure, WalletStart } from './orderSlice';
import type { OrderPayment, PaymentErrorType } from './orderTypes';

/**
 * Compared with `status_code` in the reply. A refusal can arrive as an ordinary reply, so the
 * thunks have to check for it and can't rely on `catch`.
 */
const ACCEPTED = 200;
const REFUSED_WITHOUT_CODE = 103;
const UNKNOWN_FAILURE = 500;

/**
 * `paymentToken` is declared here and not picked from `OrderPayment`, because it may be null for
 * these payments.
 */
interface CardPayment extends Pick<OrderPayment, 'id' | 'finalPayment'> {
  paymentToken: string | null;
  prime: string;
  depositType?: number | null;
  orderPaymentsType?: number | null;
  cardHolder?: {
    nameEn: string;
    email: string | null;
    phone: { country: string; number: string } | null;
  } | null;
  cardInfo?: { countryCode?: string } | null;
  cardHolderPhoneNumber?: unknown;
}

type WalletPayment = Pick<CardPayment, 'id' | 'finalPayment' | 'paymentToken' | 'prime' | 'depositType'>;

/**
 * The whole object is spread into the tokenizing call. The bank check and the sale take their
 * amount from the order's `finalPayment`, not from `amount` here.
 */
export interface BraintreePaymentCard {
  number: string;
  /** "MM/YY" */
  expirationDate: string;
  expirationMonth: string;
  expirationYear: string;
  cvv: string;
  amount: string;
}

export type Wallet = keyof typeof thirdPartyPost;

/**
 * As a `Record` over `Wallet` it must be complete: a wallet added to `thirdPartyPost` doesn't
 * compile until it has its two actions here.
 */
const WALLET_ACTIONS: Record<Wallet, { start: 'START_PAY_BY_APPLEPAY' | WalletStart; failure: PaymentFailure }> = {
  apple_pay: { start: 'START_PAY_BY_APPLEPAY', failure: 'FAILED_PAY_BY_APPLEPAY' },
  line_pay: { start: 'START_PAY_BY_LINEPAY', failure: 'FAILED_PAY_BY_LINEPAY' },
  jko_pay: { start: 'START_PAY_BY_JKOPAY', failure: 'FAILED_PAY_BY_JKOPAY' },
  ipass_money: { start: 'START_PAY_BY_IPASS_MONEY', failure: 'FAILED_PAY_BY_IPASS_MONEY' },
  aftee: { start: 'START_PAY_BY_AFTEE', failure: 'FAILED_PAY_BY_AFTEE' },
};

/** The code under which screens explain a failed payment, from a refusing reply or from an error. */
export function getFailureCode(failure: unknown, otherwise: PaymentErrorType = UNKNOWN_FAILURE): PaymentErrorType {
  // `in` throws on anything but an object, so texts, null and undefined have to leave first.
  if (typeof failure !== 'object' || failure === null) return UNKNOWN_FAILURE;
  // The reply's own code wins: `{ status_code: 42, error: 'x' }` gives 42, `{ error: 'x' }` gives
  // 103, and a plain `Error` gives `otherwise`, which is 500 by default.
  if ('status_code' in failure) return failure.status_code as PaymentErrorType;
  return 'error' in failure ? REFUSED_WITHOUT_CODE : otherwise;
}

export const failedPaymentAction = (failure: unknown, type: PaymentFailure = 'FAILED_PAY_BY_TAPPAY'): OrderAction => ({
  type,
  paymentErrorType: getFailureCode(failure),
});

/** Braintree's own errors carry a `code`, and a refused request the reply that says why. */
export function failedPayingByBT(failure: unknown): OrderAction {
  // Something may be thrown that is null or undefined, and destructuring that would throw again
  // inside the `catch`.
  const { code, response } = (failure ?? {}) as {
    code?: PaymentErrorType;
    response?: { status_code?: PaymentErrorType };
  };
  // A `status_code` or `error` on the failure itself comes first, then the response's code, then
  // Braintree's. The last `|| undefined` turns an empty or zero code into undefined, since only
  // that brings in the default: `{ code: '' }` ends as 500.
  return {
    type: 'FAILED_PAYING_BY_BT',
    paymentErrorType: getFailureCode(failure, response?.status_code || code || undefined),
  };
}

/**
 * Dispatches what comes of the payment that just started, unless the guest has left it or started another meanwhile.
 */
function answerThisPayment(dispatch: AppDispatch, getState: () => RootState): (action: OrderAction) => void {
  // Call this after the start action, which raises the number. If a payment starts at 3, the
  // number becomes 4 and 4 is remembered; when the guest clears the payment it becomes 5, and the
  // answer is dropped.
  const { attempt } = getState().order;
  return (action) => {
    if (getState().order.attempt === attempt) dispatch(action);
  };
}

/** Pays by card through the gateway (TapPay), which gave the prime in exchange for the card's data. */
export const payByTapPay =
  (payment: CardPayment): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'START_PAY_BY_TAPPAY' });
    const answer = answerThisPayment(dispatch, getState);
    try {
      const reply = await api.order.postPrime({
        amount: payment.finalPayment,
        order_no: payment.id,
        prime: payment.prime,
        pay_token: payment.paymentToken,
        depositType: payment.depositType,
        cardHolderPhoneNumber: payment.cardHolderPhoneNumber,
        orderPaymentsType: payment.orderPaymentsType,
        cardHolder: payment.cardHolder,
        cardInfo: payment.cardInfo,
      });
      // An accepted reply isn't yet a paid order: if the bank wants to verify the card, the guest
      // has to go to its page first.
      if (reply.status_code !== ACCEPTED) answer(failedPaymentAction(reply));
      else if (reply.redirect_three_domain_secure) answer({ type: 'START_PAY_WITH_3DS', paymentResponse: reply });
      else answer({ type: 'SUCCESS_TAPPAY', paymentResponse: reply });
    } catch (error) {
      // Logged even when the answer is dropped because the guest has moved on.
      ZuRivivere.logError(error ?? new Error('Error from API: postPrime is failed'));
      answer(failedPaymentAction(error));
    }
  };

/** Pays by wallet. Apple Pay is paid at once; the others go on in the wallet itself. */
export const payByThirdParty =
  (payment: WalletPayment, memberId: number | undefined, channel: Wallet): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { start, failure } = WALLET_ACTIONS[channel];
    // The shared start clears the last outcome and raises `attempt`. The wallet's own start action
    // follows only when the server has accepted.
    dispatch({ type: 'START_PAY_BY_TAPPAY' });
    const answer = answerThisPayment(dispatch, getState);
    // Declared outside the `try` because Apple Pay needs it afterwards; a thrown error leaves it
    // false.
    let isAccepted = false;
    try {
      const reply = await thirdPartyPost[channel]({
        amount: payment.finalPayment,
        order_no: payment.id,
        prime: payment.prime,
        pay_token: payment.paymentToken,
        depositType: payment.depositType,
        member_id: memberId,
      });
      isAccepted = reply.status_code === ACCEPTED;
      answer(isAccepted ? { type: start, channel, paymentResponse: reply } : failedPaymentAction(reply, failure));
    } catch (error) {
      ZuRivivere.logError(error ?? new Error(`Error from API: thirdPartyPost ${channel} is failed`));
      answer(failedPaymentAction(error, failure));
    }
    // Stands after the `catch` and bypasses `answer`, so Apple Pay gets its result on success, on
    // failure and when the attempt is no longer the current one.
    if (channel === thirdPartyPayment.APPLE_PAY) TappayLib.showApplePayResult(isAccepted);
  };

/**
 * Pays by card through Braintree, the processor of foreign cards. It takes several requests, and ends without a word
 * between them once `isWanted` says that the guest has left.
 */
export const payByBT =
  (card: BraintreePaymentCard, payment: OrderPayment, isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'START_PAYING_BY_BT', orderPayment: payment });
    const answer = answerThisPayment(dispatch, getState);
    try {
      // Each step needs the one before: the client token opens tokenizing, that gives a nonce, and
      // the bank check exchanges it for the verified nonce that the sale uses.
      const { token: clientToken } = await api.order.createToken({ orderId: payment.id });
      const { nonce } = await BraintreeBridge.tokenizeCard({ clientToken, ...card });
      // Keeps the bank's check from opening for a guest who left while the card was tokenized.
      if (!isWanted()) return;
      const verified = await BraintreeBridge.run3DSecureCheck({
        clientToken,
        nonce,
        amount: String(payment.finalPayment),
      });
      // The last point at which leaving prevents the charge. Once the sale is sent, only the
      // `attempt` check decides whether its answer is shown.
      if (!isWanted()) return;
      const reply = await api.order.postSale({
        nonce: verified.nonce,
        order_no: payment.id,
        amount: payment.finalPayment,
        pay_token: payment.paymentToken,
        cardInfo: null,
      });
      answer(
        reply.status_code === ACCEPTED
          ? { type: 'RECEIVE_PAY_BY_BT', paymentResponse: reply }
          : failedPayingByBT(reply),
      );
    } catch (error) {
      ZuRivivere.logError(error ?? new Error('payByBT Error'));
      answer(failedPayingByBT(error));
    }
  };
