import { askAgain } from './queryClient';

const ORDER_KEYS = ['OrderList', 'OrderCount', 'OrderDetail', 'MemberUpselling'];

/**
 * For whatever makes, pays or cancels an order: the list, its counts, and every order with its offers are read anew.
 * Every order, since an add-on changes its parent too.
 */
export function markOrdersStale(): void {
  for (const key of ORDER_KEYS) askAgain([key]);
}
