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
import { httpClient, type Query, type RequestOptions } from './httpClient';
import { pathPart } from './pathPart';
import type {
  ActivityReply,
  ActivitySchedule,
  BookableDates,
  CountryRecord,
  CruiseRegions,
  CruiseRoomsReply,
  GroupRegion,
  GroupToursReply,
  PackageModulesResponse,
  PackagePriceQuote,
  PackagePriceRequest,
  PackageSummary,
} from './products.types';

type Id = number | string;

export const app = {
  sendTracking: async (page: Id, body: Query): Promise<TrackingReply> =>
    httpClient.post(`v2/tracking/view/${pathPart(page)}`, body),

  /** The travel-marketing pixel, an outside service. */
  sendSojernTracking: async (query: Query): Promise<unknown> =>
    httpClient.get(`${envConfig.PIXEL_URL}mobile/partner/${pathPart(envConfig.PIXEL_PARTNER_ID)}`, query),
};

/** Curated pages of the content service. */
export const special = {
  fetchSpecial: async ({ id }: { id: Id }): Promise<SpecialPageData> =>
    httpClient.get(`${envConfig.ZORVIK_API_URL}ctf-api/v1/specialPage/${pathPart(id)}`),

  fetchIndexSpecial: async ({ contentfulId = 'orvane' }: { contentfulId?: Id } = {}): Promise<IndexSpecialData> =>
    httpClient.get(`${envConfig.ZORVIK_API_URL}ctf-api/v1/indexSpecialSections/${pathPart(contentfulId)}/`),
};

export const home = {
  fetchIndexIcons: (query: { locale: string }): Promise<ApiResponse<{ icons: IndexIcon[] }>> =>
    httpClient.get('v1/index/icons', query, null, 'web-api-url'),

  fetchPromotionConfig: async (type: string, name: string): Promise<PromotionPageConfig> =>
    httpClient.get(`${CDN_URL}/static/${pathPart(type)}-page/${pathPart(name)}.json`),
};

export const activity = {
  fetchData: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    httpClient.get(`v1/activity/${pathPart(id)}/`, query, null, 'web-api-url'),

  fetchBookableDates: (
    packageIds: string,
    { couponCode }: { couponCode?: string | null } = {},
  ): Promise<ApiResponse<BookableDates>> =>
    httpClient.get(
      'v1/packages/bookable-dates/',
      couponCode ? { packageIds, couponCode } : { packageIds },
      null,
      'web-api-url',
    ),

  fetchActivitySchedule: async (id: Id, query?: Query): Promise<ApiResponse<ActivitySchedule>> =>
    httpClient.get(`v1/activity/${pathPart(id)}/schedule/`, query, null, 'web-api-url'),
};

/** Activities whose packages are put together from modules. */
export const packageMode = {
  fetchActivity: async (activityId: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    httpClient.get(`v1/activity/${pathPart(activityId)}`, query, null, 'web-api-url'),

  fetchPackages: (query: Query): Promise<ApiResponse<{ packages?: PackageSummary[] }>> =>
    httpClient.get('v1/packages/', query, null, 'web-api-url'),

  fetchBookableDates: (query: Query): Promise<ApiResponse<BookableDates>> =>
    httpClient.get('v1/packages/bookable-dates/', query, null, 'web-api-url'),

  fetchPackageModules: async (
    activityId: Id,
    packageId: Id,
    query?: Query,
  ): Promise<ApiResponse<Partial<PackageModulesResponse>>> =>
    httpClient.get(
      `v1/activity/${pathPart(activityId)}/package/${pathPart(packageId)}/modules`,
      query,
      null,
      'web-api-url',
    ),

  postPackagePrice: async (
    activityId: Id,
    packageId: Id,
    body: PackagePriceRequest,
  ): Promise<ApiResponse<PackagePriceQuote>> =>
    httpClient.post(
      `v1/activity/${pathPart(activityId)}/packages/${pathPart(packageId)}/price`,
      body,
      null,
      'web-api-url',
    ),
};

export const group = {
  fetchData: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    httpClient.get(`v1/group/${pathPart(id)}/`, query, null, 'web-api-url'),

  fetchGroupTours: (query: Query): Promise<ApiResponse<GroupToursReply>> =>
    httpClient.get('v1/tours', query, null, 'web-api-url'),

  fetchRegions: (): Promise<ApiResponse<{ regions: GroupRegion[] }>> =>
    httpClient.get('v1/activity/regions', null, null, 'web-api-url'),
};

/** Page files of the static-file bucket. */
export const s3 = {
  getJourney: async (name: string, query?: Query): Promise<JourneyPageData> =>
    httpClient.get(`journey-page/${pathPart(name)}.json`, query, null, 's3-url'),

  getTHSRPromotion: (query?: Query): Promise<THSRPromotionData> =>
    httpClient.get('package-page/thsr-index.json', query, null, 's3-url'),
};

export const tracking = {
  sendFacebookPixelEvent: (body: Query, options?: RequestOptions): Promise<ApiResponse> =>
    httpClient.post('v1/event/facebook-pixel', body, options, 'web-api-url'),
};

export const country = {
  getCountries: (query: { locale: string }): Promise<ApiResponse<{ countries: CountryRecord[] }>> =>
    httpClient.get('v1/configuration/country', query, null, 'web-api-url'),
};

export const cruise = {
  fetchRegions: (query: {
    locale: string;
    portId?: Id | null;
    routeId?: Id | null;
    cruiseId?: Id | null;
  }): Promise<ApiResponse<CruiseRegions>> => httpClient.get('v1/cruise/regions', query, null, 'web-api-url'),

  fetchCruise: async (id: Id, query?: Query): Promise<ApiResponse<ActivityReply>> =>
    httpClient.get(`v1/cruise/${pathPart(id)}`, query, null, 'web-api-url'),

  fetchCruiseRooms: (query: Query): Promise<ApiResponse<CruiseRoomsReply>> =>
    httpClient.get('v1/cruise/rooms', query, null, 'web-api-url'),

  fetchCruiseIndexData: async ({ locale }: { locale: string }): Promise<{ data: CruiseIndexPageData }> => ({
    data: await httpClient.get(`${CDN_URL}/static/cruiseIndex-page/${pathPart(locale)}/cruise.json`),
  }),

  fetchCruiseBrandData: async ({ locale }: { locale: string }): Promise<{ data: CruiseBrandPageData }> => ({
    data: await httpClient.get(`${CDN_URL}/static/cruiseLine-page/${pathPart(locale)}/cruise.json`),
  }),
};
