import type { MemberOrderDetail } from '@/data/http';
import { normalizeListItem, normalizeOrder } from './normalizeOrder';

const amount = { exchange: { currency: {} }, coupon: null };

test('what an order does not have is absent in it', () => {
  const order = { thsr: null, consumers: null, infoCollection: { expiredTime: null }, amount };
  const record = { ...order, bnb: { id: 1, phone: null, address: null }, room: null };
  expect(normalizeOrder(record as unknown as MemberOrderDetail)).toEqual({
    // Here null says that nothing is collected.
    infoCollection: { expiredTime: null },
    amount: { exchange: { currency: {} } },
    bnb: { id: 1, address: {} },
    room: {},
  });
  expect(normalizeListItem({ order: { id: 'T1', upselling: null }, bnb: null } as never)).toEqual({
    order: { id: 'T1' },
    bnb: {},
    room: {},
  });
});

test.each([[{ bnb: {} }], [{ amount }], [null]])('%j is no order', (record) => {
  expect(() => normalizeOrder(record as unknown as MemberOrderDetail)).toThrow();
});
