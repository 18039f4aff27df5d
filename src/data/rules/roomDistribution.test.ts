/*
 * Checks how guests are spread over rooms: the first proposal, the dealing of adults and children,
 * who is still left over, and the way from child placements back to rooms. Further tests cover the
 * ages that sleep without a bed, the head count of a package and the wording of a room's guests.
 * Expected rooms are written as short rows, so that a whole distribution can be read at a glance.
 */
import { OvLocale } from '@/core/locale';
import {
  getInitialOrderRoom,
  getNoBedAgeRanges,
  getOrderRoomFromValue,
  getPackagePeopleCount,
  getRemainingPeople,
  getRoomPeopleText,
  getRoomStaffing,
} from './roomDistribution';
import { ROOM_TYPE } from './roomTypes';

/**
 * Turns a room into its number of adults followed by its children's ages, so [1, '10'] is one
 * adult with a child of ten.
 */
const places = (rooms: { adult: number; child: string[] }[]) => rooms.map(({ adult, child }) => [adult, ...child]);

// Type 2 is no dormitory, so each room starts with one adult unless there are fewer adults than
// rooms; then getRoomStaffing deals everyone out, as in the third row. Three people over two
// dormitory rooms give 2 and 1, because the remainder goes to the first rooms.
test.each([
  ['everyone in the only room', 2, ['3', '8'], 1, 2, [[2, '3', '8']]],
  ['one adult a room, the rest is for the guest', 3, [], 2, 2, [[1], [1]]],
  ['nobody who does not come along', 1, ['5'], 2, 2, [[1], [0, '5']]],
  ['dormitory beds are filled up', 3, [], 2, ROOM_TYPE.MIX_DORM, [[2], [1]]],
  [
    'children count for beds too',
    1,
    ['5'],
    2,
    ROOM_TYPE.FEMALE_DORM,
    [
      [1, '5'],
      [1, '5'],
    ],
  ],
])('rooms start with %s', (_, adult, child, roomCount, type, expected) => {
  expect(places(getInitialOrderRoom({ adult, child, roomCount, room: { type } }))).toEqual(expected);
});

// In the first row the sorted list is four adults, 10, 5. Positions 0 and 3 fall to the first
// room, 1 and 4 to the second, 2 and 5 to the third.
test.each([
  [4, ['10', '5'], 3, [[2], [1, '10'], [1, '5']]],
  [1, ['3'], 2, [[1], [0, '3']]],
  [
    1,
    ['0', '12'],
    2,
    [
      [1, '0'],
      [0, '12'],
    ],
  ],
  [2, ['3', '8'], 1, [[2, '3', '8']]],
])('%i adults and children of %j are dealt to %i rooms', (adult, child, roomCount, expected) => {
  expect(places(getRoomStaffing(adult, child, roomCount))).toEqual(expected);
});

// Children are matched by age, one for one, so an age of 6 takes nobody off a list that holds only
// a 5. Placing two adults where one comes along gives -1, not 0.
test.each([
  ['an adult', 3, [], [[1], [1]], { adult: 1, child: [], total: 1 }],
  ['one of two children of an age', 1, ['5', '5'], [[1, '5']], { adult: 0, child: ['5'], total: 1 }],
  ['a child whose age changed', 1, ['5'], [[1, '6']], { adult: 0, child: ['5'], total: 1 }],
  [
    'nobody',
    1,
    ['5'],
    [
      [1, '5'],
      [1, '5'],
    ],
    { adult: -1, child: [], total: -1 },
  ],
])('%s is left without a room', (_, adult, child, rooms, expected) => {
  const orderRooms = rooms.map(([adults, ...children]) => ({ adult: Number(adults), child: children.map(String) }));
  expect(getRemainingPeople(adult, child, orderRooms)).toEqual(expected);
});

// Placements point to a room's position from 0, not to its id from 1.
test('a child without a room belongs to none', () => {
  const children = [0, -1, 1].map((assignTo, index) => ({ assignTo, age: String(index), isNoBed: false }));
  const rooms = [
    { id: 1, adult: 1 },
    { id: 2, adult: 2 },
  ];
  expect(getOrderRoomFromValue(rooms, children)).toEqual([
    { id: 1, adult: 1, child: ['0'], people: 2 },
    { id: 2, adult: 2, child: ['2'], people: 3 },
  ]);
});

test.each([
  [
    [6, 0, 2, 1, 5],
    [
      [0, 2],
      [5, 6],
    ],
  ],
  [[7], [[7, 7]]],
  [[], []],
])('children of %j who pay nothing sleep without a bed', (freeAges, expected) => {
  // Every row also gets a paying age of 3 and a free age of 20. If the 3 were counted, the first
  // range would run from 0 to 3.
  const settings = [...freeAges.map((age) => ({ age, fee: 0 })), { age: 3, fee: 100 }, { age: 20, fee: 0 }];
  expect(getNoBedAgeRanges(settings).map(({ from, to }) => [from, to])).toEqual(expected);
});

// A single offering wins over tickets: 2 times 3 is 6, and the 9 tickets beside it are ignored.
test('a package counts its people', () => {
  expect(getPackagePeopleCount({ singleOffering: { count: 2, unitCount: 3 }, ticketOfferings: [{ count: 9 }] })).toBe(
    6,
  );
  expect(getPackagePeopleCount({ ticketOfferings: [{ count: 1 }, { count: 2 }] })).toBe(3);
});

test.each([
  [2, ['4'], 'Adults: 2, Children: 1'],
  [0, ['4'], 'Children: 1'],
  [0, [], ''],
])('%i adults and %j are put in words', (adult, child, expected) => {
  OvLocale.init({ locale: 'en-us' });
  expect(getRoomPeopleText({ adult, child }, OvLocale.t.bind(OvLocale))).toBe(expected);
});
