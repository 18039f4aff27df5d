import { CURRENCY_TWD, LOCALE_ZH_TW } from '@/core/locale';
import { api, type CruiseSearchResult } from '@/data/http';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';

/** One page of the cruises that fit; what is left out doesn't narrow the search. */
export async function searchCruises(
  { portId, routeId, startDate, endDate, companyIds, cruiseIds, sortBy }: Partial<CruiseCriteria>,
  offset: number,
  limit: number,
): Promise<CruiseSearchResult> {
  const { data } = await api.list.fetchCruiseList({
    offset,
    locale: LOCALE_ZH_TW,
    currency: CURRENCY_TWD,
    limit,
    portId: portId === ALL_PORT ? null : portId,
    routeId: routeId === ALL_ROUTE ? null : routeId,
    startDate,
    endDate,
    companyIds: companyIds || null,
    cruiseIds: cruiseIds || null,
    sortBy: sortBy || null,
  });
  return data;
}
