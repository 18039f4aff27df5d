import { CITY_DATA } from './cityData';
import { getAreaCoordinate, getCityCoordinate, getCityDataKey } from './cityLookups';

test.each([
  ['hk', 'HK_MO'],
  ['mo', 'HK_MO'],
  ['TW', 'TW'],
  ['EU', null],
  ['', null],
  [undefined, null],
])('country %j belongs to group %j', (code, key) => {
  expect(getCityDataKey(code)).toBe(key);
});

test.each<[string, number | string | undefined, string | undefined, number, number]>([
  ['Jeju, the city before its areas', 66, 'kr', 33.486, 126.489],
  ['a province, by its first area', 58, 'KR', 37.2636, 127.0286],
  ['an id given as text', '6', 'TW', 0, 0],
  ['a city of another country', 6, 'JP', 0, 0],
  ['no country', 6, undefined, 0, 0],
  ['no city', undefined, 'TW', 0, 0],
])('finds where a city lies: %s', (_, id, country, lat, lng) => {
  expect(getCityCoordinate(id, country)).toEqual({ lat, lng });
});

test('finds where an area lies, whatever its country', () => {
  expect(getAreaCoordinate('4408')).toEqual({ lat: 52.3676, lng: 4.9041 });
  expect(getAreaCoordinate(1)).toBeUndefined();
  expect(getAreaCoordinate(undefined)).toBeUndefined();
});

test('every group lists and recommends only what it has', () => {
  const keys: number[] = [];
  for (const { area, cities, promote } of Object.values(CITY_DATA)) {
    const areas = area.map(({ id }) => id);
    expect(cities.filter((city) => !areas.includes(city.area))).toEqual([]);
    expect(promote.filter((id) => !cities.some((city) => city.id === id))).toEqual([]);
    keys.push(...cities.map(({ id, areaId }) => areaId ?? id));
  }
  expect(keys).toHaveLength(133);
  expect(new Set(keys).size).toBe(133);
});
