import {
  filterEmojiInString,
  isEmailValid,
  isEnglish,
  isEnglishAndPunctuation,
  isPastYearMonth,
  isValidCardHolderNameEn,
  isValidResidentID,
  isValidTWID,
  isValidUBN,
  isValidUrl,
  toPlainMarks,
} from '@/core/utils';

type Check = (text: string) => boolean;

test.each<[string, Check, string[], string[]]>([
  ['tax number', isValidUBN, ['10203042', '12345675'], ['10203041', '12345672', '1020304', '102030421', '1020304 ']],
  ['national id', isValidTWID, ['A123456789', 'A800000014'], ['a123456789', 'A323456789', 'A123456788', '']],
  ['resident id', isValidResidentID, ['AB12345677', 'A123456789'], ['AB12345678', 'AE12345677']],
  ['English name', isEnglish, ['Mia-Li 2.'], ['', "O'Neil", 'Mia\t', 'Zoë']],
  [
    'English request',
    isEnglishAndPunctuation,
    ["It's late,\nplease wait! (10:30) ~`\\"],
    ['', 'a [b]', 'a ] b', '晚到'],
  ],
  [
    'e-mail address',
    isEmailValid,
    ['mia.li+trips@mail.example.test', '"mia li"@example.test', 'mia@[10.0.0.999]', '米亞@example.test'],
    [
      'mia@example',
      'mia@example.t',
      'mia li@example.test',
      '.mia@example.test',
      'mia@example.test.',
      'mia@exämple.test',
    ],
  ],
  ['card holder', isValidCardHolderNameEn, ['Li, Mia M.'], ['', '  ', 'Mia 2']],
  ['address', isValidUrl, ['orvane://', 'https://www.orvane.test/a'], ['www.orvane.test', '/a', '']],
])('%s', (_, check, valid, invalid) => {
  expect(valid.filter((text) => !check(text))).toEqual([]);
  expect(invalid.filter((text) => check(text))).toEqual([]);
});

test('the marks that an iPhone bends are straight again', () => {
  expect(toPlainMarks('‘We’ll’ “be” late – or—not…')).toBe(`'We'll' "be" late - or-not...`);
});

test('a card is good until the end of its month', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 15) });
  expect(isPastYearMonth(26, 5)).toBe(true);
  expect(isPastYearMonth(26, 4)).toBe(false);
  expect(isPastYearMonth(25, 12)).toBe(false);
  expect(isPastYearMonth(Number.NaN, 1)).toBe(true);
  jest.useRealTimers();
});

test('emoji go, all other characters stay', () => {
  expect(filterEmojiInString('好👍🏽 ok❤️!')).toBe('好 ok!');
  expect(filterEmojiInString('a\u200Db\u20E3 5 (c) 東京')).toBe('a\u200Db\u20E3 5 (c) 東京');
  expect(filterEmojiInString(undefined)).toBe('');
});
