import { type Dictionary, dictionary, findText } from './dictionaries';

const zhTw = dictionary(0);
const enUs = dictionary(1);
const jaJp = dictionary(2);
const koKr = dictionary(3);

/** What screens fill in or cut the text at. */
const MARKS =
  /%?\{.*?\}|<\/?\w+>|\b(?:ORVANE|GOOGLE|INSTRUCTION|LOGIN|REGISTER|TERMOFSERVICE|TOTALBNBS|TOTALROOMS)\b|Q&A/g;

const marksOf = (text: string) => (text.match(MARKS) ?? []).sort().join(' ');

function keysWhere(isWrong: (key: string) => boolean) {
  return Object.keys(zhTw).filter(isWrong);
}

test('every text is found by its key', () => {
  expect(keysWhere((key) => findText(key, 0) !== zhTw[key])).toEqual([]);
});

test('a text has the same placeholders and markers in every language and plural form', () => {
  const forms = (key: string) => [zhTw[key]!, ...enUs[key]!.split('||||'), jaJp[key]!, koKr[key]!];
  expect(keysWhere((key) => new Set(forms(key).map(marksOf)).size > 1)).toEqual([]);
});

test('only English has plural forms, and never more than two', () => {
  const formCount = (texts: Dictionary, key: string) => texts[key]!.split('||||').length;
  expect(keysWhere((key) => [zhTw, jaJp, koKr].some((texts) => formCount(texts, key) > 1))).toEqual([]);
  expect(keysWhere((key) => formCount(enUs, key) > 2)).toEqual([]);
});

test('no amount has a bare "$", which most readers take for US dollars', () => {
  expect(keysWhere((key) => [zhTw, enUs, jaJp, koKr].some((texts) => /(?<![A-Z])\$/.test(texts[key]!)))).toEqual([]);
});
