import { type AppThunk, getSearchActions, selectSearch } from '@/data/store';
import { completeDates } from '@/features/search/blocks/freshDates';

/** Makes the staged destination the search. `keyword` is its name as the guest has read it. */
export const commitDestination =
  (keyword: string, isFromProperty: boolean): AppThunk =>
  (dispatch, getState) => {
    const { criteria, tempCriteria } = selectSearch(isFromProperty)(getState());
    const { setCriteriaByTemp, clearTempCriteria } = getSearchActions(isFromProperty);

    dispatch(
      setCriteriaByTemp({
        ...tempCriteria,
        keyword,
        ...completeDates(criteria, tempCriteria, isFromProperty),
        // The property page stays with its tag wherever the guest looks.
        activeTagByCode: isFromProperty ? criteria.activeTagByCode : {},
      }),
    );
    dispatch(clearTempCriteria());
  };
