import { addDays, dayIn } from '../clock.ts';
import type { Order } from '../db.ts';

const DAY_MS = 86_400_000;

/** Days from today to check-in and the nights; what more an order holds is laid over it. */
type Sketch = [
  id: string,
  itemId: number,
  status: Order['status'],
  daysToCheckIn: number,
  nights: number,
  Partial<Order>?,
];

const MEI: Sketch[] = [
  ['T00000001', 1001, 'success', 10, 2],
  ['T00000002', 1010, 'unpaid', 20, 1],
  ['T00000003', 1001, 'success', 15, 2],
  ['T00000004', 9001, 'deposit', 60, 4],
  ['T00000005', 1010, 'confirming', 12, 1],
  ['T00000006', 1001, 'success', -12, 2],
  ['T00000007', 1002, 'success', -40, 1, { isReviewed: true }],
  ['T00000008', 1011, 'canceled', 25, 1],
  ['T00000009', 1011, 'success', 32, 1],
  ['T00000010', 5005, 'success', 8, 0],
  ['T00000011', 5022, 'success', 18, 0],
  ['T00000012', 1001, 'success', 15, 2],
  ['T00000013', 1700, 'confirming', 14, 1],
  ['T00000014', 1700, 'success', 45, 1],
  ['T00000015', 1005, 'success', 22, 2],
  ['T00000016', 1003, 'success', 28, 2],
  ['T00000017', 5006, 'success', 9, 0],
  ['T00000018', 1012, 'success', 35, 3],
  ['T00000019', 1001, 'canceled', 3, 2],
];

export function createOrders(now: number): Order[] {
  const today = dayIn('Asia/Taipei', now);
  const create = (memberId: number, [id, itemId, status, days, nights, more]: Sketch): Order => ({
    id,
    memberId,
    kind: 'stay',
    itemId,
    status,
    checkInDate: addDays(today, days),
    checkOutDate: addDays(today, days + nights),
    createdAt: now + (Math.min(days, 0) - 20) * DAY_MS,
    isReviewed: false,
    paymentToken: `pay-${id}`,
    ...(status === 'canceled' && { canceledAt: now - DAY_MS }),
    ...more,
  });
  const lin = Array.from(
    { length: 45 },
    (_, index): Sketch => [
      `T000001${String(index + 1).padStart(2, '0')}`,
      2001 + (index % 44),
      'success',
      -5 * index - 4,
      2,
    ],
  );
  return [...MEI.map((sketch) => create(1, sketch)), ...lin.map((sketch) => create(6, sketch))];
}
