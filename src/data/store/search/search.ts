import { dateLibrary } from '@/core/locale';
import { createSearchSlice } from './createSearchSlice';

const day = (offset: number) => dateLibrary().add(offset, 'day').format('YYYY-MM-DD');

/** Tomorrow and the day after, as seen when the app started. */
export const DEFAULT_DATE = { checkinDate: day(1), checkoutDate: day(2) };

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
