/*
 * Runs both searches through a real store and checks the resulting state. The index look-up is
 * mocked for the whole module, and the map request is spied on in its own test. Most cases commit
 * a starting state, dispatch one change and read the criteria or the lists. The cases about late
 * answers hold the promises open and resolve them in a chosen order.
 */
import { dateLibrary, OvLocale } from '@/core/locale';
import { api, type StayListItem } from '@/data/http';
import { searchDestinations } from '@/data/searchIndex';
import { propertySearchActions } from '../propertySearch';
import { createStore } from '../store';
import { searchActions } from './search';
import type { DestinationItem, SearchCriteria } from './searchTypes';

jest.mock('@/data/searchIndex', () => ({ searchDestinations: jest.fn() }));

const { setCriteriaByTemp, setTempCriteriaAutoCompleteItem, receiveBnbList } = searchActions;

const taipei: DestinationItem = { type: 'city', identifier: 'taipei-city', city_identifier: 'taipei-city' };
/**
 * Has no city_identifier, so its city must come from city_en_us: 'Gyeonggi-do' becomes
 * 'Gyeonggi_do', the hyphen turning into an underscore.
 */
const suwon: DestinationItem = {
  type: 'area',
  identifier: 'suwon_si',
  country_id: 83,
  city_id: 9,
  city_en_us: 'Gyeonggi-do',
};
/**
 * Its type is one of the two for which sorting by distance is kept.
 */
const station: DestinationItem = { ...taipei, type: 'subway', identifier: 'zhongshan' };

/**
 * Makes rows with consecutive ids: rows(21, 20) has the ids 21 to 40, so the order of a merged
 * list can be read from them.
 */
const rows = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: first + index })) as StayListItem[];

/**
 * The totals stay the same whatever the rows are; totalRooms is a string so that its conversion to
 * a number is covered.
 */
const page = (list: StayListItem[]) =>
  ({ data: { rows: list, totalBnbs: 45, totalRooms: '90', matchType: 'city', advancedSearchOptions: [] } }) as never;

test('starts with tomorrow, the property page with the weekend', () => {
  const { search, propertySearch } = createStore().getState();
  const [tomorrow, dayAfter] = [1, 2].map((days) => dateLibrary().add(days, 'day').format('YYYY-MM-DD'));
  expect(search.criteria).toMatchObject({ checkinDate: tomorrow, checkoutDate: dayAfter, listType: 'random' });
  // The two underscores in a row enclose the empty list of children: one adult, no child, one
  // room.
  expect(search.criteria.criteriaHash).toBe(`${tomorrow}_${dayAfter}_1__1_TWD`);
  // Day 6 is Saturday.
  expect(dateLibrary(propertySearch.criteria.checkinDate).day()).toBe(6);
});

test('the hash follows guests, dates and currency', () => {
  const store = createStore();
  OvLocale.setCurrency('JPY');
  const dates = { checkinDate: '2025-03-01', checkoutDate: '2025-03-02' };
  store.dispatch(setCriteriaByTemp({ ...dates, adult: 2, child: [5, 8] }));
  expect(store.getState().search.criteria.criteriaHash).toBe('2025-03-01_2025-03-02_2_5,8_1_JPY');
  // Sets the hash to null, so the expectation below can only be met by the empty commit making it
  // again.
  store.dispatch(searchActions.clearCriteriaHash());
  // The currency lives outside the store, so a fresh store does not reset it; this also puts it
  // back for the tests that follow.
  OvLocale.setCurrency('TWD');
  store.dispatch(setCriteriaByTemp());
  expect(store.getState().search.criteria.criteriaHash).toBe('2025-03-01_2025-03-02_2_5,8_1_TWD');
});

// A place chosen after Taipei must be searched in its own city, however it was chosen.
test.each<[string, (store: ReturnType<typeof createStore>) => unknown, string]>([
  [
    'staged, then committed',
    (store) => {
      // Staging works out the city itself, while the next row leaves that to the commit.
      store.dispatch(setTempCriteriaAutoCompleteItem(suwon));
      store.dispatch(setCriteriaByTemp(store.getState().search.tempCriteria));
    },
    'Gyeonggi_do',
  ],
  ['committed at once', (store) => store.dispatch(setCriteriaByTemp({ autoCompleteItem: suwon })), 'Gyeonggi_do'],
  [
    'committed with its own key',
    (store) => store.dispatch(setCriteriaByTemp({ autoCompleteItem: { ...suwon, city_identifier: 'gyeonggi_do' } })),
    'gyeonggi_do',
  ],
  [
    'found by a link',
    (store) => {
      // The criteria passed along below still carry the city 'taipei-city', so this row fails if
      // the city of the hit does not override them.
      jest.mocked(searchDestinations).mockResolvedValue({ hits: [{ ...suwon, city_identifier: 'gyeonggi_do' }] });
      const link = { type: 'area', identifier: 'suwon_si', cityIdentifier: 'gyeonggi_do', countryId: 83, tagList: [] };
      return store.dispatch(
        searchActions.fetchKeywordByAlgolia({ ...link, criteria: store.getState().search.criteria }),
      );
    },
    'gyeonggi_do',
  ],
])('a place %s brings its city', async (_, choose, city) => {
  const store = createStore();
  store.dispatch(setCriteriaByTemp({ autoCompleteItem: taipei, city: 'taipei-city' }));
  await choose(store);
  expect(store.getState().search.criteria.city).toBe(city);
});

// Each row gives the criteria before, the change, the sorting expected and whether the tags go.
// Distance survives for a station but not for a city, and other sortings survive both. The copy of
// taipei is a different object with equal content, so it must not count as a new place.
test.each<[string, Partial<SearchCriteria>, Partial<SearchCriteria>, string, boolean]>([
  ['a new city', { sortBy: 'distance' }, { autoCompleteItem: taipei, listType: 'city' }, 'ovscore', true],
  ['a new station', { sortBy: 'distance' }, { autoCompleteItem: station, listType: 'subway' }, 'distance', true],
  ['a new city', { sortBy: 'review' }, { autoCompleteItem: taipei, listType: 'city' }, 'review', true],
  [
    'the same place',
    { sortBy: 'distance', autoCompleteItem: taipei },
    { autoCompleteItem: { ...taipei } },
    'distance',
    false,
  ],
  ['no tags any more', { activeTagByCode: { pool: { code: 'pool' } } }, { activeTagByCode: {} }, 'ovscore', true],
])('%s after %j', (_, before, changes, sortBy, isTagListEmptied) => {
  const store = createStore();
  store.dispatch(setCriteriaByTemp(before));
  // Brings one tag into the state, without which an emptied tag list could not be told from one
  // never filled.
  store.dispatch(receiveBnbList({ data: { rows: [], tags: [{ code: 'pool', name: 'Pool' }] } } as never, 0));
  store.dispatch(setCriteriaByTemp(changes));
  const { criteria, tagList } = store.getState().search;
  expect(criteria.sortBy).toBe(sortBy);
  expect(tagList).toHaveLength(isTagListEmptied ? 0 : 1);
});

// The comparison is by identity. A commit whose sole key is activityStartDate keeps the
// stayCriteria object, even when the value is unchanged; an empty commit has no keys and so
// replaces it.
test.each<[string, Partial<SearchCriteria>, boolean]>([
  ["a product's day", { activityStartDate: '2031-03-05' }, false],
  ['the same day again', { activityStartDate: null }, false],
  ['other guests', { adult: 2 }, true],
  ['nothing', {}, true],
])('whether stays are searched for anew after a commit of %s', (_, changes, isNewSearch) => {
  const store = createStore();
  const before = store.getState().search;
  store.dispatch(setCriteriaByTemp(changes));
  const { criteria, stayCriteria } = store.getState().search;
  expect(criteria).toMatchObject(changes);
  expect(stayCriteria !== before.stayCriteria).toBe(isNewSearch);
});

test('a page that comes again takes its old place', () => {
  const store = createStore();
  const receive = (list: StayListItem[], offset: number) => store.dispatch(receiveBnbList(page(list), offset));
  receive(rows(1, 20), 0);
  receive(rows(21, 20), 20);
  receive(rows(41, 5), 40);
  // Offset 20 is received a second time and must replace its rows, not append them: the list stays
  // at 45 ids in order.
  receive(rows(21, 20), 20);
  receive(rows(41, 5), 40);
  const { bnbList } = store.getState().search;
  expect(bnbList.list?.map(({ id }) => id)).toEqual(rows(1, 45).map(({ id }) => id));
  expect(bnbList).toMatchObject({ bnbCount: 45, roomCount: 90, hasMoreResult: false, offset: 40 });
  // Offset 0 starts a new list, so the pages at 20 and 40 are dropped. Its 20 rows fill a page,
  // which makes hasMoreResult true again.
  receive(rows(100, 20), 0);
  expect(store.getState().search.bnbList.list).toHaveLength(20);
  expect(store.getState().search.bnbList.hasMoreResult).toBe(true);
});

test('a place that is not found leaves the search as it was', async () => {
  const store = createStore();
  const { criteria } = store.getState().search;
  jest.mocked(searchDestinations).mockResolvedValue({ hits: [] });
  const link = { type: 'city', identifier: 'x', cityIdentifier: 'x', tagList: [], criteria: {} };
  await store.dispatch(searchActions.fetchKeywordByAlgolia(link));
  expect(store.getState().search).toMatchObject({ failedBnbList: true, isBnbNotFound: false });
  // Compared by identity: even an equal copy would mean that something had been committed.
  expect(store.getState().search.criteria).toBe(criteria);
});

test('one failure of the index costs a link nothing', async () => {
  const store = createStore();
  // The first call rejects and the second succeeds, so the look-up passes only through its single
  // retry.
  jest
    .mocked(searchDestinations)
    .mockRejectedValueOnce(new Error('503'))
    .mockResolvedValue({ hits: [taipei] });
  const link = { type: 'city', identifier: 'x', cityIdentifier: 'x', tagList: [], criteria: {} };
  expect(await store.dispatch(searchActions.fetchKeywordByAlgolia(link))).toBe(true);
});

test('a slow look-up does not move the search away from the place of a later one', async () => {
  const store = createStore();
  // Collects the resolvers in the order of the calls. A look-up runs up to its first await as soon
  // as it is dispatched, so both are in place before any answer is given.
  const answers: ((reply: { hits: DestinationItem[] }) => void)[] = [];
  jest.mocked(searchDestinations).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const link = { type: 'city', identifier: 'x', cityIdentifier: 'x', tagList: [], criteria: {} };
  const lookUps = [1, 2].map(() => store.dispatch(searchActions.fetchKeywordByAlgolia(link)));
  // The later question is answered first; the answer to the earlier one then finds its number
  // outdated and resolves with false.
  answers[1]!({ hits: [suwon] });
  answers[0]!({ hits: [taipei] });
  expect(await Promise.all(lookUps)).toEqual([false, true]);
  expect(store.getState().search.criteria.identifier).toBe('suwon_si');
});

// The sorting starts as 'price'. Left alone, it gives way to 'ovscore' with the new place; changed
// to 'review' during the wait, it stays.
test.each([
  ['as it was', undefined, 'ovscore'],
  ['anew by the guest', 'review', 'review'],
])('a list sorted %s while its place is looked up', async (_, chosen, sortBy) => {
  const store = createStore();
  store.dispatch(setCriteriaByTemp({ sortBy: 'price' }));
  jest.mocked(searchDestinations).mockResolvedValue({ hits: [taipei] });
  const link = { type: 'city', identifier: 'x', cityIdentifier: 'x', tagList: [], criteria: {} };
  const lookUp = store.dispatch(searchActions.fetchKeywordByAlgolia(link));
  // Falls between the dispatch and the answer, after the look-up has remembered 'price'.
  if (chosen) store.dispatch(setCriteriaByTemp({ sortBy: chosen }));
  await lookUp;
  expect(store.getState().search.criteria.sortBy).toBe(sortBy);
});

test('the map shows the answer to the last question only, in each search', async () => {
  const store = createStore();
  const answers: ((list: StayListItem[]) => void)[] = [];
  const fetchMap = jest
    .spyOn(api.list, 'fetchMap')
    .mockImplementation(
      () => new Promise((resolve) => answers.push((list) => resolve({ data: { rows: list } } as never))),
    );
  const { criteria, searchQuery } = store.getState().search;
  const question = {
    limit: 60,
    coordinate: { lat: 25, lng: 121 },
    radius: 3,
    locale: 'zh-tw',
    currency: 'TWD',
    criteria: { ...criteria, child: [3, 5] },
    searchQuery: { ...searchQuery, common: ['a'], popular: ['b'], bed_type: ['c'], sliderMin: 500, sliderMax: 15000 },
    advancedSearchOptions: [],
  };
  // The first and third questions share a counter, while the one in the middle belongs to the
  // property page and must not outdate either.
  const asked = [
    store.dispatch(searchActions.getMapList(question)),
    store.dispatch(propertySearchActions.getMapList(question)),
    store.dispatch(searchActions.getMapList(question)),
  ];
  // The newest answer comes first, so the older one that follows would overwrite it if it were not
  // dropped.
  answers[2]!(rows(3, 1));
  answers[0]!(rows(1, 1));
  answers[1]!(rows(2, 1));
  await Promise.all(asked);
  expect(store.getState().search.mapList).toEqual({ list: rows(3, 1), isFetching: false });
  expect(store.getState().propertySearch.mapList.list).toEqual(rows(2, 1));
  // The two filter lists are joined into hotFilter, and bed_type travels in bnbServices.
  // Parameters without a value must be absent, since a null would fail this comparison.
  expect(fetchMap.mock.calls[0]![0]).toEqual({
    lat: 25,
    lng: 121,
    radius: 3,
    locale: 'zh-tw',
    currency: 'TWD',
    adult: 1,
    quantity: 1,
    checkInDate: criteria.checkinDate,
    checkOutDate: criteria.checkoutDate,
    hotFilter: 'a,b',
    bnbServices: 'c',
    limit: 60,
    childAges: '3,5',
    // The upper end of the slider is no limit.
    minPrice: 500,
  });
});
