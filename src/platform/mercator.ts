import type { LatLng, MapInsets, MapPoint } from './MapSurface';

/** How wide the whole world is at a zoom, in points. */
export const getWorldWidth = (zoom: number): number => 256 * 2 ** zoom;

/** Where a place lies on the flat world, a square whose sides are 1. */
export function project({ latitude, longitude }: LatLng): MapPoint {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export function unproject({ x, y }: MapPoint): LatLng {
  return {
    latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
    longitude: (x - 0.5) * 360,
  };
}

/** What a pane shows: the point in its middle, and the zoom. */
export interface FlatView extends MapPoint {
  zoom: number;
}

/** The nearest view that shows all of these places, clear of the insets. */
export function getFittingView(
  places: LatLng[],
  size: { width: number; height: number },
  zoomLimits: [number, number],
  insets: MapInsets = { top: 0, right: 0, bottom: 0, left: 0 },
): FlatView {
  const points = places.map(project);
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  const [west, east, north, south] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const width = Math.max(1, size.width - insets.left - insets.right);
  const height = Math.max(1, size.height - insets.top - insets.bottom);

  const fitting = Math.log2(Math.min(width / (east - west), height / (south - north)) / getWorldWidth(0));
  const zoom = Math.min(Math.max(fitting, zoomLimits[0]), zoomLimits[1]);
  return {
    x: (west + east) / 2 - (insets.left - insets.right) / 2 / getWorldWidth(zoom),
    y: (north + south) / 2 - (insets.top - insets.bottom) / 2 / getWorldWidth(zoom),
    zoom,
  };
}
