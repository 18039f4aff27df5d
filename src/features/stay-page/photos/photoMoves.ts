/** How far a photo may be moved from the middle, so that its edge never comes into the screen. */
export function keepInside(offset: number, scale: number, length: number): number {
  'worklet';
  const furthest = (Math.max(1, scale) - 1) * (length / 2);
  return Math.min(furthest, Math.max(-furthest, offset));
}

/** The photo that a swipe ends on: a third of the screen or a quick flick turns one page. */
export function getPhotoAfterSwipe(index: number, distance: number, velocity: number, width: number, count: number) {
  'worklet';
  const isTurned = Math.abs(distance) > width / 3 || (Math.abs(velocity) > 500 && distance * velocity > 0);
  const next = isTurned ? index - Math.sign(distance) : index;
  return Math.min(count - 1, Math.max(0, next));
}
