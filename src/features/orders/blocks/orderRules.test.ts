import { dateLibrary } from '@/core/locale';
import { getOrderStatus } from './orderStatus';
import { getDialAddress, getFormatAccount, getPhoneFormat, getRtxNoticeItems, getTransferText } from './orderTexts';

const day = (days: number) => dateLibrary().add(days, 'day').format('YYYY-MM-DD');

test.each([
  ['incomplete', -30, undefined, 'INCOMPLETE'],
  ['success', 0, undefined, 'SUCCESS'],
  ['success', -1, undefined, 'CHECKED_IN'],
  ['confirming', 3, 1_900_000_000, 'UNCONFIRMED'],
  ['confirming', 3, undefined, 'INVALID'],
  ['confirming', -1, undefined, 'CHECKED_IN'],
  ['deposit', 3, undefined, 'DEPOSIT'],
  ['unpaid', 3, undefined, 'UNPAID'],
  ['past', -1, undefined, 'INVALID'],
  ['canceled', 3, undefined, 'INVALID'],
])(
  'the page after payment takes a %s order with check-in in %i days (deadline %s) as %s',
  (orderStatus, days, lastAcceptAt, expected) => {
    expect(getOrderStatus({ orderStatus, checkInDate: day(days), lastAcceptAt })).toBe(expected);
  },
);

test.each([
  ['12345678901', '0001 2345 6789 01'],
  ['12345678901234', '1234 5678 9012 34'],
])('the account %s reads in groups of four', (account, expected) => {
  expect(getFormatAccount(account)).toBe(expected);
});

test('a transfer needs bank and account', () => {
  expect(getTransferText({ bankName: 'Bank', bankCode: '812', account: '1' })).toBe('Bank (812) 0000 0000 0000 01');
  expect(getTransferText({ bankName: 'Bank', account: '1' })).toBe('');
});

test('a phone number is dialled with its extension', () => {
  const phone = { countryCode: '886', value: '227001001' };
  expect([getPhoneFormat(phone), getDialAddress(phone)]).toEqual(['+886 227001001', 'tel:+886227001001']);
  const desk = { ...phone, extension: '12' };
  expect([getPhoneFormat(desk), getDialAddress(desk)]).toEqual(['+886 227001001 #12', 'tel:+886227001001;ext=12']);
});

test('fees at the hotel follow the remarks, with their amount where it is known', () => {
  const hotelFees = [
    { name: 'Cleaning', currency: 'TWD', value: 0 },
    { name: 'Parking', currency: 'TWD', value: 'ask' as unknown as number },
    { name: '', currency: 'TWD', value: 5 },
  ];
  const texts = getRtxNoticeItems(
    { checkInInstructions: '<ul><li>Ring twice.</li><li>Pay &lt; &yen;5.</li></ul>', hotelFees },
    (value, sign) => `${sign} ${value}`,
  );
  expect(texts).toEqual(['Ring twice.\nPay < ¥5.', 'Cleaning TWD 0', 'Parking']);
  expect(getRtxNoticeItems(null, String)).toEqual([]);
});
