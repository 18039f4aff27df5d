import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { CURRENCY_TWD, LOCALE_ZH_TW } from '@/core/locale';
import { api, type CruiseSearchResult } from '@/data/http';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import { type CruiseCriteria, useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import type { Company } from './cruiseFilter';

const getKey = ({ portId, routeId, startDate, endDate }: CruiseCriteria) =>
  ['CruiseListFilters', portId, routeId, startDate, endDate] as const;

const NO_COMPANIES: readonly Company[] = [];

/** The companies and ships among which the current search can choose. */
export function useCruiseFilters(): readonly Company[] {
  const criteria = useCruiseCriteriaStore((state) => state.criteria);
  const { portId, routeId, startDate, endDate } = criteria;
  const { data } = useQuery({
    queryKey: getKey(criteria),
    queryFn: async () => {
      const reply = await api.list.fetchCruiseList({
        offset: 0,
        locale: LOCALE_ZH_TW,
        currency: CURRENCY_TWD,
        limit: 1,
        portId: portId === ALL_PORT ? null : portId,
        routeId: routeId === ALL_ROUTE ? null : routeId,
        startDate,
        endDate,
        companyIds: null,
        cruiseIds: null,
        sortBy: null,
      });
      return reply.data;
    },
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
