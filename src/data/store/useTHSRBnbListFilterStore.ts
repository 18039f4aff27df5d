/*
 * Holds the list's city, sorting, advanced filters and paging offset. A filter setter writes its
 * value and offset 0 in a single set, so subscribers never see new filters with an old offset.
 */
import { create } from 'zustand';

import {
  CITY_ALL,
  THSR_BNB_SORT_KEY_MAP,
  THSR_LIST_ADVANCED_SEARCH_OPTIONS,
  type THSRBnbSort,
} from '@/data/rules/thsrBnbList';

export * from '@/data/rules/thsrBnbList';

/** Chosen codes by filter group; a missing group has none. */
export type THSRAdvancedCriteria = Record<string, (string | number)[]>;

/**
 * The data without the setters, so that a reset can replace the one and leave the other.
 */
interface Filters {
  searchCriteria: { city: string; sortBy: THSRBnbSort };
  advancedSearchCriteria: THSRAdvancedCriteria;
  searchResultOffset: number;
}

interface THSRBnbListFilterState extends Filters {
  updateCityCriteria: (city: string) => void;
  updateAdvancedSearchCriteria: (criteria: THSRAdvancedCriteria) => void;
  updateSortCriteria: (sortBy: THSRBnbSort) => void;
  updateSearchResultOffset: (offset: number) => void;
  resetStore: () => void;
}

/**
 * Builds new objects and arrays on each call, so the start and a later reset share none.
 */
const createFilters = (): Filters => ({
  searchCriteria: { city: CITY_ALL, sortBy: THSR_BNB_SORT_KEY_MAP.ovscore },
  advancedSearchCriteria: Object.fromEntries(THSR_LIST_ADVANCED_SEARCH_OPTIONS.map(({ id }) => [id, []])),
  searchResultOffset: 0,
});

/** The filters of the rail-plus-stay list. Every change of them starts the list anew, in the same step. */
export const useTHSRBnbListFilterStore = create<THSRBnbListFilterState>((set) => ({
  ...createFilters(),
  // set merges the top level only; without the spread, a new city would lose the sorting.
  updateCityCriteria: (city) =>
    set(({ searchCriteria }) => ({ searchCriteria: { ...searchCriteria, city }, searchResultOffset: 0 })),
  // Replaces the whole record, so the caller passes the groups it wants to keep too.
  updateAdvancedSearchCriteria: (advancedSearchCriteria) => set({ advancedSearchCriteria, searchResultOffset: 0 }),
  updateSortCriteria: (sortBy) =>
    set(({ searchCriteria }) => ({ searchCriteria: { ...searchCriteria, sortBy }, searchResultOffset: 0 })),
  // Paging on is no change of filters, so this one keeps them.
  updateSearchResultOffset: (searchResultOffset) => set({ searchResultOffset }),
  resetStore: () => set(createFilters()),
}));
