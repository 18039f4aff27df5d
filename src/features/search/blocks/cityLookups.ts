import { COUNTRY_CODE_TO_CITY_DATA_KEY } from '@/core/utils';
import { CITY_DATA, type CityEntry } from './cityData';

export interface Coordinate {
  lat: number;
  lng: number;
}

const toCoordinate = (entry: CityEntry | undefined): Coordinate | undefined =>
  entry && { lat: entry.coordinate.latitude, lng: entry.coordinate.longitude };

/** The group that a country belongs to: "HK_MO" for "hk". */
export function getCityDataKey(countryCode: string | null | undefined): string | null {
  return COUNTRY_CODE_TO_CITY_DATA_KEY[countryCode?.toUpperCase() ?? ''] ?? null;
}

/** Where a city lies; 0, 0 when the catalogue doesn't know it. */
export function getCityCoordinate(
  cityId: number | string | null | undefined,
  countryCode: string | null | undefined,
): Coordinate {
  const group = CITY_DATA[getCityDataKey(countryCode) ?? ''];
  return toCoordinate(group?.cities.find(({ id }) => id === cityId)) ?? { lat: 0, lng: 0 };
}

/** Where an area lies, if the catalogue knows it: destinations that are areas carry no position of their own. */
export function getAreaCoordinate(areaId: number | string | null | undefined): Coordinate | undefined {
  if (!areaId) return undefined;
  const entries = Object.values(CITY_DATA).flatMap(({ cities }) => cities);
  return toCoordinate(entries.find((entry) => entry.areaId === Number(areaId)));
}
