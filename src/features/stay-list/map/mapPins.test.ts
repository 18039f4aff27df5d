import type { StayListItem } from '@/data/http';
import { findDestination } from './mapDestination';
import { clusterPins, getClusterLevel, getSearchRadius, type MapPinGroup, toMapStays, toPins } from './mapPins';

const stay = (id: number, price: number, lat = 25.0481, lng = 121.5302) =>
  ({ id, price, location: { lat, lng } }) as StayListItem;

test('stays at exactly the same place share a pin, the cheapest first', () => {
  const stays = [stay(1, 2000), stay(2, 900, 25.0482), stay(3, 1500), stay(4, 1800), stay(5, 1500)];
  const [group, single] = toPins(toMapStays(stays, [4])) as [MapPinGroup, StayListItem];
  expect(group).toMatchObject({ id: 'g1', count: 4, min: 1500, max: 2000 });
  expect(group.bnbs.map(({ id, favorite }) => [id, favorite])).toEqual([
    [3, false],
    [5, false],
    [4, true],
    [1, false],
  ]);
  expect(single.id).toBe(2);
});

test.each([
  [3, 35_000],
  [10.9, 25_000],
  [12, 5000],
  [13.5, 2500],
  [14, 1250],
  [20, 125],
])('at zoom %f the search reaches %i metres', (zoom, radius) => {
  expect(getSearchRadius(zoom)).toBe(radius);
});

test.each([
  ['59 stays', 59, 13, ['59']],
  ['60 stays', 60, 13, ['60+']],
  ['a nearer map', 60, 13.5, []],
  ['a map that has not moved yet', 60, undefined, []],
])('the clusters of %s', (_, count, zoom, labels) => {
  const together = Array.from({ length: count - 2 }, (_, index) => stay(index, 1000, 25 + index / 1e6, 121));
  const pins = toPins(toMapStays([...together, stay(101, 1000, 25.0001), stay(102, 1000, 25.0001)], []));
  const near = pins.map((pin) => ({ ...pin, location: { ...pin.location, lng: 121 } }));
  const { singles, clusters } = clusterPins(near, getClusterLevel(zoom));
  expect(clusters.map(({ label }) => label)).toEqual(labels);
  expect(singles.length).toBe(labels.length ? 0 : pins.length);
});

const inSuwon = { ...stay(7, 1000, 37.3, 127.1), address: { city: { id: 58 }, country: { id: 2 } } } as StayListItem;

test.each([
  ['its own position', { type: 'spot', lat: 25.03, lng: 121.56 }, 'tw', { lat: 25.03, lng: 121.56 }],
  ['its area', { type: 'area', area_id: 777, city_id: 58, country_id: 2 }, 'kr', { lat: 37.2636, lng: 127.0286 }],
  ['a stay found there', { type: 'area', area_id: 1, city_id: 58, country_id: 2 }, 'kr', { lat: 37.3, lng: 127.1 }],
  ['its city', { type: 'area', area_id: 1, city_id: 6, country_id: 1 }, 'tw', { lat: 25.033, lng: 121.5654 }],
])('a place is found by %s', (_, place, country, expected) => {
  const { lat, lng } = findDestination(place, country, [inSuwon]);
  expect(lat).toBeCloseTo(expected.lat, 1);
  expect(lng).toBeCloseTo(expected.lng, 1);
});
