import { type ReactNode, useState } from 'react';

import { useLocale } from '@/core/locale';
import { THSR_BNB_SORT_LABEL_MAP, useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { BadgeBox, Divider, Half } from '@/features/search/blocks/filterBar.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { Bar, ButtonLabel } from './FilterSection.styles';
import { useCityLabel } from './useCityLabel';

const ARROWS: Partial<Record<string, string>> = { priceAsc: 'long-arrow-up', priceDesc: 'long-arrow-down' };

/** City, filters and sort of the list, with what is chosen. */
export function FilterSection() {
  const { t } = useLocale();
  const cityLabel = useCityLabel();
  const { searchCriteria, advancedSearchCriteria } = useTHSRBnbListFilterStore();
  const { sortBy } = searchCriteria;
  const arrow = ARROWS[sortBy];
  const filterCount = Object.values(advancedSearchCriteria).reduce((count, codes) => count + codes.length, 0);

  return (
    <Bar>
      <BarButton testID="thsr-list-city-btn" onPress={() => navigate(ROUTE_NAME_MAP.THSR_BNB_CITY_PICKER)}>
        <ButtonLabel>{`${cityLabel} `}</ButtonLabel>
        <Icon type="solid" name="caret-down" size={16} color={colors.primary[5]} gapWidth={0} />
      </BarButton>
      <Divider />
      <BarButton testID="thsr-list-filter-btn" onPress={() => navigate(ROUTE_NAME_MAP.THSR_BNB_ADVANCED_SEARCH)}>
        <Icon name="sliders" size={16} color={colors.primary[5]} />
        <ButtonLabel>{t('list.button.filter')}</ButtonLabel>
        <BadgeBox>
          <Badge content={filterCount} />
        </BadgeBox>
      </BarButton>
      <Divider />
      <BarButton testID="thsr-list-sort-btn" onPress={() => navigate(ROUTE_NAME_MAP.THSR_BNB_SORT)}>
        <Icon name="long-arrow-updown" size={16} color={colors.primary[5]} />
        <ButtonLabel>{t(THSR_BNB_SORT_LABEL_MAP[sortBy])}</ButtonLabel>
        {!!arrow && <Icon name={arrow} size={16} color={colors.neutral[9]} gapWidth={0} />}
      </BarButton>
    </Bar>
  );
}

function BarButton({ testID, onPress, children }: { testID: string; onPress: () => void; children: ReactNode }) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Half
      testID={testID}
      role="button"
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
      $isPressed={isPressed}
    >
      {children}
    </Half>
  );
}
