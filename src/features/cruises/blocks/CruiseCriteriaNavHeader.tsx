/*
 * Heads the cruise list with a search bar, a sheet for editing the search, and the filter and sort
 * buttons. Edits go to a copy of the stored criteria, which the search bar and the sheet both
 * show. The store gets them only when the search is run, which also logs the event, navigates to
 * the list and closes the sheet.
 */
import { useState } from 'react';

import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import type { TrackingObject } from '@/data/links';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { SearchBarSlot } from '@/features/search/blocks/CriteriaNavHeader.styles';
import { CruiseSearchBar } from '@/features/search/blocks/CruiseSearchBar';
import type { SearchBarType } from '@/features/search/blocks/searchBarType';
import { useEditableCopy } from '@/features/search/blocks/useEditableCopy';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { CruiseEditSheet } from '../CruiseEditSheet';
import { FilterButton } from '../FilterButton';
import { SortingButton } from '../SortingButton';
import { ButtonBar, Divider } from './CruiseCriteriaNavHeader.styles';

type CruiseCriteriaNavHeaderProps = {
  type: SearchBarType;
  /**
   * Without it, the left button closes the screen.
   */
  onLeftButtonPressed?: () => void;
  trackingData?: TrackingObject;
};

/** The head of the cruise list: the search that is on, and the ways to change, filter and sort it. */
export function CruiseCriteriaNavHeader({ type, onLeftButtonPressed, trackingData }: CruiseCriteriaNavHeaderProps) {
  const screen = useScreen();
  const { criteria: stored, setCriteria, isEmptyResult } = useCruiseCriteriaStore();
  const [criteria, changeCriteria] = useEditableCopy(stored);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Only hides the sheet; it neither searches nor writes to the store.
  const closeSheet = () => setIsSheetOpen(false);

  function search() {
    // Comes before the navigation, so the list finds the new criteria in the store.
    setCriteria(criteria);
    // The nulls follow the spread so that they replace any promotion or creative name in the
    // tracking data. An empty route or port is reported as the value for all of them.
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
      ...trackingData,
      promotion_name: null,
      creative_name: null,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.CRUISE],
      item_location: criteria.routeId || ALL_ROUTE,
      item_location2: criteria.portId || ALL_PORT,
      startDate: criteria.startDate,
      endDate: criteria.endDate,
    });
    // The fresh timestamp makes the params differ from the last ones, even when the same search is
    // run twice.
    navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.CRUISE_LIST, params: { updateAt: Date.now() } });
    closeSheet();
  }

  // An empty result hides the filter and sort buttons but leaves the search bar, so the search can
  // still be changed.
  return (
    <>
      <Header
        titleComponent={
          <SearchBarSlot $isAlone>
            <CruiseSearchBar type={type} criteria={criteria} onPress={() => setIsSheetOpen(true)} />
          </SearchBarSlot>
        }
        onLeftButtonPressed={onLeftButtonPressed ?? screen.close}
        hideRightButton
      />
      {!isEmptyResult && (
        <ButtonBar>
          <FilterButton />
          <Divider />
          <SortingButton />
        </ButtonBar>
      )}
      <CruiseEditSheet
        coverScreen={false}
        criteria={criteria}
        onChange={changeCriteria}
        isVisible={isSheetOpen}
        onClose={closeSheet}
        onSearch={search}
      />
    </>
  );
}
