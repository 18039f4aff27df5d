import { getNextSaturdayAndSunday } from '@/core/time';
import { createSearchSlice } from './search/createSearchSlice';

const { nextSaturdayFormatted, nextSundayFormatted } = getNextSaturdayAndSunday();

/** The property page's own search, so that the main one stays as the user left it. It starts with the weekend. */
export const { searchReducer, actions: propertySearchActions } = createSearchSlice('PROPERTY_', {
  checkinDate: nextSaturdayFormatted,
  checkoutDate: nextSundayFormatted,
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
} = propertySearchActions;
