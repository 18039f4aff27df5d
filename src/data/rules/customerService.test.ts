import { envConfig } from '@/core/config';
import { BNB_TYPE, COUNTRY } from '@/core/utils';
import { CLUB_MED_DATA, getContactTelData, getLineLink, LINE_TO_MAAC_MAP } from './customerService';

const [partner] = CLUB_MED_DATA.HOST_IDS;
const [special] = envConfig.SPECIFIC_ACTIVITY_IDS;

test.each([
  ['a hotel in Japan', { bnbType: BNB_TYPE.HOTEL, countryId: COUNTRY.JP }, 'stay-jp'],
  ['a hotel in a country without a chat', { bnbType: BNB_TYPE.HOTEL, countryId: 99 }, 'stay-tw'],
  ['a villa in Japan', { bnbType: BNB_TYPE.VILLA, countryId: COUNTRY.JP }, 'villa'],
  [
    'a charter cruise',
    { bnbType: BNB_TYPE.CRUISE, countryId: COUNTRY.JP, cruiseSubProductLine: 'CHARTER' },
    'charter-cruise',
  ],
  ['a cruise package of no known line', { bnbType: BNB_TYPE.CRUISE_PACKAGE, cruiseSubProductLine: 'RIVER' }, 'cruise'],
  ['a hotel of the partner resort', { bnbType: BNB_TYPE.HOTEL, hostId: partner }, 'stay-tw'],
  ['an unknown product of the partner resort', { bnbType: 99, hostId: partner }, 'partner-resort'],
  ['anything else', {}, 'orvane'],
])('the chat about %s', (_, product, chat) => {
  expect(getLineLink(product)).toBe(`https://links.orvane.test/line/${chat}`);
});

test.each([
  ['a group tour', { bnbTypeId: BNB_TYPE.GROUP }, '02-0000-0000,8'],
  ['a restaurant voucher', { bnbTypeId: BNB_TYPE.RESTAURANT_VOUCHER }, '02-0000-0000'],
  ['a product with its own desk', { bnbTypeId: BNB_TYPE.GROUP, activityId: special }, '02-0000-0000,3001'],
  [
    'a hotel of the partner resort',
    { bnbTypeId: BNB_TYPE.HOTEL, hostId: partner, activityId: special },
    '0200000000,8',
  ],
])('the number to call about %s', (_, product, number) => {
  expect(getContactTelData(product)).toBe(number);
});

test('every web page finds its chat by a path that ends in a slash', () => {
  expect(LINE_TO_MAAC_MAP.size).toBe(66);
  expect([...LINE_TO_MAAC_MAP.keys()].every((path) => /^\/zh-tw\/.+\/$/.test(path))).toBe(true);
  expect(LINE_TO_MAAC_MAP.get('/zh-tw/package/thsr-holiday/')).toBe('https://links.orvane.test/line/rail');
});
