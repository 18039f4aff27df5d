import { useState } from 'react';

import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { CRUISE_SEARCH_BAR_OPTIONS } from '@/data/rules/groupAndCruise';
import { type CruiseCriteria, useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { CruiseSearchBar } from './CruiseSearchBar';
import { CruiseSearchModal } from './CruiseSearchModal';
import { SEARCH_BAR_TYPE, type SearchBarType } from './searchBarType';

type CruiseSearchProps = {
  criteria: CruiseCriteria;
  onChange: (changes: Partial<CruiseCriteria>) => void;
  barType?: SearchBarType;
  /** The sheet is there again after a picker. */
  keepsSheetOpen?: boolean;
  /** The guest begins a first search. */
  onStart?: () => void;
};

type CruisePicker = (typeof CRUISE_SEARCH_BAR_OPTIONS)[keyof typeof CRUISE_SEARCH_BAR_OPTIONS];

/** The first search leads through all pickers; later ones are edited in a sheet. */
export function CruiseSearch({
  criteria,
  onChange,
  barType = SEARCH_BAR_TYPE.INDEX_CRUISE,
  keepsSheetOpen = false,
  onStart,
}: CruiseSearchProps) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const setCriteria = useCruiseCriteriaStore((state) => state.setCriteria);
  const needsStart = !criteria.portId || !criteria.routeId;

  function start() {
    if (!needsStart) {
      setIsSheetOpen(true);
      return;
    }
    const params = { initial: true, criteria: {} };
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, { screen: ROUTE_NAME_MAP.PORT_PICKER, params });
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_CRUISE);
    onStart?.();
  }

  function edit(screen: CruisePicker) {
    setIsSheetOpen(keepsSheetOpen);
    const params = { initial: needsStart, criteria, onChange };
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, { screen, params });
  }

  function search() {
    setCriteria(criteria);
    setIsSheetOpen(false);
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.CRUISE_LIST, params: { updateAt: Date.now() } },
    });
  }

  return (
    <>
      <CruiseSearchBar type={barType} criteria={criteria} onPress={start} />
      <CruiseSearchModal
        coverScreen
        criteria={criteria}
        isVisible={isSheetOpen}
        onBackdropPress={() => setIsSheetOpen(false)}
        onPressPickPort={() => edit(CRUISE_SEARCH_BAR_OPTIONS.PORT_PICKER)}
        onPressPickRoute={() => edit(CRUISE_SEARCH_BAR_OPTIONS.ROUTE_PICKER)}
        onPressPickerDate={() => edit(CRUISE_SEARCH_BAR_OPTIONS.DATE_PICKER)}
        onSearchButtonPress={search}
      />
    </>
  );
}
