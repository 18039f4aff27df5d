import { getDepartureCalendar } from './departureCalendar';

test('only departures within the searched range stand out', () => {
  const dates = ['2025-01-10', '2025-03-15', '2025-04-20'];
  const calendar = getDepartureCalendar({ startDate: '2025-01-04', endDate: '2025-04-03', dates });
  expect(calendar.maxScheduleMonths).toBe(4);
  expect(calendar.hiddenDates).toHaveLength(3 + 27);
  expect(calendar.fullDates).toHaveLength(90 - 2);
  expect(calendar.fullDates).not.toContain('2025-03-15');
});

test.each([
  ['the departures', { dates: ['2025-01-10', '2025-02-15'] }, '2025-01-10', 2, 35],
  ['one month', { startDate: '2025-01-10', endDate: '2025-01-12', dates: [] }, '2025-01-10', 1, 0],
  ['a range the wrong way round', { startDate: '2025-03-10', endDate: '2025-01-12' }, '2025-03-10', 1, 0],
])('the calendar spans %s', (_, departures, firstEnableDate, maxScheduleMonths, fullCount) => {
  const calendar = getDepartureCalendar(departures);
  expect(calendar).toMatchObject({ firstEnableDate, maxScheduleMonths });
  expect(calendar.fullDates).toHaveLength(fullCount);
});

test('without anything it shows the next twelve months', () => {
  expect(getDepartureCalendar({ dates: 'none' })).toMatchObject({ maxScheduleMonths: 13, fullDates: [] });
});
