import type { MemberOrderDetail } from '@/data/http';
import { normalizeListItem, normalizeOrder } from './normalizeOrder';

const amount = { exchange: { currency: {} } };

test('a part that an order does not have is empty in it', () => {
  const order = { bnb: { id: 1 }, amount };
  expect(normalizeOrder(order as MemberOrderDetail)).toEqual({ ...order, room: {} });
  const chosen = { id: 1, name: 'Day trip' };
  expect(normalizeListItem({ order: { id: 'T1' }, package: chosen } as never)).toEqual({
    order: { id: 'T1' },
    bnb: {},
    room: { name: '' },
    package: chosen,
  });
});
