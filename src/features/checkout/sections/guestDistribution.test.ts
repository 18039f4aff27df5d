/*
 * Runs the counts on two rooms and on none; the function uses no React state, so it is called
 * directly.
 */
import { useGuestDistribution } from './guestDistribution';

test('guests are counted by their beds over all rooms', () => {
  const room = { adultWithBed: 0, additionalAdult: 0, childWithBed: 0, additionalChild: 0, childNotOccupyBed: 0 };
  const { adultCount, childCount, guests } = useGuestDistribution([
    { ...room, adultWithBed: 2, childNotOccupyBed: 1 },
    { ...room, adultWithBed: 1, additionalAdult: 1, additionalChild: 1 },
  ]);
  // Adults are 2 + 1 + 1 and children 1 + 1; below, the empty childWithBed line is gone.
  expect([adultCount, childCount]).toEqual([4, 2]);
  expect(guests.map(({ lines }) => lines.map(({ count }) => count))).toEqual([
    [3, 1],
    [1, 1],
  ]);
  expect(useGuestDistribution([]).guests).toHaveLength(1);
});
