import { useLocale } from '@/core/locale';
import { CRUISE_LIST_SORTING_I18N_MAP, CRUISE_LIST_SORTING_KEY_MAP } from '@/data/rules/groupAndCruise';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useScreen } from '@/navigation';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { Container, SortTitle } from './SortingModal.styles';

/** Choosing a sort applies it at once. */
export function SortingModal() {
  const { t } = useLocale();
  const screen = useScreen();
  const { criteria, setCriteria } = useCruiseCriteriaStore();
  return (
    <Container>
      <RadioButtonGroup
        textFirst
        testIDPrefix="cruise-sort"
        radioButtons={Object.values(CRUISE_LIST_SORTING_KEY_MAP).map((value) => ({
          value,
          title: <SortTitle>{t(CRUISE_LIST_SORTING_I18N_MAP[value])}</SortTitle>,
        }))}
        selectedValue={criteria.sortBy}
        onChange={(sortBy) => {
          setCriteria({ ...criteria, sortBy });
          screen.close();
        }}
      />
    </Container>
  );
}
