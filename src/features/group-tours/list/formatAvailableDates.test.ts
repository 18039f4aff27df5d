import { formatAvailableDates } from './formatAvailableDates';

const on = (day: number, guaranteeStatus = 1) => ({ date: `2031-05-${String(day).padStart(2, '0')}`, guaranteeStatus });

test.each([
  ['in calendar order', [on(9), on(2), on(5)], [2, 5, 9], 3],
  ['a repeated departure once', [on(3), on(3), on(2)], [2, 3], 2],
  ['one day with two statuses twice', [on(3, 2), on(3, 1)], [3, 3], 2],
  ['no more than six', [7, 6, 5, 4, 3, 2, 1].map((day) => on(day)), [1, 2, 3, 4, 5, 6], 7],
])('a card shows %s', (_, dates, days, totalCount) => {
  const shown = formatAvailableDates(dates);
  expect(shown.displayDates.map(({ date }) => Number(date.slice(8)))).toEqual(days);
  expect(shown.totalCount).toBe(totalCount);
});

test('a day is named with its weekday, and an unreadable one as it came', () => {
  const { displayDates } = formatAvailableDates([on(2), { date: 'soon', guaranteeStatus: 0 }]);
  expect(displayDates.map(({ text }) => text)).toEqual([expect.stringMatching(/^05\/02\(.+\)$/), 'soon']);
});
