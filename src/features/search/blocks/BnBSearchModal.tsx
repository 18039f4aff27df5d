import { useLocale } from '@/core/locale';
import { doNothing } from '@/core/utils';
import type { SearchCriteria } from '@/data/store/search';
import { SearchModal } from '../SearchModal';
import { useSearchTexts, withoutLeadingComma } from './searchTexts';

type BnBSearchModalProps = {
  criteria: SearchCriteria;
  tempCriteria: Partial<SearchCriteria>;
  isVisible?: boolean;
  onBackdropPress?: () => void;
  onPressPickerKeyword?: () => void;
  onPressPickerDate?: () => void;
  onPressPickerQuantity?: () => void;
  onSearchButtonPress?: () => void;
  hasStatusBarTop?: boolean;
  isFromProperty?: boolean;
  coverScreen?: boolean;
};

/** The place, the dates and the guests of a stay search, each with its way to the picker. */
export function BnBSearchModal({
  criteria,
  tempCriteria,
  isVisible = false,
  onBackdropPress = doNothing,
  onPressPickerKeyword = doNothing,
  onPressPickerDate = doNothing,
  onPressPickerQuantity = doNothing,
  onSearchButtonPress = doNothing,
  hasStatusBarTop = false,
  isFromProperty = false,
  coverScreen = false,
}: BnBSearchModalProps) {
  const { t } = useLocale();
  const { generateDateObj, generateDateText, generatePeopleText, generateRoomText, generateSearchText } =
    useSearchTexts();

  const place = withoutLeadingComma(generateSearchText(criteria, tempCriteria));
  const { days } = generateDateObj(criteria, tempCriteria);
  const dates = `${generateDateText(criteria, tempCriteria)}, ${days} ${t('index.wording.unit_nights', days)}`;
  const guests = `${generateRoomText(criteria, tempCriteria)}, ${generatePeopleText(criteria, tempCriteria)}`;

  return (
    <SearchModal
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      hasStatusBarTop={hasStatusBarTop}
      isFromProperty={isFromProperty}
      coverScreen={coverScreen}
    >
      <SearchModal.Header onClose={onBackdropPress} />
      <SearchModal.Content>
        <SearchModal.Input
          testID="search-modal-keyword"
          iconName="map-marker"
          inputText={place || t('index.wording.search_destination')}
          onPress={onPressPickerKeyword}
        />
        <SearchModal.Input
          testID="search-modal-date"
          iconName="calendar"
          inputText={dates}
          onPress={onPressPickerDate}
        />
        <SearchModal.Input
          testID="search-modal-quantity"
          iconName="user-circle"
          inputText={guests}
          onPress={onPressPickerQuantity}
        />
        <SearchModal.Button onPress={onSearchButtonPress} />
      </SearchModal.Content>
    </SearchModal>
  );
}
