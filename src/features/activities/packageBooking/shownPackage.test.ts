/*
 * Tests how the opened package is found again in a fresh answer, so that its current price is
 * shown, and that a missing match gives undefined.
 */
import { findPackage, findTour } from './shownPackage';

const plan = (id: number, defaultPrice: number) => ({
  id,
  defaultPrice,
  discountPrice: defaultPrice,
  inventory: 9,
  inventoryStatus: 0,
});
const opened = { room: { id: 71 }, ratePlan: plan(5, 900) };

test.each([
  ['2031-05-08', 900],
  ['2031-05-22', 1200],
  ['2031-05-23', undefined],
])('a tour that leaves twice a month costs on %s: %p', (date, expected) => {
  const tour = { id: 71, totalSeat: 20, guaranteeStatus: 0 };
  // Both departures share the room id and the rate plan id, so only the date can tell 900 from
  // 1200.
  const tours = [
    { ...tour, date: '2031-05-08', ratePlan: plan(5, 900) },
    { ...tour, date: '2031-05-22', ratePlan: plan(5, 1200) },
  ];
  expect(findTour({ tours }, opened, date)?.ratePlan.defaultPrice).toBe(expected);
});

test('a package keeps the rate plan that was chosen', () => {
  const room = { bnbId: 9, name: '', people: 1, type: 0 };
  // Plan 5 exists in both rooms at different prices, so the room must be matched first. With room
  // 70 alone, the same plan id is not enough.
  const rooms = [
    { ...room, id: 70, ratePlans: [plan(5, 1)] },
    { ...room, id: 71, ratePlans: [plan(4, 2), plan(5, 3)] },
  ];
  expect(findPackage({ rooms }, opened)?.ratePlan.defaultPrice).toBe(3);
  expect(findPackage({ rooms: rooms.slice(0, 1) }, opened)).toBeUndefined();
  expect(findPackage(undefined, opened)).toBeUndefined();
});
