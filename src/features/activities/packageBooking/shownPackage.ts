import type { GroupTour, GroupToursReply, RoomReply, RoomsReply } from '@/data/http';
import { getPackageData, type PackageRatePlan, type PackageRow } from '../packageRows';

export type ShownPackage = {
  /** A package, a cabin or a tour's departure. */
  room: Pick<GroupTour, 'id' | 'depositPrice' | 'flightInfo'> &
    Partial<Pick<RoomReply, 'name' | 'people' | 'extraPeople'>>;
  ratePlan: PackageRatePlan;
  refundPolicy?: PackageRow['refundPolicy'];
};

/** The package that was opened, as an answer prices it. */
export function findPackage(reply: Partial<RoomsReply> = {}, { room: { id }, ratePlan }: ShownPackage) {
  const room = reply.rooms?.find((one) => one.id === id);
  const plan = room?.ratePlans.find((one) => one.id === ratePlan.id);
  if (!room || !plan) return undefined;
  return { room, ...getPackageData(plan, reply.ratePlans, reply.paidItems, reply.refundPolicies) };
}

/** The departure that was opened. One package leaves on several days of a month, at prices of their own. */
export function findTour(
  reply: Pick<GroupToursReply, 'tours'> | undefined,
  { room: { id } }: ShownPackage,
  startDate: string | null | undefined,
) {
  const tour = reply?.tours.find((one) => one.id === id && one.date === startDate);
  return tour && { room: tour, ...getPackageData(tour.ratePlan) };
}
