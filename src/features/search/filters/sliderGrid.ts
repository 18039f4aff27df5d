/** The values at which a thumb may stand; the last one is always `max`. */
export function createStepValues(min: number, max: number, step: number): number[] {
  const count = Math.abs(max - min) / step + 1;
  return Array.from({ length: Math.ceil(count) }, (_, index) => Math.min(min + index * step, max));
}

/** The place of a value on the grid, or of the one below it. */
export const getIndexByValue = (value: number, grid: readonly number[]): number =>
  Math.max(
    0,
    grid.findLastIndex((step) => step <= value),
  );

/**
 * Where a thumb stands after a drag. Whole indexes: offsets in fractions of pixels would slip a step now and then.
 */
export function moveThumb(index: number, distance: number, gap: number, lowest: number, highest: number): number {
  'worklet';
  return Math.min(highest, Math.max(lowest, index + Math.floor(distance / gap)));
}
