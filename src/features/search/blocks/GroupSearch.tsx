/*
 * Connects the search bar, the edit sheet and the picker screens of a group-tour search. The
 * criteria are a draft owned by the parent: pickers opened from the sheet receive it together with
 * onChange, and search copies it to the shared store before opening the list. Without a place, a
 * press on the bar starts the picker sequence at the departure; with one, it opens the sheet.
 */
import { useState } from 'react';

import { GA_STANDARD_EVENT, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { type GroupCriteria, useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { GroupSearchBar } from './GroupSearchBar';
import { GroupSearchModal } from './GroupSearchModal';
import { SEARCH_BAR_TYPE } from './searchBarType';

type GroupSearchProps = {
  criteria: GroupCriteria;
  onChange: (changes: Partial<GroupCriteria>) => void;
  /** The sheet is there again after a picker. */
  keepsSheetOpen?: boolean;
};

type GroupPicker = 'DeparturePicker' | 'RegionPicker' | 'GroupDatePicker';

/**
 * Either id is enough; an empty or zero id counts as no place.
 */
export const hasGroupPlace = ({ regionId, poiId }: GroupCriteria) => Boolean(regionId || poiId);

/** The first search leads through all pickers; later ones are edited in a sheet. */
export function GroupSearch({ criteria, onChange, keepsSheetOpen = false }: GroupSearchProps) {
  // Every page that holds this search is opened by links, which leave their marketing fields under this name.
  const { trackingObject } = useRouteParams(ROUTE_NAME_MAP.INDEX);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const setCriteria = useGroupCriteriaStore((state) => state.setCriteria);

  function start() {
    if (hasGroupPlace(criteria)) {
      setIsSheetOpen(true);
      return;
    }
    // Unlike edit, the first run hands over neither the criteria nor onChange.
    const params = { initial: true, trackingObject };
    navigate(ROUTE_NAME_MAP.GROUP_SEARCH_STACK, { screen: ROUTE_NAME_MAP.DEPARTURE_PICKER, params });
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_INDEX_SEARCH_GIT);
  }

  function edit(screen: GroupPicker) {
    // The sheet covers the screen, so it closes before the picker opens unless the caller wants to
    // find it open on return.
    setIsSheetOpen(keepsSheetOpen);
    // The callback travels as a route parameter, which gives the picker a way to report changes to
    // this search's owner.
    const params = { initial: false, criteria, onChange, trackingObject };
    navigate(ROUTE_NAME_MAP.GROUP_SEARCH_STACK, { screen, params });
  }

  function search() {
    // Stored before navigating, since the list route gets empty params and so carries no criteria
    // of its own.
    setCriteria(criteria);
    // The category comes after the spread, so it wins over a field of the same name in
    // trackingObject.
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
      ...trackingObject,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP],
    });
    setIsSheetOpen(false);
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.GROUP_LIST, params: {} },
    });
  }

  return (
    <>
      <GroupSearchBar type={SEARCH_BAR_TYPE.INDEX_GROUP} criteria={criteria} onPress={start} />
      <GroupSearchModal
        coverScreen
        criteria={criteria}
        isVisible={isSheetOpen}
        onBackdropPress={() => setIsSheetOpen(false)}
        onPressPickerDeparture={() => edit(ROUTE_NAME_MAP.DEPARTURE_PICKER)}
        onPressPickerKeyword={() => edit(ROUTE_NAME_MAP.REGION_PICKER)}
        onPressPickerDate={() => edit(ROUTE_NAME_MAP.GROUP_DATE_PICKER)}
        onSearchButtonPress={search}
      />
    </>
  );
}
