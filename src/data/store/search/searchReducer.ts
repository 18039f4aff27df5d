/*
 * Holds the state transitions of a stay search as pure functions. reduceSearch is the entry: it
 * lets reduce handle the action and then decides whether stayCriteria, the criteria without the
 * day of a product, must be replaced too. Commits and received pages have helpers of their own,
 * because they depend on what the state held before. States are never changed in place, and the
 * identity of criteria and stayCriteria tells whether something was committed.
 */
import { hashKey } from '@tanstack/react-query';

import type { AdvancedSearchOption, StayListItem } from '@/data/http';
import { LANDMARK_PREFERENCE, type LandmarkPreference } from './landmarkPreference';
import { getCityOf } from './place';
import type { BnbList, ListExtraInfo, SearchCriteria, SearchQuery, SearchState } from './searchTypes';

/** The actions of a search slice; those of the property page carry "PROPERTY_" in front. */
export type SearchAction =
  | {
      type: 'SET_SEARCH_CRITERIA';
      criteria: Partial<SearchCriteria>;
      tempCriteria?: Partial<SearchCriteria>;
      currency: string;
    }
  | { type: 'SET_TEMP_SEARCH_CRITERIA'; tempCriteria: Partial<SearchCriteria> | null }
  | { type: 'START_FETCHING_BNBLIST' }
  | {
      type: 'RECEIVE_BNBLIST';
      list: StayListItem[];
      bnbCount?: number | string;
      roomCount?: number | string;
      listExtraInfo: ListExtraInfo;
      /**
       * Also the key under which the page is stored, so asking again with the same offset replaces
       * its rows.
       */
      nextOffset: number;
      matchType?: string;
      advancedSearchOptions?: AdvancedSearchOption[];
    }
  | { type: 'FAILED_FETCHING_BNBLIST'; status?: unknown }
  | { type: 'START_FETCHING_MAPLIST' }
  | { type: 'RECEIVE_MAPLIST'; list: StayListItem[]; advancedSearchOptions?: AdvancedSearchOption[] }
  | { type: 'FAILED_FETCHING_MAPLIST'; status?: unknown }
  | { type: 'SET_CURRENT_PAGE'; pageName: string | null }
  | { type: 'CLEAR_BNBLIST' }
  | { type: 'CLEAR_CRITERIA_HASH' }
  | { type: 'CLEAR_SEARCH_QUERY' }
  | { type: 'CLEAR_PRICE_RANGE' }
  | { type: 'SET_CRITERIA_CHANGED' }
  | { type: 'SET_SEARCH_QUERY'; searchQuery: SearchQuery }
  | { type: 'SET_LANDMARK_PREFERENCE'; landmarkPreference: LandmarkPreference };

/**
 * Fixes when a list ends as well: a last page with fewer rows than this means that nothing
 * follows.
 */
const PAGE_SIZE = 20;

const EMPTY_SEARCH_QUERY: SearchQuery = { minPrice: 0, maxPrice: 15000, common: [] };

/**
 * Shared by every state that has no list, so it must be replaced and never written to. A null list
 * means none has arrived, whereas an answer without rows gives an empty array.
 */
const EMPTY_BNB_LIST: BnbList = {
  list: null,
  pages: {},
  bnbCount: null,
  listExtraInfo: null,
  pageSize: PAGE_SIZE,
  offset: 0,
  hasMoreResult: true,
  isFetching: false,
};

function withoutProductDay({ activityStartDate, ...stayCriteria }: SearchCriteria): SearchState['stayCriteria'] {
  return stayCriteria;
}

export function createInitialSearch(criteria: SearchCriteria): SearchState {
  return {
    criteria,
    stayCriteria: withoutProductDay(criteria),
    searchQuery: EMPTY_SEARCH_QUERY,
    advancedSearchOptions: [],
    tempCriteria: {},
    bnbList: EMPTY_BNB_LIST,
    mapList: { list: [], isFetching: false },
    failedBnbList: false,
    isBnbNotFound: false,
    currentPage: null,
    landmarkPreference: LANDMARK_PREFERENCE,
  };
}

/**
 * Covers dates, guests, rooms and currency, but neither place nor filters. Two adults with
 * children of 5 and 8 in one room give '2025-03-01_2025-03-02_2_5,8_1_JPY'.
 */
export function generateCriteriaHash(
  { checkinDate, checkoutDate, adult, child, roomQuantity }: SearchCriteria,
  currency: string,
): string {
  return [checkinDate, checkoutDate, adult, child.join(','), roomQuantity, currency].join('_');
}

/**
 * Compares by content: hashKey sorts object keys, so their order does not matter. It expects an
 * array, hence the wrapping, in which null and undefined come out equal.
 */
function isSame(a: unknown, b: unknown): boolean {
  return hashKey([a]) === hashKey([b]);
}

/**
 * Merges the changes into the criteria, then corrects the fields that depend on them: the city,
 * the sorting and, last, the hash.
 */
function commitCriteria(state: SearchState, action: SearchAction & { type: 'SET_SEARCH_CRITERIA' }): SearchState {
  const { criteria: current } = state;
  const { criteria: changes, tempCriteria, currency } = action;
  const criteria: SearchCriteria = { ...current, ...changes };
  // Undefined means that the commit does not speak of the place, so the city stays; null means
  // that the place was removed, and its city goes with it unless the changes name one.
  const place = changes.autoCompleteItem;
  const hasNewPlace = !!place && !isSame(place, current.autoCompleteItem);
  const hasNewTags = !!changes.activeTagByCode && !isSame(changes.activeTagByCode, current.activeTagByCode);

  // List requests ask for the city first, so a place must never keep the one of the place before it.
  if (place !== undefined) criteria.city = changes.city ?? (place && getCityOf(place));
  if (hasNewPlace) {
    const isPoint = criteria.listType === 'spot' || criteria.listType === 'subway';
    // Distance needs a point to measure from, so a move to a city resets it to 'ovscore', even if
    // the changes ask for a sorting. Otherwise the sorting in the changes wins, then the current
    // one.
    criteria.sortBy = current.sortBy === 'distance' && !isPoint ? 'ovscore' : changes.sortBy || current.sortBy;
  }
  criteria.criteriaHash = generateCriteriaHash(criteria, currency);

  return {
    ...state,
    criteria,
    tempCriteria: tempCriteria ? { ...state.tempCriteria, ...tempCriteria } : state.tempCriteria,
    currentPage: null,
    tagList: hasNewPlace || hasNewTags ? [] : state.tagList,
  };
}

/**
 * Files the rows under their offset and rebuilds the whole list from the pages, so a repeated page
 * cannot double its rows.
 */
function receivePage(bnbList: BnbList, action: SearchAction & { type: 'RECEIVE_BNBLIST' }): BnbList {
  const { list, nextOffset } = action;
  // Offset 0 begins a new list and forgets the other pages; offset 20 joins or replaces the page
  // at 20.
  const pages = nextOffset > 0 ? { ...bnbList.pages, [nextOffset]: list } : { 0: list };
  // Number keys always stand in ascending order.
  const rowsByPage = Object.values(pages);
  // hasMoreResult looks at the page with the highest offset, not at the one just received: with
  // 20, 20 and 5 rows, a repeated second page still leaves it false.
  return {
    list: rowsByPage.flat(),
    pages,
    bnbCount: Number.parseInt(String(action.bnbCount), 10),
    roomCount: Number.parseInt(String(action.roomCount), 10),
    listExtraInfo: action.listExtraInfo,
    pageSize: PAGE_SIZE,
    offset: nextOffset,
    hasMoreResult: rowsByPage.at(-1)!.length >= PAGE_SIZE,
    isFetching: false,
    matchType: action.matchType,
  };
}

export function reduceSearch(state: SearchState, action: SearchAction): SearchState {
  const next = reduce(state, action);
  // Only a commit has keys to look at; other actions that replace the criteria always renew
  // stayCriteria as well.
  const changes = action.type === 'SET_SEARCH_CRITERIA' ? Object.keys(action.criteria) : [];
  // The page of an activity, tour or cruise commits its day alone, which is nothing to stays.
  if (next.criteria === state.criteria || changes.join() === 'activityStartDate') return next;
  return { ...next, stayCriteria: withoutProductDay(next.criteria) };
}

function reduce(state: SearchState, action: SearchAction): SearchState {
  switch (action.type) {
    case 'SET_SEARCH_CRITERIA':
      return commitCriteria(state, action);
    case 'SET_TEMP_SEARCH_CRITERIA':
      // Staged values add up over several calls; null empties them.
      return { ...state, tempCriteria: action.tempCriteria ? { ...state.tempCriteria, ...action.tempCriteria } : {} };
    case 'START_FETCHING_BNBLIST':
      return {
        ...state,
        bnbList: { ...state.bnbList, isFetching: true },
        failedBnbList: false,
        isBnbNotFound: false,
      };
    case 'RECEIVE_BNBLIST':
      return {
        ...state,
        bnbList: receivePage(state.bnbList, action),
        advancedSearchOptions: action.advancedSearchOptions ?? [],
        tagList: action.listExtraInfo.tags,
        failedBnbList: false,
      };
    case 'FAILED_FETCHING_BNBLIST':
      return {
        ...state,
        bnbList: EMPTY_BNB_LIST,
        failedBnbList: true,
        isBnbNotFound: action.status === 404,
      };
    case 'START_FETCHING_MAPLIST':
      // The old rows stay in place until the answer comes.
      return { ...state, mapList: { ...state.mapList, isFetching: true } };
    case 'RECEIVE_MAPLIST':
      return {
        ...state,
        mapList: { list: action.list, isFetching: false },
        advancedSearchOptions: action.advancedSearchOptions ?? [],
      };
    case 'FAILED_FETCHING_MAPLIST':
      return { ...state, mapList: { list: [], isFetching: false, hasFailed: true } };
    case 'SET_CURRENT_PAGE':
      return { ...state, currentPage: action.pageName };
    case 'CLEAR_BNBLIST':
      return { ...state, bnbList: EMPTY_BNB_LIST, failedBnbList: false, isBnbNotFound: false, currentPage: null };
    // Drops the committed prices and everything staged along with the hash.
    case 'CLEAR_CRITERIA_HASH':
      return {
        ...state,
        criteria: { ...state.criteria, criteriaHash: null, minPrice: null, maxPrice: null },
        tempCriteria: {},
      };
    case 'CLEAR_SEARCH_QUERY':
      return { ...state, searchQuery: EMPTY_SEARCH_QUERY };
    // Takes the two slider keys out instead of setting them to null, and leaves the other filters
    // alone.
    case 'CLEAR_PRICE_RANGE': {
      const { sliderMin, sliderMax, ...searchQuery } = state.searchQuery;
      return { ...state, searchQuery };
    }
    // The values stay the same, but the new object makes reduceSearch renew stayCriteria, so this
    // counts as a change.
    case 'SET_CRITERIA_CHANGED':
      return { ...state, criteria: { ...state.criteria } };
    case 'SET_SEARCH_QUERY':
      return { ...state, searchQuery: { ...action.searchQuery } };
    case 'SET_LANDMARK_PREFERENCE':
      return { ...state, landmarkPreference: action.landmarkPreference };
    // Actions of other reducers, and the prefixed ones of the property page, end here and must get
    // the same object back.
    default:
      return state;
  }
}
