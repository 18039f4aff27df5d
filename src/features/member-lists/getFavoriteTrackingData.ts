import type { StayListItem } from '@/data/http';

/** What the events of a heart tell about the stay; what the list was opened with comes last. */
export function getFavoriteTrackingData({ id, address, instantBooking }: StayListItem, trackingObject?: object) {
  return {
    bnb_id: id,
    country: address?.country?.name,
    country_id: address?.country?.id,
    city: address?.city?.name,
    city_id: address?.city?.id,
    is_instant: instantBooking,
    ...trackingObject,
  };
}
