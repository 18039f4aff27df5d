import type { ApiResponse } from './apiError';
import { httpClient, NO_CACHE, type Query, type RequestOptions } from './httpClient';
import type {
  FavoriteCityPage,
  FavoriteStayPage,
  Member,
  MemberCoupon,
  MemberNotification,
  MemberOrderPage,
  OrderCount,
  ProfileChange,
  ReviewOrderPage,
} from './members.types';
import { BLANK_ORDER } from './orders';
import type { CancelPreview, CustomerInfoRecord, MemberOrderDetail, UpsellingOfferMap } from './orders.types';
import { pathPart } from './pathPart';
import { readBody, readData } from './readReply';

type Id = number | string;

export const favorite = {
  fetchFavoriteList: (
    query: { locale: string; offset?: number; limit?: number },
    options?: RequestOptions,
  ): Promise<ApiResponse<FavoriteCityPage>> =>
    readData(httpClient.get('v1/member/favorites/cities', query, options, 'web-api-url'), { info: [] }),

  fetchFavoriteDetailList: (query: Query, options?: RequestOptions): Promise<ApiResponse<FavoriteStayPage>> =>
    readData(httpClient.get('v1/member/favorites/bnbs', query, options, 'web-api-url'), { rows: [] }),

  fetchFavoriteIds: (query: { bnbIds: string }, options?: RequestOptions): Promise<ApiResponse<{ bnbIds: number[] }>> =>
    readData(httpClient.get('v1/member/favorites/bnbs/ids', query, options, 'web-api-url'), { bnbIds: [] }),

  postFavorite: (body: { bnbId: Id }, options?: RequestOptions): Promise<unknown> =>
    httpClient.post('v1/member/favorites/bnb/', body, options, 'web-api-url'),

  removeFavorite: async (id: Id, options?: RequestOptions): Promise<unknown> =>
    httpClient.delete(`v1/member/favorites/bnb/${pathPart(id)}`, null, options, 'web-api-url'),
};

export const member = {
  /** Without a body it only answers the member record. */
  updateMember: (body?: ProfileChange, options?: RequestOptions): Promise<ApiResponse<Member>> =>
    readData(httpClient.put('v1/member', body, options, 'web-api-url'), {}),

  getDeleteMemberQualification: (memberId: Id, options?: RequestOptions): Promise<ApiResponse> =>
    readBody(httpClient.get('v1/member/delete-qualification', { memberId }, options, 'web-api-url'), {}),

  verifyPassword: (
    body: { email?: string; password?: string; loginType?: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<{ deleteToken?: string }>> =>
    readBody(httpClient.post('v1/member/password/verify', body, options, 'web-api-url'), { data: {} }),

  deleteMember: (body: Query, options?: RequestOptions): Promise<unknown> =>
    httpClient.delete('v1/member', body, options, 'web-api-url'),

  fetchCoupon: async (memberId: Id, body: Query): Promise<ApiResponse<{ coupons: MemberCoupon[] }>> =>
    readData(httpClient.post(`v1/member/${pathPart(memberId)}/coupons`, body, NO_CACHE, 'web-api-url'), {
      coupons: [],
    }),

  fetchOrderCount: (options?: RequestOptions): Promise<ApiResponse<OrderCount>> =>
    readData(httpClient.get('v1/member/orders/count', null, options, 'web-api-url'), {}),

  fetchOrderList: (
    query: { locale: string; orderStatus: string; offset?: number; limit?: number },
    options?: RequestOptions,
  ): Promise<ApiResponse<MemberOrderPage>> =>
    readData(httpClient.get('v1/member/orders/search', query, options, 'web-api-url'), { orders: [] }),

  fetchOrderDetail: async (
    id: Id,
    query?: { locale?: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<MemberOrderDetail>> =>
    readData(httpClient.get(`v1/member/orders/${pathPart(id)}`, query, options, 'web-api-url'), {
      ...BLANK_ORDER,
      'bnb!': { address: {} },
    }),

  fetchReviewList: (
    query: { locale: string; isReviewed: 0 | 1; offset?: number; limit?: number },
    options?: RequestOptions,
  ): Promise<ApiResponse<ReviewOrderPage>> =>
    readData(httpClient.get('v1/member/orders/reviews', query, options, 'web-api-url'), {
      orders: [{ 'order!': {}, 'bnb!': {} }],
    }),

  fetchCancelPreview: async (id: Id, options?: RequestOptions): Promise<ApiResponse<CancelPreview>> =>
    readData(
      httpClient.post(`v1/member/orders/${pathPart(id)}/cancellation/preview`, null, options, 'web-api-url'),
      {},
    ),

  cancelOrder: async (id: Id, body: Query, options?: RequestOptions): Promise<unknown> =>
    httpClient.post(`v1/member/orders/${pathPart(id)}/cancellation`, body, options, 'web-api-url'),

  reportReview: (options?: RequestOptions): Promise<unknown> =>
    httpClient.post('v1/member/report', null, options, 'web-api-url'),

  fetchNotificationList: (
    query: { locale: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<{ notifications: MemberNotification[] }>> =>
    readData(httpClient.get('v1/member/notifications', query, options, 'web-api-url'), { notifications: [] }),

  setNotificationAsRead: (body: { notificationIds: Id[] }, options?: RequestOptions): Promise<unknown> =>
    httpClient.put('v1/member/notifications/read', body, options, 'web-api-url'),

  fetchNotificationStatus: (options?: RequestOptions): Promise<ApiResponse<{ hasUnRead: boolean }>> =>
    readData(httpClient.get('v1/member/notifications/status', null, options, 'web-api-url'), {}),

  fetchMemberCustomerInfoList: (options?: RequestOptions): Promise<ApiResponse<CustomerInfoRecord[]>> =>
    readData(httpClient.get('v1/member/customer-info-list', null, options, 'web-api-url'), []),

  postMemberCustomerInfo: ({
    payload,
    ...options
  }: { payload: CustomerInfoRecord } & RequestOptions): Promise<ApiResponse<{ id: number }>> =>
    readData(httpClient.post('v1/member/customer-info', payload, options, 'web-api-url'), {}),

  putMemberCustomerInfo: async (
    id: Id,
    { payload, ...options }: { payload: CustomerInfoRecord } & RequestOptions,
  ): Promise<unknown> => httpClient.put(`v1/member/customer-info/${pathPart(id)}`, payload, options, 'web-api-url'),

  deleteMemberCustomerInfo: async (id: Id, options?: RequestOptions): Promise<unknown> =>
    httpClient.delete(`v1/member/customer-info/${pathPart(id)}`, null, options, 'web-api-url'),

  fetchMemberUpselling: async (
    id: Id,
    query: { locale?: string; currency?: string },
    options?: RequestOptions,
  ): Promise<ApiResponse<{ upselling: UpsellingOfferMap }>> =>
    readData(httpClient.get(`v1/member/orders/${pathPart(id)}/upselling`, query, options, 'web-api-url'), {
      upselling: {},
    }),
};

/** A second entry to the order detail, coupons and saved travellers, with body and options apart. */
export const tsMember = {
  fetchOrderDetail: member.fetchOrderDetail,

  postMemberCoupons: async <Input extends { memberId: Id }>({
    memberId,
    ...body
  }: Input): Promise<ApiResponse<{ coupons: MemberCoupon[] }>> =>
    readData(httpClient.post(`v1/member/${pathPart(memberId)}/coupons`, body, null, 'web-api-url'), { coupons: [] }),

  fetchMemberCustomerInfoList: member.fetchMemberCustomerInfoList,

  postMemberCustomerInfo: (body: CustomerInfoRecord, options?: RequestOptions): Promise<ApiResponse<{ id: number }>> =>
    readData(httpClient.post('v1/member/customer-info', body, options, 'web-api-url'), {}),

  putMemberCustomerInfo: async (id: Id, body: CustomerInfoRecord, options?: RequestOptions): Promise<unknown> =>
    httpClient.put(`v1/member/customer-info/${pathPart(id)}`, body, options, 'web-api-url'),
};
