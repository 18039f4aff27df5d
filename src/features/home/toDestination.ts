import type { LocaleCode } from '@/core/locale';
import { COUNTRY_LIST } from '@/core/utils';
import type { BnbRegionPoi } from '@/data/http';
import { type DestinationItem, toPlaceIdentifier } from '@/data/store/search';
import { CITY_DATA, type CityEntry, type CityGroup, type PlaceNames } from '@/features/search/blocks/cityData';
import { getCityCoordinate } from '@/features/search/blocks/cityLookups';
import { getLocaleSuffix } from './destination';

const LANGUAGES = ['zh-tw', 'zh-cn', 'en-us', 'ja-jp', 'ko-kr'] as const;

/** One field a language: `zh_tw_name` or `city_zh_tw`. */
const inLanguages = (names: PlaceNames | undefined, toField: (language: string) => string) =>
  Object.fromEntries(LANGUAGES.map((language) => [toField(language.replace('-', '_')), names?.[language] ?? '']));

/** A place of the region browser. */
export function poiToDestination({ type, name, city, country, area }: BnbRegionPoi, locale: LocaleCode) {
  const place = {
    // The region browser knows the name in one language. Every other one falls back on this field.
    en_us_name: name,
    [`${getLocaleSuffix(locale)}_name`]: name,
    city_id: city.id,
    country_id: country.id,
  };
  const destination: DestinationItem =
    type === 'city'
      ? { ...place, type: 'city', identifier: city.identifier, ...getCityCoordinate(city.id, country.code) }
      : {
          ...place,
          type: 'area',
          area_id: area?.id,
          city_identifier: city.identifier,
          identifier: area?.identifier,
        };
  return destination;
}

/** An entry of the catalogue, in the group that lists it. */
export function cityToDestination(entry: CityEntry, group: CityGroup): DestinationItem {
  const isArea = entry.type === 'area';
  return {
    type: isArea ? 'area' : 'city',
    ...(isArea && { area_id: entry.areaId }),
    ...inLanguages(entry.name, (language) => `${language}_name`),
    ...inLanguages(isArea ? entry.city : entry.name, (language) => `city_${language}`),
    ...inLanguages(group.name, (language) => `country_${language}`),
    city_id: entry.id,
    country_id: entry.countryId ?? group.id,
    identifier: entry.identifier ?? toPlaceIdentifier(entry.name['en-us']),
    lat: entry.coordinate.latitude,
    lng: entry.coordinate.longitude,
  };
}

/** A whole country, by its lower-case code. Only countries that are a group of their own have names. */
export function countryToDestination(countryCode: string): DestinationItem {
  return {
    type: 'country',
    ...inLanguages(CITY_DATA[countryCode.toUpperCase()]?.name, (language) => `country_${language}`),
    country_id: COUNTRY_LIST.find(({ code }) => code === countryCode)?.countryId,
  };
}
