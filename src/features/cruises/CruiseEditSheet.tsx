import { CRUISE_SEARCH_BAR_OPTIONS } from '@/data/rules/groupAndCruise';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import { CruiseSearchModal } from '@/features/search/blocks/CruiseSearchModal';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';

type CruiseEditSheetProps = {
  /** A copy of the page, which only its search commits. */
  criteria: CruiseCriteria;
  onChange: (changes: Partial<CruiseCriteria>) => void;
  isVisible: boolean;
  onClose: () => void;
  onSearch: () => void;
  /** Offers only the ports and routes of the ships that the criteria name. */
  isUseCruiseId?: boolean;
  /** False in a header, which lies above its page anyway. */
  coverScreen?: boolean;
};

type CruisePicker = (typeof CRUISE_SEARCH_BAR_OPTIONS)[keyof typeof CRUISE_SEARCH_BAR_OPTIONS];

/** The sheet over a cruise page in which a search is changed. It stays open while a picker lies above it. */
export function CruiseEditSheet({
  criteria,
  onChange,
  isVisible,
  onClose,
  onSearch,
  isUseCruiseId = false,
  coverScreen = true,
}: CruiseEditSheetProps) {
  function openPicker(screen: CruisePicker) {
    const params = { initial: !criteria.portId || !criteria.routeId, criteria, onChange, isUseCruiseId };
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, { screen, params });
  }

  return (
    <CruiseSearchModal
      coverScreen={coverScreen}
      criteria={criteria}
      isVisible={isVisible}
      isUseCruiseId={isUseCruiseId}
      onBackdropPress={onClose}
      onPressPickPort={() => openPicker(CRUISE_SEARCH_BAR_OPTIONS.PORT_PICKER)}
      onPressPickRoute={() => openPicker(CRUISE_SEARCH_BAR_OPTIONS.ROUTE_PICKER)}
      onPressPickerDate={() => openPicker(CRUISE_SEARCH_BAR_OPTIONS.DATE_PICKER)}
      onSearchButtonPress={onSearch}
    />
  );
}
