/*
 * Builds one stay search from a prefix and default dates: a reducer together with the action
 * creators that feed it. The creators put the prefix in front of an action's type, and the reducer
 * cuts it off again before it hands the action to reduceSearch. Guests, dates and a chosen place
 * can be staged in tempCriteria first and reach the criteria through a separate commit. The two
 * thunks, for the map and for a place named by a link, number their requests in variables of the
 * closure, so that a late answer cannot replace a newer one.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { DEFAULT_CURRENCY, OvLocale } from '@/core/locale';
import { getAllBnbServices, getPriceRange, getSpecialEventsAndCampaignEvents } from '@/data/builders/searchQueries';
import { type AdvancedSearchOption, type ApiError, api, type StaySearchResult } from '@/data/http';
import { searchDestinations } from '@/data/searchIndex';
import type { AppThunk, RootState } from '../types';
import type { LandmarkPreference } from './landmarkPreference';
import { getCityOf, getCountryInfo, toPlaceCriteria } from './place';
import { createInitialSearch, generateCriteriaHash, reduceSearch, type SearchAction } from './searchReducer';
import type { DestinationItem, SearchCriteria, SearchQuery, SearchState } from './searchTypes';

export interface StayDates {
  checkinDate: string;
  checkoutDate: string;
}

export interface MapSearch {
  limit: number;
  coordinate: { lat: number; lng: number };
  radius: number;
  locale: string;
  currency: string;
  criteria: SearchCriteria;
  searchQuery: SearchQuery;
  advancedSearchOptions: AdvancedSearchOption[];
}

export interface PlaceLookUp {
  type: string;
  identifier: string | number;
  cityIdentifier: string;
  countryId?: string | number;
  /**
   * Codes that become the keys of activeTagByCode: ['pool'] gives { pool: { code: 'pool' } }.
   */
  tagList: string[];
  /**
   * Spread into the commit first, so the place, city and tags of the look-up win over the same
   * fields in here.
   */
  criteria: Partial<SearchCriteria>;
  /** Asked when the answer comes: false once the page has closed, or has been given another place. */
  isWanted?: () => boolean;
}

/**
 * A whole stay search: its state, its rules and its actions. The app holds two, one for the search itself and one for
 * the property page; they know their own actions by the prefix.
 */
export function createSearchSlice(prefix: '' | 'PROPERTY_', defaults: StayDates & Partial<SearchCriteria>) {
  // The defaults are spread last, so a caller can replace any of these values as well as add its
  // dates.
  const criteria: SearchCriteria = {
    listType: 'random',
    identifier: null,
    countryCode: null,
    cityId: null,
    autoCompleteItem: null,
    activeTagByCode: {},
    adult: 1,
    child: [],
    roomQuantity: 1,
    minPrice: null,
    maxPrice: null,
    sortBy: 'ovscore',
    criteriaHash: null,
    ...defaults,
  };
  // The first hash is made with DEFAULT_CURRENCY; a later commit makes it anew with the currency
  // then in use.
  const initialState = createInitialSearch({
    ...criteria,
    criteriaHash: generateCriteriaHash(criteria, DEFAULT_CURRENCY),
  });

  function searchReducer(state: SearchState = initialState, action: UnknownAction): SearchState {
    // An empty prefix lets every type through, so the plain search also sees
    // "PROPERTY_CLEAR_BNBLIST". It matches no case in the reducer and returns the same state
    // object, which keeps the two searches apart.
    if (!action.type.startsWith(prefix)) return state;
    return reduceSearch(state, { ...action, type: action.type.slice(prefix.length) } as SearchAction);
  }

  // Thunks get the whole root state, so the prefix has to decide which of the two searches is
  // read.
  const readSorting = ({ search, propertySearch }: RootState) => (prefix ? propertySearch : search).criteria.sortBy;
  const own = (action: SearchAction): UnknownAction => ({ ...action, type: `${prefix}${action.type}` });
  const stage = (tempCriteria: Partial<SearchCriteria> | null) =>
    own({ type: 'SET_TEMP_SEARCH_CRITERIA', tempCriteria });
  // Reads the currency while the action is made, so the reducer works from the action and the
  // state alone. Staged criteria stay as they are unless tempCriteria is given.
  const commit = (changes: Partial<SearchCriteria>, tempCriteria?: Partial<SearchCriteria>) =>
    own({ type: 'SET_SEARCH_CRITERIA', criteria: changes, tempCriteria, currency: OvLocale.getCurrency() });

  // The map asks again with every move, and only the answer to the newest question counts.
  let latestMapRequest = 0;
  // A slow look-up must not take the guest away from where a later one led.
  let latestLookUp = 0;

  const actions = {
    setTempCriteriaAdult: (adult: number) => stage({ adult }),
    setTempCriteriaChild: (child: SearchCriteria['child']) => stage({ child }),
    setTempCriteriaRooms: (roomQuantity: number) => stage({ roomQuantity }),
    setTempCriteriaDateRange: ({ checkinDate, checkoutDate }: StayDates) => stage({ checkinDate, checkoutDate }),
    setTempCriteriaAutoCompleteItem: (item: DestinationItem) => stage(toPlaceCriteria(item)),
    // Staging merges into what is staged already, so the fields of an earlier place are nulled one
    // by one; left out, they would survive beside the new keyword.
    setTempCriteriaSearchKeyword: (identifier: string) =>
      stage({
        listType: 'random',
        identifier,
        countryCode: null,
        cityId: null,
        city: null,
        autoCompleteItem: null,
        activeTagByCode: {},
      }),
    clearCriteriaHash: () => own({ type: 'CLEAR_CRITERIA_HASH' }),
    /** Commits the staged criteria, or any others. Without any it brings the hash up to date with the currency. */
    setCriteriaByTemp: (changes: Partial<SearchCriteria> | null = null) => commit({ ...changes }),
    clearTempCriteria: () => stage(null),
    // Commits without a second argument, so prices that are staged stay staged.
    initialCriteriaFilters: () =>
      commit({
        filterOption: [],
        roomType: [],
        bedType: [],
        bnbService: [],
        checkinOption: [],
        minPrice: null,
        maxPrice: null,
        priceStep: null,
      }),
    // A filter missing from the argument arrives as undefined and still overwrites the committed
    // one, so callers pass the full set. The prices go into the staged criteria too, which keeps
    // both in step.
    setCriteriaFilters: ({
      filterOption,
      roomType,
      bedType,
      bnbService,
      checkinOption,
      minPrice,
      maxPrice,
    }: Partial<SearchCriteria>) =>
      commit(
        { filterOption, roomType, bedType, bnbService, checkinOption, minPrice, maxPrice },
        { minPrice, maxPrice },
      ),
    /** `nextOffset` is the offset at which this page was asked for. */
    receiveBnbList: ({ data }: { data: StaySearchResult }, nextOffset: number) => {
      // Everything in the answer but the rows is kept as listExtraInfo; the reducer takes the tag
      // list from there.
      const { rows, ...listExtraInfo } = data;
      return own({
        type: 'RECEIVE_BNBLIST',
        list: rows,
        bnbCount: data.totalBnbs,
        roomCount: data.totalRooms,
        listExtraInfo,
        nextOffset,
        matchType: data.matchType,
        advancedSearchOptions: data.advancedSearchOptions,
      });
    },
    // Status 404 marks the stays as not found; any other status, or none, counts as a plain
    // failure.
    failedFetchingBnbList: (status?: unknown) => own({ type: 'FAILED_FETCHING_BNBLIST', status }),
    clearBnbList: () => own({ type: 'CLEAR_BNBLIST' }),
    clearSearchQuery: () => own({ type: 'CLEAR_SEARCH_QUERY' }),
    clearPriceRange: () => own({ type: 'CLEAR_PRICE_RANGE' }),

    getMapList:
      (search: MapSearch): AppThunk<Promise<void>> =>
      async (dispatch) => {
        // Taken before the first await, so the numbers follow the order of the dispatches and not
        // that of the answers.
        latestMapRequest += 1;
        const request = latestMapRequest;
        const dispatchLatest = (action: SearchAction) => {
          // An older request falls silent here, whether it succeeded or failed: after requests 1
          // and 2, an answer to 1 finds latestMapRequest at 2 and is dropped.
          if (request === latestMapRequest) dispatch(own(action));
        };
        dispatchLatest({ type: 'START_FETCHING_MAPLIST' });
        try {
          const { data } = await api.list.fetchMap(toMapQuery(search));
          dispatchLatest({
            type: 'RECEIVE_MAPLIST',
            list: data.rows,
            advancedSearchOptions: data.advancedSearchOptions,
          });
        } catch (error) {
          dispatchLatest({ type: 'FAILED_FETCHING_MAPLIST', status: (error as ApiError).response?.status });
        }
      },

    setCriteriaChanged: () => own({ type: 'SET_CRITERIA_CHANGED' }),

    /** Finds the place that a link names, and moves the search there. Resolves with whether there is one. */
    fetchKeywordByAlgolia:
      (place: PlaceLookUp): AppThunk<Promise<boolean>> =>
      async (dispatch, getState) => {
        const { type, identifier, cityIdentifier, countryId, tagList, criteria, isWanted = () => true } = place;
        // Remembered before the look-up starts, to be compared with the sorting in force when the
        // answer comes.
        const sorting = readSorting(getState());
        latestLookUp += 1;
        const lookUp = latestLookUp;
        // Both tests are made at the moment of the call, since a newer look-up or a closed page
        // can come at any time during the wait.
        const counts = () => lookUp === latestLookUp && isWanted();
        // An outdated look-up resolves with false but dispatches nothing, so it cannot mark the
        // newer search as failed. No status is passed, so isBnbNotFound stays false.
        const fail = () => {
          if (counts()) dispatch(actions.failedFetchingBnbList());
          return false;
        };
        try {
          // Kept as a function because it may run twice; if the second try fails as well, the
          // catch below ends the look-up.
          const ask = () =>
            searchDestinations({
              query: '',
              facets: ['type', 'country_id', 'identifier', 'city_identifier'],
              facetFilters: [
                `type:${type}`,
                `country_id:${countryId}`,
                `identifier:${identifier}`,
                `city_identifier:${cityIdentifier}`,
              ],
            });
          // One stumble of the index must not cost a link its place.
          const { hits } = await ask().catch(ask);
          const [hit] = hits;
          // Checked after the wait and before the first dispatch, so an outdated hit never touches
          // the criteria.
          if (!hit || !counts()) return fail();
          dispatch(
            actions.setCriteriaByTemp({
              ...criteria,
              listType: hit.type,
              identifier: hit.identifier,
              countryCode: getCountryInfo(hit.country_id),
              cityId: hit.city_id,
              city: getCityOf(hit),
              autoCompleteItem: hit,
              // Who sorts while the place is looked up means the list that is about to come.
              ...(readSorting(getState()) === sorting && { sortBy: 'ovscore' }),
              activeTagByCode: Object.fromEntries(tagList.map((code) => [code, { code }])),
            }),
          );
          // The commit above leaves the staged criteria alone, so the place is staged separately;
          // otherwise a later commit of them could bring back the former place.
          dispatch(actions.setTempCriteriaAutoCompleteItem(hit));
          dispatch(actions.clearSearchQuery());
          return true;
        } catch {
          return fail();
        }
      },

    setSearchQuery: (searchQuery: SearchQuery) => own({ type: 'SET_SEARCH_QUERY', searchQuery }),
    setLandmarkPreference: (landmarkPreference: LandmarkPreference) =>
      own({ type: 'SET_LANDMARK_PREFERENCE', landmarkPreference }),
  };

  return { searchReducer, actions };
}

/**
 * Turns the state of a search into the flat parameters of the map request. A slider end that
 * equals the matching end of the price range is sent as null and so left out: with a range up to
 * 15000, sliderMin 500 and sliderMax 15000 leave just minPrice 500.
 */
function toMapQuery({ limit, coordinate, radius, locale, currency, criteria, ...filters }: MapSearch) {
  const { searchQuery, advancedSearchOptions } = filters;
  const { filteredCampaignTags, filteredSpecialTags } = getSpecialEventsAndCampaignEvents(
    advancedSearchOptions,
    searchQuery,
  );
  const [minPrice, maxPrice] = getPriceRange(criteria, advancedSearchOptions);
  return withoutEmpty({
    lat: coordinate.lat,
    lng: coordinate.lng,
    radius,
    locale,
    currency,
    adult: criteria.adult,
    quantity: criteria.roomQuantity,
    checkInDate: criteria.checkinDate,
    checkOutDate: criteria.checkoutDate,
    hotFilter: [...searchQuery.common, ...(searchQuery.popular ?? [])],
    ratePlanOffer: searchQuery.room_offers,
    bnbType: searchQuery.property_type,
    roomType: searchQuery.room_type,
    bnbServices: getAllBnbServices(searchQuery) || null,
    checkInType: searchQuery.checkin_info,
    limit,
    specialEvents: filteredSpecialTags,
    tags: filteredCampaignTags,
    childAges: criteria.child,
    minPrice: searchQuery.sliderMin === minPrice ? null : searchQuery.sliderMin,
    maxPrice: searchQuery.sliderMax === maxPrice ? null : searchQuery.sliderMax,
  });
}

/**
 * Drops undefined, null and empty arrays, and joins other arrays with commas: [3, 5] becomes
 * '3,5'. Zero, false and an empty string are kept, which is why toMapQuery turns an empty service
 * list into null itself.
 */
function withoutEmpty(params: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null && !(Array.isArray(value) && value.length === 0))
      .map(([name, value]) => [name, Array.isArray(value) ? value.join(',') : value]),
  );
}
