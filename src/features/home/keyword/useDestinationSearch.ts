import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { searchDestinations } from '@/data/searchIndex';

type DestinationSearch = {
  initialQuery: string;
  hasStays: boolean;
};

/** Searches the index of destinations for `query`. The last hits stay until the next ones are there. */
export function useDestinationSearch({ initialQuery, hasStays }: DestinationSearch) {
  const queryClient = useQueryClient();
  const [query, setQuery] = useState(initialQuery);

  const getSearch = (text: string) => ({
    queryKey: ['Destinations', text, hasStays] as const,
    queryFn: async () => {
      const { hits } = await searchDestinations({
        query: text,
        hitsPerPage: 30,
        filters: hasStays ? '' : 'NOT type:bnb',
      });
      return hits;
    },
    staleTime: 60_000,
  });
  const { data, isError, refetch } = useQuery({
    ...getSearch(query),
    // What an empty box finds would mislead below the first letter.
    placeholderData: (lastHits, lastSearch) => (lastSearch?.queryKey[1] ? lastHits : undefined),
  });

  return {
    query,
    setQuery,
    hits: data,
    isError,
    refetch,
    /** The best hit for the text as it stands now, even if its answer is still on the way. */
    findFirst: async () => (await queryClient.query(getSearch(query)))[0],
  };
}
