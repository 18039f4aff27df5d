import type { MapRegion } from '@/platform/MapSurface';

const METERS_A_DEGREE = 111_320;

/** The region around a place: as wide as the distance in metres, and half as high. */
export function regionFrom(latitude: number, longitude: number, distance: number): MapRegion {
  return {
    latitude,
    longitude,
    latitudeDelta: distance / 2 / METERS_A_DEGREE,
    longitudeDelta: distance / (METERS_A_DEGREE * Math.cos((latitude * Math.PI) / 180)),
  };
}
