import { dayIn, now } from '../clock.ts';
import type { Db, Order } from '../db.ts';
import { findItem } from './items.ts';

export type ShownStatus = Order['status'] | 'past';

export function timezoneOf(db: Db, order: Pick<Order, 'itemId'>): string {
  return findItem(db, order.itemId)?.timezone ?? 'Asia/Taipei';
}

/** A booked trip is past once its check-out day is over at the place. */
export function orderStatus(db: Db, order: Order): ShownStatus {
  const isOver = dayIn(timezoneOf(db, order), now(db)) > order.checkOutDate;
  return order.status === 'success' && isOver ? 'past' : order.status;
}

export function ordersOf(db: Db, memberId: number): Order[] {
  return [...db.orders.values()].filter((order) => order.memberId === memberId);
}
