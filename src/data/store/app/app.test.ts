/*
 * Drives the app part of the store through its thunks and reducer, with remote configuration and
 * secure storage replaced by mocks. It covers the browsing history, the coupon and booking time
 * that follow a visitor, the reading of remote values, and an order that passes from one store to
 * a second.
 */
import { api } from '@/data/http';
import { remoteConfig } from '@/platform/remoteConfig';
import { receiveCreateOrder } from '../order';
import { createStore } from '../store';
import { fetchRemoteConfig, sendTracking, setLastBookingTime } from './appActions';
import { addToHistory, type BrowsingHistoryEntry } from './browsingHistory';
import { getPrevStore, restorePrevStore, saveCurrentStore } from './prevStore';

// Jest lifts these mocks above the imports. `setDefaults` has to be there because appActions calls
// it as soon as it is loaded.
jest.mock('@/platform/remoteConfig', () => ({
  remoteConfig: { setDefaults: jest.fn(), fetchAndActivate: jest.fn(), getText: jest.fn() },
}));
jest.mock('@/platform/secureStorage', () => {
  // Made inside the factory, since a lifted factory may not use ordinary variables from outside
  // it. The one map serves the whole file, whichever store is in use.
  const items = new Map<string, string>();
  return {
    secureStorage: {
      getItem: async (key: string) => items.get(key) ?? null,
      setItem: async (key: string, text: string) => items.set(key, text),
      removeItem: async (key: string) => items.delete(key),
    },
  };
});

const NOW = '2031-05-31T12:00:00+08:00';
const entry = (id: number, lastVisited = NOW) => ({ id, lastVisited }) as BrowsingHistoryEntry;

// The last row tests the edge of 30 days: the first entry is 29 days and 23 hours old, which
// counts as 29 whole days and stays, while the second is exactly 30 days old and goes.
test.each<[string, BrowsingHistoryEntry[], number | null, number[]]>([
  ['puts the newest first', [entry(1), entry(2)], 3, [3, 1, 2]],
  ['shows no stay twice', [entry(1), entry(2)], 2, [2, 1]],
  ['keeps ten', Array.from({ length: 10 }, (_, id) => entry(id)), 99, [99, 0, 1, 2, 3, 4, 5, 6, 7, 8]],
  [
    'drops what is 30 days old',
    [entry(1, '2031-05-01T13:00:00+08:00'), entry(2, '2031-05-01T12:00:00+08:00')],
    null,
    [1],
  ],
])('the browsing history %s', (_, history, viewed, expected) => {
  expect(addToHistory(history, viewed === null ? null : { id: viewed }, NOW).map(({ id }) => id)).toEqual(expected);
});

test("a visitor's coupon stays until it expires, and a new visitor may have one again", async () => {
  const store = createStore();
  const send = jest.spyOn(api.app, 'sendTracking');
  // Whole seconds, the unit in which the reducer compares a coupon's expiry.
  const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
  const receive = async (reply: object) => {
    send.mockResolvedValueOnce(reply);
    await store.dispatch(sendTracking(1));
    return store.getState().app;
  };
  const coupon = { code: 'C', createTimestamp: 0, expireTimestamp: inSeconds(60) };

  expect((await receive({ windowHash: 'w1', coupon })).lastBookingTime).toBeNull();
  store.dispatch(setLastBookingTime());
  // The reply has the same hash and no coupon, so both the booking time and the live coupon stay.
  // The request had already sent 0 for `requestCoupon`, because a booking time was set.
  expect((await receive({ windowHash: 'w1' })).trackingResponse?.coupon).toEqual(coupon);
  expect(send.mock.lastCall?.[1]).toMatchObject({ windowHash: 'w1', requestCoupon: 0 });
  expect(store.getState().app.lastBookingTime).toEqual(expect.any(String));
  const expired = { ...coupon, expireTimestamp: inSeconds(-1) };
  // A new hash clears the booking time. The expired coupon is still stored on arrival, as only a
  // coupon from an earlier reply is checked; the next reply without one drops it.
  expect((await receive({ windowHash: 'w2', coupon: expired })).lastBookingTime).toBeNull();
  expect((await receive({ windowHash: 'w2' })).trackingResponse?.coupon).toBeUndefined();
});

// A bare number such as 3 stays text, while an object is parsed.
test.each([
  ['true', true],
  ['false', false],
  ['{"a":1}', { a: 1 }],
  ['3', '3'],
])('the remote value %s is kept as %j', async (text, value) => {
  const store = createStore();
  jest.mocked(remoteConfig.getText).mockReturnValue(text);
  await store.dispatch(fetchRemoteConfig('MAP_LIST_ENABLE'));
  expect(store.getState().app.config).toEqual({ MAP_LIST_ENABLE: value });
});

test('an order outlives the way to a wallet, once', async () => {
  const before = createStore();
  before.dispatch(receiveCreateOrder({ data: { orderId: 'A1', finalPayment: 9, paymentToken: 'pt' } }));
  await before.dispatch(saveCurrentStore(['order', 'bnb']));

  const after = createStore();
  after.dispatch(restorePrevStore(await after.dispatch(getPrevStore())));
  expect(after.getState().order).toEqual(before.getState().order);
  // Once restored, the saved copy is gone, and restoring null leaves the order as it is.
  expect(await after.dispatch(getPrevStore())).toBeNull();
  after.dispatch(restorePrevStore(null));
  expect(after.getState().order.orderPayment?.id).toBe('A1');
});
