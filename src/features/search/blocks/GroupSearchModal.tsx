/*
 * Lays out the edit sheet of a group-tour search as three rows and a search button. The criteria
 * are only read here and turned into text; a press on a row calls the parent's handler for that
 * picker and then logs which condition was touched. Visibility is the parent's too, so closing
 * works only through its callback.
 */
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { MODAL_TYPE, MODAL_TYPE_TO_TRACKING_PARAM } from '@/data/rules/groupAndCruise';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';
import { SearchModal } from '../SearchModal';
import { useSearchTexts } from './searchTexts';
import { useRegions } from './useRegions';

type GroupSearchModalProps = {
  criteria: GroupCriteria;
  isVisible?: boolean;
  /**
   * Also serves the close button in the header, so both ways out of the sheet behave alike.
   */
  onBackdropPress?: () => void;
  onPressPickerDeparture?: () => void;
  onPressPickerKeyword?: () => void;
  onPressPickerDate?: () => void;
  /**
   * Passed straight to the button; unlike the rows, it logs nothing here, so tracking the search
   * is up to the caller.
   */
  onSearchButtonPress?: () => void;
  /** Taken for callers that pass it; the layout is the same. */
  hasStatusBarTop?: boolean;
  isFromProperty?: boolean;
  coverScreen?: boolean;
};

/**
 * Logged at the press, before a new value is chosen, so it counts openings of a picker and not
 * actual changes. The key type admits only conditions that have a tracking parameter.
 */
const reportChange = (condition: keyof typeof MODAL_TYPE_TO_TRACKING_PARAM) =>
  ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_CHANGE_CONDITION_GIT, {
    group: MODAL_TYPE_TO_TRACKING_PARAM[condition],
  });

/** The departure, the destination and the dates of a group-tour search, each with its way to the picker. */
export function GroupSearchModal({
  criteria,
  isVisible,
  onBackdropPress,
  onPressPickerDeparture,
  onPressPickerKeyword,
  onPressPickerDate,
  onSearchButtonPress,
  isFromProperty,
  coverScreen = false,
}: GroupSearchModalProps) {
  const { getGroupSearchBarTitleText, getGroupSearchBarDateText, getGroupSearchBarDepartureText } = useSearchTexts();
  // Undefined until the regions have loaded; the title is then worked out again on the render that
  // brings them.
  const regions = useRegions().data?.regions;

  return (
    <SearchModal
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      isFromProperty={isFromProperty}
      coverScreen={coverScreen}
    >
      <SearchModal.Header onClose={onBackdropPress} />
      <SearchModal.Content>
        <SearchModal.Input
          testID="search-modal-departure"
          iconName="flight"
          inputText={getGroupSearchBarDepartureText(criteria)}
          onPress={() => {
            // The handler is optional, but the event below is logged with or without it.
            onPressPickerDeparture?.();
            reportChange(MODAL_TYPE.DEPARTURE);
          }}
        />
        <SearchModal.Input
          testID="search-modal-region"
          iconName="map-marker"
          inputText={getGroupSearchBarTitleText(criteria, regions)}
          onPress={() => {
            onPressPickerKeyword?.();
            reportChange(MODAL_TYPE.REGION);
          }}
        />
        <SearchModal.Input
          testID="search-modal-date"
          iconName="calendar"
          inputText={getGroupSearchBarDateText(criteria)}
          onPress={() => {
            onPressPickerDate?.();
            reportChange(MODAL_TYPE.CALENDAR);
          }}
        />
        <SearchModal.Button onPress={onSearchButtonPress} />
      </SearchModal.Content>
    </SearchModal>
  );
}
