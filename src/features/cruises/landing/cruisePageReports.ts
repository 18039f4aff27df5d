/*
 * Turns a visit into the events of the cruise pages and sends each report to two trackers,
 * ZuRivivere and segmentation. The first gets flat fields from getFields, the second a JSON text
 * from getData, so a new detail of the visit may have to be added to both. Nothing is kept between
 * calls.
 */
import { envConfig } from '@/core/config';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { TrackingObject } from '@/data/links';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

/** How the guest came to a page of cruises, and which cruise line it shows. */
export type CruiseVisit = { trackingObject?: TrackingObject; locale?: string; brand?: string };

export const CRUISE_CATEGORY = BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.CRUISE];

/**
 * The category and the creative name come after the spread, so they win over fields of the same
 * name in the tracking object. An empty brand is sent as null, just like a missing one.
 */
const getFields = ({ trackingObject, brand }: CruiseVisit) => ({
  ...trackingObject,
  item_category: CRUISE_CATEGORY,
  creative_name: brand || null,
});

// An affiliate id that is no number becomes null in the text.
const getData = ({ trackingObject, locale }: CruiseVisit, more = {}) =>
  JSON.stringify({
    locale: locale || null,
    aff_id: trackingObject?.aff_id ? Number(trackingObject.aff_id) : null,
    ...more,
  });

type Page = { eventName: string; path: string; title: string };

/**
 * The path comes without a leading slash, as it is appended to the scheme: "cruise" becomes the
 * scheme followed by "://cruise".
 */
export function reportCruisePage({ eventName, path, title }: Page, visit: CruiseVisit): void {
  ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_PROMOTION, getFields(visit));
  segmentation.trackEvent({
    ...OSGEventBuilder.custom(eventName, getData(visit)),
    location: `${envConfig.DEEP_LINK_SCHEME}://${path}`,
    locationTitle: title,
  });
}

/** The guest asks for an offer, or joins a group. */
export function reportCruiseLead(eventName: string, visit: CruiseVisit): void {
  ZuRivivere.logEvent(eventName, getFields(visit));
  segmentation.trackEvent(OSGEventBuilder.custom(eventName, getData(visit)));
}

/**
 * One search makes three events: a search with all criteria for the first tracker, then a plain
 * search and a named event for the second, both of which carry only the port.
 */
export function reportCruiseSearch(eventName: string, criteria: CruiseCriteria, visit: CruiseVisit): void {
  // No port chosen counts as all ports. The text is made once so that all three events name the
  // same port.
  const port = String(criteria.portId || ALL_PORT);
  ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
    ...getFields(visit),
    promotion_name: null,
    item_location: String(criteria.routeId || ALL_ROUTE),
    item_location2: port,
    startDate: criteria.startDate,
    endDate: criteria.endDate,
  });
  segmentation.trackEvent(OSGEventBuilder.search({ search_string: port }));
  segmentation.trackEvent(OSGEventBuilder.custom(eventName, getData(visit, { cruise_port: port })));
}
