/*
 * Pins down how `pathPart` treats ids: the query or fragment is cut, one layer of percent encoding
 * is undone and put back, and text that cannot be a path part throws a 404.
 */
import { pathPart } from './pathPart';

test.each([
  [1001, '1001'],
  ['T00000001', 'T00000001'],
  ['taipei-city', 'taipei-city'],
  ['7?utm_source=mail', '7'],
  ['7#reviews', '7'],
  ['..%2F..%2Fmember', '..%2F..%2Fmember'],
  ['../member', '..%2Fmember'],
  ['%252e%252e', '%252e%252e'],
  ['50%', '50%25'],
])('%s stays one part of the path', (value, part) => {
  expect(pathPart(value)).toBe(part);
});

test.each(['.', '..', '%2e%2E', '..?x', '\ud800'])('%j fails like a page that does not exist', (value) => {
  expect(() => pathPart(value)).toThrow(expect.objectContaining({ response: { status: 404 } }));
});
