import type { StayListItem } from '@/data/http';
import type { DestinationItem } from '@/data/store/search';
import { getAreaCoordinate, getCityCoordinate } from '@/features/search/blocks/cityLookups';

const isSame = (a: unknown, b: unknown) => String(a) === String(b);

/**
 * Where a searched place lies. Areas that were picked from a list of regions, and whole countries, come without a
 * position: then the catalogue knows it, or a stay that the list has found there.
 */
export function findDestination(
  place: DestinationItem | null | undefined,
  countryCode: string | null | undefined,
  stays: StayListItem[],
): { lat: number; lng: number } {
  const own = { lat: Number(place?.lat) || 0, lng: Number(place?.lng) || 0 };
  if (own.lat || own.lng) return own;

  const stay = stays.find(
    ({ location, address }) =>
      location &&
      isSame(address?.country?.id, place?.country_id) &&
      (!place?.city_id || isSame(address.city?.id, place.city_id)),
  );
  return getAreaCoordinate(place?.area_id) ?? stay?.location ?? getCityCoordinate(place?.city_id, countryCode);
}
