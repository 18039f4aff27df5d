import { dateLibrary } from '@/core/locale';
import { getCruiseValidDateRange, getGroupListDeparture, getGroupValidDepartureDateRange } from './groupAndCruise';

const inDays = (days: number | null) => (days === null ? '' : dateLibrary().add(days, 'day').format('YYYY-MM-DD'));

test.each([
  [null, null, 3, 181],
  [-1, 10, 3, 10],
  [10, 5, 10, 181],
  [200, 190, 3, 181],
  [200, 210, 200, 210],
  [null, 1, 3, 181],
  [10, 10, 10, 181],
])('a group search from day %s to %s becomes %s to %s', (from, to, expectedFrom, expectedTo) => {
  expect(getGroupValidDepartureDateRange(inDays(from), inDays(to))).toEqual({
    departureFrom: inDays(expectedFrom),
    departureTo: inDays(expectedTo),
  });
});

test('a cruise search from the past starts at the first bookable day', () => {
  expect(getCruiseValidDateRange('2020-01-01', '')).toEqual({
    startDate: inDays(3),
    endDate: inDays(90),
  });
});

test.each([
  ['TPE, TSA', 'TSA,TPE'],
  ['RMQ', 'RMQ'],
  ['tsa', 'ALL'],
  ['KHH,TPE', 'ALL'],
  ['', 'ALL'],
])('a link that names %j departs from %s', (text, departure) => {
  expect(getGroupListDeparture(text)).toBe(departure);
});
