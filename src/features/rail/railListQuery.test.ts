import type { StayListItem } from '@/data/http';
import { formatCityString, getBnbQueryParams, toRailListRows } from './railListQuery';

const search = { offset: 20, locale: 'zh-tw', currency: 'TWD' };

test('the whole country is asked for without a place or filters', () => {
  const query = getBnbQueryParams({
    ...search,
    searchCriteria: { city: 'all', sortBy: 'ovscore' },
    advancedSearchCriteria: { popular: [], room_type: [] },
  });
  expect(query).toEqual({ ...search, sortBy: 'ovscore', limit: 20, bnbType: '17', country: 'tw' });
});

test('a city and filters narrow the search', () => {
  const query = getBnbQueryParams({
    ...search,
    searchCriteria: { city: 'tainan-city', sortBy: 'priceAsc' },
    advancedSearchCriteria: { room_type: ['2,5', 9] },
  });
  expect(query).toMatchObject({ type: 'city', city: 'tainan-city', roomType: '2,5,9' });
  expect(query).not.toHaveProperty('hotFilter');
});

test('cities are reported by their names', () => {
  expect(['taipei-city', 'all'].map(formatCityString)).toEqual(['Taipei City', 'All']);
});

test.each([
  [0, [0]],
  [17, [17]],
  [18, [18]],
  [20, [18]],
  [40, [18, 37]],
])('the survey among %i stays', (count, expected) => {
  const stays = Array.from({ length: count }, (_, id) => ({ id }) as StayListItem);
  const places = toRailListRows(stays).flatMap(({ kind }, index) => (kind === 'survey' ? index : []));
  expect(places).toEqual(expected);
});
