import type { RoomsReply } from '@/data/http';
import { joinRooms } from './joinRooms';

const answer = {
  rooms: [
    {
      id: 11,
      name: 'Sea &amp;amp; Sun',
      ratePlans: [
        { id: 2, discountPrice: 900 },
        { id: 1, discountPrice: 800 },
      ],
    },
  ],
  ratePlans: [
    { id: 1, name: 'Plain', paidItemIds: [], refundPolicyId: 99 },
    { id: 2, name: 'Dinner', paidItemIds: [8, 404, 7], refundPolicyId: 5 },
  ],
  paidItems: [{ id: 7 }, { id: 8 }],
  refundPolicies: [{ id: 5, policies: [] }],
} as unknown as RoomsReply;

test('a rate plan carries its own price, its paid items in order, and its refund policy', () => {
  const [room] = joinRooms(answer);
  expect(room!.name).toBe('Sea & Sun');
  expect(room!.ratePlans).toEqual([
    {
      ...answer.ratePlans[1],
      meta: { id: 2, discountPrice: 900 },
      paidItems: [{ id: 8 }, { id: 7 }],
      refundPolicy: { id: 5, policies: [] },
    },
    { ...answer.ratePlans[0], meta: { id: 1, discountPrice: 800 }, paidItems: [], refundPolicy: undefined },
  ]);
});

test('rooms whose rate plan is not told are a failed answer', () => {
  expect(() => joinRooms({ ...answer, ratePlans: [] })).toThrow('rate plan 2');
});
