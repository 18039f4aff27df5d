import type { MemberOrderDetail, MemberOrderListItem } from '@/data/http';

/** An order without a room is shown all the same. */
export function normalizeOrder(order: MemberOrderDetail): MemberOrderDetail {
  return { ...order, room: { ...order.room } };
}

/** A row stays in the list whichever of its parts the server leaves out. */
export function normalizeListItem({ order, bnb, room, ...rest }: MemberOrderListItem): MemberOrderListItem {
  return { ...rest, order: { ...order }, bnb: { ...bnb }, room: { name: '', ...room } };
}
