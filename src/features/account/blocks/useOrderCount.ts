import { type UseQueryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { api, type OrderCount } from '@/data/http';
import { asMember } from '@/data/memberToken';

type OrderCountInputs = {
  token: string | null;
  /** What else the counts belong to, such as the tab that shows. */
  queryKeys?: readonly unknown[];
  moreOptions?: Partial<UseQueryOptions<OrderCount>>;
};

/** How many orders and reviews the member has in each state. Nothing is kept once no screen shows them. */
export function useOrderCount({ token, queryKeys = [], moreOptions }: OrderCountInputs) {
  const queryClient = useQueryClient();
  const queryKey = ['OrderCount', token, ...queryKeys] as const;
  const { data, isFetching, isSuccess, refetch } = useQuery<OrderCount>({
    queryKey,
    queryFn: async () => (await api.member.fetchOrderCount(asMember(token))).data,
    gcTime: 0,
    ...moreOptions,
  });
  return { data, isFetching, isSuccess, refetch, remove: () => queryClient.removeQueries({ queryKey }) };
}
