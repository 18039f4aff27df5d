/*
 * Reports one search click as two events: the label goes out at once, the description of the
 * search only after the tracking storage has been read. The second event joins the criteria with
 * stored values, and a failed read drops it silently.
 */
import { OvLocale } from '@/core/locale';
import { getPeopleCount, ITEM_KEY, TRACKING_EVENT, TrackingStorage } from '@/core/tracking';
import type { SearchCriteria } from '@/data/store/search';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

/** Tells the segmentation service what is searched for. Never fails and is not waited for. */
export function trackSearchClick(label: string | null | undefined, criteria: SearchCriteria): void {
  segmentation.trackEvent(OSGEventBuilder.search(label || null));
  TrackingStorage.getAll()
    .then((stored) => {
      // The replacer turns each falsy value into null, so undefined fields stay in the JSON as
      // null instead of vanishing. An empty string or a count of 0 becomes null as well.
      const data = JSON.stringify(describeSearch(criteria, stored), (_, value) => value || null);
      segmentation.trackEvent(OSGEventBuilder.custom(TRACKING_EVENT.CLICK_SEARCH_BUTTON, data));
    })
    .catch(() => undefined);
}

function describeSearch(
  { autoCompleteItem: place, checkinDate, checkoutDate, adult, child }: SearchCriteria,
  stored: Record<string, unknown>,
) {
  const locale = OvLocale.getLocale();
  // The English text wins; otherwise the field for the current locale is read. With 'zh-TW',
  // 'city' tries city_en_us and then city_zh_TW.
  const inEnglishOrHere = (field: string) =>
    place?.[`${field}_en_us`] || place?.[`${field}_${locale.replace('-', '_')}`];
  // A missing affiliate id becomes NaN here, which the replacer turns into null.
  return {
    locale: stored[ITEM_KEY.LOCALE] || locale,
    aff_id: Number(stored[ITEM_KEY.AFF_ID]),
    area: inEnglishOrHere('area'),
    city: inEnglishOrHere('city'),
    country: inEnglishOrHere('country'),
    bnb_id: place?.type === 'bnb' ? Number(place.identifier) : null,
    bnb_type: inEnglishOrHere('bnb_type_name'),
    checkin_date: checkinDate,
    checkout_date: checkoutDate,
    people: getPeopleCount({ adultCount: adult, childCount: child.length }),
  };
}
