import { inDays } from '@/core/time';
import { createSearchSlice } from './createSearchSlice';

/** Tomorrow and the day after, as seen when the app started. */
export const DEFAULT_DATE = { checkinDate: inDays(1), checkoutDate: inDays(2) };

export const { searchReducer, actions: searchActions } = createSearchSlice('', {
  ...DEFAULT_DATE,
  activityStartDate: null,
});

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
  startFetchingBnbList,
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
  setCurrentPage,
} = searchActions;
