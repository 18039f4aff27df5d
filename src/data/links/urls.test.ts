/*
 * Checks the link helpers with tables of input and result; HOME and the short-link row hold only
 * while the configured hosts agree with them.
 */
import { addSearchParamsToUrl, checkIsDPL, getSearchParams, normalizeHomeUrlIfNeeded } from './urls';

const HOME = 'https://www.orvane.test/zh-tw/';

// HOME ends in a slash and the rest is appended as it stands, hence the double slash for
// "/home/abc". Text that isn't home comes back untrimmed.
test.each([
  [undefined, HOME],
  ['   ', HOME],
  ['HOME#top', `${HOME}#top`],
  ['/home?x=1', `${HOME}?x=1`],
  ['/home/abc', `${HOME}/abc`],
  ['orvane://Home?utm_source=a#b', `${HOME}?utm_source=a#b`],
  ['orvane:///', HOME],
  ['orvane://homestay', 'orvane://homestay'],
  ['https://www.orvane.test/home', 'https://www.orvane.test/home'],
  ['mailto:a@b.test', 'mailto:a@b.test'],
  [' homes ', ' homes '],
])('"%s" is written as %s', (text, link) => {
  expect(normalizeHomeUrlIfNeeded(text)).toBe(link);
});

test.each([
  ['https://www.orvane.test/zh-tw/', true],
  ['https://10.0.0.1/', true],
  ['http://www.orvane.test/', false],
  ['https://orvane.onelink.test/abc', false],
  ['orvane://view/1', false],
  ['https://localhost/', false],
  ['https://www.orvane.test/a b', false],
])('%s is a web page of ours: %s', (text, expected) => {
  expect(checkIsDPL(text)).toBe(expected);
});

test('reads and writes query fields', () => {
  expect(getSearchParams('orvane://x?a=1&a=2&q=a+b')).toEqual({ a: '2', q: 'a b' });
  expect(getSearchParams('x?a=1')).toEqual({});
  expect(addSearchParamsToUrl('orvane://', { DPL: 'false' })).toBe('orvane://?DPL=false');
  // Setting a field replaces its first value and drops the repeats; the URL parser also lowers the
  // host and adds the slash.
  expect(addSearchParamsToUrl('https://A.test?a=1&b=2&a=3', { a: 4 })).toBe('https://a.test/?a=4&b=2');
  expect(addSearchParamsToUrl('no url', { a: 4 })).toBe('no url');
});
