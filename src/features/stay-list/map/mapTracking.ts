import { dateLibrary } from '@/core/locale';
import { dateInDays } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import type { StayListItem } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import type { SearchCriteria } from '@/data/store/search';

let isPageReported = false;

function describeDay(name: string, date: string | undefined, daysFromNow: number) {
  const day = date ? dateLibrary(date) : dateInDays(daysFromNow);
  return { [`${name}_date`]: day.format('YYYY-MM-DD'), [`${name}_week`]: `${day.year()}-${day.week()}` };
}

/** Reports the first map with stays on it, once a launch. */
export function reportMapPage({ checkinDate, checkoutDate, adult, child }: SearchCriteria, stayCount: number) {
  if (isPageReported) return;
  isPageReported = true;
  ZuRivivere.logEvent('Map_Map_page', {
    ...describeDay('checkin', checkinDate, 1),
    ...describeDay('checkout', checkoutDate, 2),
    people: (adult ?? 1) + (child?.length ?? 0),
    match_count: stayCount,
  });
}

export const getMapStayTracking = ({ id, address, instantBooking }: StayListItem, trackingObject?: TrackingObject) => ({
  bnb_id: id,
  country: address.country?.name,
  country_id: address.country?.id,
  city: address.city?.name,
  city_id: address.city?.id,
  is_instant: instantBooking,
  ...trackingObject,
});
