import { envConfig } from '@/core/config';
import { getDaysUntil } from '@/core/time';
import {
  GA_STANDARD_EVENT,
  generateViewItemList,
  getPeopleCount,
  ITEM_KEY,
  TRACKING_EVENT,
  TrackingStorage,
  ZuRivivere,
} from '@/core/tracking';
import { toAlpha3Code } from '@/core/utils';
import type { StayListItem, StaySearchResult } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { BNB_LIST_LIMIT } from '@/data/rules/orderTables';
import type { AppThunk } from '@/data/store';
import { sendSojernTracking } from '@/data/store/app';
import type { SearchCriteria } from '@/data/store/search';
import { OSGEventBuilder, type SegmentationEvent, segmentation } from '@/platform/segmentation';
import { getPathnameFromDestination } from '../listPath';

export interface ReportedSearch {
  criteria: SearchCriteria;
  /** What the server told of the whole search. */
  answer?: Partial<Pick<StaySearchResult, 'totalBnbs' | 'locationInfo'>> | null;
  trackingObject?: TrackingObject;
}

/** Goes with every event of the list. */
function getCommonTracking({ criteria, answer, trackingObject }: ReportedSearch) {
  const { country, city } = answer?.locationInfo ?? {};
  const matches = answer?.totalBnbs ?? 0;
  return {
    ...trackingObject,
    page_type: 'auto_complete',
    search_term: criteria.identifier,
    country: country?.defaultName ?? '',
    city: city?.defaultName ?? '',
    people: criteria.adult + criteria.child.length,
    checkin_date: criteria.checkinDate,
    checkout_date: criteria.checkoutDate,
    match_count: matches,
    match_page: Math.ceil(matches / BNB_LIST_LIMIT),
  };
}

export const getPromotionTracking = (search: ReportedSearch) => ({
  ...getCommonTracking(search),
  date_diff: getDaysUntil(search.criteria.checkinDate),
});

export const getStayTracking = (search: ReportedSearch, stay: StayListItem) => ({
  ...getPromotionTracking(search),
  bnb_id: stay.id,
  rating: stay.overallRating,
  total_review: stay.numberOfReviews,
  is_instant: stay.instantBooking,
});

/** What a page of stays tells of its search. */
export function getPageTracking(search: ReportedSearch) {
  const { criteria, answer } = search;
  const { country, city, area } = answer?.locationInfo ?? {};
  const nameOf = (place: typeof city) => place?.defaultName || place?.name;
  const page = {
    area: nameOf(area),
    city: nameOf(city),
    country: nameOf(country),
    checkin_date: criteria.checkinDate,
    checkout_date: criteria.checkoutDate,
    people: getPeopleCount({ adultCount: criteria.adult, childCount: criteria.child.length }),
    active_tag_ids: getTags(criteria).join('_'),
  };
  return {
    page,
    event: { ...getPromotionTracking(search), ...page, area_id: area?.id, city_id: city?.id, country_id: country?.id },
  };
}

const getTags = (criteria: SearchCriteria) => Object.keys(criteria.activeTagByCode ?? {}).sort();

/** The same for the segmentation service, as JSON. */
export function writePageData(
  page: Record<string, unknown>,
  stored: Awaited<ReturnType<typeof TrackingStorage.getAll>>,
  locale: unknown,
): string {
  const orNull = (value: unknown) => value || null;
  return JSON.stringify({
    locale: orNull(locale),
    aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
    ...Object.fromEntries(Object.entries(page).map(([name, value]) => [name, orNull(value)])),
    DPL: stored[ITEM_KEY.DPL] || 'false',
  });
}

export const sendTravelSearch = ({ criteria, answer }: ReportedSearch): AppThunk<unknown> =>
  sendSojernTracking('HOTEL_SEARCH', {
    t: getPeopleCount({ adultCount: criteria.adult, childCount: criteria.child.length }),
    et: 'hs',
    hc1: answer?.locationInfo?.city?.defaultName ?? '',
    hn1: toAlpha3Code(answer?.locationInfo?.country?.defaultName),
    hd1: criteria.checkinDate,
    hd2: criteria.checkoutDate,
  });

/** Reports a search whose stays the guest sees: to analytics, the travel pixel and the segmentation service. */
export const reportListPage =
  (search: ReportedSearch & { answer: StaySearchResult; offset: number; locale: string; currency: string }): AppThunk =>
  (dispatch) => {
    const { criteria, answer, offset, locale, currency } = search;
    const { page, event } = getPageTracking(search);
    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_LIST_PAGE, event);
    dispatch(sendTravelSearch(search));

    const tags = getTags(criteria).join('_');
    const path = getPathnameFromDestination({
      locale,
      type: criteria.listType,
      country: criteria.countryCode,
      city: String(criteria.identifier ?? '').toLowerCase(),
      tags,
      keyword: criteria.keyword,
    });
    const report = (segmentationEvent: SegmentationEvent) =>
      segmentation.trackEvent({
        ...segmentationEvent,
        location: `${envConfig.DEEP_LINK_SCHEME}://${path}`,
        locationTitle: 'List page',
      });
    report(OSGEventBuilder.productImpression(answer.rows.map(({ id, name }) => ({ id: Number(id), name }))));

    TrackingStorage.getAll()
      .then((stored) => {
        const data = writePageData(page, stored, stored[ITEM_KEY.LOCALE] || locale);
        report(OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_LIST_PAGE, data));
      })
      .catch(() => undefined);

    generateViewItemList({
      bnbListData: answer.rows,
      location: answer.locationInfo,
      offset,
      currency,
      baseUrl: path,
      query: { ...criteria, locale, tags },
    })
      .then((payload) => ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM_LIST, { ...payload }))
      .catch(() => undefined);
  };
