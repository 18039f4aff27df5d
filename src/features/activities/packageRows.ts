import type { BnbPaidItem, RatePlanMeta, RoomRefundPolicy, RoomReply, RoomsReply, SharedRatePlan } from '@/data/http';
import { INVENTORY_STATUS } from '@/data/rules/packageTickets';

/** What a package says of a rate plan, with what the plan says of itself. */
export type PackageRatePlan = RatePlanMeta & Partial<SharedRatePlan>;

/** One thing to book: a package in one of its rate plans. */
export interface PackageRow {
  room: RoomReply;
  ratePlan: PackageRatePlan;
  paidItems: BnbPaidItem[];
  refundPolicy?: RoomRefundPolicy;
}

/** Joins a package's rate plan with what the answer says once for all packages. */
export function getPackageData(
  roomRatePlan: RatePlanMeta,
  ratePlans: readonly SharedRatePlan[] = [],
  paidItems: readonly BnbPaidItem[] = [],
  refundPolicies: readonly RoomRefundPolicy[] = [],
): Omit<PackageRow, 'room'> {
  const ratePlan: PackageRatePlan = { ...roomRatePlan, ...ratePlans.find(({ id }) => id === roomRatePlan.id) };
  return {
    ratePlan,
    paidItems: paidItems.filter(({ id }) => ratePlan.paidItemIds?.includes(id)),
    refundPolicy: refundPolicies.find(({ id }) => id === ratePlan.refundPolicyId),
  };
}

/** The rows of all packages, in the order of the answer. Plans that must be booked earlier than now are left out. */
export function getPackageRows({
  rooms = [],
  ratePlans,
  paidItems,
  refundPolicies,
}: Partial<RoomsReply>): PackageRow[] {
  return rooms.flatMap((room) =>
    (room.ratePlans ?? [])
      .filter(({ inventoryStatus }) => inventoryStatus !== INVENTORY_STATUS.LESS_THAN_ADVANCE_BOOKING_DAYS)
      .map((plan) => ({ room, ...getPackageData(plan, ratePlans, paidItems, refundPolicies) })),
  );
}
