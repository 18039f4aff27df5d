/*
 * Keeps editable copies of the cruise and group criteria and draws the search bar that works on
 * one of them. The page calls useWorkingCopies and passes the result to PackageSearch, so the
 * edits live with the page and not in the bar. The route's type picks the bar and, with it, the
 * copy that changes.
 */
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { PACKAGE_TYPE } from '@/data/rules/groupAndCruise';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { CruiseSearch } from '@/features/search/blocks/CruiseSearch';
import { GroupSearch } from '@/features/search/blocks/GroupSearch';
import { SEARCH_BAR_TYPE } from '@/features/search/blocks/searchBarType';
import { useEditableCopy } from '@/features/search/blocks/useEditableCopy';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { SearchBarWrapper } from './screens/Package.styles';

/** The criteria as the guest has edited them, not yet searched. */
export function useWorkingCopies() {
  // Both copies exist whatever the page's type, since hooks can't be called conditionally.
  const [cruise, changeCruise] = useEditableCopy(useCruiseCriteriaStore((state) => state.criteria));
  const [group, changeGroup] = useEditableCopy(useGroupCriteriaStore((state) => state.criteria));
  return { cruise, changeCruise, group, changeGroup };
}

/** The search that the page of cruises or of group tours offers. */
export function PackageSearch({ copies }: { copies: ReturnType<typeof useWorkingCopies> }) {
  // Only the cruise type gets the cruise bar; other values of type fall to the group bar.
  const { type, mainTab } = useRouteParams(ROUTE_NAME_MAP.PACKAGE);
  const { cruise, changeCruise, group, changeGroup } = copies;

  // Runs for cruises alone, as GroupSearch gets no onStart. A null routeId or portId is logged as
  // "all".
  const reportStart = () =>
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
      promotion_name: type,
      creative_name: mainTab,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.CRUISE],
      item_location: cruise.routeId ?? 'all',
      item_location2: cruise.portId ?? 'all',
      startDate: cruise.startDate,
      endDate: cruise.endDate,
    });

  return (
    <SearchBarWrapper>
      {type === PACKAGE_TYPE.CRUISE ? (
        <CruiseSearch
          barType={SEARCH_BAR_TYPE.PACKAGE}
          keepsSheetOpen
          criteria={cruise}
          onChange={changeCruise}
          onStart={reportStart}
        />
      ) : (
        <GroupSearch keepsSheetOpen criteria={group} onChange={changeGroup} />
      )}
    </SearchBarWrapper>
  );
}
