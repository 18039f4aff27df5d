/*
 * Brings ports and routes into one shape, named groups of places, so that the same search, name
 * lookup and marking serve both. Everything here is a pure function of its arguments.
 */
import type { CruiseRegionData } from '@/data/http';

export interface Place {
  id: string | number;
  name: string;
  /** The country of a port, which finds it too. */
  country?: string;
}

export interface PlaceGroup {
  name: string;
  places: readonly Place[];
}

/**
 * The country level is flattened away, but its name is copied onto each port, where filterPlaces
 * can search it.
 */
export const getPortGroups = ({ portRegions }: CruiseRegionData): PlaceGroup[] =>
  portRegions.map(({ name, countries }) => ({
    name,
    places: countries.flatMap((country) => country.ports.map((port) => ({ ...port, country: country.name }))),
  }));

export const getRouteGroups = ({ routeRegions }: CruiseRegionData): PlaceGroup[] =>
  routeRegions.map(({ name, routes }) => ({ name, places: routes }));

/** A link brings ids as text. */
export const findPlaceName = (groups: readonly PlaceGroup[], id: string | number | null | undefined) =>
  groups.flatMap(({ places }) => places).find((place) => String(place.id) === String(id))?.name;

/**
 * Empty text returns the very same groups. Otherwise new groups are built in the old order and
 * those left without places are dropped. The name of a group itself is not searched.
 */
export function filterPlaces(groups: readonly PlaceGroup[], text: string): readonly PlaceGroup[] {
  if (!text) return groups;
  const matches = (name = '') => name.toLowerCase().includes(text.toLowerCase());
  return groups
    .map(({ name, places }) => ({
      name,
      places: places.filter((place) => matches(place.name) || matches(place.country)),
    }))
    .filter(({ places }) => places.length > 0);
}

/** Cuts a name around the typed text: every second part is a match. */
export function splitByText(name: string, text: string): string[] {
  if (!text) return [name];
  // Signs with a meaning in patterns are escaped, so "(p" is searched as typed and cannot break
  // the expression. The brackets around the text below make split keep the matches in its result.
  const literal = text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return name.split(new RegExp(`(${literal})`, 'gi'));
}
