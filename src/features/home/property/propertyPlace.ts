import { COUNTRY_LIST } from '@/core/utils';
import type { AppThunk } from '@/data/store';
import {
  clearTempCriteria,
  fetchKeywordByAlgolia,
  setCriteriaByTemp,
  setTempCriteriaAutoCompleteItem,
} from '@/data/store/propertySearch';
import { completeDates } from '@/features/search/blocks/freshDates';
import type { ParamsOf } from '@/navigation';
import { countryToDestination } from '../toDestination';

/** Of all tags of a link, the first is the page's own. */
export const getTagCode = (tagString = ''): string => tagString.split('_')[0]!;

/** Makes what is staged the search. The page keeps its tag, wherever the guest looks. */
export const commitStagedProperty =
  (tagCode: string): AppThunk =>
  (dispatch, getState) => {
    const { criteria, tempCriteria } = getState().propertySearch;
    if (Object.keys(tempCriteria).length === 0) return;
    dispatch(
      setCriteriaByTemp({
        ...tempCriteria,
        ...completeDates(criteria, tempCriteria, true),
        activeTagByCode: { [tagCode]: { code: tagCode } },
      }),
    );
    dispatch(clearTempCriteria());
  };

/** Moves the page's search to where its route leads: to the country, and from there to the place that a link names. */
export const goToPropertyPlace =
  (params: ParamsOf<'PropertyPage'>, isWanted = () => true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (Object.keys(params).length === 0) return;
    const { cityIdentifier = '', type = '', identifier = '', title, dismissModal } = params;
    const countryCode = params.countryCode?.toLowerCase();
    const tagCode = getTagCode(params.tagString);

    if (countryCode) {
      if (!title) dispatch(setCriteriaByTemp({ sortBy: 'ovscore' }));
      dispatch(setTempCriteriaAutoCompleteItem(countryToDestination(countryCode)));
      dispatch(commitStagedProperty(tagCode));
    }
    if (title || (countryCode && !cityIdentifier)) return;

    const countryId = COUNTRY_LIST.find(({ code }) => code === countryCode)?.countryId;
    const lookUp = dispatch(
      fetchKeywordByAlgolia({
        type,
        identifier,
        cityIdentifier,
        countryId,
        tagList: [tagCode],
        criteria: {},
        isWanted,
      }),
    );
    // A picker that leads back here names no place: it has moved the search itself, and the index finds nothing to add.
    if (dismissModal) return;
    await lookUp;
    if (isWanted()) dispatch(commitStagedProperty(tagCode));
  };
