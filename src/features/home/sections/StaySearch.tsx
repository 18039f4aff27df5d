/*
 * Draws the home search bar and the sheet it opens, and turns a press on the sheet's search button
 * into a result screen or an alert with the picker that needs attention. Committed `criteria` and
 * staged `tempCriteria` come from the search store; just the sheet's visibility is local.
 * `openPicker` is the one way out to the pickers, both from the bar and the sheet and after a
 * refused search.
 */
import { useState } from 'react';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp, setTempCriteriaDateRange } from '@/data/store/search';
import { BnBSearchModal } from '@/features/search/blocks/BnBSearchModal';
import { completeDates, hasPassed } from '@/features/search/blocks/freshDates';
import { openStay, openStays } from '@/features/search/blocks/openResults';
import { SEARCH_BAR_TYPE } from '@/features/search/blocks/searchBarType';
import { useSearchTexts } from '@/features/search/blocks/searchTexts';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { BnbSearchBar } from './BnbSearchBar';
import { sendClickSearchButtonTracking } from './homeTracking';

type StayPicker = 'KeywordPicker' | 'DatePicker' | 'QuantityPicker';

/** The first search leads through all pickers; later ones are edited in a sheet. */
export function StaySearch() {
  const { t, locale } = useLocale();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector((state) => state.search);
  const { generateSearchText } = useSearchTexts();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const hasDestination = generateSearchText(criteria, tempCriteria) !== '';

  function openPicker(screen: StayPicker) {
    // The sheet covers the screen, so it has to close before navigation or it would stay above the
    // picker.
    setIsSheetOpen(false);
    dispatch(setCriteriaByTemp({ activeTagByCode: {} }));
    // With `initial: false`, React Navigation puts the stack's own first screen beneath the
    // picker; with true, the picker itself is the first.
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, { screen, params: { initial: !hasDestination } });
  }

  function search() {
    // Staged values win: a committed 'random' with a staged 'bnb' is handled as 'bnb'.
    // `checkinDate` is taken before the dates are completed, so the check below judges what the
    // guest had chosen.
    const { checkinDate, listType, identifier, autoCompleteItem } = { ...criteria, ...tempCriteria };
    const dates = completeDates(criteria, tempCriteria, false);
    dispatch(setCriteriaByTemp({ ...tempCriteria, ...dates, activeTagByCode: {} }));
    // Staged dates win over committed ones, so passed ones would come back with the next press.
    dispatch(setTempCriteriaDateRange(dates));

    if (hasPassed(checkinDate)) {
      showAlert(t('alert.wording.checkin_date_should_be_legal'));
      openPicker(ROUTE_NAME_MAP.DATE_PICKER);
    } else if (listType === 'random' && (identifier ?? '').length <= 1) {
      // A typed search needs two characters: a missing identifier, '' and 'a' all end here, while
      // 'ab' goes on.
      showAlert(t('index.wording.search_destination'));
      openPicker(ROUTE_NAME_MAP.KEYWORD_PICKER);
    } else {
      // Reached after both checks pass, so a refused press is not tracked as a search.
      sendClickSearchButtonTracking(criteria);
      setIsSheetOpen(false);
      if (listType === 'bnb') openStay(autoCompleteItem);
      else openStays();
    }
  }

  return (
    <>
      <BnbSearchBar
        type={locale === LOCALE_ZH_TW ? SEARCH_BAR_TYPE.INDEX_GROUP : SEARCH_BAR_TYPE.INDEX}
        onPress={() => (hasDestination ? setIsSheetOpen(true) : openPicker(ROUTE_NAME_MAP.KEYWORD_PICKER))}
      />
      <BnBSearchModal
        coverScreen
        criteria={criteria}
        tempCriteria={tempCriteria}
        isVisible={isSheetOpen}
        onBackdropPress={() => setIsSheetOpen(false)}
        onPressPickerKeyword={() => openPicker(ROUTE_NAME_MAP.KEYWORD_PICKER)}
        onPressPickerDate={() => openPicker(ROUTE_NAME_MAP.DATE_PICKER)}
        onPressPickerQuantity={() => openPicker(ROUTE_NAME_MAP.QUANTITY_PICKER)}
        onSearchButtonPress={search}
      />
    </>
  );
}
