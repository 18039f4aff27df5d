/*
 * Sends the requests for products, curated pages, tracking and countries, grouped into objects
 * that keep no state. Ids and names that go into a path pass through `pathPart`, then `webApi` or
 * `httpClient` sends the request. `readData` reads replies whose content sits under `data`,
 * `readBody` those that are the content itself; two tracking calls hand the reply back unread.
 * Both readers take a blank that names the promised lists and records, where "!" marks a record
 * that must be there and "?" a field that may stay absent.
 */
import { CDN_URL, envConfig } from '@/core/config';
import type { ApiResponse } from './apiError';
import type {
  CruiseBrandPageData,
  CruiseIndexPageData,
  IndexIcon,
  IndexSpecialData,
  JourneyPageData,
  PromotionPageConfig,
  SpecialPageData,
  THSRPromotionData,
  TrackingReply,
} from './content.types';
import { httpClient, type Query, type RequestOptions, webApi } from './httpClient';
import { pathPart } from './pathPart';
import type {
  ActivityReply,
  ActivitySchedule,
  BookableDates,
  CountryRecord,
  CruiseRegionData,
  CruiseRoomsReply,
  GroupRegion,
  GroupToursReply,
  PackageModulesResponse,
  PackagePriceQuote,
  PackagePriceRequest,
  PackageSummary,
} from './products.types';
import { type Blank, readBody, readData } from './readReply';
import { BLANK_ROOMS } from './stays';

type Id = number | string;

/**
 * A product without `type` is rejected as a failed reply, while a missing address or image list
 * becomes an empty one.
 */
const BLANK_PRODUCT: Blank<ActivityReply> = { 'type!': {}, address: {}, images: [] };

/**
 * The single entry is a pattern for the rows and not a default row. A reply without the list gives
 * [], and a package without `dates` gets an empty list.
 */
const BLANK_BOOKABLE_DATES: Blank<BookableDates> = { bookableDates: [{ dates: [] }] };

/**
 * A tab without its `mainFilter` is left out, whereas missing `selectors` or `seeMoreLinks` stay
 * absent and the tab or section is kept.
 */
const BLANK_SPECIAL_PAGE: Blank<SpecialPageData> = {
  tabs: [{ 'mainFilter!': {}, 'selectors?': [{ options: [] }] }],
  sections: [{ tags: [], cardFilter: [], cards: [], 'seeMoreLinks?': [{ tags: [] }] }],
};

export const app = {
  // `pathPart` throws at once on a bad id. Being `async` turns that into a rejected promise, so
  // callers need one way of catching failures; the other methods that build a path from an id are
  // `async` for the same reason.
  sendTracking: async (page: Id, body: Query): Promise<TrackingReply> =>
    readBody(httpClient.post(`v2/tracking/view/${pathPart(page)}`, body), {}),

  /** The travel-marketing pixel, an outside service. */
  sendSojernTracking: async (query: Query): Promise<unknown> =>
    httpClient.get(`${envConfig.PIXEL_URL}mobile/partner/${pathPart(envConfig.PIXEL_PARTNER_ID)}`, query),
};

/** Curated pages of the content service. */
export const special = {
  fetchSpecial: async ({ id }: { id: Id }): Promise<SpecialPageData> =>
    readBody(httpClient.get(`${envConfig.ZORVIK_API_URL}ctf-api/v1/specialPage/${pathPart(id)}`), BLANK_SPECIAL_PAGE),

  // Both defaults are needed so that a call without an argument and one with {} ask for the same
  // page.
  fetchIndexSpecial: async ({ contentfulId = 'orvane' }: { contentfulId?: Id } = {}): Promise<IndexSpecialData> =>
    readBody(httpClient.get(`${envConfig.ZORVIK_API_URL}ctf-api/v1/indexSpecialSections/${pathPart(contentfulId)}/`), {
      sections: [{ cards: [] }],
    }),
};

export const home = {
  fetchIndexIcons: (query: { locale: string }): Promise<ApiResponse<{ icons: IndexIcon[] }>> =>
    readData(webApi.get('v1/index/icons', query), { icons: [] }),

  // The type "promo" with the name "summer" reads /static/promo-page/summer.json. Missing
  // `subTabs` or `cards` stay absent, but those that are there get a `parentTabIds` list.
  fetchPromotionConfig: async (type: string, name: string): Promise<PromotionPageConfig> =>
    readBody(httpClient.get(`${CDN_URL}/static/${pathPart(type)}-page/${pathPart(name)}.json`), {
      'subTabs?': [{ parentTabIds: [] }],
      'cards?': [{ parentTabIds: [] }],
    }),
};

export const activity = {
  fetchData: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    readData(webApi.get(`v1/activity/${pathPart(id)}/`, query), BLANK_PRODUCT),

  // The ids travel in the query and not in the path, so `pathPart` is not used. Without a coupon
  // its key is left out altogether instead of being sent as null.
  fetchBookableDates: (
    packageIds: string,
    { couponCode }: { couponCode?: string | null } = {},
  ): Promise<ApiResponse<BookableDates>> =>
    readData(
      webApi.get('v1/packages/bookable-dates/', couponCode ? { packageIds, couponCode } : { packageIds }),
      BLANK_BOOKABLE_DATES,
    ),

  fetchActivitySchedule: async (id: Id, query?: Query): Promise<ApiResponse<ActivitySchedule>> =>
    readData(webApi.get(`v1/activity/${pathPart(id)}/schedule/`, query), { dates: [] }),
};

/** Activities whose packages are put together from modules. */
export const packageMode = {
  // Asks for the same record as `activity.fetchData`, but without the slash at the end of the
  // path.
  fetchActivity: async (activityId: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    readData(webApi.get(`v1/activity/${pathPart(activityId)}`, query), BLANK_PRODUCT),

  fetchPackages: (query: Query): Promise<ApiResponse<{ packages?: PackageSummary[] }>> =>
    readData(webApi.get('v1/packages/', query), {}),

  fetchBookableDates: (query: Query): Promise<ApiResponse<BookableDates>> =>
    readData(webApi.get('v1/packages/bookable-dates/', query), BLANK_BOOKABLE_DATES),

  // The nulls inside `moduleOptionIds` survive the reading, which matters because their places
  // match the order of `modules`.
  fetchPackageModules: async (
    activityId: Id,
    packageId: Id,
    query?: Query,
  ): Promise<ApiResponse<PackageModulesResponse>> =>
    readData(webApi.get(`v1/activity/${pathPart(activityId)}/package/${pathPart(packageId)}/modules`, query), {
      modules: [{ options: [] }],
      availableCombinations: [{ moduleOptionIds: [] }],
    }),

  // The path says `packages`, where `fetchPackageModules` says `package`. The blank is empty
  // because the quote promises no field.
  postPackagePrice: async (
    activityId: Id,
    packageId: Id,
    body: PackagePriceRequest,
  ): Promise<ApiResponse<PackagePriceQuote>> =>
    readData(webApi.post(`v1/activity/${pathPart(activityId)}/packages/${pathPart(packageId)}/price`, body), {}),
};

export const group = {
  fetchData: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    readData(webApi.get(`v1/group/${pathPart(id)}/`, query), BLANK_PRODUCT),

  // A tour without a rate plan is left out of the list. In `roomStaffings` the inner lists are
  // filled in as well, so a gap there becomes [].
  fetchGroupTours: (query: Query): Promise<ApiResponse<GroupToursReply>> =>
    readData(webApi.get('v1/tours', query), { tours: [{ 'ratePlan!': { 'roomStaffings?': [[]] } }] }),

  fetchRegions: (): Promise<ApiResponse<{ regions: GroupRegion[] }>> =>
    readData(webApi.get('v1/activity/regions'), { regions: [{ subRegions: [{ pois: [] }] }] }),
};

/** Page files of the static-file bucket. */
export const s3 = {
  getJourney: async (name: string, query?: Query): Promise<JourneyPageData> =>
    readBody(httpClient.get(`journey-page/${pathPart(name)}.json`, query, null, 's3-url'), {}),

  getTHSRPromotion: (query?: Query): Promise<THSRPromotionData> =>
    readBody(httpClient.get('package-page/thsr-index.json', query, null, 's3-url'), {
      'themedSections?': [{ cardIds: [], subTabIds: [] }],
    }),
};

export const tracking = {
  // The reply does not go through `readData`, so one without data is no failure here.
  sendFacebookPixelEvent: (body: Query, options?: RequestOptions): Promise<unknown> =>
    webApi.post('v1/event/facebook-pixel', body, options),
};

export const country = {
  getCountries: (query: { locale: string }): Promise<ApiResponse<{ countries: CountryRecord[] }>> =>
    readData(webApi.get('v1/configuration/country', query), { countries: [] }),
};

export const cruise = {
  fetchRegions: (query: {
    locale: string;
    portId?: Id | null;
    routeId?: Id | null;
    cruiseId?: Id | null;
  }): Promise<ApiResponse<CruiseRegionData>> =>
    readData(webApi.get('v1/cruise/regions', query), {
      portRegions: [{ countries: [{ ports: [] }] }],
      routeRegions: [{ routes: [] }],
    }),

  fetchCruise: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    readData(webApi.get(`v1/cruise/${pathPart(id)}`, query), BLANK_PRODUCT),

  // Shares the blank of the stays because `CruiseRoomsReply` is the same type as their
  // `RoomsReply`.
  fetchCruiseRooms: (query: Query): Promise<ApiResponse<CruiseRoomsReply>> =>
    readData(webApi.get('v1/cruise/rooms', query), BLANK_ROOMS),

  // The file has no envelope. Its content is put under `data` so that callers read it where other
  // cruise replies have theirs, but there is no `status` beside it.
  fetchCruiseIndexData: async ({ locale }: { locale: string }): Promise<{ data: CruiseIndexPageData }> => ({
    data: await readBody(httpClient.get(`${CDN_URL}/static/cruiseIndex-page/${pathPart(locale)}/cruise.json`), {}),
  }),

  fetchCruiseBrandData: async ({ locale }: { locale: string }): Promise<{ data: CruiseBrandPageData }> => ({
    data: await readBody(httpClient.get(`${CDN_URL}/static/cruiseLine-page/${pathPart(locale)}/cruise.json`), {}),
  }),
};
