import { propertySearchActions } from './propertySearch';
import { searchActions } from './search/search';
import type { SearchState } from './search/searchTypes';
import type { RootState } from './types';

/** Pickers, filters and the stay page serve two searches; whoever opened them says which. */
export const getSearchActions = (isFromProperty = false): typeof searchActions =>
  isFromProperty ? propertySearchActions : searchActions;

export const selectSearch =
  (isFromProperty = false) =>
  (state: RootState): SearchState =>
    isFromProperty ? state.propertySearch : state.search;
