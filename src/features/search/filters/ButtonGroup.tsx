/*
 * Draws a bar of two halves: one opens the filter screen and shows how many filters are on, the
 * other opens the sort screen and shows the current sort. Nothing is chosen here: both halves only
 * navigate, and the badge, label and arrow are worked out on each render from the props. The one
 * state kept here is which half is under a finger.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { AdvancedSearchOption } from '@/data/http';
import type { SearchCriteria, SearchQuery } from '@/data/store/search';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { BadgeBox, Divider, Half, Label, Row } from '../blocks/filterBar.styles';
import { countFilters } from './filterCount';
import { SORTING_KEY_MAP, SORTING_LABEL_MAP, type Sorting } from './sorting';

type ButtonGroupProps = {
  criteria: SearchCriteria;
  searchQuery: SearchQuery;
  advancedSearchOptions: AdvancedSearchOption[];
};

/**
 * Only the two price sorts have a direction to show; for another sort the lookup gives undefined
 * and no arrow is drawn.
 */
const ARROWS: Partial<Record<string, string>> = {
  [SORTING_KEY_MAP.priceAsc]: 'long-arrow-up',
  [SORTING_KEY_MAP.priceDesc]: 'long-arrow-down',
};

/** Filter and sort of the stay list, with what is on. */
export function ButtonGroup({ criteria, searchQuery, advancedSearchOptions }: ButtonGroupProps) {
  const { t, tServer } = useLocale();
  // One value serves both halves, so at most one of them is drawn as pressed.
  const [pressedHalf, setPressedHalf] = useState<'filter' | 'sort' | null>(null);
  const arrow = ARROWS[criteria.sortBy];

  // Spread into each half before its own onPress, so that pressing looks and is announced the same
  // on both.
  const touch = (half: 'filter' | 'sort') => ({
    role: 'button' as const,
    onPressIn: () => setPressedHalf(half),
    onPressOut: () => setPressedHalf(null),
    $isPressed: pressedHalf === half,
  });

  return (
    <Row>
      <Half
        testID="list-filter-btn"
        {...touch('filter')}
        onPress={() => {
          navigate(ROUTE_NAME_MAP.ADVANCED_SEARCH);
          ZuRivivere.logEvent('List_Click_Advance_Search');
        }}
      >
        <Icon name="sliders" size={16} color={colors.primary[5]} />
        <Label>{t('list.button.filter')}</Label>
        <BadgeBox>
          <Badge content={countFilters(criteria, searchQuery, advancedSearchOptions)} />
        </BadgeBox>
      </Half>
      <Divider />
      <Half testID="list-sort-btn" {...touch('sort')} onPress={() => navigate(ROUTE_NAME_MAP.BNB_SORTING)}>
        <Icon name="long-arrow-updown" size={16} color={colors.primary[5]} />
        <Label>{tServer(SORTING_LABEL_MAP[criteria.sortBy as Sorting])}</Label>
        {!!arrow && <Icon name={arrow} size={16} color={colors.neutral[9]} />}
      </Half>
    </Row>
  );
}
