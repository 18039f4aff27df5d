import { act, renderHook } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import type { OrderPreview } from '@/data/http';
import type { CheckFacts } from './getCheckFacts';
import { useChangeCheck } from './useChangeCheck';

const facts = {} as CheckFacts;
const params = { criteria: {}, originalTotalPriceFromView: 100 };

const priced = (show: number) => ({ amount: { room: { total: { show } } } }) as unknown as OrderPreview;

test('a new price is told, but not the old one in another currency', async () => {
  OvLocale.setCurrency('USD');
  const alerts = { showNotice: jest.fn(), showDeadEnd: jest.fn(), showCouponEnd: jest.fn() };
  const { rerender } = await renderHook(
    (preview: OrderPreview | undefined) =>
      useChangeCheck({ preview, facts, params, alerts, rememberRefusal: jest.fn() }),
    { initialProps: undefined },
  );

  await rerender(priced(100));
  await rerender(undefined);
  // The page of a product that is sold in one currency only switches the app to it.
  await act(() => OvLocale.setCurrency('TWD'));
  await rerender(priced(3000));
  expect(alerts.showNotice).not.toHaveBeenCalled();

  await rerender(priced(3300));
  expect(alerts.showNotice).toHaveBeenCalledTimes(1);
});
