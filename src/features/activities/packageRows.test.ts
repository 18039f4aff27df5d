import type { RatePlanMeta, RoomReply, RoomsReply, SharedRatePlan } from '@/data/http';
import { getSortedAllBookableDates, getSortedBookableMonths } from './blocks/bookableDates';
import { getPackageRows } from './packageRows';

const plan = (id: number, inventoryStatus: number) => ({ id, inventoryStatus, inventory: 3 }) as RatePlanMeta;
const room = (id: number, ratePlans?: RatePlanMeta[]) => ({ id, ratePlans }) as RoomReply;

const answer: Partial<RoomsReply> = {
  rooms: [room(1, [plan(5, 0), plan(6, 7), plan(7, 1)]), room(2, [plan(8, 0)]), room(3)],
  ratePlans: [{ id: 5, name: 'With lunch', paidItemIds: [7, 3], refundPolicyId: 2 } as SharedRatePlan],
  paidItems: [3, 5, 7].map((id) => ({ id, name: `Item ${id}` })),
  refundPolicies: [{ id: 2, policies: [] }],
};

test('a package has a row for each plan that can still be booked or is sold out', () => {
  const rows = getPackageRows(answer);
  expect(rows.map(({ room: { id }, ratePlan }) => [id, ratePlan.id])).toEqual([
    [1, 5],
    [1, 7],
    [2, 8],
  ]);
  expect(rows[0]).toMatchObject({
    ratePlan: { name: 'With lunch', inventory: 3 },
    paidItems: [{ id: 3 }, { id: 7 }],
    refundPolicy: { id: 2 },
  });
  expect(rows[1]).toMatchObject({ paidItems: [], refundPolicy: undefined });
  expect(getPackageRows({})).toEqual([]);
});

test('the days and months of all packages come once and in order', () => {
  const bookableDates = [
    { packageId: 1, dates: ['2025-03-02', '2025-03-01'] },
    { packageId: 2, dates: ['2025-03-01', '2025-04-10'] },
  ];
  expect(getSortedAllBookableDates(bookableDates)).toEqual(['2025-03-01', '2025-03-02', '2025-04-10']);
  expect(getSortedBookableMonths(bookableDates)).toEqual(['2025-03', '2025-04']);
});
