import Supercluster from 'supercluster';

import type { StayListItem } from '@/data/http';
import type { LatLng } from '@/platform/MapSurface';

type Place = NonNullable<StayListItem['location']>;

export type MapStay = StayListItem & { location: Place; favorite: boolean };

/** Several stays at exactly the same place, the cheapest first. */
export interface MapPinGroup {
  type: 'group';
  id: string;
  bnbs: MapStay[];
  count: number;
  min: number;
  max: number;
  location: Place;
}

export type MapPin = MapStay | MapPinGroup;

export const isGroup = (pin: MapPin): pin is MapPinGroup => 'bnbs' in pin;

export const toLatLng = ({ lat, lng }: Place): LatLng => ({ latitude: lat, longitude: lng });

export function toMapStays(stays: StayListItem[], favoriteIds: number[]): MapStay[] {
  const favorites = new Set(favoriteIds);
  return stays.flatMap(({ location, ...stay }) =>
    location ? [{ ...stay, location, favorite: favorites.has(stay.id) }] : [],
  );
}

export function toPins(stays: MapStay[]): MapPin[] {
  const byPlace = new Map<string, MapStay[]>();
  for (const stay of stays) {
    const place = `${stay.location.lat},${stay.location.lng}`;
    byPlace.set(place, [...(byPlace.get(place) ?? []), stay]);
  }
  return [...byPlace.values()].map((bnbs) => (bnbs.length === 1 ? bnbs[0]! : toGroup(bnbs)));
}

function toGroup(stays: MapStay[]): MapPinGroup {
  const bnbs = [...stays].sort((a, b) => a.price - b.price);
  return {
    type: 'group',
    id: `g${stays[0]!.id}`,
    bnbs,
    count: bnbs.length,
    min: bnbs[0]!.price,
    max: bnbs.at(-1)!.price,
    location: stays[0]!.location,
  };
}

const RADIUS_BY_ZOOM: Record<number, number> = {
  6: 35_000,
  7: 30_000,
  8: 25_000,
  9: 25_000,
  10: 25_000,
  11: 12_500,
  12: 5000,
  13: 2500,
  14: 1250,
  15: 500,
  16: 250,
  17: 125,
};

/** How far around the map's centre stays are looked for, in metres. */
export function getSearchRadius(zoom: number): number {
  return RADIUS_BY_ZOOM[Math.min(Math.max(Math.floor(zoom), 6), 17)]!;
}

const CLUSTERS_UP_TO_ZOOM = 13;
const CLUSTER_RADIUS = 50;
const COUNTED_LEAVES = 100;
const LARGEST_COUNT = 60;

export interface PinCluster {
  id: number;
  label: string;
  location: LatLng;
  /** Where its pins stand. */
  places: LatLng[];
}

/** The whole zoom at which pins are joined, while the map shows a whole city; none when each stands alone. */
export const getClusterLevel = (zoom: number | undefined): number | undefined =>
  zoom !== undefined && zoom <= CLUSTERS_UP_TO_ZOOM ? Math.floor(zoom) : undefined;

/** Joins pins that would cover each other. */
export function clusterPins(pins: MapPin[], level: number | undefined): { singles: MapPin[]; clusters: PinCluster[] } {
  if (level === undefined) return { singles: pins, clusters: [] };

  const index = new Supercluster<{ pin: MapPin }>({
    radius: CLUSTER_RADIUS,
    extent: 256,
    minZoom: level,
    maxZoom: level,
  });
  index.load(
    pins.map((pin) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [pin.location.lng, pin.location.lat] },
      properties: { pin },
    })),
  );

  const singles: MapPin[] = [];
  const clusters: PinCluster[] = [];
  for (const { geometry, properties } of index.getClusters([-180, -90, 180, 90], level)) {
    if ('pin' in properties) {
      singles.push(properties.pin);
      continue;
    }
    const leaves = index.getLeaves(properties.cluster_id, Number.POSITIVE_INFINITY).map((leaf) => leaf.properties.pin);
    const count = leaves.slice(0, COUNTED_LEAVES).reduce((sum, pin) => sum + (isGroup(pin) ? pin.count : 1), 0);
    const [longitude, latitude] = geometry.coordinates as [number, number];
    clusters.push({
      id: properties.cluster_id,
      label: count >= LARGEST_COUNT ? `${LARGEST_COUNT}+` : String(count),
      location: { latitude, longitude },
      places: leaves.map((pin) => toLatLng(pin.location)),
    });
  }
  return { singles, clusters };
}
