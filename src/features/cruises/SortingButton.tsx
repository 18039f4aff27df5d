/*
 * Shows the current sort of the cruise list and opens the modal for choosing another.
 */
import { useLocale } from '@/core/locale';
import { CRUISE_LIST_SORTING_I18N_MAP } from '@/data/rules/groupAndCruise';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { BarButton, Label } from './blocks/CruiseCriteriaNavHeader.styles';

/** The way to the sorts, named after the one that is on. */
export function SortingButton() {
  const { tServer } = useLocale();
  // Selects the sort alone, so changes to other criteria don't render the button again.
  const sortBy = useCruiseCriteriaStore(({ criteria }) => criteria.sortBy);
  // A sort that has no entry in the map is passed to `tServer` under its own value, so the label
  // isn't left undefined.
  return (
    <BarButton
      testID="cruise-sort-btn"
      onPress={() => navigate(ROUTE_NAME_MAP.APP_STACK, { screen: ROUTE_NAME_MAP.CRUISE_SORTING_MODAL, params: {} })}
    >
      <Icon name="long-arrow-updown" size={16} color={colors.primary[5]} gapWidth={0} />
      <Label>{tServer(CRUISE_LIST_SORTING_I18N_MAP[sortBy] ?? sortBy)}</Label>
    </BarButton>
  );
}
