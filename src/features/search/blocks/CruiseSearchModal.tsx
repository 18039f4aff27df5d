import { ICON_TYPE } from '@/core/config';
import { doNothing } from '@/core/utils';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import { SearchModal } from '../SearchModal';
import { useSearchTexts } from './searchTexts';
import { useCruiseRegions } from './useCruiseRegions';

type CruiseSearchModalProps = {
  criteria: CruiseCriteria;
  isVisible?: boolean;
  onBackdropPress?: () => void;
  onPressPickPort?: () => void;
  onPressPickRoute?: () => void;
  onPressPickerDate?: () => void;
  onSearchButtonPress?: () => void;
  coverScreen?: boolean;
  /** Offers only the ports and routes of the ships that the criteria name. */
  isUseCruiseId?: boolean;
};

/** The port, the route and the dates of a cruise search, each with its way to the picker. */
export function CruiseSearchModal({
  criteria,
  isVisible = false,
  onBackdropPress = doNothing,
  onPressPickPort = doNothing,
  onPressPickRoute = doNothing,
  onPressPickerDate = doNothing,
  onSearchButtonPress = doNothing,
  coverScreen = false,
  isUseCruiseId = false,
}: CruiseSearchModalProps) {
  const { portId, routeId, cruiseIds } = criteria;
  const { data } = useCruiseRegions({ portId, routeId, ...(isUseCruiseId && { cruiseId: cruiseIds }) });
  const { getCruiseSearchBarTitleText } = useSearchTexts();
  const { portTitle, routeTitle = '', dateTitle } = getCruiseSearchBarTitleText(criteria, data);

  return (
    <SearchModal isVisible={isVisible} onBackdropPress={onBackdropPress} coverScreen={coverScreen}>
      <SearchModal.Header onClose={onBackdropPress} />
      <SearchModal.Content>
        <SearchModal.Input
          testID="search-modal-port"
          iconName="map-marker"
          inputText={portTitle}
          onPress={onPressPickPort}
        />
        <SearchModal.Input
          testID="search-modal-route"
          type={ICON_TYPE.FACILITY}
          iconName="cruise"
          inputText={routeTitle}
          onPress={onPressPickRoute}
        />
        <SearchModal.Input
          testID="search-modal-date"
          iconName="calendar"
          inputText={dateTitle}
          onPress={onPressPickerDate}
        />
        <SearchModal.Button onPress={onSearchButtonPress} />
      </SearchModal.Content>
    </SearchModal>
  );
}
