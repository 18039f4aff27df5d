import { dateLibrary } from '@/core/locale';
import { type AppThunk, getSearchActions, selectSearch } from '@/data/store';

const isDate = (date: string | undefined) => dateLibrary(date || null).isValid();

/** Makes the staged destination the search. `keyword` is its name as the guest has read it. */
export const commitDestination =
  (keyword: string, isFromProperty: boolean): AppThunk =>
  (dispatch, getState) => {
    const { criteria, tempCriteria } = selectSearch(isFromProperty)(getState());
    const { setCriteriaByTemp, clearTempCriteria } = getSearchActions(isFromProperty);
    const { checkinDate, checkoutDate } = { ...criteria, ...(tempCriteria.checkoutDate && tempCriteria) };

    dispatch(
      setCriteriaByTemp({
        ...tempCriteria,
        keyword,
        checkinDate,
        checkoutDate: isDate(checkoutDate) ? checkoutDate : dateLibrary(checkinDate).add(1, 'day').format('YYYY-MM-DD'),
        // The property page stays with its tag wherever the guest looks.
        activeTagByCode: isFromProperty ? criteria.activeTagByCode : {},
      }),
    );
    dispatch(clearTempCriteria());
  };
