import { getSearchActions, selectSearch, store } from '@/data/store';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { startNewDay } from './startNewDay';

afterEach(() => jest.useRealTimers());

test.each([
  ['has passed', '2031-03-04', { stays: '2031-03-06', weekend: '2031-03-08', rail: '2031-03-06', tours: '2031-03-08' }],
  [
    'is still to come',
    '2031-03-20',
    { stays: '2031-03-20', weekend: '2031-03-20', rail: '2031-03-20', tours: '2031-03-20' },
  ],
])('a new day for searches whose first day %s', (_, firstDay, expected) => {
  // A Wednesday noon on the phone; in Taiwan Thursday has begun.
  jest.useFakeTimers({ now: new Date('2031-03-05T17:00:00Z') });
  const dates = { checkinDate: firstDay, checkoutDate: '2031-03-22' };
  for (const isFromProperty of [false, true]) {
    store.dispatch(getSearchActions(isFromProperty).setCriteriaByTemp(dates));
  }
  useThsrCriteriaStore.getState().setCriteria({ checkInDate: firstDay, checkOutDate: '2031-03-22' });
  useGroupCriteriaStore.getState().setCriteria({ departureFrom: firstDay, departureTo: '2031-06-01' });

  startNewDay();

  expect({
    stays: selectSearch(false)(store.getState()).criteria.checkinDate,
    weekend: selectSearch(true)(store.getState()).criteria.checkinDate,
    rail: useThsrCriteriaStore.getState().criteria.checkInDate,
    tours: useGroupCriteriaStore.getState().criteria.departureFrom,
  }).toEqual(expected);
});

test.each([
  ['tw', 'over', '2031-03-06'],
  ['us', 'still to come', '2031-03-05'],
])('tonight in America is a night that in %s is %s', (countryCode, _, expected) => {
  jest.useFakeTimers({ now: new Date('2031-03-05T17:00:00Z') });
  const dates = { checkinDate: '2031-03-05', checkoutDate: '2031-03-07' };
  store.dispatch(getSearchActions(false).setCriteriaByTemp({ ...dates, countryCode }));
  store.dispatch(getSearchActions(false).setTempCriteriaDateRange(dates));

  startNewDay();

  const { criteria, tempCriteria } = selectSearch(false)(store.getState());
  expect({ ...criteria, ...tempCriteria }.checkinDate).toBe(expected);
});
