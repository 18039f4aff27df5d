import { OvLocale } from '@/core/locale';
import { getNearbyText } from './getNearbyText';

test.each([
  [{ name: 'Pier', distance: 0.4567 }, 'Approx. 457 meters from Pier'],
  [{ name: 'Pier', distance: 0.9996 }, 'Approx. 1000 meters from Pier'],
  [{ name: 'Pier', distance: 1.25 }, 'Approx. 1.3 km from Pier'],
  [{ name: 'Pier', distance: 2 }, 'Approx. 2 km from Pier'],
  [{ name: 'Pier', distance: 0 }, null],
  [{ name: '', distance: 3 }, null],
  [null, null],
])('the nearest spot %j', (spot, expected) => {
  OvLocale.init({ locale: 'en-us' });
  expect(getNearbyText(spot, (key, options) => OvLocale.t(key, options))).toBe(expected);
});
