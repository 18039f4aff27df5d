/*
 * Lists regions and their places in sections, filtered by the typed text, and passes on the one
 * that is pressed. On the first run through the search it stores the choice with default dates and
 * goes on to the date picker. Otherwise it reports the choice to the opener and closes.
 */
import { useState } from 'react';
import { SectionList } from 'react-native';

import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { DEFAULT_DEPARTURE_FROM_DAY, DEFAULT_DEPARTURE_TO_DAY } from '@/data/rules/groupAndCruise';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { GroupKeywordInput } from '@/features/search/blocks/GroupKeywordInput';
import { SearchScreen, SectionTitle } from '@/features/search/blocks/suggestionList.styles';
import { useRegions } from '@/features/search/blocks/useRegions';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { PickerRow } from '../PickerRow';
import { listRegionRows, type RegionRow } from '../regionRows';

/** The second step of a group-tour search: the destination. */
export function RegionPicker() {
  // The initial flag picks between the two endings of choose. It defaults to false, so an opener
  // that leaves it out gets the callback.
  const { initial = false, onChange, trackingObject } = useRouteParams(ROUTE_NAME_MAP.REGION_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  const setCriteria = useGroupCriteriaStore((state) => state.setCriteria);
  // Until the query has data the list is built from no regions.
  const regions = useRegions().data?.regions ?? [];
  const [text, setText] = useState('');

  // Throughout this call text keeps the value from before the press, even after setText. With
  // nothing typed, the row's name is logged and its title fills the input. After typing, the title
  // is logged and the section's title fills the input.
  const [choose] = useDeed(({ regionId, poiId, name, title }: RegionRow, regionName: string) => {
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_GIT_POI, { git_poi: text ? title : name });
    setText(text ? regionName : title);
    // The criteria are stored before the date picker opens, and the default dates are counted from
    // the day of the press.
    if (initial) {
      setCriteria({
        regionId,
        poiId,
        departureFrom: inDays(DEFAULT_DEPARTURE_FROM_DAY),
        departureTo: inDays(DEFAULT_DEPARTURE_TO_DAY),
      });
      navigate(ROUTE_NAME_MAP.GROUP_DATE_PICKER, { initial, trackingObject });
    } else {
      // The opener gets only the two ids, and the dates stay as they were.
      onChange?.({ regionId, poiId });
      screen.close();
    }
  });

  // Taps persist while the keyboard is open, so the first tap on a row chooses it. A row without a
  // poiId gets a key such as "12-all", which keeps it apart from the places of region 12.
  return (
    <SearchScreen>
      <GroupKeywordInput inputValue={text} onInputChange={setText} />
      <SectionList
        testID="region-list"
        sections={listRegionRows(regions, text, (poiName) => t('poi_all_name', { poiName }))}
        keyExtractor={({ regionId, poiId }) => `${regionId}-${poiId ?? 'all'}`}
        renderSectionHeader={({ section }) => <SectionTitle>{section.title}</SectionTitle>}
        renderItem={({ item, section }) => (
          <PickerRow
            testID={`region-${item.regionId}-${item.poiId ?? 'all'}`}
            icon={item.icon}
            title={item.title}
            subtitle={item.subtitle}
            onPress={() => choose(item, section.title)}
          />
        )}
        initialNumToRender={20}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
      />
    </SearchScreen>
  );
}
