import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import {
  THSR_BNB_LIST_CITY_GA_TRACKING_MAP,
  THSR_BNB_LIST_CITY_KEY_MAP,
  useTHSRBnbListFilterStore,
} from '@/data/store/useTHSRBnbListFilterStore';
import { Screen } from '@/features/search/blocks/filterScreen.styles';
import { useScreen } from '@/navigation';
import { RadioSelector } from '@/ui/form/RadioSelector';

type City = keyof typeof THSR_BNB_LIST_CITY_KEY_MAP;

const CITIES = Object.keys(THSR_BNB_LIST_CITY_KEY_MAP) as City[];

/** Choosing a city applies it at once. */
export function THSRBnbCityPicker() {
  const { t } = useLocale();
  const screen = useScreen();
  const { searchCriteria, updateCityCriteria } = useTHSRBnbListFilterStore();
  return (
    <Screen>
      <RadioSelector
        options={CITIES.map((value) => ({ value, label: t(THSR_BNB_LIST_CITY_KEY_MAP[value]) }))}
        defaultValue={searchCriteria.city as City}
        onChange={(city) => {
          updateCityCriteria(city);
          ZuRivivere.logEvent(TRACKING_EVENT.CLICK_THSR_FILTER, { group: THSR_BNB_LIST_CITY_GA_TRACKING_MAP[city] });
          screen.close();
        }}
      />
    </Screen>
  );
}
