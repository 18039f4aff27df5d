import type { ApiResponse } from './apiError';
import { httpClient, type Query } from './httpClient';
import { pathPart } from './pathPart';
import type { CruiseSearchResult, GroupSearchResult } from './products.types';
import type {
  BnbComments,
  BnbRegion,
  BnbReply,
  BnbRoomSchedule,
  CheckCustomerFields,
  ListPromotion,
  LodgingVoucher,
  RoomsReply,
  StayMapResult,
  StaySearchResult,
} from './stays.types';

type Id = number | string;

/** One stay or product and its rooms, dates, reviews, vouchers and guest fields. */
export const bnb = {
  fetchBnbMeta: async (id: Id, query?: Query): Promise<ApiResponse<BnbReply>> =>
    httpClient.get(`v1/bnbs/${pathPart(id)}/`, query, null, 'web-api-url'),

  fetchBnbRoom: (query?: Query): Promise<ApiResponse<RoomsReply>> =>
    httpClient.get('v1/rooms', query, null, 'web-api-url'),

  fetchBnbRoomSchedule: (query: {
    roomIds: string;
    lv?: Id | null;
    couponCode?: string | null;
  }): Promise<ApiResponse<BnbRoomSchedule>> => httpClient.get('v1/rooms/unbookable-dates', query, null, 'web-api-url'),

  fetchBnbComment: async (
    id: Id,
    query: { limit?: number; locale?: string; offset?: number },
  ): Promise<ApiResponse<BnbComments>> => httpClient.get(`v1/bnbs/${pathPart(id)}/reviews`, query, null, 'web-api-url'),

  fetchBnbRegions: (query: { locale: string }): Promise<ApiResponse<{ regions: BnbRegion[] }>> =>
    httpClient.get('v1/bnbs/regions', query, null, 'web-api-url'),

  fetchLodgingVoucher: async (id: Id, query: { bnbId: Id }): Promise<ApiResponse<LodgingVoucher>> =>
    httpClient.get(`v1/lodging-voucher/${pathPart(id)}`, query, null, 'web-api-url'),

  fetchBnbType: async (id: Id): Promise<ApiResponse<{ type: number }>> =>
    httpClient.get(`v1/bnbs/${pathPart(id)}/type`, null, null, 'web-api-url'),

  fetchBnbCheckCustomerFields: async (id: Id): Promise<ApiResponse<CheckCustomerFields>> =>
    httpClient.get(`v1/bnbs/${pathPart(id)}/check-customer-fields`, null, null, 'web-api-url'),
};

/** The result lists. */
export const list = {
  fetchBnbList: (query: Query): Promise<ApiResponse<StaySearchResult>> =>
    httpClient.get('v1/bnbs/search', query, null, 'web-api-url'),

  fetchMap: (query: Query): Promise<ApiResponse<StayMapResult>> =>
    httpClient.get('v1/bnbs/map', query, null, 'web-api-url'),

  fetchPromotionList: (query?: Query): Promise<{ success?: ListPromotion[] }> =>
    httpClient.get('v2/promotions', { ...query, isActive: true }),

  fetchGroupList: (query: Query): Promise<ApiResponse<GroupSearchResult>> =>
    httpClient.get('v1/group/search', query, null, 'web-api-url'),

  fetchCruiseList: (query: Query): Promise<ApiResponse<CruiseSearchResult>> =>
    httpClient.get('v1/cruise/search', query, null, 'web-api-url'),
};

/** A second entry to the stay record. */
export const tsBnb = {
  fetchBnb: async (id: Id, query?: Query): Promise<ApiResponse<BnbReply>> =>
    httpClient.get(`v1/bnbs/${pathPart(id)}/`, query, null, 'web-api-url'),
};
