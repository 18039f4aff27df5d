import type { GroupTour, GroupToursReply } from '@/data/http';
import { useGroupTours } from '@/data/queries/useProductUnits';

const NO_TOURS: GroupTour[] = [];
const NO_DATA: Partial<GroupToursReply> = {};

/** The departures of a group tour's packages in the month of the chosen date. */
export function useActivityToursData({ packageIds }: { packageIds: readonly number[] }) {
  const query = useGroupTours({ tourIds: packageIds.join(',') });
  const { data: tourData = NO_DATA, isFetching } = query;
  return { tours: tourData.tours ?? NO_TOURS, isFetching, tourData, query };
}
