import { useIsFetching } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp, setTempCriteriaDateRange } from '@/data/store/search';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { showAlert } from '@/platform/showAlert';
import { Header } from '@/ui/widgets/Header';
import { ButtonGroup } from '../filters/ButtonGroup';
import { keepTags } from '../filters/keepTags';
import { LandmarkPreferenceButton } from '../filters/LandmarkPreferenceButton';
import { PropertyTagBar } from '../filters/PropertyTagBar';
import { useTagPress } from '../filters/useTagPress';
import { BnBSearchModal } from './BnBSearchModal';
import { SearchBarSlot } from './CriteriaNavHeader.styles';
import { FilterButton, RightButtonWrapper } from './FilterButton';
import { completeDates, hasPassed } from './freshDates';
import { openStay, openStays } from './openResults';
import { PICKERS } from './pickers';
import { SearchBar } from './SearchBar';
import { SEARCH_BAR_TYPE } from './searchBarType';
import { useSearchTexts } from './searchTexts';

type CriteriaNavHeaderProps = {
  type: 'LIST' | 'MAP';
  onLeftButtonPressed?: () => void;
};

/** The head of the stay list and of its map: the search that is on, and the ways to change it. */
export function CriteriaNavHeader({ type, onLeftButtonPressed }: CriteriaNavHeaderProps) {
  const screen = useScreen();
  const isMap = type === SEARCH_BAR_TYPE.MAP;
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { getSearchBarSubTitle, getSearchBarTitleText } = useSearchTexts();
  const { criteria, tempCriteria, searchQuery, advancedSearchOptions, mapList, failedBnbList, isBnbNotFound } =
    useAppSelector((state) => state.search);
  const isConnected = useIsConnected();
  const handleTagPress = useTagPress();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  // A picker that has changed the search leads back here, and the sheet must not hide the new results.
  const isFetchingList = useIsFetching({ queryKey: ['BnbList'] }) === 1;
  const isLoading = isMap ? mapList.isFetching : isFetchingList;
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (isLoading) setIsSheetOpen(false);
  }

  const hasBars = !isMap && !(failedBnbList && !isBnbNotFound && isConnected);

  function openPicker(group: keyof typeof PICKERS) {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: PICKERS[group],
      params: {
        fromProperty: false,
        fromMap: isMap,
        from: isMap ? ROUTE_NAME_MAP.MAP_LIST : ROUTE_NAME_MAP.BNB_LIST,
      },
    });
    ZuRivivere.logEvent('Search_Change_Condition', { group });
  }

  function handleSearch() {
    const { checkinDate, listType, autoCompleteItem } = { ...criteria, ...tempCriteria };
    const dates = completeDates(criteria, tempCriteria, false);
    dispatch(setTempCriteriaDateRange(dates));
    if (hasPassed(checkinDate)) {
      // The sheet stays, and now names other dates.
      showAlert(t('alert.wording.checkin_date_should_be_legal'));
      return;
    }
    setIsSheetOpen(false);
    dispatch(setCriteriaByTemp({ ...keepTags(criteria, tempCriteria), ...dates }));
    if (listType === 'bnb') openStay(autoCompleteItem);
    else openStays(isMap);
  }

  return (
    <>
      <Header
        titleComponent={
          <SearchBarSlot $isAlone={!isMap}>
            <SearchBar
              type={type}
              // The search of the stays below, whatever the sheet was left with.
              title={getSearchBarTitleText(criteria, {}, type) ?? ''}
              subTitle={getSearchBarSubTitle(criteria, {})}
              onPress={() => setIsSheetOpen(true)}
            />
          </SearchBarSlot>
        }
        onLeftButtonPressed={onLeftButtonPressed ?? screen.close}
        hideRightButton={!isMap}
        rightButton={
          isMap && (
            <RightButtonWrapper>
              <LandmarkPreferenceButton />
              <FilterButton
                onPress={() => {
                  ZuRivivere.logEvent('Map_Map_Click_Advance_Search');
                  navigate(ROUTE_NAME_MAP.ADVANCED_SEARCH, { fromMap: true });
                }}
              />
            </RightButtonWrapper>
          )
        }
        isLine={!hasBars}
      />
      {!!hasBars && (
        <ButtonGroup criteria={criteria} searchQuery={searchQuery} advancedSearchOptions={advancedSearchOptions} />
      )}
      {!!hasBars && criteria.listType !== 'random' && <PropertyTagBar onTagPress={handleTagPress} />}
      <BnBSearchModal
        criteria={criteria}
        tempCriteria={tempCriteria}
        isVisible={isSheetOpen}
        onBackdropPress={() => setIsSheetOpen(false)}
        onPressPickerKeyword={() => openPicker('place')}
        onPressPickerDate={() => openPicker('date')}
        onPressPickerQuantity={() => openPicker('quantity')}
        onSearchButtonPress={handleSearch}
      />
    </>
  );
}
