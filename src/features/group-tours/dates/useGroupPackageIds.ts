import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';

/** The packages of a group tour, their ids joined by ",". */
export function useGroupPackageIds({ groupId, enabled = true }: { groupId: number; enabled?: boolean }) {
  return useQuery({
    queryKey: ['group-package-ids', groupId],
    queryFn: async () => (await api.group.fetchData(groupId)).data.packageIds?.join(',') ?? '',
    enabled,
  });
}
