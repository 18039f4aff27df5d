/*
 * Wraps the fetch of a package's modules in a cached query that waits for both ids and treats an
 * answer as fresh for 30 seconds.
 */
import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';

type ModulesInput = {
  activityId: number | string;
  packageId: number;
  /** "YYYY-MM-DD" */
  activityStartDate?: string | null;
};

/** What a package can be put together from on a day. */
export function usePackageModules({ activityId, packageId, activityStartDate }: ModulesInput) {
  const { currency } = useLocale();
  // Part of the query key, so another day or currency gets its own cache entry.
  const query = { activityStartDate, currency };
  return useQuery({
    queryKey: ['packageModules', activityId, packageId, query],
    queryFn: () => api.packageMode.fetchPackageModules(activityId, packageId, query),
    enabled: !!activityId && !!packageId,
    staleTime: 30_000,
  });
}
