import type { MemberOrderDetail } from '@/data/http';
import { normalizeListItem, normalizeOrder } from './normalizeOrder';

const amount = { exchange: { currency: {} } };

test('a part that an order does not have is empty in it', () => {
  const order = { bnb: { id: 1 }, amount };
  expect(normalizeOrder(order as MemberOrderDetail)).toEqual({ ...order, room: {} });
  expect(normalizeListItem({ order: { id: 'T1' } } as never)).toEqual({
    order: { id: 'T1' },
    bnb: {},
    room: { name: '' },
  });
});
