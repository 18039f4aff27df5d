import { dayIn, now } from '../clock.ts';
import type { Db, Order } from '../db.ts';
import { findItem } from './items.ts';

export type ShownStatus = Order['status'] | 'past';

export function timezoneOf(db: Db, order: Pick<Order, 'itemId'>): string {
  return findItem(db, order.itemId)?.timezone ?? 'Asia/Taipei';
}

/**
 * Whether the check-out day is over at the place. Nowhere on earth is it so before 10:00 of that day in Greenwich, which
 * spares most orders a look at their clocks.
 */
export function isOver(db: Db, { itemId, checkOutDate }: Order): boolean {
  const time = now(db);
  return time > Date.parse(`${checkOutDate}T10:00:00Z`) && dayIn(timezoneOf(db, { itemId }), time) > checkOutDate;
}

/** A booked trip is past once it is over. */
export function orderStatus(db: Db, order: Order): ShownStatus {
  return order.status === 'success' && isOver(db, order) ? 'past' : order.status;
}

export function ordersOf(db: Db, memberId: number): Order[] {
  return [...db.orders.values()].filter((order) => order.memberId === memberId);
}
