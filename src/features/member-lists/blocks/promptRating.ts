import { dateLibrary } from '@/core/locale';
import { store } from '@/data/store';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { isRatingDue } from '../isRatingDue';

/** Asks the member to rate the app, unless they said yes within the last 30 days. */
export function promptRating(): void {
  if (isRatingDue(store.getState().app.lastRatingTime, dateLibrary())) navigate(ROUTE_NAME_MAP.RATING);
}
