import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';

type DatesInput = {
  /** Ids joined by ",". */
  packageIds: string;
  isPackageMode: boolean;
};

/** The days on which each of the packages can be booked, in package mode; `blocks/useBookableDates` is for all others. */
export function useBookableDates({ packageIds, isPackageMode }: DatesInput) {
  return useQuery({
    queryKey: ['BookableDates', packageIds, isPackageMode],
    queryFn: async () => (await api.packageMode.fetchBookableDates({ packageIds, isPackageMode })).data,
    enabled: !!packageIds,
  });
}
