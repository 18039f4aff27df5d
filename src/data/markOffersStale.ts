import { askAgain } from './queryClient';
import { OFFER_QUERIES } from './queryNames';

/**
 * Has the pages of open products read anew what is left, and at what price: after a refused booking, or when a notification
 * may tell of a lower price.
 */
export function markOffersStale(): void {
  for (const key of OFFER_QUERIES) askAgain([key]);
}
