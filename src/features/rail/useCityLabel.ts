import { useLocale } from '@/core/locale';
import { THSR_BNB_LIST_CITY_KEY_MAP, useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { formatCityString } from './railListQuery';

const KEYS: Partial<Record<string, (typeof THSR_BNB_LIST_CITY_KEY_MAP)[keyof typeof THSR_BNB_LIST_CITY_KEY_MAP]>> =
  THSR_BNB_LIST_CITY_KEY_MAP;

/** The city that the list is about. A link may name one that the app doesn't offer. */
export function useCityLabel(): string {
  const { t } = useLocale();
  const city = useTHSRBnbListFilterStore(({ searchCriteria }) => searchCriteria.city);
  const key = Object.hasOwn(KEYS, city) ? KEYS[city] : undefined;
  return key ? t(key) : formatCityString(city);
}
