/*
 * Checks that a ticket's lowest age follows from the next younger kind on sale: without toddlers
 * and infants, children start at 0 instead of 6.
 */
import { getTicketAges } from './getTicketAges';

const [INFANT, TODDLER, CHILD, ADULT] = [1, 2, 3, 4].map((id, index) => ({ id, age: [1, 5, 11, 99][index] }));

test.each([
  ['all kinds', [ADULT!, CHILD!, TODDLER!, INFANT!], [undefined, [6, 11], [2, 5], [0, 1]]],
  ['adults and children only', [ADULT!, CHILD!], [undefined, [0, 11]]],
])('the ages of a package with %s', (_, offerings, expected) => {
  const ages = offerings.map((_offering, index) => getTicketAges(offerings, index));
  expect(ages.map((range) => range && [range.age1, range.age2])).toEqual(expected);
});
