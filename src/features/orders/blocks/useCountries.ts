import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type CountryRecord } from '@/data/http';

const NO_COUNTRIES: CountryRecord[] = [];

/** All countries, named in the guest's language; none until they have come. */
export function useCountries(): CountryRecord[] {
  const { locale } = useLocale();
  const { data } = useQuery({
    queryKey: ['Countries', locale],
    queryFn: async () => (await api.country.getCountries({ locale })).data.countries,
  });
  return data ?? NO_COUNTRIES;
}
