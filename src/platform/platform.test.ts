/*
 * Checks language choice, the card check, the removal of secrets and the phone shape, mostly by
 * tables of cases. Only the device's languages are mocked.
 */
import { isCardAcceptable } from './cardCheck';
import { bestLanguage } from './localization';
import { getPhoneShape } from './phoneShape';
import { removeSecrets } from './removeSecrets';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock". It is read inside `getLocales`, so each row can set it before the call.
 */
let mockLanguages: string[] = [];
jest.mock('expo-localization', () => ({
  getLocales: () => mockLanguages.map((languageTag) => ({ languageTag })),
}));

test.each([
  [['zh-Hant-TW'], 'zh-Hant'],
  [['zh-TW'], 'zh-TW'],
  [['fr-FR', 'ko-KR'], 'ko'],
  [['zh-Hans-CN', 'en-GB'], 'en'],
  [['fr'], undefined],
])('a traveller with %p gets %p', (languages, expected) => {
  mockLanguages = languages;
  expect(bestLanguage(['zh-Hant', 'ko', 'en', 'ja', 'zh-TW', 'zh-HK'])).toBe(expected);
});

test.each([
  ['a good card', {}, true],
  ['a wrong digit', { cardNumber: '4242424242424241' }, false],
  ['a short number', { cardNumber: '42' }, false],
  ['its last month', { dueMonth: '05' }, true],
  ['a past month', { dueMonth: '04' }, false],
  ['a month that is none', { dueMonth: '13', dueYear: '30' }, false],
  ['the card that the processor refuses', { cardNumber: '4000000000000069' }, false],
])('%s', (_, change, expected) => {
  const card = { cardNumber: '4242424242424242', dueMonth: '12', dueYear: '26', ccv: '123', ...change };
  // Months count from 0 here, so today is 31 May 2026: a card due 05/26 still holds on that day,
  // one due 04/26 does not.
  expect(isCardAcceptable(card, new Date(2026, 4, 31))).toBe(expected);
});

test('reports show no token', () => {
  const url = 'https://api.test/v2/order/7/status?locale=ko&token=abc&x=1';
  const error = removeSecrets(new TypeError(`Failed: ${url}`));
  expect(error).toBeInstanceOf(TypeError);
  expect(error.message).toBe('Failed: https://api.test/v2/order/7/status?locale=ko&token=removed&x=1');
  // Encoded as a query value, the token stands as `%26token%3Dabc`, which the pattern for plain
  // addresses misses and the one for nested addresses must catch.
  expect(
    JSON.stringify(removeSecrets({ trail: [{ data: { url: `/?link=${encodeURIComponent(url)}` } }] })),
  ).not.toMatch(/abc/);
  expect(removeSecrets({ url: '/v1/bnbs/3/?access_token=abc#a' })).toEqual({
    url: '/v1/bnbs/3/?access_token=removed#a',
  });
});

// "14,6" and "14,7" share a major number that gives a notch by the rule below 15; the first is
// plain only because it is listed as an exception.
test.each([
  ['iPhone16,2', 'dynamicIsland'],
  ['iPhone14,7', 'notch'],
  ['iPhone14,6', 'plain'],
  ['iPhone10,3', 'notch'],
  [null, 'plain'],
])('%s has the shape "%s"', (model, shape) => {
  expect(getPhoneShape(model)).toBe(shape);
});
