/*
 * Pins the wordings of discounts, meals, rooms left and stay size against the real texts of
 * several locales.
 */
import { OvLocale } from '@/core/locale';
import { getFoodContent, getPeopleRoomNightText, getUrgencyText, toDiscountWording } from './planWording';

/**
 * Bound because the functions under test call it as a plain function, without its object.
 */
const t = OvLocale.t.bind(OvLocale);
/**
 * Switches the shared OvLocale, so each test has to call it before it reads a text.
 */
const speak = (locale: string) => ({ t, ...OvLocale.init({ locale }) });

// 955 is a cut of 4.5, rounded up to 5 and still named; 960 is a cut of 4 and gets the general
// wording.
test.each([
  [800, '8 折', '20% 할인'],
  [850, '85 折', '15% 할인'],
  [955, '95 折', '5% 할인'],
  [960, '優惠', '할인'],
  [1200, '優惠', '할인'],
  [100, '1 折', '90% 할인'],
  [50, '0.5 折', '95% 할인'],
  [0, '優惠', '할인'],
])('a list price of 1000 sold for %i', (price, chinese, korean) => {
  expect(toDiscountWording(1000, price, speak('zh-tw'))).toBe(chinese);
  expect(toDiscountWording(1000, price, speak('ko-kr'))).toBe(korean);
});

test.each([
  ['zh-tw', '附早餐、晚餐、brunch'],
  ['ko-kr', '조식, 석식, brunch포함'],
])('meals in %s, one of them unknown', (locale, expected) => {
  expect(getFoodContent(['breakfast', 'dinner', 'brunch'], speak(locale))).toBe(expected);
});

test.each([
  [6, ''],
  [5, 'Only 5 rooms left'],
  [3, 'Only 3 rooms left'],
  [2, 'Last 2 rooms'],
])('%i rooms left', (inventory, expected) => {
  speak('en-us');
  expect(getUrgencyText({ unit: 'rooms', inventory }, t)).toBe(expected);
});

test('the guests are named only where the price depends on them', () => {
  speak('zh-tw');
  const size = { people: 2, rooms: 1, nights: 2, roomUnit: '房' };
  expect(getPeopleRoomNightText({ ...size, showPeople: true }, t)).toBe('2 人 / 1 房 / 2 晚');
  expect(getPeopleRoomNightText(size, t)).toBe('1 房 / 2 晚');
});
