/*
 * Checks the builders that turn search state, filters and a travelling party into plain objects of
 * request parameters. The cases share one criteria and one searchQuery, and roomQuery and
 * listQuery lay a small patch over them, so a case states just what differs. Nothing is sent: the
 * returned objects are compared directly, with the locale read from OvLocale where the builder
 * reads it there too.
 */
import { OvLocale } from '@/core/locale';
import type { AdvancedSearchOption } from '@/data/http';
import type { SearchCriteria, SearchQuery } from '@/data/store/search/searchTypes';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';
import {
  generateBnbListQuery,
  generateBnbQuery,
  generateGroupListQuery,
  generateRoomQuery,
  getPeopleDistribution,
} from './searchQueries';

/**
 * The city and the identifier name different places, so an assertion on the list query shows which
 * of the two ended up under its city key. There is no minPrice or maxPrice, so getPriceRange falls
 * through to the options and then to the constants.
 */
const criteria: SearchCriteria = {
  listType: 'city',
  identifier: 'Taipei-City',
  city: 'osaka',
  countryCode: 'tw',
  activeTagByCode: {},
  checkinDate: '2031-05-02',
  checkoutDate: '2031-05-04',
  adult: 2,
  child: ['8', '5'],
  roomQuantity: 1,
  sortBy: 'ovscore',
  criteriaHash: null,
};
/**
 * The slider ends are absent here; a case that needs them adds sliderMin and sliderMax itself.
 */
const searchQuery: SearchQuery = { minPrice: 0, maxPrice: 15000, common: [] };
/**
 * With y as the only campaign code, an event y must turn up among the tags while an event x stays
 * a special event.
 */
const campaigns: AdvancedSearchOption[] = [{ id: 'campaign_tags', items: [{ id: 'y', code: 'y' }] }];

/**
 * The patch is spread last and replaces whole fields, so a patched searchQuery has to spread the
 * shared one itself.
 */
const roomQuery = (patch: Partial<Parameters<typeof generateRoomQuery>[0]>) =>
  generateRoomQuery({ roomIds: '11,12', criteria, searchQuery, currency: 'TWD', ...patch }) as Record<string, unknown>;

/**
 * Unlike roomQuery, this merges into criteria and searchQuery one level deep, so a case may pass a
 * single field of either.
 */
const listQuery = (place: Partial<SearchCriteria>, filters: Partial<SearchQuery> = {}, options = campaigns) =>
  generateBnbListQuery({
    offset: 20,
    criteria: { ...criteria, ...place },
    searchQuery: { ...searchQuery, ...filters },
    locale: 'zh-tw',
    currency: 'TWD',
    advancedSearchOptions: options,
  }) as Record<string, unknown>;

test('a stay is priced for its whole party', () => {
  // Two adults and two children make 4 people. A roomQuantity of 0 is falsy, so no room_quantity
  // is expected.
  expect(generateBnbQuery({ ...criteria, roomQuantity: 0 }, 'TWD')).toEqual({
    currency: 'TWD',
    locale: OvLocale.getLocale(),
    checkInDate: '2031-05-02',
    checkOutDate: '2031-05-04',
    people: 4,
  });
});

test('rooms of a rail bundle are asked for with its own dates alone', () => {
  const thsrCriteria = { checkInDate: '2031-06-01', checkOutDate: '2031-06-02' };
  // Coming from a favorite switches the sort hints off; with them, hotFilter and the other hints
  // would break the exact match below.
  const query = roomQuery({ isTHSRHoliday: true, thsrCriteria, isFromFavorite: true });
  expect(query).toEqual({ roomIds: '11,12', currency: 'TWD', locale: OvLocale.getLocale(), ...thsrCriteria });
});

// Neither the criteria nor the options hold a price, so these rows rest on PRICERANGE_MIN being 0
// and PRICERANGE_MAX being 15000.
test.each([
  ['the whole range', { sliderMin: 0, sliderMax: 15000 }, null, null, null],
  ['a higher lower end', { sliderMin: 900, sliderMax: 15000 }, 15000, 900, null],
  ['a lower upper end', { sliderMin: 0, sliderMax: 8000 }, 8000, null, 8000],
])('price filter: %s', (_, slider, roomMax, listMin, listMax) => {
  // The room query has a single upper bound, sent as soon as either end moves, so 900 to 15000
  // gives 15000. The list query judges each end alone and sends null for one at rest.
  expect(roomQuery({ searchQuery: { ...searchQuery, ...slider } }).maxPrice).toBe(roomMax);
  expect(listQuery({}, slider)).toMatchObject({ minPrice: listMin, maxPrice: listMax });
});

test.each([
  ['a city takes its identifier', {}, { city: 'taipei-city' }],
  ['a country too', { listType: 'country', identifier: 'JP' }, { city: 'jp' }],
  ['an area stands beside its city', { listType: 'area', identifier: 'Suwon_Si' }, { city: 'osaka', area: 'suwon_si' }],
])('%s', (_, place, expected) => {
  expect(listQuery(place)).toMatchObject(expected);
});

test('filters reach the list in the form it takes them', () => {
  // Without popular filters the common array goes out as it is; with them, both are joined into
  // one string.
  expect(listQuery({}, { common: ['a', 'b'] }).hotFilter).toEqual(['a', 'b']);
  expect(listQuery({}, { common: ['a', 'b'], popular: ['c'] }).hotFilter).toBe('a,b,c');
  // The active tag comes first in tags, followed by the campaign code y.
  const tagged = listQuery({ activeTagByCode: { spa: { code: 'spa' } } }, { special_events: ['x', 'y'] });
  expect(tagged).toMatchObject({ tags: 'spa,y', specialEvents: 'x' });
  expect(listQuery({}, { camping: ['k'], bed_type: ['b'] }).bnbServices).toBe('k,b');
});

test('people are spread as the plan says, else as the guest did', () => {
  // The plan's id is a number and is asked for as the string '121'. Its staffing lists ages: two
  // of 30, two of 5 and one of 8.
  const room = { ratePlans: [{ id: 121, roomStaffings: [[30, 30, 5, 8, 5]] }] };
  const orderRoom = [{ adult: 2, child: ['8', '5', '5'] }];
  const five = { age: 5, count: 2 };
  const eight = { age: 8, count: 1 };
  expect(getPeopleDistribution(room, '121', orderRoom)).toEqual([{ adult: 2, child: [five, eight] }]);
  // No plan has the id 122, so the guest's own spread is used, and there the eldest child comes
  // first.
  expect(getPeopleDistribution(room, '122', orderRoom)).toEqual([{ adult: 2, child: [eight, five] }]);
});

test('a group search names only what was chosen', () => {
  const groupCriteria: GroupCriteria = {
    listType: 'group',
    regionId: 9,
    poiId: null,
    gitName: '',
    departureFrom: '2031-05-02',
    departureTo: '2031-06-02',
    departure: 'ALL',
  };
  const query = { offset: 0, locale: 'zh-tw', currency: 'TWD', isLoggedIn: false, groupCriteria, sortBy: 'recommend' };
  const anywhere = generateGroupListQuery({ ...query, filters: {} });
  // Testing with "in" also catches a key that is present but undefined.
  expect('departure' in anywhere || 'guaranteeStatus' in anywhere).toBe(false);
  expect(generateGroupListQuery({ ...query, filters: { guaranteeStatus: [1, 2] } })).toMatchObject({
    guaranteeStatus: '1,2',
  });
});
