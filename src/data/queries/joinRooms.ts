import { htmlDecode } from '@/core/utils';
import type { BnbRoom, RoomsReply } from '@/data/http';

/** Gives each room's rate plans what the answer says once for all rooms: their terms, paid items and refund policy. */
export function joinRooms({ rooms, ratePlans, paidItems, refundPolicies }: RoomsReply): BnbRoom[] {
  const planById = new Map(ratePlans.map((plan) => [plan.id, plan]));
  const paidItemById = new Map(paidItems.map((item) => [item.id, item]));
  const refundPolicyById = new Map(refundPolicies.map((policy) => [policy.id, policy]));

  return rooms.map((room) => ({
    ...room,
    name: htmlDecode(room.name),
    ratePlans: room.ratePlans.map((meta) => {
      const plan = planById.get(meta.id);
      // Without its terms a plan can't be offered, and the guest should not see only some of the prices.
      if (!plan) throw new Error(`The rooms answer lacks the rate plan ${meta.id}`);
      return {
        ...plan,
        meta: { ...meta },
        paidItems: plan.paidItemIds.flatMap((id) => paidItemById.get(id) ?? []),
        refundPolicy: refundPolicyById.get(plan.refundPolicyId),
      };
    }),
  }));
}
