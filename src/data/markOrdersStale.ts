import { askAgain, isLost } from './queryClient';
import { ORDER_QUERIES } from './queryNames';

/**
 * For whatever makes, pays or cancels an order: the lists, their counts, and every order with its offers are read anew.
 * Every order, since an add-on changes its parent too.
 */
export function markOrdersStale(): void {
  for (const key of ORDER_QUERIES) askAgain([key]);
}

/** For a refused request about an order: it may be cancelled already, and its page is to say so. */
export function rereadRefusedOrder(error: Error): never {
  if (!isLost(error)) markOrdersStale();
  throw error;
}
