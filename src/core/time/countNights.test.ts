import { dateLibrary } from '@/core/locale';
import { countNights } from '@/core/time';

test.each([
  ['a week', '2031-03-28', '2031-04-04', 7],
  ['the wrong way round', '2031-03-31', '2031-03-30', -1],
  ['from a day that begins at one o’clock', dateLibrary('2031-03-30T01:00'), '2031-03-31', 1],
])('nights: %s', (_, from, to, expected) => {
  expect(countNights(from, to)).toBe(expected);
});
