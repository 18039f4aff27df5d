/*
 * Reports two moments of the home screen: a pressed search, sent to `ZuRivivere` after a short
 * delay, and a view of the screen, sent to `ZuRivivere` at once and to `segmentation` after the
 * stored tracking values are read.
 */
import { envConfig } from '@/core/config';
import { dateLibrary, type LocaleCode } from '@/core/locale';
import { getDaysUntil } from '@/core/time';
import { ITEM_KEY, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import type { SearchCriteria } from '@/data/store/search';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import { getSpotId } from '../destination';

const CLICK_SEARCH = 'Index_Click_Search';
const DELAY_MS = 100;

/**
 * A place type that is not listed gives an undefined `spot_type`, even if it has a spot id.
 */
const SPOT_TYPES: Record<string, number> = { spot: 1, subway: 2 };

const toDay = (date: string) => dateLibrary(date).format('YYYY-MM-DD');

/** What analytics is told of a search that starts on the home screen. */
export function describeClickedSearch(criteria: SearchCriteria) {
  const { listType, identifier, adult, checkinDate, checkoutDate, autoCompleteItem: place } = criteria;
  const dates = { checkout_date: toDay(checkoutDate), checkin_date: toDay(checkinDate) };
  const search_term = identifier ?? '';
  // Free text is reported without place fields, even if `autoCompleteItem` still holds a place.
  if (listType === 'random') return { ...dates, search_term, people: adult };

  const spotId = place ? getSpotId(place) : undefined;
  // Spreading `false` adds no key, so a non-numeric `area_id` or a missing spot id leaves its
  // fields out altogether.
  return {
    ...dates,
    search_term,
    city: place?.city_en_us,
    country: place?.country_en_us,
    people: adult,
    date_diff: getDaysUntil(checkinDate),
    ...(typeof place?.area_id === 'number' && { area_id: place.area_id }),
    ...(spotId !== undefined && { spot_type: SPOT_TYPES[place?.type ?? ''], spot_id: spotId }),
  };
}

/** A moment later, so that the next screen comes first. It is sent even when the guest has left by then. */
export function sendClickSearchButtonTracking(criteria: SearchCriteria): void {
  // The criteria are fixed at the call, but the description, with its day count, is built when the
  // timer fires.
  setTimeout(() => ZuRivivere.logEvent(CLICK_SEARCH, describeClickedSearch(criteria)), DELAY_MS);
}

type HomeView = { locale: LocaleCode; hasHistory: boolean; trackingObject?: Record<string, unknown> };

export function trackHomeView({ locale, hasHistory, trackingObject }: HomeView): void {
  // `trackingObject` is spread last, so its own `bnb_history` would replace the one set here.
  ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_INDEX_PAGE, { bnb_history: hasHistory ? 1 : 0, ...trackingObject });
  TrackingStorage.getAll()
    .then((stored) => {
      // `Number(undefined)` is NaN, which `|| null` turns into null; a stored '12' becomes 12 and
      // '0' becomes null. Unlike undefined, null keeps its key in the JSON.
      const data = {
        locale: stored[ITEM_KEY.LOCALE] || locale || null,
        aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
        DPL: stored[ITEM_KEY.DPL] || 'false',
      };
      segmentation.trackEvent({
        ...OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_INDEX_PAGE, JSON.stringify(data)),
        location: `${envConfig.DEEP_LINK_SCHEME}://`,
        locationTitle: 'Index page',
      });
    })
    .catch(() => undefined);
}
