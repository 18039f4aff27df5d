/*
 * Opens the filter modal and shows a badge with the number of selected cruise ids, which comes
 * from the stored criteria read against the available companies.
 */
import { useLocale } from '@/core/locale';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { BadgeBox, BarButton, Label } from './blocks/CruiseCriteriaNavHeader.styles';
import { readSelection } from './cruiseFilter';
import { useCruiseFilters } from './useCruiseFilters';

/** The way to the filter, with how many ships are chosen in it. */
export function FilterButton() {
  const { t } = useLocale();
  // The count is worked out anew on each render and not stored, so it follows a change of either
  // the criteria or the companies.
  const criteria = useCruiseCriteriaStore((state) => state.criteria);
  const companies = useCruiseFilters();
  // With nothing selected the badge is still rendered and gets 0.
  return (
    <BarButton
      testID="cruise-filter-btn"
      onPress={() => navigate(ROUTE_NAME_MAP.APP_STACK, { screen: ROUTE_NAME_MAP.CRUISE_FILTER_MODAL, params: {} })}
    >
      <Icon name="sliders" size={16} color={colors.primary[5]} gapWidth={0} />
      <Label>{t('cruise_list_filter_title')}</Label>
      <BadgeBox>
        <Badge content={readSelection(criteria, companies).selectedCruiseIds.length} />
      </BadgeBox>
    </BarButton>
  );
}
