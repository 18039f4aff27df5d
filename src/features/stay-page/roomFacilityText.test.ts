/*
 * Checks that a facility's text has a count only for counted groups, and a price note only where
 * the room owns the facility and it should be paid.
 */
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
