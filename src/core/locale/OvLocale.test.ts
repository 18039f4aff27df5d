import { dateLibrary } from './dateLibrary';
import { DEFAULT_LOCALE } from './locales';
import { LocaleEngine } from './OvLocale';

function createEngine(locale: string) {
  const engine = new LocaleEngine();
  engine.init({ locale });
  return engine;
}

test('before the start a text is its key', () => {
  expect(new LocaleEngine().t('menu.tab.home', { count: 2 })).toBe('menu.tab.home');
});

test.each([
  ['one', 'en-us', 1, 'night'],
  ['several', 'en-us', { smart_count: 2 }, 'nights'],
  ['none', 'en-us', 0, 'nights'],
  ['no count', 'en-us', undefined, 'night |||| nights'],
  ['a language without plurals', 'zh-tw', 1, '晚'],
])('the plural form for %s', (_, locale, count, expected) => {
  expect(createEngine(locale).t('index.wording.unit_nights', count)).toBe(expected);
});

test.each([
  ['a key without a text', 'no.such.key', undefined, 'no.such.key'],
  ['the name of an object method', 'toString', undefined, 'toString'],
  ['no key', undefined, undefined, ''],
  ['a blank key', '  ', undefined, ''],
  ['a key with a capital letter', 'Bed.type.des_adult', undefined, 'Aged 12 and over'],
  ['a value', 'cancel_refund_amount_unit', { price: 'TWD 500' }, 'TWD 500'],
  ['a missing value', 'cancel_refund_amount_unit', { price: null }, '%{price}'],
  [
    'a written line break',
    'index_line_desc',
    { lineId: '@orvane' },
    'Get exclusive offers and the latest travel news!\nOfficial LINE ID: @orvane',
  ],
])('the text for %s', (_, key, options, expected) => {
  expect(createEngine('en-us').tServer(key, options)).toBe(expected);
});

test.each([
  [1234567, 'TWD', 'TWD 1,234,567'],
  [1234.5, 'TWD', 'TWD 1,235'],
  [1234.5, 'USD', 'USD 1,234.50'],
  [0.125, 'USD', 'USD 0.13'],
  [1.005, 'USD', 'USD 1.01'],
  ['-2.5', 'KRW', 'KRW -2'],
  [-0.4, 'TWD', 'TWD 0'],
  [12, 'usd', 'usd 12'],
  [null, undefined, 'TWD 0'],
  ['free', undefined, 'TWD 0'],
])('%s in %s is written as %s', (amount, currency, expected) => {
  expect(createEngine('en-us').formatMoney(amount, currency)).toBe(expected);
});

test('money comes in parts on request', () => {
  expect(createEngine('ko-kr').formatMoney(1500, 'SGD', true)).toEqual({ sign: 'SGD', number: '1,500.00' });
});

test('a change reaches every listener once, one that throws included', () => {
  const engine = createEngine('en-us');
  const heard: string[] = [];
  engine.subscribe(() => {
    throw new Error('broken screen');
  });
  const unsubscribe = engine.subscribe(() => heard.push(`${engine.getLocale()} ${engine.getCurrency()}`));

  engine.setLocale('ja-jp');
  engine.setLocale('ja-jp');
  engine.setCurrency('JPY');
  engine.setCurrency('JPY');
  unsubscribe();
  engine.setCurrency('TWD');

  expect(heard).toEqual(['ja-jp TWD', 'ja-jp JPY']);
  expect(engine.t('menu.tab.home')).toBe('ホーム');
  expect(dateLibrary('2031-05-02').format('MMM dd')).toBe('5月 金');
});

test('the start takes what was stored, else the device language and TWD', () => {
  const engine = new LocaleEngine();
  expect(engine.init()).toEqual({ locale: DEFAULT_LOCALE, currency: 'TWD' });
  expect(engine.init({ locale: 'ko-kr', currency: null })).toEqual({ locale: 'ko-kr', currency: 'TWD' });
  expect(engine.init({ locale: 'zh-hk' }).locale).toBe(DEFAULT_LOCALE);
});
