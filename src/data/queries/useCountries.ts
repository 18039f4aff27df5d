import { useQuery } from '@tanstack/react-query';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { COUNTRY_LIST } from '@/core/utils';
import { api, type CountryRecord } from '@/data/http';

/** All countries, named in the guest's language. Without the server's list the app's own will do, in two languages. */
export function useCountries(): CountryRecord[] {
  const { locale } = useLocale();
  const { data } = useQuery({
    queryKey: ['Countries', locale],
    queryFn: async () => (await api.country.getCountries({ locale })).data.countries,
  });
  return data?.length ? data : getOwnCountries(locale);
}

const getOwnCountries = (locale: string): CountryRecord[] =>
  COUNTRY_LIST.map(({ countryId, code, nameZh, nameEn, countryCode }) => ({
    id: Number(countryId),
    isoCode: code.toUpperCase(),
    name: locale === LOCALE_ZH_TW ? nameZh : nameEn,
    phoneCountryCode: countryCode,
  }));
