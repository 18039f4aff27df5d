const SCALE_SCREEN_RATIO = 0.45;
const FEET_PER_METER = 3.28084;
const FEET_PER_MILES = 5280;
const TILE_SIZE_METERS_AT_0_ZOOM = 156543.03;

/** Metres, feet, and what the bar says of each. */
const SCALE_STEPS: readonly [number, number, string, string][] = [
  [5, 10, '5m', '10ft'],
  [10, 20, '10m', '20ft'],
  [20, 50, '20m', '50ft'],
  [50, 100, '50m', '100ft'],
  [100, 200, '100m', '200ft'],
  [200, 500, '200m', '500ft'],
  [500, 1000, '500m', '1000ft'],
  [1000, 0.5 * FEET_PER_MILES, '1km', '0.5mi'],
  [2000, FEET_PER_MILES, '2km', '1mi'],
  [5000, 2 * FEET_PER_MILES, '5km', '2mi'],
  [10000, 5 * FEET_PER_MILES, '10km', '5mi'],
  [20000, 10 * FEET_PER_MILES, '20km', '10mi'],
  [50000, 20 * FEET_PER_MILES, '50km', '20mi'],
  [100000, 50 * FEET_PER_MILES, '100km', '50mi'],
  [200000, 100 * FEET_PER_MILES, '200km', '100mi'],
  [500000, 200 * FEET_PER_MILES, '500km', '200mi'],
  [1000000, 500 * FEET_PER_MILES, '1000km', '500mi'],
  [2000000, 1000 * FEET_PER_MILES, '2000km', '1000mi'],
];

/** The longest step that stays below its share of the window, in metres and in feet. */
export function getScaleBarInfoFromZoomLevel(zoom: number, latitude: number, windowWidth: number) {
  const resolution = (TILE_SIZE_METERS_AT_0_ZOOM * Math.cos((latitude * Math.PI) / 180)) / 2 ** zoom;
  // A bar is twice as long as its distance on the map.
  const toLength = (meters: number) => Number(((2 * meters) / resolution).toFixed(7));
  const fitting = SCALE_STEPS.findLast(([meters]) => toLength(meters) / windowWidth < SCALE_SCREEN_RATIO);
  const [meters, feet, scaleBarTextInMeters, scaleBarTextInFeet] = fitting ?? SCALE_STEPS[0]!;
  return {
    scaleBarSizeInMeters: toLength(meters),
    scaleBarTextInMeters,
    scaleBarSizeInFeet: toLength(feet / FEET_PER_METER),
    scaleBarTextInFeet,
  };
}
