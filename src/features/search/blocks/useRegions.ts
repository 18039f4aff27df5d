import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { api, type GroupRegion } from '@/data/http';

interface RegionsRecord {
  regions: GroupRegion[];
}

/** The destinations of group tours, one answer for all screens that search them. */
export function useRegions(options: Partial<UseQueryOptions<RegionsRecord | null>> = {}) {
  return useQuery<RegionsRecord | null>({
    queryKey: ['getRegions'],
    queryFn: async () => (await api.group.fetchRegions()).data,
    staleTime: 30_000,
    ...options,
  });
}
