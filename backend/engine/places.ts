import type { Db, Place } from '../db.ts';

/** Finds a place by its key or an older name of it. */
export function findPlace(
  db: Db,
  type: string,
  identifier: string,
  { countryId, city }: { countryId?: number | undefined; city?: string | undefined } = {},
): Place | undefined {
  const key = identifier.toLowerCase();
  const matches = [...db.places.values()].filter(
    (place) =>
      place.type === type &&
      (countryId === undefined || place.countryId === countryId) &&
      (place.identifier === key || place.aliases.includes(key)),
  );
  // Quarters of different cities may share a name.
  return matches.find((place) => city !== undefined && isInCity(db, place, city)) ?? matches[0];
}

function isInCity(db: Db, place: Place, city: string): boolean {
  return place.cityIdentifier === city || findCity(db, place.cityId)?.aliases.includes(city) === true;
}

export function findCity(db: Db, cityId: number | undefined): Place | undefined {
  return db.places.get(`city-${cityId}`);
}

export function findArea(db: Db, areaId: number | undefined): Place | undefined {
  return db.places.get(`area-${areaId}`);
}
