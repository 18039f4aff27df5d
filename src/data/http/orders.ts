import { envConfig } from '@/core/config';
import type { ApiResponse } from './apiError';
import { httpClient, NO_CACHE, type Query, type RequestOptions } from './httpClient';
import type {
  CreatedOrder,
  OrderPaymentDetail,
  OrderPreview,
  PaymentChannels,
  PaymentReply,
  UpsellingOfferMap,
} from './orders.types';
import { pathPart } from './pathPart';
import type {
  THSRPreCheckReply,
  THSRPriceReply,
  THSRTrainListReply,
  THSRUpsellingPreCheckReply,
  THSRUpsellingPreview,
} from './rail.types';

type Id = number | string;

const payBy =
  (path: string) =>
  (body: Query): Promise<PaymentReply> =>
    httpClient.postWithoutHandleResponse(`${envConfig.PAYMENT_API_URL}${path}`, body);

const postApplePrime = payBy('tappay/v2/pay-by-apple');
const postLinePrime = payBy('tappay/v2/pay-by-line');
const postJkoPrime = payBy('tappay/v2/pay-by-jko');
const postIpassMoneyPrime = payBy('tappay/v2/pay-by-ipass-money');
const postAfteePrime = payBy('tappay/v2/pay-by-aftee');

/** The payment call of each wallet channel. */
export const thirdPartyPost = {
  jko_pay: postJkoPrime,
  line_pay: postLinePrime,
  apple_pay: postApplePrime,
  ipass_money: postIpassMoneyPrime,
  aftee: postAfteePrime,
};

export const order = {
  fetchPaymentDetail: async ({
    orderPaymentID,
    paymentToken,
    currency,
    locale,
  }: {
    orderPaymentID: Id;
    paymentToken: string;
    currency?: string;
    locale?: string;
  }): Promise<ApiResponse<OrderPaymentDetail>> =>
    httpClient.get(
      `${envConfig.WEB_API_URL}v1/order/${pathPart(orderPaymentID)}`,
      { currency, locale },
      { headers: { Authorization: paymentToken } },
    ),

  fetchOrderPreview: (body: Query): Promise<ApiResponse<OrderPreview>> =>
    httpClient.post(`${envConfig.WEB_API_URL}v1/order/preview`, body, NO_CACHE),

  createOrder: (body: Query): Promise<ApiResponse<CreatedOrder>> =>
    httpClient.post(`${envConfig.WEB_API_URL}v1/order`, body),

  releaseOrder: async (orderId: Id, body: { token: string }): Promise<unknown> =>
    httpClient.post(`v1.1/orders/release/${pathPart(orderId)}`, body, NO_CACHE),

  createToken: (body: { orderId: Id }): Promise<{ token: string }> =>
    httpClient.post(`${envConfig.PAYMENT_API_URL}braintree/v1/create-token`, body),

  postSale: (body: Query): Promise<PaymentReply> =>
    httpClient.post(`${envConfig.PAYMENT_API_URL}braintree/v1/sale`, body),

  postPrime: payBy('v1/pay-by-prime'),
  postApplePrime,
  postLinePrime,
  postJkoPrime,
  postIpassMoneyPrime,
  postAfteePrime,

  fetchPaymentChannelList: async (query: {
    orderID: Id;
    token: string;
    depositType?: number | null;
  }): Promise<ApiResponse<PaymentChannels>> =>
    httpClient.get(`${envConfig.WEB_API_URL}v1/order/${pathPart(query.orderID)}/payments`, query, {
      headers: { Authorization: query.token },
    }),

  validateParentOrder: (body: { email: string; parentOrderId: Id; bnbId: Id }): Promise<ApiResponse> =>
    httpClient.post('v1/order/validate-parent-order', body, null, 'web-api-url'),

  createUpsellingOrder: (body: Query): Promise<ApiResponse<CreatedOrder>> =>
    httpClient.post('v1/order/upselling', body, null, 'web-api-url'),

  fetchSubOrderPreview: (body: Query): Promise<ApiResponse<OrderPreview>> =>
    httpClient.post('v1/sub-order/preview', body, NO_CACHE, 'web-api-url'),

  fetchOrderUpselling: async (
    id: Id,
    query: { locale?: string; currency?: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<{ upselling: UpsellingOfferMap }>> =>
    httpClient.get(`v1/order/${pathPart(id)}/upselling`, query, options, 'web-api-url'),
};

const postRail =
  <Reply>(path: string) =>
  (body: Query): Promise<ApiResponse<Reply>> =>
    httpClient.post(path, body, null, 'web-api-url');

/** Rail tickets, sold with a stay or added to an order. */
export const thsr = {
  postOrderTHSRPreCheck: postRail<THSRPreCheckReply>('v1/order/thsr/pre-check'),
  postOrderTHSRTrain: postRail<THSRTrainListReply>('v1/order/thsr/train'),
  postOrderTHSRPrice: postRail<THSRPriceReply>('v1/order/thsr/price'),
  postSubOrderTHSRTrain: postRail<THSRTrainListReply>('v1/sub-order/thsr/train'),
  postSubOrderTHSRPreCheck: postRail<THSRUpsellingPreCheckReply>('v1/sub-order/thsr/pre-check'),
  postSubOrderTHSRPrice: postRail<THSRPriceReply>('v1/sub-order/thsr/price'),
  postSubOrderPreviewTHSRCheck: postRail<THSRUpsellingPreview>('v1/sub-order/preview'),
  postTHSRUpsellingOrder: postRail<CreatedOrder>('v1/order/thsr-upselling'),
};
