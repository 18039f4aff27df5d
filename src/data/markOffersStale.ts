import { askAgain } from './queryClient';

const OFFER_KEYS = [
  // These two records name the product's own coupon.
  'getBnb',
  'getCruise',
  'getBnbRooms',
  'getBnbRoomSchedule',
  'getActivityPackages',
  'getPackages',
  'packageModules',
  'getGroupTours',
  'getCruiseRooms',
  'BookableDates',
  'ActivitySchedule',
];

/** For a guest who is led back to a product that could not be booked: its page reads anew what is left. */
export function markOffersStale(): void {
  for (const key of OFFER_KEYS) askAgain([key]);
}
