/*
 * Draws the fixed search button of the quantity picker and decides where a press leads. The press
 * first commits the staged criteria, then takes one branch: ask for a destination, replace passed
 * dates, return to the opener, or open results. The fromProperty flag picks the search that is
 * read and written throughout.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { getFreshDates, hasPassed } from './blocks/freshDates';
import { openPropertyPage, openStay, openStays } from './blocks/openResults';
import { useSearchTexts } from './blocks/searchTexts';
import { keepTags } from './filters/keepTags';
import { FixedBottom, SearchButton, SearchLabel } from './SearchFooter.styles';
import { trackSearchClick } from './trackSearchClick';

/** Commits what the quantity picker has staged, and goes on to where its opener wants the guest. */
export function Footer() {
  const params = useRouteParams(ROUTE_NAME_MAP.QUANTITY_PICKER);
  const screen = useScreen();
  const { fromProperty = false, fromBnb = false, fromFavoriteDetail = false, fromMap = false, bnbName = '' } = params;
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { generateSearchText } = useSearchTexts();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector(selectSearch(fromProperty));
  const actions = getSearchActions(fromProperty);

  // Staged values win over committed ones. The handler keeps this render's copy, so its own
  // dispatches don't change it.
  const search = { ...criteria, ...tempCriteria };
  const destination = fromBnb ? bnbName : generateSearchText(criteria, tempCriteria);
  const hasDestination = destination !== '' || fromFavoriteDetail;
  // Both dates come from the same side. A staged check-in without a check-out disables the button
  // instead of borrowing the committed check-out.
  const { checkinDate, checkoutDate } = tempCriteria.checkinDate ? tempCriteria : criteria;
  const canSearch = Boolean(checkinDate && checkoutDate && checkoutDate > checkinDate);

  const [handleSearch] = useDeed(() => {
    const staged = keepTags(criteria, tempCriteria);
    dispatch(actions.setCriteriaByTemp(staged));
    // The rail search keeps its own room count, so it is brought in line here.
    useThsrCriteriaStore.getState().setCriteria({ roomQuantity: search.roomQuantity });

    // Comes first, as the other branches need a destination. The staged criteria are kept for the
    // rest of the search.
    if (!hasDestination) {
      navigate(ROUTE_NAME_MAP.KEYWORD_PICKER);
    } else if (hasPassed(search.checkinDate)) {
      showAlert(t('alert.wording.checkin_date_should_be_legal'));
      // The guest stays on the picker with the new dates and has to press again.
      const dates = getFreshDates(fromProperty);
      // Staged too, or else the passed dates would win again at the next press.
      dispatch(actions.setTempCriteriaDateRange(dates));
      // The dates are spread last to override the passed ones in staged.
      dispatch(actions.setCriteriaByTemp({ ...staged, ...dates }));
    } else if (fromBnb || fromFavoriteDetail) {
      // Runs after the commit above, so the opener's callback finds the new criteria in the store.
      params.onSearch?.();
      dispatch(actions.clearTempCriteria());
      screen.close();
    } else if (fromMap) {
      dispatch(actions.clearTempCriteria());
      openStays(true);
    } else if (fromProperty) {
      dispatch(actions.clearTempCriteria());
      if (params.dismissModal) openPropertyPage(params);
      else screen.close();
    } else {
      // The delay lets the navigation below start first; destination and search are the values
      // from the press, whatever the store holds by then.
      setTimeout(() => trackSearchClick(destination, search), 100);
      // A search of list type bnb names a single stay, which opens directly instead of a list.
      if (search.listType === 'bnb') openStay(search.autoCompleteItem);
      else openStays();
    }
  });

  return (
    <FixedBottom $bottomInset={bottom}>
      <SearchButton
        testID="quantity-search-btn"
        accessibilityRole="button"
        disabled={!canSearch}
        onPress={handleSearch}
        $isDisabled={!canSearch}
      >
        <SearchLabel>{t(hasDestination ? 'search.button.search' : 'search.button.search_location')}</SearchLabel>
      </SearchButton>
    </FixedBottom>
  );
}
