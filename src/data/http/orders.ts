/*
 * Takes a booking from price preview through creation to payment, and covers later additions such
 * as upselling, sub-orders and rail tickets. Order and rail calls mostly go to the web API,
 * payment calls to the address in `PAYMENT_API_URL`. `payBy` and `postRail` build families of
 * calls from a path, so a change in either reaches every call made from it. The blanks at the top
 * are shared between replies that contain the same amounts.
 */
import { envConfig } from '@/core/config';
import type { ApiResponse } from './apiError';
import { httpClient, NO_CACHE, type Query, type RequestOptions, webApi } from './httpClient';
import type {
  CreatedOrder,
  OrderAmount,
  OrderFields,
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
import { type Blank, readBody, readData } from './readReply';

type Id = number | string;

/**
 * Part of both the preview and the order blank, so an edit here affects previews, sub-order
 * previews, payment details and the member's order detail.
 */
const BLANK_AMOUNT: Blank<OrderAmount> = {
  'exchange!': { 'currency!': {} },
  'final!': {},
  'extraPeople?': { 'staffing?': [{ child: [] }] },
};

const BLANK_PREVIEW: Blank<OrderPreview> = { 'amount!': BLANK_AMOUNT, refundPolicyRules: [] };

/**
 * Callers spread this and add `bnb!` themselves. `childAges` is a list of lists, hence the nested
 * brackets.
 */
export const BLANK_ORDER: Blank<OrderFields> = {
  'amount!': BLANK_AMOUNT,
  refundPolicyRules: [],
  'staffings?': { adult: [], child: [], childAges: [[]] },
};

/**
 * The path is fixed first and the body given later. No slash is inserted, so `PAYMENT_API_URL`
 * must end with one. An HTTP 500 with `{"status_code":101}` resolves, so callers must check
 * `status_code` and not rely on a rejection. A timeout only ends the waiting, the request isn't
 * aborted, so it doesn't tell how the payment went.
 */
const payBy =
  (path: string) =>
  (body: Query): Promise<PaymentReply> =>
    readBody(httpClient.postWithoutHandleResponse(`${envConfig.PAYMENT_API_URL}${path}`, body), {});

/**
 * Named constants, because `thirdPartyPost` and `order` both offer these same functions.
 */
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
  // The payment token replaces nothing among the default headers; it is added as `Authorization`.
  // An undefined `currency` or `locale` stays out of the address.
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
    readData(
      webApi.get(
        `v1/order/${pathPart(orderPaymentID)}`,
        { currency, locale },
        { headers: { Authorization: paymentToken } },
      ),
      { ...BLANK_ORDER, 'bnb!': { address: {} } },
    ),

  fetchOrderPreview: (body: Query): Promise<ApiResponse<OrderPreview>> =>
    readData(webApi.post('v1/order/preview', body, NO_CACHE), BLANK_PREVIEW),

  createOrder: (body: Query): Promise<ApiResponse<CreatedOrder>> => readData(webApi.post('v1/order', body), {}),

  // Called without a base, so it goes to the main API and not to the web API like its neighbours.
  releaseOrder: async (orderId: Id, body: { token: string }): Promise<unknown> =>
    httpClient.post(`v1.1/orders/release/${pathPart(orderId)}`, body, NO_CACHE),

  // Uses the ordinary `post`, so unlike the `payBy` calls a status outside 200 to 299 rejects here
  // and in `postSale`, and the refusal listeners hear of it.
  createToken: (body: { orderId: Id }): Promise<{ token: string }> =>
    readBody(httpClient.post(`${envConfig.PAYMENT_API_URL}braintree/v1/create-token`, body), {}),

  postSale: (body: Query): Promise<PaymentReply> =>
    readBody(httpClient.post(`${envConfig.PAYMENT_API_URL}braintree/v1/sale`, body), {}),

  postPrime: payBy('v1/pay-by-prime'),
  postApplePrime,
  postLinePrime,
  postJkoPrime,
  postIpassMoneyPrime,
  postAfteePrime,

  // `orderID` serves both the path and the query. A `depositType` of null is left out of the
  // query, while 0 is sent.
  fetchPaymentChannelList: async (query: {
    orderID: Id;
    token: string;
    depositType?: number | null;
  }): Promise<ApiResponse<PaymentChannels>> =>
    readData(
      webApi.get(`v1/order/${pathPart(query.orderID)}/payments`, query, { headers: { Authorization: query.token } }),
      { methods: [], allMethods: [] },
    ),

  // The reply isn't read into a type; a refusal shows as a rejected promise.
  validateParentOrder: (body: { email: string; parentOrderId: Id; bnbId: Id }): Promise<unknown> =>
    webApi.post('v1/order/validate-parent-order', body),

  createUpsellingOrder: (body: Query): Promise<ApiResponse<CreatedOrder>> =>
    readData(webApi.post('v1/order/upselling', body), {}),

  fetchSubOrderPreview: (body: Query): Promise<ApiResponse<OrderPreview>> =>
    readData(webApi.post('v1/sub-order/preview', body, NO_CACHE), BLANK_PREVIEW),

  fetchOrderUpselling: async (
    id: Id,
    query: { locale?: string; currency?: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<{ upselling: UpsellingOfferMap }>> =>
    readData(webApi.get(`v1/order/${pathPart(id)}/upselling`, query, options), { upselling: {} }),
};

/**
 * Each entry names its `Reply`, so the compiler checks the blank against it. The blank is created
 * once and used for every call of that entry. `postSubOrderPreviewTHSRCheck` posts to the same
 * address as `fetchSubOrderPreview` but reads another shape and sends no `cache-control` header.
 */
const postRail =
  <Reply>(path: string, blank: Blank<Reply>) =>
  (body: Query): Promise<ApiResponse<Reply>> =>
    readData<Reply>(webApi.post(path, body), blank);

/** Rail tickets, sold with a stay or added to an order. */
export const thsr = {
  postOrderTHSRPreCheck: postRail<THSRPreCheckReply>('v1/order/thsr/pre-check', { bnbStationIds: [] }),
  postOrderTHSRTrain: postRail<THSRTrainListReply>('v1/order/thsr/train', {}),
  postOrderTHSRPrice: postRail<THSRPriceReply>('v1/order/thsr/price', {}),
  postSubOrderTHSRTrain: postRail<THSRTrainListReply>('v1/sub-order/thsr/train', {}),
  postSubOrderTHSRPreCheck: postRail<THSRUpsellingPreCheckReply>('v1/sub-order/thsr/pre-check', { bnbStationIds: [] }),
  postSubOrderTHSRPrice: postRail<THSRPriceReply>('v1/sub-order/thsr/price', {}),
  postSubOrderPreviewTHSRCheck: postRail<THSRUpsellingPreview>('v1/sub-order/preview', {}),
  postTHSRUpsellingOrder: postRail<CreatedOrder>('v1/order/thsr-upselling', {}),
};
