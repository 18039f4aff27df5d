/*
 * Shows the search bar in the header and opens a sheet where the search can be changed. Edits go
 * into a copy of the stored criteria: the pickers receive that copy together with its change
 * function, and the store is written when the search button is pressed. Searching then reports the
 * event, navigates to the group list and closes the sheet.
 */
import { useState } from 'react';

import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { TrackingObject } from '@/data/links';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { SearchBarSlot } from '@/features/search/blocks/CriteriaNavHeader.styles';
import { GroupSearchBar } from '@/features/search/blocks/GroupSearchBar';
import { GroupSearchModal } from '@/features/search/blocks/GroupSearchModal';
import type { SearchBarType } from '@/features/search/blocks/searchBarType';
import { useEditableCopy } from '@/features/search/blocks/useEditableCopy';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';

type GroupCriteriaNavHeaderProps = {
  type: SearchBarType;
  onLeftButtonPressed?: () => void;
  /** Goes with the report of a search. */
  trackingData?: TrackingObject;
};

/** The head of the list of group tours: the search that is on, and a sheet to change it. */
export function GroupCriteriaNavHeader({ type, onLeftButtonPressed, trackingData }: GroupCriteriaNavHeaderProps) {
  const screen = useScreen();
  const { criteria: committed, setCriteria } = useGroupCriteriaStore();
  // The pickers change this copy, so closing the sheet by its backdrop leaves the stored criteria
  // as they were.
  const [criteria, change] = useEditableCopy(committed);
  const [isVisible, setIsVisible] = useState(false);

  // The outer call picks the screen while rendering; the inner one runs on press and hands over
  // the criteria of that render. The parameter `screen` hides the `screen` from useScreen in here.
  const openPicker = (screen: 'DeparturePicker' | 'RegionPicker' | 'GroupDatePicker') => () =>
    navigate(ROUTE_NAME_MAP.GROUP_SEARCH_STACK, {
      screen,
      params: { initial: false, criteria, onChange: change, trackingObject: trackingData },
    });

  function search() {
    // The route parameters below carry the tracking object but not the criteria, so the store is
    // what holds the new search.
    setCriteria(criteria);
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
      ...trackingData,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP],
    });
    // Another search begins in the recommended order and without a filter.
    navigate(ROUTE_NAME_MAP.MAIN_STACK, {
      screen: ROUTE_NAME_MAP.GROUP_LIST,
      params: { trackingObject: trackingData },
    });
    // Opening a picker leaves the sheet visible; it is hidden here and by a press on the backdrop.
    setIsVisible(false);
  }

  return (
    <>
      <Header
        onLeftButtonPressed={onLeftButtonPressed ?? screen.close}
        hideRightButton
        titleComponent={
          <SearchBarSlot $isAlone>
            <GroupSearchBar type={type} onPress={() => setIsVisible(true)} />
          </SearchBarSlot>
        }
      />
      <GroupSearchModal
        criteria={criteria}
        isVisible={isVisible}
        onBackdropPress={() => setIsVisible(false)}
        onPressPickerDeparture={openPicker(ROUTE_NAME_MAP.DEPARTURE_PICKER)}
        onPressPickerKeyword={openPicker(ROUTE_NAME_MAP.REGION_PICKER)}
        onPressPickerDate={openPicker(ROUTE_NAME_MAP.GROUP_DATE_PICKER)}
        onSearchButtonPress={search}
      />
    </>
  );
}
