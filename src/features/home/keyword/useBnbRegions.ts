import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';

/** The regions of the world with the places in them, as the region browser offers them. */
export function useBnbRegions(locale: string) {
  return useQuery({
    queryKey: ['BnbRegions', locale],
    queryFn: async () => (await api.bnb.fetchBnbRegions({ locale })).data,
  });
}
