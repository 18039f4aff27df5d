import { getCountryInfoById } from '@/core/utils';
import type { DestinationItem, SearchCriteria } from './searchTypes';

/** The lower-case code of a country that the search index names by its id. */
export function getCountryInfo(countryId: number | string | null | undefined): string | undefined {
  return getCountryInfoById(String(countryId))?.code;
}

/** A place's key as addresses write it: "Hualien City" gives "Hualien-City". */
export const toPlaceIdentifier = (englishName: string): string =>
  englishName.replace("'", ':').replace('-', '_').replaceAll(' ', '-');

const toCityIdentifier = (item: DestinationItem) => toPlaceIdentifier(item.city_en_us ?? '');

/** The city in which a place lies, for list requests. */
export function getCityOf(item: DestinationItem): string {
  return item.city_identifier || toCityIdentifier(item);
}

export function toPlaceCriteria(item: DestinationItem): Partial<SearchCriteria> {
  return {
    listType: item.type,
    identifier: item.identifier,
    countryCode: getCountryInfo(item.country_id),
    cityId: item.city_id,
    city: getCityOf(item),
    autoCompleteItem: { ...item, city_identifier: toCityIdentifier(item) },
    activeTagByCode: {},
  };
}
