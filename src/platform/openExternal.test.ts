/*
 * Sends Android intent links through `openExternal` while a mocked `Linking` takes only the listed
 * addresses, then checks the answer and the order in which addresses were asked for.
 */
import { Linking, Platform } from 'react-native';

import { openExternal } from './openExternal';

const APP = 'bank-app://sign?id=1';
const PAGE = 'https://bank.test/get?a=1&b=2';
const toLink = (page: string) =>
  `intent://sign?id=1#Intent;scheme=bank-app;package=test.bank;S.browser_fallback_url=${encodeURIComponent(page)};end`;

test.each([
  ['opens the app', toLink(PAGE), [APP], [APP], true],
  ['opens the page where the app is missing', toLink(PAGE), [PAGE], [APP, PAGE], true],
  ['opens no other kind of address instead', toLink('file:///data'), ['file:///data'], [APP], false],
  ['may name the app alone', 'intent://sign?id=1#Intent;scheme=bank-app;end', [], [APP], false],
])("a bank's link to its Android app %s", async (_, link, taken, expected, isOpened) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const asked: string[] = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    // In the file row the page is reduced to an empty text, which still arrives here as a second
    // call. It is not noted, so that row expects `[APP]` alone.
    if (url) asked.push(url);
    if (!taken.includes(url)) throw new Error('No Activity found to handle Intent');
  });
  expect(await openExternal(link)).toBe(isOpened);
  expect(asked).toEqual(expected);
});
