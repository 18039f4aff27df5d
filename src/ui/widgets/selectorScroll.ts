import type { NativeScrollEvent } from 'react-native';

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

// A screen stops at whole pixels, the widths of words don't.
const TOLERANCE = 1;

/** Where each item begins, and where the last one ends. */
export function getItemsEdges(widths: number[]): number[] {
  const edges = [0];
  for (const width of widths) edges.push(edges.at(-1)! + width);
  return edges;
}

export const getValidIndex = (edges: number[], index: number): number => Math.max(0, Math.min(index, edges.length - 1));

/** The item at the left end of what shows. */
export const getCurrentIndex = (edges: number[], { contentOffset }: Scroll): number =>
  edges.findIndex((edge) => edge > contentOffset.x + TOLERANCE) - 1;

export const checkIsScrollToStart = ({ contentOffset }: Scroll): boolean => contentOffset.x < TOLERANCE;

export const isScrollToEnd = ({ contentOffset, contentSize, layoutMeasurement }: Scroll): boolean =>
  contentSize.width - contentOffset.x - layoutMeasurement.width <= TOLERANCE;
