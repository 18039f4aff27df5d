import { PAYMENT_METHOD_TAP_PAY } from '@/core/config';
import { ZuRivivere } from '@/core/tracking';
import { generateOrderBody } from '@/data/builders/orderBodies';
import { type ApiResponse, api, type CreatedOrder, getServerTime } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import type { AppThunk } from '../types';
import type { OrderAction } from './orderSlice';
import type { PaymentErrorType } from './orderTypes';
import { getFailureCode } from './payments';

const PAYMENT_MINUTES = 15;

export const clearOrderPayment = (): OrderAction => ({ type: 'CLEAR_ORDER_PAYMENT' });

/** The order is made and holds its rooms; the traveller has 15 minutes to pay. */
export const receiveCreateOrder = (orderResponse: Partial<ApiResponse<CreatedOrder>>): OrderAction => ({
  type: 'RECEIVE_CREATE_ORDER',
  orderResponse,
  paymentExpireAt: Math.floor(getServerTime() / 1000) + PAYMENT_MINUTES * 60,
});

export const failedCreatingOrder = (): OrderAction => ({ type: 'FAILED_CREATING_ORDER', isCreatingOrderFailed: true });

// How a payment went that ended outside the app.
export const passTransaction = (): OrderAction => ({ type: 'SUCCESS_TRANSACTION' });
export const cancelTransaction = (statusCode: PaymentErrorType): OrderAction => ({
  type: 'CANCELED_TRANSACTION',
  statusCode,
});
export const failTransaction = (status: PaymentErrorType): OrderAction => ({ type: 'FAILED_TRANSACTION', status });

export const createOrder =
  (orderInput: Parameters<typeof generateOrderBody>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'START_CREATING_ORDER' });
    try {
      dispatch(receiveCreateOrder(await api.order.createOrder(generateOrderBody(orderInput))));
    } catch (error) {
      ZuRivivere.logError(error ?? new Error('Error from API: createOrder is failed'));
      dispatch(failedCreatingOrder());
    }
  };

/**
 * Gives back what an unpaid order holds. That becomes free by itself a little later, so a failure costs nothing. Tickets
 * of an add-on can be added to their order again.
 */
export const releaseTempQuota = ({ orderId, token }: { orderId: string; token: string }): Promise<void> =>
  api.order.releaseOrder(orderId, { token }).then(markOrdersStale, () => undefined);

export const fetchOrderPaymentDetail =
  (order: Parameters<typeof api.order.fetchPaymentDetail>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'START_FETCHING_ORDER_PAYMENT_DETAIL' });
    try {
      const { data } = await api.order.fetchPaymentDetail(order);
      if (!data) throw new Error('Error from API: fetchOrderPaymentDetail is failed');
      dispatch({ type: 'RECEIVE_ORDER_PAYMENT_DETAIL', data });
    } catch (error) {
      ZuRivivere.logError(error ?? new Error('Error from API: fetchOrderPaymentDetail is failed'));
      dispatch({ type: 'FAILED_FETCH_ORDER_PAYMENT_DETAIL', paymentErrorType: getFailureCode(error) });
    }
  };

// A deposit may be paid in other ways than the whole, and guests change between the two faster than a slow server answers.
let latestChannelRequest: object | undefined;

export const fetchPaymentChannelList =
  (order: Parameters<typeof api.order.fetchPaymentChannelList>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    latestChannelRequest = order;
    dispatch({ type: 'START_FETCHING_PAYMENT_CHANNEL_LIST' });
    try {
      const { data } = await api.order.fetchPaymentChannelList(order);
      if (latestChannelRequest !== order) return;
      if (!data) throw new Error('Error from API: fetchPaymentChannelList is failed');
      dispatch({
        type: 'RECEIVE_PAYMENT_CHANNEL_LIST',
        // Where the server names no way to pay, the card goes through the gateway.
        orderPaymentChannelList: data.methods.length > 0 ? data.methods : [PAYMENT_METHOD_TAP_PAY],
        orderPaymentAllMethods: data.allMethods,
      });
    } catch (error) {
      ZuRivivere.logError(error ?? new Error('Error from API: fetchPaymentChannelList is failed'));
      dispatch({ type: 'FAILED_FETCHING_PAYMENT_CHANNEL_LIST', paymentErrorType: getFailureCode(error) });
    }
  };
