/*
 * Checks the texts on a room's facilities and on the fees for further guests, both built by pure
 * functions from plain records.
 */
import { getAgeText, sortByAge } from './extraPeopleFees';
import { getRoomFacilityText } from './roomFacilityText';

const words = { paid: 'Paid', free: 'Free' };
const bed = { id: 1, name: 'Double bed', icon: '', owned: true, shouldPay: true, isPaid: true, quantity: 2 };

test.each([
  ['a bed at a price', bed, 10, 'Double bed × 2(Paid)'],
  ['a bed that the room lacks', { ...bed, owned: false }, 10, 'Double bed × 2'],
  ['a free facility, which is not counted', { ...bed, isPaid: false }, 8, 'Double bed(Free)'],
])('%s', (_, facility, groupType, text) => {
  expect(getRoomFacilityText(facility, groupType, words)).toBe(text);
});

// The input runs from youngest to oldest, so the expected order proves the sorting. The band from
// 20 to 20 must read '20+', not '20 ~ 20'.
test('fees for further guests start with the oldest', () => {
  const fees = [
    { from: 0, to: 3, fee: 0 },
    { from: 4, to: 12, fee: 300 },
    { from: 20, to: 20, fee: 800 },
  ];
  expect(sortByAge(fees).map(getAgeText)).toEqual(['20+', '4 ~ 12', '0 ~ 3']);
});
