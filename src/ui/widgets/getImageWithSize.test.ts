import { getImageWithSize } from './getImageWithSize';

test.each([
  ['https://img.test/{size}/a.jpg', 'lg', 'https://img.test/750xauto/a.jpg'],
  ['https://img.test/{size}/{size}.jpg', undefined, 'https://img.test/autoxauto/{size}.jpg'],
  ['https://img.test/a.jpg', 'sm', 'https://img.test/a.jpg'],
  [undefined, 'sm', ''],
  [null, 'sm', ''],
  [7, 'sm', ''],
] as const)('the address %s in size %s', (url, size, expected) => {
  expect(getImageWithSize(url, size)).toBe(expected);
});
