import type { MemberOrderDetail, MemberOrderListItem } from '@/data/http';

/** Without its product or its money an order can't be shown, so it counts as not received. */
export function normalizeOrder(order: MemberOrderDetail): MemberOrderDetail {
  if (!order.bnb || !order.amount?.exchange) throw new Error('The order lacks its product or its amount.');
  return { ...order, room: { ...order.room } };
}

/** A row stays in the list whichever of its parts the server leaves out. */
export function normalizeListItem({ order, bnb, room }: MemberOrderListItem): MemberOrderListItem {
  return { order: { ...order }, bnb: { ...bnb }, room: { name: '', ...room } };
}
