/*
 * Checks that choices joined into one text split back into the same list, in the same order.
 */
import { joinChoices, splitChoices } from './choices';

test.each([
  ['in the order of the ticks', ['B', 'A']],
  ['with commas of their own', ['No, thanks', 'No']],
  ['not at all', []],
])('choices come back %s', (_, chosen) => {
  expect(splitChoices(joinChoices(chosen), ['A', 'B', 'No', 'No, thanks'])).toEqual(chosen);
});
