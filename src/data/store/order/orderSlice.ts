/*
 * Reduces one union of actions to the state of the current order and its payment. Creating an
 * order fills `orderPayment`; a payment then starts, is accepted, waits for a bank or a wallet, or
 * fails, and these steps set the flags and the error code that screens read. A new order, a new
 * payment and clearing raise `attempt`. The payment thunks compare that number before they
 * dispatch an answer, so the reducer itself doesn't check for lateness.
 */
import type { ApiResponse, CreatedOrder, OrderPaymentDetail, PaymentReply } from '@/data/http';
import type { RestorePrevStoreAction } from '../types';
import type { OrderPayment, OrderState, PaymentErrorType } from './orderTypes';

/**
 * Apple Pay is left out because it counts as paid once accepted. These four bring a
 * `redirect_url`, and the order stays unpaid until the wallet has answered.
 */
export type WalletStart =
  'START_PAY_BY_LINEPAY' | 'START_PAY_BY_JKOPAY' | 'START_PAY_BY_IPASS_MONEY' | 'START_PAY_BY_AFTEE';

/**
 * These carry their code as `paymentErrorType`, unlike a cancelled or failed transaction, so one
 * reducer branch serves them. A new name needs its own `case` there, or the default branch drops
 * the failure.
 */
export type PaymentFailure =
  | 'FAILED_PAY_BY_TAPPAY'
  | 'FAILED_PAY_BY_APPLEPAY'
  | 'FAILED_PAY_BY_LINEPAY'
  | 'FAILED_PAY_BY_JKOPAY'
  | 'FAILED_PAY_BY_IPASS_MONEY'
  | 'FAILED_PAY_BY_AFTEE'
  | 'FAILED_PAYING_BY_BT';

export type OrderAction =
  | { type: 'CLEAR_ORDER_PAYMENT' }
  | { type: 'START_CREATING_ORDER' }
  | { type: 'RECEIVE_CREATE_ORDER'; orderResponse: Partial<ApiResponse<CreatedOrder>>; paymentExpireAt: number }
  | { type: 'FAILED_CREATING_ORDER'; isCreatingOrderFailed: boolean }
  | { type: 'START_PAY_BY_TAPPAY' }
  | { type: 'START_PAY_WITH_3DS'; paymentResponse: PaymentReply }
  | { type: 'SUCCESS_TAPPAY'; paymentResponse: PaymentReply }
  | { type: 'START_PAY_BY_APPLEPAY' | WalletStart; channel: string; paymentResponse: PaymentReply }
  | { type: PaymentFailure; paymentErrorType: PaymentErrorType }
  | { type: 'SUCCESS_TRANSACTION' }
  | { type: 'CANCELED_TRANSACTION'; statusCode: PaymentErrorType }
  | { type: 'FAILED_TRANSACTION'; status: PaymentErrorType }
  | { type: 'START_PAYING_BY_BT'; orderPayment: Partial<OrderPayment> }
  | { type: 'RECEIVE_PAY_BY_BT'; paymentResponse: PaymentReply }
  | { type: 'START_FETCHING_ORDER_PAYMENT_DETAIL' }
  | { type: 'RECEIVE_ORDER_PAYMENT_DETAIL'; data: OrderPaymentDetail }
  | { type: 'FAILED_FETCH_ORDER_PAYMENT_DETAIL'; paymentErrorType: PaymentErrorType }
  | { type: 'START_FETCHING_PAYMENT_CHANNEL_LIST' }
  | { type: 'RECEIVE_PAYMENT_CHANNEL_LIST'; orderPaymentChannelList: string[]; orderPaymentAllMethods: string[] }
  | { type: 'FAILED_FETCHING_PAYMENT_CHANNEL_LIST'; paymentErrorType: PaymentErrorType }
  | RestorePrevStoreAction;

/**
 * Also the base for clearing and for restoring, so a field added here gets its default in both.
 */
export const initialState: OrderState = {
  orderPayment: null,
  orderPaymentChannelList: [],
  orderPaymentAllMethods: [],
  orderPaymentDetail: {},
  orderPaymentAmount: {},
  isCreatingOrder: false,
  isCreatingOrderFailed: false,
  isOrderPaid: false,
  isOrder3DS: false,
  isThirdPartyOrder: false,
  paymentErrorType: null,
  attempt: 0,
};

// How the last payment went must not be taken for how the next one goes.
const startAnew = ({ attempt }: OrderState) => ({
  isOrderPaid: false,
  isOrder3DS: false,
  isThirdPartyOrder: false,
  paymentErrorType: null,
  attempt: attempt + 1,
});

export function orderReducer(state: OrderState = initialState, action: OrderAction): OrderState {
  switch (action.type) {
    case 'CLEAR_ORDER_PAYMENT':
      // `attempt` goes on from its old value: back at 0 it could come to equal the number that a
      // pending payment remembers, and that late answer would be let in. The known methods stay
      // while the usable ones are emptied.
      return { ...initialState, orderPaymentAllMethods: state.orderPaymentAllMethods, attempt: state.attempt + 1 };
    case 'START_CREATING_ORDER':
      return { ...state, isCreatingOrder: true, isCreatingOrderFailed: false, orderPayment: null };
    case 'RECEIVE_CREATE_ORDER': {
      // A reply without `data` still ends in an `orderPayment` object, with undefined fields, and
      // not in null.
      const { orderId, finalPayment, paymentUrl, paymentToken }: Partial<CreatedOrder> =
        action.orderResponse.data ?? {};
      // `startAnew` has to follow `...state`, or the old flags would win. The deadline is in
      // seconds: with the server's clock at 1,000,000 ms it is 1,000 + 900 = 1,900. It is merged
      // into the detail, which `RECEIVE_ORDER_PAYMENT_DETAIL` later replaces as a whole.
      return {
        ...state,
        ...startAnew(state),
        isCreatingOrder: false,
        orderPaymentDetail: { ...state.orderPaymentDetail, paymentExpireAt: action.paymentExpireAt },
        orderPayment: { id: orderId, finalPayment, paymentUrl, paymentToken },
      };
    }
    case 'FAILED_CREATING_ORDER':
      return {
        ...state,
        isCreatingOrder: false,
        isCreatingOrderFailed: action.isCreatingOrderFailed,
        orderPayment: null,
      };
    // Each attempt clears the last error, so that the same error again is a change that screens see.
    case 'START_PAY_BY_TAPPAY':
    case 'START_PAYING_BY_BT':
      // Wallet payments pass here too, since they also begin with `START_PAY_BY_TAPPAY`.
      return { ...state, ...startAnew(state) };
    case 'START_PAY_WITH_3DS':
      return {
        ...state,
        orderPayment: { ...state.orderPayment, redirectUrl: action.paymentResponse.redirect_url },
        isOrder3DS: true,
      };
    // Dispatched after the accepting reply, not before the request, so the order is already paid
    // here.
    case 'START_PAY_BY_APPLEPAY':
      return {
        ...state,
        orderPayment: { ...state.orderPayment, thirdPartyService: action.channel },
        isOrderPaid: true,
      };
    case 'START_PAY_BY_LINEPAY':
    case 'START_PAY_BY_JKOPAY':
    case 'START_PAY_BY_IPASS_MONEY':
    case 'START_PAY_BY_AFTEE':
      return {
        ...state,
        orderPayment: {
          ...state.orderPayment,
          thirdPartyService: action.channel,
          redirectUrl: action.paymentResponse.redirect_url,
        },
        isThirdPartyOrder: true,
      };
    case 'SUCCESS_TAPPAY':
    case 'RECEIVE_PAY_BY_BT':
    case 'SUCCESS_TRANSACTION':
      return { ...state, isOrderPaid: true };
    case 'FAILED_PAY_BY_TAPPAY':
    case 'FAILED_PAY_BY_APPLEPAY':
    case 'FAILED_PAY_BY_LINEPAY':
    case 'FAILED_PAY_BY_JKOPAY':
    case 'FAILED_PAY_BY_IPASS_MONEY':
    case 'FAILED_PAY_BY_AFTEE':
    case 'FAILED_PAYING_BY_BT':
      // `orderPayment` stays, so that the guest can try again with the same order.
      return { ...state, paymentErrorType: action.paymentErrorType };
    case 'CANCELED_TRANSACTION':
      return { ...state, paymentErrorType: action.statusCode };
    case 'FAILED_TRANSACTION':
      return { ...state, paymentErrorType: action.status };
    case 'RECEIVE_ORDER_PAYMENT_DETAIL':
      return { ...state, orderPaymentDetail: action.data, orderPaymentAmount: action.data.amount };
    case 'RECEIVE_PAYMENT_CHANNEL_LIST': {
      const { orderPaymentChannelList, orderPaymentAllMethods } = action;
      return { ...state, orderPaymentChannelList, orderPaymentAllMethods };
    }
    case 'RESTORE_PREV_STORE':
      // Fields that the saved order lacks get their defaults. With no saved order the present
      // state stays.
      return action.prevStore?.order ? { ...initialState, ...action.prevStore.order } : state;
    default:
      return state;
  }
}
