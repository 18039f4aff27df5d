import { askAgain } from './queryClient';
import { OFFER_QUERIES } from './queryNames';

/** For a guest who is led back to a product that could not be booked: its page reads anew what is left. */
export function markOffersStale(): void {
  for (const key of OFFER_QUERIES) askAgain([key]);
}
