/*
 * Pins the rules behind the search form with plain calls and literal values, so no component is
 * mounted and no clock is faked. The cases cover room and guest counts, the price grid and its
 * thumbs, the filter count, the months of the calendar and arrival on the same day.
 */
import { allowSamedayBooking } from './allowSamedayBooking';
import { getCalendarMonths } from './calendar/calendarMonths';
import { countFilters } from './filters/filterCount';
import { createStepValues, moveThumb } from './filters/sliderGrid';
import { changeAdults, changeChildCount, changeRooms, fitRooms, type GuestCounts } from './guestCounts';

/**
 * Ages are strings, as in the counts themselves: guests(3, 1, '3', '8') is three rooms, one adult
 * and two children.
 */
const guests = (rooms: number, adults: number, ...children: string[]): GuestCounts => ({ rooms, adults, children });

// The middle column is computed while the table is built, so a throw there breaks the loading of
// the file, not one row. In the second row one adult and two children fill three rooms, so a
// fourth room brings a second adult.
test.each([
  ['more rooms than guests bring adults', changeRooms(guests(1, 1), 2), guests(2, 2)],
  ['children count as guests', changeRooms(guests(3, 1, '3', '8'), 4), guests(4, 2, '3', '8')],
  ['fewer guests than rooms free rooms', changeAdults(guests(2, 2), 1), guests(1, 1)],
  ['the first children keep their ages', changeChildCount(guests(1, 1, '3', '8', '19'), 1), guests(1, 1, '3')],
  ['new children get an age', changeChildCount(guests(1, 1, '3'), 2), guests(1, 1, '3', '19')],
  ['an impossible search is mended', fitRooms(guests(3, 1)), guests(1, 1)],
])('%s', (_, counts, expected) => {
  expect(counts).toEqual(expected);
});

test('the price grid ends with its highest value, and a thumb neither slips a step nor passes the other', () => {
  // 1000 is no multiple of 150, so the last step, from 900, is only 100 wide.
  expect(createStepValues(0, 1000, 150)).toEqual([0, 150, 300, 450, 600, 750, 900, 1000]);
  const gap = 334 / 100;
  // A gap of 3.34 has no exact binary form. Moving by just one gap from each index 0 to 98 exposes
  // rounding that would lose a step.
  const reached = Array.from({ length: 99 }, (_, index) => moveThumb(index, gap, gap, 0, 99));
  expect(reached).toEqual(Array.from({ length: 99 }, (_, index) => index + 1));
  // A move of 1000 is worth about 299 steps, yet the thumb stops at its upper bound, 49.
  expect(moveThumb(0, 1000, gap, 0, 49)).toBe(49);
});

test('the price range counts as a filter only where it narrows the search', () => {
  const count = (sliderMin: number, sliderMax: number) =>
    countFilters(
      { minPrice: 500, maxPrice: null },
      { minPrice: 0, maxPrice: 15000, common: ['a', 'b'], property_type: ['1'], sliderMin, sliderMax },
      [],
    );
  // Two common filters and one property type make 3. Slider values 0 and 0 add nothing, nor does
  // the full range from 500 to 15000; a lower end of 650 adds one.
  expect([count(0, 0), count(500, 15000), count(650, 15000)]).toEqual([3, 3, 4]);
});

test.each([
  ['inside them', '2031-05-20', 1],
  ['before them', '2031-03-31', 0],
  ['after them', '2031-11-10', 2],
  ['missing', '', 0],
])('the calendar holds only the months on offer, with a check-in %s', (_, checkIn, opening) => {
  const { months, openingIndex } = getCalendarMonths(checkIn, '2031-04-01', 3);
  expect(months.map(({ firstDay }) => firstDay)).toEqual(['2031-04-01', '2031-05-01', '2031-06-01']);
  expect(openingIndex).toBe(opening);
});

test('guests may arrive today until the last hour on the clock of the stay', () => {
  // Taipei is eight hours ahead of UTC, so this is 18:00 there. One millisecond earlier is still
  // allowed, the exact hour no longer.
  const sixInTaipei = Date.parse('2031-03-04T10:00:00Z');
  const stay = { hasBookToday: true, lastBookTime: '18:00', timezone: 'Asia/Taipei' };
  expect(allowSamedayBooking(stay, 'jp', sixInTaipei - 1)).toBe(true);
  expect(allowSamedayBooking(stay, 'jp', sixInTaipei)).toBe(false);
  expect(allowSamedayBooking({ ...stay, hasBookToday: false }, 'tw', sixInTaipei - 1)).toBe(false);
  // With no stay given, the country alone decides, and an undefined country is not treated like
  // null.
  expect([null, 'tw', 'jp', undefined].map((country) => allowSamedayBooking(undefined, country))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
