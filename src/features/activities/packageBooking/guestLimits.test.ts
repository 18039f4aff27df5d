/*
 * Tests the limits on quantity and extra guests, and how the list of children's ages is rebuilt.
 */
import { getMaxExtraAdult, getMaxExtraChild, getMaxQuantity, setChildren } from './guestLimits';

// A maximum includes those already chosen. In the third case the child of 2 and the adult take two
// of three places, which leaves one for age 11.
test.each([
  ['nobody yet', { extraAdult: 0, extraChildAges: [], maxCountTotal: 3 }, 3, 3],
  ['an adult and a child', { extraAdult: 1, extraChildAges: [11], maxCountTotal: 3 }, 2, 2],
  ['a child of another age', { extraAdult: 1, extraChildAges: [2], maxCountTotal: 3 }, 2, 1],
  ['as many as can come', { extraAdult: 2, extraChildAges: [2], maxCountTotal: 3 }, 2, 0],
])('with %s, the rest may still come', (_, guests, adults, children) => {
  expect([getMaxExtraAdult(guests), getMaxExtraChild(guests, 11)]).toEqual([adults, children]);
});

test('children of one age are counted without touching the others', () => {
  const guests = { extraAdult: 0, extraChildAges: [11, 2, 11], maxCountTotal: 4 };
  expect(setChildren(guests, 11, 1)).toEqual([2, 11]);
  // The 9 is cut to 3: of 4 places, the child of 2 keeps one.
  expect(setChildren(guests, 11, 9)).toEqual([2, 11, 11, 11]);
});

test.each([
  [4, false, 4],
  [4, true, 1],
  [0, true, 0],
])('of %p units left, with one an order: %p, %p can be booked', (inventory, isSeaware, expected) => {
  expect(getMaxQuantity(inventory, isSeaware)).toBe(expected);
});
