export interface Position {
  lat: number;
  lng: number;
}

export function distanceKm(from: Position, to: Position): number {
  const toRadians = Math.PI / 180;
  const a =
    Math.sin(((to.lat - from.lat) * toRadians) / 2) ** 2 +
    Math.cos(from.lat * toRadians) *
      Math.cos(to.lat * toRadians) *
      Math.sin(((to.lng - from.lng) * toRadians) / 2) ** 2;
  return 12_742 * Math.asin(Math.sqrt(a));
}
