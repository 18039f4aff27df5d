import { act, renderHook } from '@testing-library/react-native';

import type { UpsellingOffer, UpsellingOfferMap } from '@/data/http';
import { buildCategorizedUpsellingList, flattenUpsellingData, getUpsellingFlags } from '../blocks/upsellingOffers';
import { getOfferParams } from './useOpenOffer';
import { useUpsellingDisplay, useUpsellingFilter } from './useUpselling';

const offer = (id: number): UpsellingOffer => ({ id, name: `offer ${id}`, image: '' });
const MIXED = { 2: [offer(5)], 13: [offer(9), offer(7)], 19: [offer(19)], x: [offer(1)], 12: [] };

test('offers become one list, without rail tickets and what the app does not know', () => {
  expect(flattenUpsellingData(MIXED).map(({ id, screenText }) => [id, screenText])).toEqual([
    [9, 'Activity'],
    [7, 'Activity'],
    [5, 'Bnb'],
  ]);
  expect(buildCategorizedUpsellingList(MIXED).map(({ id, bnbTypes }) => [id, ...bnbTypes])).toEqual([
    ['Recommended', '2', '12', '13', '19', 'x'],
    ['Transport', '19'],
    ['Tours', '13'],
    ['eSIM', '12'],
    ['Accommodation', '2'],
    ['Others', 'x'],
  ]);
  for (const nothing of [undefined, null, 'text' as never]) {
    expect([flattenUpsellingData(nothing), buildCategorizedUpsellingList(nothing)]).toEqual([[], []]);
  }
  expect([MIXED, { 19: [] }].map((map) => getUpsellingFlags(map).hasTHSRUpselling)).toEqual([true, false]);
});

test('a long list shows its first rows until it is opened, and closes with new offers', async () => {
  const tours = [1, 2, 3, 4, 5, 6].map(offer);
  const { result, rerender } = await renderHook(
    ({ offerMap }: { offerMap: UpsellingOfferMap }) => {
      const filter = useUpsellingFilter(offerMap, flattenUpsellingData(offerMap));
      const { hasTHSRUpselling } = getUpsellingFlags(offerMap);
      return { ...filter, ...useUpsellingDisplay({ ...filter, hasTHSRUpselling, enableExpandCollapse: true }) };
    },
    { initialProps: { offerMap: { 13: tours, 19: [offer(19)] } } },
  );
  const count = () => result.current.displayedUpsellingItems.length;

  expect([count(), result.current.showTHSRUpselling, result.current.shouldShowButton]).toEqual([4, true, true]);
  await act(() => result.current.setCurrentType('Tours'));
  expect([count(), result.current.showTHSRUpselling]).toEqual([5, false]);
  await act(() => result.current.toggleExpand('Tours'));
  expect(count()).toBe(6);

  await rerender({ offerMap: { 13: [...tours, offer(7)] } });
  expect([count(), result.current.currentType]).toEqual([5, 'Tours']);
});

test.each([
  ['2031-05-01', '2031-05-02'],
  ['2031-05-02', '2031-05-02'],
  ['2031-05-03', undefined],
])('on %s an offer for a trip that starts on 2 May opens on %s', (today, expected) => {
  const order = { orderId: 'T1', activityStartDate: '2031-05-02' };
  expect(getOfferParams({ id: 77, bnbTypeId: 13 }, order, today).activityStartDate).toBe(expected);
});
