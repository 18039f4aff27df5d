import { isFirstOfRun, shouldShowDivider } from './flightLegs';

test.each([
  [[1, 1, 2, 3, 3], 'T-|T|T-', 'there, on and back'],
  [[0, 0, 0], '-|-|-', 'of no known kind'],
  [[1, 0, 3], 'T|-|T', 'one of them of no known kind'],
  [[1], 'T', 'a single one'],
])('flights %j are told apart: %s (%s)', (statuses, expected) => {
  const legs = statuses.map((status) => ({ status }));
  const drawn = legs.map((leg, index) => {
    const next = legs[index + 1];
    const tag = isFirstOfRun(leg, legs[index - 1]) ? 'T' : '-';
    return tag + (shouldShowDivider(!next, next, leg) ? '|' : '');
  });
  expect(drawn.join('')).toBe(expected);
});
