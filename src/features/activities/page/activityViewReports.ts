import { envConfig } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { getFormatDate } from '@/core/time';
import { getPeopleCount, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import type { ActivityRecord } from '@/data/http';
import type { SearchCriteria } from '@/data/store/search';
import { OSGEventBuilder, type SegmentationEvent, segmentation } from '@/platform/segmentation';

type Product = Pick<
  ActivityRecord,
  'id' | 'name' | 'type' | 'hostId' | 'activityDays' | 'isSubProduct' | 'instantBooking' | 'address' | 'regions'
>;

interface ActivityView {
  data: Product;
  criteria: Partial<Pick<SearchCriteria, 'activityStartDate' | 'adult' | 'child'>>;
  /** The day that the page was opened with. */
  urlActivityStartDate?: string | null;
  /** Its packages are put together from modules; such pages tell less of places. */
  isPackageMode?: boolean;
}

// Tours have words of their own, cruises are told as activities.
const isTour = ({ type }: Product) => type.id === BNB_TYPE.GROUP;

const getEventName = (data: Product) =>
  isTour(data) ? TRACKING_EVENT.PAGE_VIEW_GIT_VIEW_PAGE : TRACKING_EVENT.PAGE_VIEW_ACTIVITY_VIEW_PAGE;

const getPlaceName = (place?: { name: string; secName?: string }) => place?.secName || place?.name;

function getViewFacts({ data, criteria, urlActivityStartDate, isPackageMode }: ActivityView) {
  const startDate = criteria.activityStartDate || urlActivityStartDate;
  const { regions = [] } = data;
  return {
    startDay: startDate ? getFormatDate(startDate, 'YYYY-MM-DD') : null,
    startWeek: startDate ? getFormatDate(startDate, 'YYYY-ww') : null,
    people: getPeopleCount({ adultCount: criteria.adult || 1, childCount: criteria.child?.length }),
    regionNames: isPackageMode ? undefined : regions.map(({ name }) => name).join(),
    placeNames: isPackageMode ? undefined : regions.flatMap(({ pois = [] }) => pois.map(({ name }) => name)).join(),
  };
}

function atPage(event: SegmentationEvent, data: Product): SegmentationEvent {
  const section = isTour(data) ? 'group' : 'activity';
  return {
    ...event,
    location: `${envConfig.DEEP_LINK_SCHEME}://${section}/${data.id}`,
    locationTitle: isTour(data) ? 'GIT view page' : 'Activity view page',
  };
}

/** Tells analytics that a product's page was opened. */
export function sendActivityZuRivivere(view: ActivityView): void {
  const { data } = view;
  const { startDay, startWeek, people, regionNames, placeNames } = getViewFacts(view);
  const { country } = data.address;
  const fields = isTour(data)
    ? {
        host_id: data.hostId,
        bnb_id: data.id,
        checkin_date: startDay,
        checkout_week: startWeek,
        people,
        activity_days: data.activityDays,
        git_poi: placeNames,
        git_region: regionNames,
        is_subproduct: data.isSubProduct,
      }
    : {
        host_id: data.hostId,
        bnb_id: data.id,
        bnb_type: data.type.nameEn,
        checkin_date: startDay,
        checkin_week: startWeek,
        people,
        activity_days: data.activityDays,
        country: getPlaceName(country),
        country_id: country?.id,
        is_instant: data.instantBooking ? 1 : 0,
        is_sub_product: data.isSubProduct,
      };
  ZuRivivere.logEvent(getEventName(data), fields);
}

/** Tells the segmentation service which product was seen. */
export function sendActivityStandardEvent({ data, isPackageMode }: Pick<ActivityView, 'data' | 'isPackageMode'>): void {
  const item = isPackageMode
    ? { id: String(data.id ?? ''), name: data.name ?? '' }
    : { id: Number(data.id) || null, name: data.name || null };
  segmentation.trackEvent(atPage(OSGEventBuilder.productImpression([item]), data));
}

/** Tells the segmentation service more of it, once the stored values of the visit are read. */
export function sendActivityCustomEvent(view: ActivityView): void {
  const currentLocale = OvLocale.getLocale();
  TrackingStorage.getAll()
    .then((stored) => {
      const content = JSON.stringify(getCustomContent(view, stored, currentLocale));
      segmentation.trackEvent(atPage(OSGEventBuilder.custom(getEventName(view.data), content), view.data));
    })
    // A report that can't be made is not the guest's business.
    .catch(() => undefined);
}

function getCustomContent(view: ActivityView, stored: Record<string, unknown>, currentLocale: string) {
  const { data } = view;
  const { startDay, people, regionNames, placeNames } = getViewFacts(view);
  const visit = { locale: stored.locale || currentLocale || null, aff_id: Number(stored.aff_id) || null };
  const DPL = stored.DPL || 'false';
  if (isTour(data)) {
    return { ...visit, bnb_id: data.id || null, git_poi: placeNames, git_region: regionNames, DPL };
  }
  return {
    ...visit,
    city: (!view.isPackageMode && getPlaceName(data.address.city)) || null,
    country: getPlaceName(data.address.country) || null,
    bnb_id: data.id || null,
    bnb_type: data.type.nameEn || null,
    checkin_date: startDay,
    checkout_date: startDay,
    people: people || null,
    DPL,
  };
}
