import { renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';

import {
  checkIsGAStandardEvents,
  checkIsNewTrackingEvents,
  getAffiliateId,
  getAppPushDataFromTrackingStorage,
  setAppPushDataToTrackingStorage,
  setDataToTrackingStorage,
  TrackingStorage,
  usePushNotificationTracking,
  ZuRivivere,
} from '@/core/tracking';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { plainStorage } from '@/platform/plainStorage';
import { socialEvents } from '@/platform/socialEvents';

const DAY_MS = 24 * 60 * 60 * 1000;
const START = Date.parse('2026-05-01T00:00:00Z');

const logs = [analytics, socialEvents, attribution].map((service) =>
  jest.spyOn(service, 'logEvent').mockResolvedValue(undefined),
);
const getSent = (service = 0) => logs[service]!.mock.calls.at(-1);

const settle = async () => {
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
};

beforeEach(async () => {
  jest.useFakeTimers({ now: START, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation();
  for (const key of ['TrackingStorage', 'ov_member_id']) await plainStorage.removeItem(key);
});
afterEach(() => jest.useRealTimers());

test('values die at their time and leave the item', async () => {
  await TrackingStorage.set('entered_auth_from', 'menu');
  await TrackingStorage.set('utm_source', 'mail', { expires: START / 1000 });
  expect(await TrackingStorage.getAll()).toEqual({ entered_auth_from: 'menu', utm_source: 'mail' });
  jest.setSystemTime(START + 1);
  expect(await TrackingStorage.get('utm_source')).toBeNull();
  expect(await TrackingStorage.getAll()).toEqual({ entered_auth_from: 'menu' });
  expect(await plainStorage.getItem('TrackingStorage')).not.toContain('mail');
});

test('writes at the same time do not lose each other', async () => {
  await Promise.all(['a', 'b', 'c'].map((key) => TrackingStorage.set(key, key)));
  expect(await TrackingStorage.getAll()).toEqual({ a: 'a', b: 'b', c: 'c' });
});

test('a value that is written anew as its death is noticed lives on', async () => {
  await TrackingStorage.set('utm_source', 'mail', { expires: START / 1000 });
  jest.setSystemTime(START + 1);
  await Promise.all([TrackingStorage.getAll(), TrackingStorage.set('utm_source', 'news')]);
  expect(await TrackingStorage.getAll()).toEqual({ utm_source: 'news' });
});

test.each(['no JSON', '[]', 'null'])('an item that holds %p counts as empty and is replaced', async (text) => {
  await plainStorage.setItem('TrackingStorage', text);
  expect(await getAffiliateId()).toBeNull();
  await TrackingStorage.set('aff_id', '7');
  expect(await getAffiliateId()).toBe('7');
});

test('a partner keeps its traveller for 45 days from the first link', async () => {
  await setDataToTrackingStorage({ aff_id: '853', utm_source: '', cat_id: 'x' });
  jest.setSystemTime(START + 40 * DAY_MS);
  await setDataToTrackingStorage({ aff_id: '853' });
  expect(await TrackingStorage.getAll()).toEqual({ aff_id: '853' });
  jest.setSystemTime(START + 45 * DAY_MS + 1);
  expect(await getAffiliateId()).toBeNull();
});

test('the record of an opened notification waits half an hour', async () => {
  expect(await getAppPushDataFromTrackingStorage()).toBeNull();
  await setAppPushDataToTrackingStorage({ url: 'orvane://' });
  expect(await getAppPushDataFromTrackingStorage()).toEqual({ url: 'orvane://' });
  jest.setSystemTime(START + 31 * 60 * 1000);
  expect(await getAppPushDataFromTrackingStorage()).toBeNull();
});

test('a notification that is opened while an earlier one is reported keeps its record', async () => {
  await setAppPushDataToTrackingStorage({ url: 'orvane://view/1' });
  await renderHook(() => {
    usePushNotificationTracking();
    useEffect(() => void setAppPushDataToTrackingStorage({ url: 'orvane://view/2' }), []);
  });
  await settle();
  expect(await getAppPushDataFromTrackingStorage()).toEqual({ url: 'orvane://view/2' });
});

test.each([
  ['Journey_sea', true, false],
  ['Journey_sea_ClickMainTab', false, false],
  ['Package_', false, false],
  ['Package_{GA_EVENT_KEY}', true, false],
  ['working_lead', true, true],
  ['Login', false, false],
  [undefined, false, false],
])('event %p: custom %p, standard %p', (name, isCustom, isStandard) => {
  expect([checkIsNewTrackingEvents(name), checkIsGAStandardEvents(name)]).toEqual([isCustom, isStandard]);
});

test('a custom event says who, from where and through whom', async () => {
  await plainStorage.setItem('ov_member_id', '42');
  await setDataToTrackingStorage({ aff_id: '853', crm_id: 'none', DPL: 'true' });
  ZuRivivere.logEvent('Package_sea', { locale: 'ko-kr', group: {}, isNew: true, count: 0, empty: '' });
  await settle();
  expect(getSent()).toEqual([
    'Package_sea',
    { locale: 'ko-kr', crm_id: 42, DPL: 'true', aff_id: '853', isNew: 'true', count: 0 },
  ]);
});

test('line items reach the first service only, and only with a standard event', async () => {
  const properties = { value: 5, items: [{ item_id: '1', note: null }] };
  ZuRivivere.logEvent('view_item', properties);
  await settle();
  expect(getSent(0)?.[1]).toMatchObject({ value: 5, items: [{ item_id: '1' }] });
  expect(getSent(1)?.[1]).not.toHaveProperty('items');
  expect(getSent(2)?.[1]).not.toHaveProperty('items');
  ZuRivivere.logEvent('ecommerce_purchase', properties);
  expect(getSent(0)?.[1]).not.toHaveProperty('items');
});

test('a search in numbers', () => {
  jest.setSystemTime(new Date(2026, 4, 1, 15));
  const criteria = { checkinDate: '2026-05-03', checkoutDate: 'soon', adult: 2, child: [4], roomQuantity: 1 };
  expect(ZuRivivere.getDataByCriteria(criteria)).toMatchObject({
    checkin_date: '2026-05-03',
    checkout_date: null,
    date_diff: 2,
    people: 3,
    quantity: 1,
  });
});
