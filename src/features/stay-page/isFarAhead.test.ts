import { isFarAhead } from './isFarAhead';

test.each([
  ['the last day of the eighth month', '2031-09-30', false],
  ['the day after', '2031-10-01', true],
])('%s is far ahead: %s', (_, date, expected) => {
  expect(isFarAhead(date, new Date(2031, 0, 31, 12))).toBe(expected);
});
