/*
 * Checks that only the size segment of a stay picture's address is swapped, that other addresses
 * pass through unchanged, and that null gives an empty string.
 */
import { CDN_URL } from '@/core/config';
import { getImageSize } from './getImageSize';

test.each([
  ["a stay's picture", `${CDN_URL}/bnb/a/750xauto/c.jpg`, `${CDN_URL}/bnb/a/370xauto/c.jpg`],
  ['a path without a size', `${CDN_URL}/bnb/a/c.jpg`, `${CDN_URL}/bnb/a/c.jpg`],
  ['another host', 'https://pictures.test/bnb/a/750xauto/c.jpg', 'https://pictures.test/bnb/a/750xauto/c.jpg'],
  ['no address', null, ''],
])('%s', (_, address, expected) => {
  expect(getImageSize(address)).toBe(expected);
});
