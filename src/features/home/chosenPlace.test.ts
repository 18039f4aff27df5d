/*
 * Checks that a place leads to the same stay search however it was chosen. Each case runs against
 * a real store that already holds another city, then builds the list query from the resulting
 * state. Only the search index is mocked. A last test covers the name of a place after a change of
 * language.
 */
import { generateBnbListQuery } from '@/data/builders/searchQueries';
import { searchDestinations } from '@/data/searchIndex';
import type { AppThunk } from '@/data/store';
import { type DestinationItem, fetchKeywordByAlgolia, setTempCriteriaAutoCompleteItem } from '@/data/store/search';
import { createStore } from '@/data/store/store';
import { CITY_DATA } from '@/features/search/blocks/cityData';
import { commitDestination } from './commitDestination';
import { getDestinationName } from './destination';
import { cityToDestination, poiToDestination } from './toDestination';

// Jest hoists this above the imports, so the thunks get the mock when they load.
jest.mock('@/data/searchIndex', () => ({ searchDestinations: jest.fn() }));

/**
 * The place chosen first. It differs from Suwon in country, city and type, so anything left over
 * from it would show in the final query.
 */
const TAIPEI: DestinationItem = {
  type: 'city',
  identifier: 'taipei-city',
  city_identifier: 'taipei-city',
  country_id: 1,
};
/**
 * An area within a city: its own identifier and that of its city differ, and the query needs both.
 */
const SUWON: DestinationItem = {
  type: 'area',
  identifier: 'suwon_si',
  city_identifier: 'gyeonggi_do',
  city_en_us: 'Gyeonggi-do',
  country_id: 6,
  city_id: 58,
};
/**
 * The same place in the region browser's shape, with nested records instead of flat fields.
 */
const SUWON_POI = {
  id: 777,
  type: 'area',
  name: 'Suwon',
  city: { id: 58, identifier: 'gyeonggi_do' },
  country: { id: 6, code: 'KR' },
  area: { id: 777, identifier: 'suwon_si' },
};

/**
 * Sets the temporary item first, then commits it.
 */
const choose =
  (item: DestinationItem): AppThunk =>
  (dispatch) => {
    dispatch(setTempCriteriaAutoCompleteItem(item));
    dispatch(commitDestination('Suwon', false));
  };

// Each way makes its own record of the place, and the stays must be the same.
test.each<[string, () => AppThunk<unknown>]>([
  ['typed', () => choose(SUWON)],
  ['in the region browser', () => choose(poiToDestination(SUWON_POI, 'en-us'))],
  [
    'in the city list',
    () => choose(cityToDestination(CITY_DATA.KR!.cities.find(({ areaId }) => areaId === 777)!, CITY_DATA.KR!)),
  ],
  [
    'by a link',
    () => {
      // The link case knows only identifiers and gets the full record from this single hit.
      jest.mocked(searchDestinations).mockResolvedValue({ hits: [SUWON] });
      const place = { type: 'area', identifier: 'suwon_si', cityIdentifier: 'gyeonggi_do', countryId: '6' };
      return fetchKeywordByAlgolia({ ...place, tagList: [], criteria: {} });
    },
  ],
])('a place chosen %s after another one is searched in its own city', async (_, getChoice) => {
  const store = createStore();
  store.dispatch(choose(TAIPEI));
  // The link's thunk is asynchronous, so the state may be read only after this await.
  await store.dispatch(getChoice());
  const { criteria, searchQuery } = store.getState().search;
  // Only the four place fields are compared; the city must be the one that belongs to Suwon, not
  // Taipei.
  expect(generateBnbListQuery({ offset: 0, criteria, searchQuery, locale: 'en-us', currency: 'TWD' })).toMatchObject({
    type: 'area',
    country: 'kr',
    city: 'gyeonggi_do',
    area: 'suwon_si',
  });
});

test('a place of the region browser keeps a name when the guest changes the language', () => {
  // The record is made under one language and read under another, and the name it was given must
  // still come out.
  expect(getDestinationName(poiToDestination(SUWON_POI, 'ja-jp'), 'ko-kr')).toBe('Suwon');
});
