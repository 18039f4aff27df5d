import { ScrollView } from 'react-native';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { DEPARTURE, DEPARTURE_KEYS, GIT_CHOOSE_DEPARTURE_TEXT_MAP } from '@/data/rules/groupAndCruise';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { PickerRow } from '../PickerRow';
import { Screen } from '../picker.styles';

/** The first step of a group-tour search: the airport. */
export function DeparturePicker() {
  const { initial = false, onChange, trackingObject } = useRouteParams(ROUTE_NAME_MAP.DEPARTURE_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  const setCriteria = useGroupCriteriaStore((state) => state.setCriteria);

  const [choose] = useDeed((key: keyof typeof DEPARTURE) => {
    const departure = DEPARTURE[key];
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_GIT_DEPARTURE, { group: key });
    if (initial) {
      setCriteria({ departure });
      navigate(ROUTE_NAME_MAP.REGION_PICKER, { initial, trackingObject });
    } else {
      onChange?.({ departure });
      screen.close();
    }
  });

  return (
    <Screen>
      <ScrollView>
        {DEPARTURE_KEYS.map((key) => (
          <PickerRow
            key={key}
            testID={`departure-${key}`}
            icon="map"
            title={t(GIT_CHOOSE_DEPARTURE_TEXT_MAP[DEPARTURE[key]])}
            onPress={() => choose(key)}
          />
        ))}
      </ScrollView>
    </Screen>
  );
}
