import { OvLocale } from '@/core/locale';
import { checkCurrencyStatus, getGroupType, getRoomUnitWording, getTotalPrice } from './amountTables';

test.each([
  ['TWD', { payment: 3000, show: 3000, priceToShowCurrencyShow: 1 }, 'PASS', 3000],
  ['USD', { payment: 3000, show: 95, priceToShowCurrencyShow: 96.5 }, 'UNSUPPORTED', 96.5],
  ['USD', { payment: 3000, show: 95 }, 'UNSUPPORTED', 95],
  ['JPY', { payment: 3000, show: 95, priceToShowCurrencyShow: 0 }, 'UNSUPPORTED', 0],
])('an order shown in %s and charged in TWD', (show, final, status, total) => {
  const currency = { price: 'TWD', payment: 'TWD', show };
  expect(checkCurrencyStatus(currency)).toBe(status);
  expect(getTotalPrice({ exchange: { currency }, final })).toBe(total);
});

test.each([
  [1, 'building', 'Buildings'],
  [14, 'bed', 'Beds'],
  [19, 'room', 'Beds'],
  [21, 'floor', 'Floors'],
  [undefined, 'room', 'Rooms'],
])('group type %s is sold by the %s and counted as %s', (type, word, label) => {
  OvLocale.init({ locale: 'en-us' });
  expect(getGroupType(type)).toBe(word);
  expect(getRoomUnitWording(type, 2, OvLocale.t.bind(OvLocale)).key).toBe(label);
});
