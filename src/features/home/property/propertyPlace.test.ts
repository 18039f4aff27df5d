import { dateLibrary } from '@/core/locale';
import { searchDestinations } from '@/data/searchIndex';
import { setCriteriaByTemp, setTempCriteriaAutoCompleteItem } from '@/data/store/propertySearch';
import type { DestinationItem } from '@/data/store/search';
import { createStore } from '@/data/store/store';
import { commitStagedProperty, goToPropertyPlace } from './propertyPlace';

jest.mock('@/data/searchIndex', () => ({ searchDestinations: jest.fn() }));

const TAINAN: DestinationItem = { type: 'city', identifier: 'tainan-city', city_en_us: 'Tainan City', country_id: 1 };
const COUNTRY = { listType: 'country', identifier: undefined, countryCode: 'tw', city: '' };
const LINK = { countryCode: 'tw', tagString: 'new-bnb_choice-bnb' };
const CITY_LINK = { ...LINK, cityIdentifier: 'tainan-city', type: 'city', identifier: 'tainan-city' };

test.each([
  ['a country', LINK, [], { ...COUNTRY, sortBy: 'ovscore' }],
  ['a city', CITY_LINK, [TAINAN], { listType: 'city', identifier: 'tainan-city', city: 'Tainan-City' }],
  ['a city that is not found', CITY_LINK, [], COUNTRY],
  ['a special page', { ...LINK, title: 'New stays' }, [], { ...COUNTRY, sortBy: 'review' }],
])('the property page opened for %s searches there for its one tag', async (_, params, hits, expected) => {
  jest.mocked(searchDestinations).mockResolvedValue({ hits });
  const store = createStore();
  store.dispatch(setCriteriaByTemp({ autoCompleteItem: TAINAN, identifier: 'tainan-city', sortBy: 'review' }));
  await store.dispatch(goToPropertyPlace(params));
  const { criteria, tempCriteria } = store.getState().propertySearch;
  expect(criteria).toMatchObject(expected);
  expect(Object.keys(criteria.activeTagByCode)).toEqual(['new-bnb']);
  expect(tempCriteria).toEqual({});
});

test('a picker that leads back to the property page has the last word', async () => {
  jest.mocked(searchDestinations).mockResolvedValue({ hits: [] });
  const store = createStore();
  store.dispatch(setTempCriteriaAutoCompleteItem(TAINAN));
  store.dispatch(commitStagedProperty('new-bnb'));
  const { criteria } = store.getState().propertySearch;
  await store.dispatch(goToPropertyPlace({ mainTitle: '', dismissModal: true, tagString: 'new-bnb' }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().propertySearch.failedBnbList).toBe(true);
  // The same record: an equal one would start the list again.
  expect(store.getState().propertySearch.criteria).toBe(criteria);
});

test('the late answer for a page that has closed leaves the next page where it is', async () => {
  jest.mocked(searchDestinations).mockResolvedValue({ hits: [TAINAN] });
  const store = createStore();
  const closedPage = store.dispatch(goToPropertyPlace(CITY_LINK, () => false));
  store.dispatch(goToPropertyPlace({ countryCode: 'jp', tagString: 'choice-bnb' }));
  const nextPage = store.getState().propertySearch;
  await closedPage;
  expect(store.getState().propertySearch).toBe(nextPage);
});

test('dates that have passed give way to the coming weekend', async () => {
  const store = createStore();
  const yesterday = dateLibrary().subtract(1, 'day').format('YYYY-MM-DD');
  store.dispatch(setCriteriaByTemp({ checkinDate: yesterday, checkoutDate: dateLibrary().format('YYYY-MM-DD') }));
  await store.dispatch(goToPropertyPlace(LINK));
  expect(dateLibrary(store.getState().propertySearch.criteria.checkinDate).day()).toBe(6);
});
