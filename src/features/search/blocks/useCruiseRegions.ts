import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';

interface CruiseChoice {
  portId?: string | number | null;
  routeId?: string | number | null;
  /** Ids joined by ",": only the ports and routes of these ships. */
  cruiseId?: string | null;
}

/** The ports and routes that go together with what is chosen already. */
export function useCruiseRegions({ portId, routeId, cruiseId }: CruiseChoice) {
  const { locale } = useLocale();
  return useQuery({
    queryKey: ['getCruiseRegions', locale, portId, routeId, cruiseId],
    queryFn: async () => {
      const { data } = await api.cruise.fetchRegions({
        locale,
        portId: portId === ALL_PORT ? null : portId,
        routeId: routeId === ALL_ROUTE ? null : routeId,
        ...(cruiseId && { cruiseId }),
      });
      return data;
    },
    staleTime: 30_000,
  });
}
