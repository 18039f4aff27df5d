import type { MemberOrderDetail, MemberOrderListItem } from '@/data/http';

/** The server writes null for what an order does not have; the app takes it for absent. */
function withoutNulls<Entry extends object>(record: Entry | null | undefined): Entry {
  return Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== null)) as Entry;
}

/** Without its product or its money an order can't be shown, so it counts as not received. */
export function normalizeOrder(order: MemberOrderDetail): MemberOrderDetail {
  if (!order?.bnb || !order.amount?.exchange) throw new Error('The order lacks its product or its amount.');
  const { bnb } = order;
  return {
    ...withoutNulls(order),
    bnb: { ...withoutNulls(bnb), address: withoutNulls(bnb.address) },
    room: withoutNulls(order.room),
    amount: withoutNulls(order.amount),
  };
}

export function normalizeListItem({ order, bnb, room, ...rest }: MemberOrderListItem): MemberOrderListItem {
  return { ...withoutNulls(rest), order: withoutNulls(order), bnb: withoutNulls(bnb), room: withoutNulls(room) };
}
