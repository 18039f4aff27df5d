import { getCurrentIndex, getItemsEdges, getValidIndex, isScrollToEnd } from './selectorScroll';

const edges = getItemsEdges([80.4, 100, 120]);
const at = (x: number) => ({
  contentOffset: { x, y: 0 },
  contentSize: { width: 348.4, height: 40 },
  layoutMeasurement: { width: 200, height: 40 },
});

test.each([
  ['at the start', 0, 0, false],
  ['a whole pixel before the second item, where the screen stops', 80, 1, false],
  ['at the end, which has a part of a pixel left', 148, 1, true],
])('the row %s', (_, x, index, isAtEnd) => {
  expect(getCurrentIndex(edges, at(x))).toBe(index);
  expect(isScrollToEnd(at(x))).toBe(isAtEnd);
});

test('the buttons lead from the first item to the edge after the last', () => {
  expect([-1, 2, 3, 4].map((index) => getValidIndex(edges, index))).toEqual([0, 2, 3, 3]);
  expect(getValidIndex([], 2)).toBe(0);
});
