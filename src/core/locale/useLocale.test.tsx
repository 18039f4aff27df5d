import { act, renderHook } from '@testing-library/react-native';

import { OvLocale } from './OvLocale';
import { useLocale } from './useLocale';

test('an open screen gets new functions with each change of language or currency', async () => {
  OvLocale.init({ locale: 'en-us' });
  const { result } = await renderHook(() => useLocale());
  const before = result.current;
  expect(before.t('menu.tab.home')).toBe('Home');

  await act(async () => {
    OvLocale.setLocale('ja-jp');
  });
  expect(result.current.t).not.toBe(before.t);
  expect(result.current.t('menu.tab.home')).toBe('ホーム');
  expect(result.current.formatDate('2031-05-02', 'dd')).toBe('金');

  const inYen = result.current;
  await act(async () => {
    OvLocale.setCurrency('JPY');
  });
  expect(result.current.formatMoney).not.toBe(inYen.formatMoney);
  expect(result.current.formatMoney(500)).toBe('JPY 500');
});
