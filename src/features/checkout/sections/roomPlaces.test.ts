/*
 * Checks which children a room can take, how many places it has left and how far its adult count
 * can move. Most cases go through `look`, which asks the three functions about the same room, at
 * position 0.
 */
import { getAdultRange, getChildRoomStatus, getRoomSelection, restorePlacements } from './roomPlaces';

/**
 * An `assignTo` of -1 means that the child has no room yet.
 */
const child = (age: string, assignTo = -1, isNoBed = false) => ({ age, assignTo, isNoBed });
/**
 * `left` is computed first because the badges depend on it.
 */
const look = (placements: ReturnType<typeof child>[], capacity: number, adult: number, undistributedAdult = 0) => {
  const { left } = getRoomSelection({ id: 1, adult }, 0, capacity, placements);
  return {
    left,
    badges: getChildRoomStatus(placements, 0, capacity, left, adult),
    range: getAdultRange({ capacity, adults: adult, position: 0, placements, undistributedAdult }),
  };
};

// In "the same with one adult", the child counts as sharing, so left is 2 - (2 - 1) = 1.
test.each([
  ['one of five adults, a child of 5', [child('5')], 4, 1, 3, 3, ['UNSELECTED'], { min: 1, max: 4 }],
  ['full of adults', [child('5')], 4, 4, 0, 0, ['DISABLED'], { min: 1, max: 4 }],
  ['full, for a child without a bed', [child('3', -1, true)], 2, 2, 0, 0, ['UNSELECTED'], { min: 1, max: 2 }],
  ['with a child in an adult’s bed', [child('3', 0, true)], 2, 2, 0, 0, ['SELECTED'], { min: 1, max: 2 }],
  ['the same with one adult', [child('3', 0, true)], 2, 1, 1, 1, ['SELECTED'], { min: 1, max: 2 }],
  ['a child of another room', [child('5', 1)], 4, 1, 0, 3, ['DISABLED'], { min: 1, max: 1 }],
])('a room %s', (_, placements, capacity, adult, undistributed, left, badges, range) => {
  expect(look(placements, capacity, adult, undistributed)).toEqual({ left, badges, range });
});

// Two children already share with two adults, so 2 - 2 leaves no adult for the third.
test('a room takes no more children into beds than it has adults', () => {
  const placements = [child('2', 0, true), child('3', 0, true), child('3', -1, true)];
  expect(look(placements, 2, 2).badges).toEqual(['SELECTED', 'SELECTED', 'DISABLED']);
});

// Each remembered age is used up once: the first child of 5 takes room 0, the second room 1, and
// the child of 3 matches none.
test('children return to their rooms when the step opens again', () => {
  const placed = restorePlacements([child('3'), child('5'), child('5')], [{ child: ['5'] }, { child: ['5'] }]);
  expect(placed.map(({ assignTo }) => assignTo)).toEqual([-1, 0, 1]);
});
