/*
 * Pins the counts at which the text changes: 5 for both kinds, and 10 for cruises alone.
 */
import { OvLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { getInventoryText } from './getInventoryText';

// The expected texts are Chinese, so the locale must be set first.
beforeAll(() => void OvLocale.init({ locale: 'zh-tw' }));

test.each([
  [0, BNB_TYPE.SKI, '剩餘 0'],
  [5, BNB_TYPE.SKI, '剩餘 5'],
  [6, BNB_TYPE.SKI, ''],
  [5, BNB_TYPE.CRUISE, '剩餘 5 間'],
  [10, BNB_TYPE.CRUISE_PACKAGE, '庫存緊張'],
  [11, BNB_TYPE.CRUISE, ''],
  [undefined, BNB_TYPE.CRUISE, ''],
])('%p left of type %p reads "%s"', (left, type, expected) => {
  expect(getInventoryText(left, type)).toBe(expected);
});
