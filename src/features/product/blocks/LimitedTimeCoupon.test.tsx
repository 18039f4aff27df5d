/*
 * Renders the coupon over a real store, filled by the same actions as in the app, and checks only
 * whether the band is there. Fake timers hold the clock still, so a coupon's age is exact and the
 * last test can move past its end.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setAppLocale, setLastBookingTime } from '@/data/store/app';
import { createStore } from '@/data/store/store';
import { LimitedTimeCoupon } from './LimitedTimeCoupon';

const DAY = 24 * 60 * 60;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function show({ ageSeconds = 0, locale = 'zh-tw', hasBooked = false }) {
  const store = createStore();
  const timeSeconds = Date.now() / 1000;
  // The expiry is a day ahead in each case, so an old coupon can vanish only because of its
  // creation time.
  const coupon = { code: 'TRIP', createTimestamp: timeSeconds - ageSeconds, expireTimestamp: timeSeconds + DAY };
  store.dispatch(setAppLocale(locale));
  store.dispatch({ type: 'RECEIVE_TRACKING_RESPONSE', response: { coupon }, timeSeconds });
  if (hasBooked) store.dispatch(setLastBookingTime());
  await render(
    <Provider store={store}>
      <LimitedTimeCoupon showFlashMessage={jest.fn()} />
    </Provider>,
  );
}

const isShown = () => screen.queryByTestId('limited-time-coupon') !== null;

// Each later row changes one condition of the first, so a failure points to a single rule.
test.each([
  ['new', {}, true],
  ['a day old', { ageSeconds: DAY }, false],
  ['already used', { hasBooked: true }, false],
  ['in another language', { locale: 'en-us' }, false],
])('only a live coupon is offered: one that is %s', async (_, coupon, isOffered) => {
  await show(coupon);
  expect(isShown()).toBe(isOffered);
});

test('the offer leaves when its day is over', async () => {
  await show({ ageSeconds: DAY - 2 });
  expect(isShown()).toBe(true);
  // Two seconds are left, so three seconds of ticks pass the end; `act` lets the state updates
  // render before the check.
  await act(() => jest.advanceTimersByTime(3000));
  expect(isShown()).toBe(false);
});
