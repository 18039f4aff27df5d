import { handleCheckMinSupportVersions } from './useForcedUpdate';

test.each([
  ['5.12', '5.12.0', false],
  ['5.12.1', '5.12', true],
  ['5.13.0', '5.12.9', true],
  ['', '5.12', false],
  [null, '5.12', false],
])('minimum %s with %s installed', (minimum, installed, expected) => {
  expect(handleCheckMinSupportVersions(minimum, installed)).toBe(expected);
});
