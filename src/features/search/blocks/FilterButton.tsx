/*
 * Shows the filter icon with a badge, reading the search from the store so that the caller only
 * supplies the press handler.
 */
import { useLocale } from '@/core/locale';
import { selectSearch, useAppSelector } from '@/data/store';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { countFilters } from '../filters/filterCount';
import { BadgeBox, Button } from './FilterButton.styles';

export { RightButtonWrapper } from './FilterButton.styles';

/** The way to the filters, with how many of them are on. */
export function FilterButton({ onPress, fromProperty = false }: { onPress: () => void; fromProperty?: boolean }) {
  const { t } = useLocale();
  // fromProperty decides which search is read from the store, so it must match the screen that the
  // button stands on.
  const { criteria, searchQuery, advancedSearchOptions } = useAppSelector(selectSearch(fromProperty));
  const count = countFilters(criteria, searchQuery, advancedSearchOptions);
  // A count of 0 becomes an empty string and trim removes the space left behind, so the spoken
  // label is the bare word; with 3 filters the number follows it.
  return (
    <Button
      testID="filter-btn"
      accessibilityRole="button"
      aria-label={`${t('list.button.filter')} ${count || ''}`.trim()}
      onPress={onPress}
    >
      <Icon name="sliders" size={24} color={colors.primary[5]} gapWidth={0} />
      <BadgeBox>
        <Badge content={count} />
      </BadgeBox>
    </Button>
  );
}
