/*
 * Loads the promotion list for the city in the search criteria, and holds the request back while
 * isInPlace is false.
 */
import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useAppSelector } from '@/data/store';

/** The campaigns for the searched city. */
export function usePromotions(isInPlace: boolean) {
  const { locale } = useLocale();
  const cityId = useAppSelector(({ search }) => search.criteria.cityId);
  const { data } = useQuery({
    queryKey: ['PromotionList', cityId, locale],
    // Both inputs of the request are in the query key, so a new city or locale gets its own cache
    // entry.
    queryFn: async () => {
      const { success } = await api.list.fetchPromotionList({ locales: locale, cityIds: cityId });
      return success;
    },
    enabled: isInPlace,
  });
  return data;
}
