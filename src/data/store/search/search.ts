/*
 * Creates the app's main stay search, with an empty prefix and a stay from tomorrow to the day
 * after.
 */
import { inDays } from '@/core/time';
import { createSearchSlice } from './createSearchSlice';

/**
 * The dates are worked out once, when the module loads.
 */
export const { searchReducer, actions: searchActions } = createSearchSlice('', {
  checkinDate: inDays(1),
  checkoutDate: inDays(2),
  activityStartDate: null,
});

/**
 * The creators do not use "this", so they can be taken apart and imported singly.
 */
export const {
  setTempCriteriaAdult,
  setTempCriteriaChild,
  setTempCriteriaRooms,
  setTempCriteriaDateRange,
  setTempCriteriaAutoCompleteItem,
  setTempCriteriaSearchKeyword,
  clearCriteriaHash,
  setCriteriaByTemp,
  clearTempCriteria,
  initialCriteriaFilters,
  setCriteriaFilters,
  receiveBnbList,
  failedFetchingBnbList,
  clearBnbList,
  clearSearchQuery,
  clearPriceRange,
  getMapList,
  setCriteriaChanged,
  fetchKeywordByAlgolia,
  setSearchQuery,
  setLandmarkPreference,
} = searchActions;
