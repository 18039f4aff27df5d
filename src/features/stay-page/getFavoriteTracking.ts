import { OvLocale } from '@/core/locale';
import type { Bnb, BnbComments } from '@/data/http';
import type { TrackingObject } from '@/data/links';

export interface FavoriteTrackingInput {
  bnb: Bnb;
  bnbComments: Pick<BnbComments, 'rating' | 'numberOfReviews'> | undefined;
  checkInDate: string;
  checkOutDate: string;
  peopleQuantity: number;
  trackingObject?: TrackingObject;
}

/** What the events of the heart tell about the stay. */
export const getFavoriteTracking = ({
  bnb,
  bnbComments,
  checkInDate,
  checkOutDate,
  peopleQuantity,
  trackingObject,
}: FavoriteTrackingInput) => ({
  country: bnb.address.country.secName,
  city: bnb.address.city.secName,
  bnb_id: bnb.id,
  rating: bnbComments?.rating || 0,
  total_review: bnbComments?.numberOfReviews || 0,
  is_instant: bnb.instantBooking ? 1 : 0,
  checkin_date: checkInDate,
  checkout_date: checkOutDate,
  people: peopleQuantity,
  locale: OvLocale.getLocale(),
  aff_id: trackingObject?.aff_id ?? null,
  aff_banner_id: trackingObject?.aff_banner_id ?? null,
});
