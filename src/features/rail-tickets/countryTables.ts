/*
 * Turns a list of countries into lookup tables, where the id leads to the ISO code and the ISO
 * code to the id, and into the parallel lists of a select box.
 */
import type { CountryRecord } from '@/data/http';

type Country = Pick<CountryRecord, 'id' | 'name' | 'isoCode' | 'phoneCountryCode'>;

/** Countries by id and by ISO code. */
export function getCountryMaps(countries: readonly Country[]) {
  // Object keys are texts, so id 7 is found under "7". Of two countries with the same key the
  // later one wins.
  return {
    countryIdMap: Object.fromEntries(
      countries.map(({ id, isoCode, phoneCountryCode }) => [id, { countryIsoCode: isoCode, phoneCountryCode }]),
    ),
    countryMap: Object.fromEntries(
      countries.map(({ id, isoCode, phoneCountryCode }) => [isoCode, { countryId: id, phoneCountryCode }]),
    ),
  };
}

/** Countries as a select box takes them. */
export function getCountryOptions(countries: readonly Pick<Country, 'name' | 'isoCode'>[]) {
  return {
    options: countries.map(({ isoCode }) => isoCode.toUpperCase()),
    labels: countries.map(({ name }) => name),
  };
}
