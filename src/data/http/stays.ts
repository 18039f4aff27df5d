/*
 * Requests stays, rooms, reviews, promotions and the group and cruise lists, and fills each answer
 * up to what its type promises. A function starts a GET and hands the promise with a blank to
 * readData or readBody, which adds missing lists or rejects when something needed is lacking.
 * Filling copies records and never writes to a blank, so blanks can be shared between calls.
 */
import type { ApiResponse } from './apiError';
import { httpClient, type Query, webApi } from './httpClient';
import { pathPart } from './pathPart';
import type { CruiseSearchResult, GroupSearchResult } from './products.types';
import { type Blank, readBody, readData } from './readReply';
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

/**
 * A reply without `address` is rejected, while missing lists and `propertyTags` come out empty.
 * The optional `facilities` is not named here, so it stays absent.
 */
const BLANK_STAY: Blank<BnbReply> = {
  'address!': {},
  roomIds: [],
  images: [],
  spots: [],
  stations: [],
  propertyTags: {},
};

/**
 * Serves search and map alike, because both types promise these two lists.
 */
const BLANK_STAY_LIST: Blank<StayMapResult> = { rows: [], advancedSearchOptions: [{ items: [] }] };

/**
 * A room `{ id: 5 }` becomes `{ id: 5, ratePlans: [] }`, with no `facilities` added. Inside a
 * `roomStaffings` that is present, an entry that is no list turns into an empty one, so the others
 * keep their places.
 */
export const BLANK_ROOMS: Blank<RoomsReply> = {
  rooms: [
    {
      ratePlans: [{ 'roomStaffings?': [[]] }],
      'extraPeople?': { 'thsr?': { occupancySettings: {} } },
      'facilities?': [{ roomFacilities: [] }],
    },
  ],
  ratePlans: [{ paidItemIds: [], 'roomStaffings?': [[]] }],
  paidItems: [],
  refundPolicies: [{ policies: [] }],
};

/** One stay or product and its rooms, dates, reviews, vouchers and guest fields. */
export const bnb = {
  // Being async turns an error thrown while the path is built into a rejection, so callers have
  // one way to handle failure.
  fetchBnbMeta: async (id: Id, query?: Query): Promise<ApiResponse<BnbReply>> =>
    readData(webApi.get(`v1/bnbs/${pathPart(id)}/`, query), BLANK_STAY),

  fetchBnbRoom: (query?: Query): Promise<ApiResponse<RoomsReply>> =>
    readData(webApi.get('v1/rooms', query), BLANK_ROOMS),

  fetchBnbRoomSchedule: (query: {
    roomIds: string;
    lv?: Id | null;
    couponCode?: string | null;
  }): Promise<ApiResponse<BnbRoomSchedule>> =>
    readData(webApi.get('v1/rooms/unbookable-dates', query), { unbookableDates: [] }),

  fetchBnbComment: async (
    id: Id,
    query: { limit?: number; locale?: string; offset?: number },
  ): Promise<ApiResponse<BnbComments>> =>
    readData(webApi.get(`v1/bnbs/${pathPart(id)}/reviews`, query), { reviews: [] }),

  fetchBnbRegions: (query: { locale: string }): Promise<ApiResponse<{ regions: BnbRegion[] }>> =>
    readData(webApi.get('v1/bnbs/regions', query), { regions: [{ subRegions: [{ pois: [] }] }] }),

  fetchLodgingVoucher: async (id: Id, query: { bnbId: Id }): Promise<ApiResponse<LodgingVoucher>> =>
    readData(webApi.get(`v1/lodging-voucher/${pathPart(id)}`, query), {}),

  // Read as a whole envelope, so a reply without `data` yields an empty record and an undefined
  // type, where readData would reject it.
  fetchBnbType: async (id: Id): Promise<ApiResponse<{ type?: number }>> =>
    readBody(webApi.get(`v1/bnbs/${pathPart(id)}/type`), { data: {} }),

  fetchBnbCheckCustomerFields: async (id: Id): Promise<ApiResponse<CheckCustomerFields>> =>
    readData(webApi.get(`v1/bnbs/${pathPart(id)}/check-customer-fields`), {
      guestFields: [],
      orderFields: [],
    }),
};

/** The result lists. */
export const list = {
  fetchBnbList: (query: Query): Promise<ApiResponse<StaySearchResult>> =>
    readData(webApi.get('v1/bnbs/search', query), BLANK_STAY_LIST),

  fetchMap: (query: Query): Promise<ApiResponse<StayMapResult>> =>
    readData(webApi.get('v1/bnbs/map', query), BLANK_STAY_LIST),

  // The caller's query is spread first, so its own `isActive` cannot override the true set here.
  fetchPromotionList: (query?: Query): Promise<{ success: ListPromotion[] }> =>
    readBody(httpClient.get('v2/promotions', { ...query, isActive: true }), { success: [{ content: {} }] }),

  fetchGroupList: (query: Query): Promise<ApiResponse<GroupSearchResult>> =>
    readData(webApi.get('v1/group/search', query), { groups: [] }),

  // An answer without `filters` still comes out with `{ companies: [] }` there.
  fetchCruiseList: (query: Query): Promise<ApiResponse<CruiseSearchResult>> =>
    readData(webApi.get('v1/cruise/search', query), {
      cruises: [{ availableDates: [] }],
      filters: { companies: [{ cruises: [] }] },
    }),
};

/** A second entry to the stay record. */
export const tsBnb = {
  fetchBnb: async (id: Id, query?: Query): Promise<ApiResponse<BnbReply>> =>
    readData(webApi.get(`v1/bnbs/${pathPart(id)}/`, query), BLANK_STAY),
};
