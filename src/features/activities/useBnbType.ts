import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';

type TypeReply = { type?: number };

type TypeInput = {
  id?: number | string;
  options?: Omit<UseQueryOptions<TypeReply>, 'queryKey' | 'queryFn'>;
};

/** What kind of product an id names, for blocks that are drawn before the product is there. */
export function useBnbType({ id, options }: TypeInput) {
  return useQuery({
    queryKey: ['getBnbType', id],
    queryFn: async () => (await api.bnb.fetchBnbType(id!)).data,
    enabled: !!id,
    ...options,
  });
}
