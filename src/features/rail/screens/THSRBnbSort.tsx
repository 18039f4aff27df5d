import { useLocale } from '@/core/locale';
import {
  THSR_BNB_SORT_KEY_MAP,
  THSR_BNB_SORT_LABEL_MAP,
  useTHSRBnbListFilterStore,
} from '@/data/store/useTHSRBnbListFilterStore';
import { Screen } from '@/features/search/blocks/filterScreen.styles';
import { useScreen } from '@/navigation';
import { RadioSelector } from '@/ui/form/RadioSelector';

const SORTS = Object.values(THSR_BNB_SORT_KEY_MAP);

/** Choosing a sort applies it at once. */
export function THSRBnbSort() {
  const { t } = useLocale();
  const screen = useScreen();
  const { searchCriteria, updateSortCriteria } = useTHSRBnbListFilterStore();
  return (
    <Screen>
      <RadioSelector
        options={SORTS.map((value) => ({ value, label: t(THSR_BNB_SORT_LABEL_MAP[value]) }))}
        defaultValue={searchCriteria.sortBy}
        onChange={(sortBy) => {
          updateSortCriteria(sortBy);
          screen.close();
        }}
      />
    </Screen>
  );
}
