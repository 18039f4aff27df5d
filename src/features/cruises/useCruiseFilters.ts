import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { CruiseSearchResult } from '@/data/http';
import { type CruiseCriteria, useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import type { Company } from './cruiseFilter';
import { searchCruises } from './searchCruises';

const getKey = ({ portId, routeId, startDate, endDate }: CruiseCriteria) =>
  ['CruiseListFilters', portId, routeId, startDate, endDate] as const;

const NO_COMPANIES: readonly Company[] = [];

/** The companies and ships among which the current search can choose. */
export function useCruiseFilters(): readonly Company[] {
  const criteria = useCruiseCriteriaStore((state) => state.criteria);
  const { portId, routeId, startDate, endDate } = criteria;
  const { data } = useQuery({
    queryKey: getKey(criteria),
    queryFn: () => searchCruises({ portId, routeId, startDate, endDate }, 0, 1),
  });
  return data?.filters.companies ?? NO_COMPANIES;
}

/** The same, as known when the screen opens; it asks for nothing. */
export function useKnownCruiseFilters(): readonly Company[] {
  const queryClient = useQueryClient();
  const [companies] = useState(() => {
    const key = getKey(useCruiseCriteriaStore.getState().criteria);
    return queryClient.getQueryData<CruiseSearchResult>(key)?.filters.companies ?? NO_COMPANIES;
  });
  return companies;
}
