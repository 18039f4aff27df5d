import codes from 'i18n-iso-countries/codes.json';

import { COUNTRY_LIST } from './countries';

/** The three-letter code of a country by its English name: "Taiwan" gives "TWN". */
export function toAlpha3Code(countryName: string | null | undefined): string | undefined {
  const alpha2 = COUNTRY_LIST.find(({ nameEn }) => nameEn === countryName)?.code.toUpperCase();
  return codes.find(([code]) => code === alpha2)?.[1];
}
