/*
 * Sends the calls made on behalf of a member: favourites, profile, coupons, orders, notifications
 * and saved traveller details. Calls go through `webApi`, and where the content of the reply
 * matters, the promise is passed to `readData` or `readBody` together with a blank of the expected
 * shape. Calls typed `unknown` hand the reply on unread, so their callers learn success or failure
 * from the promise. Functions that put an id into the path are `async`, so an exception while the
 * path is built arrives as a rejection and not as a throw from the call itself.
 */
import type { asMember } from '@/data/memberToken';
import type { ApiResponse } from './apiError';
import { NO_CACHE, type Query, type RequestOptions, webApi } from './httpClient';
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

/** Answers are kept by the member's token, so it goes with the question: another member may have logged in since. */
type AsMember = ReturnType<typeof asMember>;

/**
 * The two lists name their rows differently, `info` for cities and `rows` for stays, and each
 * blank has to follow its own reply.
 */
export const favorite = {
  // An `offset` or `limit` left undefined doesn't appear in the address, while an `offset` of 0
  // does.
  fetchFavoriteList: (
    query: { locale: string; offset?: number; limit?: number },
    options: AsMember,
  ): Promise<ApiResponse<FavoriteCityPage>> =>
    readData(webApi.get('v1/member/favorites/cities', query, options), { info: [] }),

  fetchFavoriteDetailList: (query: Query, options: AsMember): Promise<ApiResponse<FavoriteStayPage>> =>
    readData(webApi.get('v1/member/favorites/bnbs', query, options), { rows: [] }),

  // The ids go out as one text but come back as a list of numbers.
  fetchFavoriteIds: (query: { bnbIds: string }, options: AsMember): Promise<ApiResponse<{ bnbIds: number[] }>> =>
    readData(webApi.get('v1/member/favorites/bnbs/ids', query, options), { bnbIds: [] }),

  postFavorite: (body: { bnbId: Id }, options: AsMember): Promise<unknown> =>
    webApi.post('v1/member/favorites/bnb/', body, options),

  // The `null` body is still serialised, so the request carries the JSON text `null`. Only
  // undefined sends no body, which is how `updateMember` asks for the record without a change.
  removeFavorite: async (id: Id, options: AsMember): Promise<unknown> =>
    webApi.delete(`v1/member/favorites/bnb/${pathPart(id)}`, null, options),
};

export const member = {
  /** Without a body it only answers the member record. */
  updateMember: (body: ProfileChange | undefined, options: AsMember): Promise<ApiResponse<Member>> =>
    readData(webApi.put('v1/member', body, options), {}),

  // `readBody` takes a blank of the whole reply, which is why `verifyPassword` spells out `data`
  // in its blank; the `readData` calls describe the payload alone.
  getDeleteMemberQualification: (memberId: Id, options: AsMember): Promise<ApiResponse> =>
    readBody(webApi.get('v1/member/delete-qualification', { memberId }, options), {}),

  verifyPassword: (
    body: { email?: string; password?: string; loginType?: string },
    options: AsMember,
  ): Promise<ApiResponse<{ deleteToken?: string }>> =>
    readBody(webApi.post('v1/member/password/verify', body, options), { data: {} }),

  // The details travel as a JSON body, not in the address, although the type is called `Query`.
  deleteMember: (body: Query, options: AsMember): Promise<unknown> => webApi.delete('v1/member', body, options),

  // `NO_CACHE` takes the place of the member options here, so the token header is the default one,
  // read when the request is sent.
  fetchCoupon: async (memberId: Id, body: Query): Promise<ApiResponse<{ coupons: MemberCoupon[] }>> =>
    readData(webApi.post(`v1/member/${pathPart(memberId)}/coupons`, body, NO_CACHE), { coupons: [] }),

  fetchOrderCount: (options: AsMember): Promise<ApiResponse<OrderCount>> =>
    readData(webApi.get('v1/member/orders/count', null, options), {}),

  fetchOrderList: (
    query: { locale: string; orderStatus: string; offset?: number; limit?: number },
    options: AsMember,
  ): Promise<ApiResponse<MemberOrderPage>> =>
    readData(webApi.get('v1/member/orders/search', query, options), { orders: [] }),

  // The stay's address is added to the blank that order replies share. Key endings such as `!`
  // belong to the notation of `Blank`, not to the names in the reply.
  fetchOrderDetail: async (
    id: Id,
    query: { locale?: string },
    options: AsMember,
  ): Promise<ApiResponse<MemberOrderDetail>> =>
    readData(webApi.get(`v1/member/orders/${pathPart(id)}`, query, options), {
      ...BLANK_ORDER,
      'bnb!': { address: {} },
    }),

  // `isReviewed` is 0 or 1, and the 0 is sent too, since the query drops only null and undefined.
  // The blank names `order` and `bnb`, which `ReviewListItem` requires, and leaves out the
  // optional `review`.
  fetchReviewList: (
    query: { locale: string; isReviewed: 0 | 1; offset?: number; limit?: number },
    options: AsMember,
  ): Promise<ApiResponse<ReviewOrderPage>> =>
    readData(webApi.get('v1/member/orders/reviews', query, options), { orders: [{ 'order!': {}, 'bnb!': {} }] }),

  // Differs from `cancelOrder` only by the last path segment, so losing `/preview` would post to
  // the cancellation itself.
  fetchCancelPreview: async (id: Id, options: AsMember): Promise<ApiResponse<CancelPreview>> =>
    readData(webApi.post(`v1/member/orders/${pathPart(id)}/cancellation/preview`, null, options), {}),

  cancelOrder: async (id: Id, body: Query, options: AsMember): Promise<unknown> =>
    webApi.post(`v1/member/orders/${pathPart(id)}/cancellation`, body, options),

  // The options may be left out; the request then carries the default member token.
  reportReview: (options?: RequestOptions): Promise<unknown> => webApi.post('v1/member/report', null, options),

  fetchNotificationList: (
    query: { locale: string },
    options: AsMember,
  ): Promise<ApiResponse<{ notifications: MemberNotification[] }>> =>
    readData(webApi.get('v1/member/notifications', query, options), { notifications: [] }),

  setNotificationAsRead: (body: { notificationIds: Id[] }, options: AsMember): Promise<unknown> =>
    webApi.put('v1/member/notifications/read', body, options),

  fetchNotificationStatus: (options: AsMember): Promise<ApiResponse<{ hasUnRead: boolean }>> =>
    readData(webApi.get('v1/member/notifications/status', null, options), {}),

  // The payload is itself a list, so the blank is a bare array.
  fetchMemberCustomerInfoList: (options: AsMember): Promise<ApiResponse<CustomerInfoRecord[]>> =>
    readData(webApi.get('v1/member/customer-info-list', null, options), []),

  // The payload and the member's headers come in one object. Taking `payload` out leaves the rest
  // as request options, and any further key in that object would be passed on to `fetch` as well.
  postMemberCustomerInfo: ({
    payload,
    ...options
  }: { payload: CustomerInfoRecord } & AsMember): Promise<ApiResponse<{ id: number }>> =>
    readData(webApi.post('v1/member/customer-info', payload, options), {}),

  putMemberCustomerInfo: async (
    id: Id,
    { payload, ...options }: { payload: CustomerInfoRecord } & AsMember,
  ): Promise<unknown> => webApi.put(`v1/member/customer-info/${pathPart(id)}`, payload, options),

  deleteMemberCustomerInfo: async (id: Id, options: AsMember): Promise<unknown> =>
    webApi.delete(`v1/member/customer-info/${pathPart(id)}`, null, options),

  // Asks for offers on the member's own path; `order.fetchOrderUpselling` reads the same shape
  // from the order path, with options optional.
  fetchMemberUpselling: async (
    id: Id,
    query: { locale?: string; currency?: string },
    options: AsMember,
  ): Promise<ApiResponse<{ upselling: UpsellingOfferMap }>> =>
    readData(webApi.get(`v1/member/orders/${pathPart(id)}/upselling`, query, options), { upselling: {} }),
};

/** A second entry to the order detail, coupons and saved travellers, with body and options apart. */
export const tsMember = {
  fetchOrderDetail: member.fetchOrderDetail,

  // `memberId` is taken out for the path and the rest becomes the body: `{ memberId: 7, currency:
  // 'TWD' }` posts `{"currency":"TWD"}`. Unlike `member.fetchCoupon`, it sends no `cache-control`
  // header.
  postMemberCoupons: async <Input extends { memberId: Id }>({
    memberId,
    ...body
  }: Input): Promise<ApiResponse<{ coupons: MemberCoupon[] }>> =>
    readData(webApi.post(`v1/member/${pathPart(memberId)}/coupons`, body), { coupons: [] }),

  fetchMemberCustomerInfoList: member.fetchMemberCustomerInfoList,

  // Here the record is the first argument and goes out whole, so nothing has to be separated from
  // the options.
  postMemberCustomerInfo: (body: CustomerInfoRecord, options?: RequestOptions): Promise<ApiResponse<{ id: number }>> =>
    readData(webApi.post('v1/member/customer-info', body, options), {}),

  putMemberCustomerInfo: async (id: Id, body: CustomerInfoRecord, options?: RequestOptions): Promise<unknown> =>
    webApi.put(`v1/member/customer-info/${pathPart(id)}`, body, options),
};
