/*
 * Draws the bar with the lowest price among a product's packages for the day held in the search
 * criteria. It reads them through usePackages with endless freshness, and its button shows loading
 * until data is there.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { Button } from '@/ui/widgets/Button';
import { TAKE_WHAT_IS_THERE } from './BottomBar';
import { Bar, Price, Prices, Row, SmallText } from './BottomBar.styles';
import { usePackages } from './usePackages';

type PackageModuleBottomBarProps = {
  packageIds: readonly number[];
  /** Leads back to the packages. */
  onPress?: () => void;
};

/** The lowest price among the packages of the chosen day, with the way to them. */
export function PackageModuleBottomBar({ packageIds, onPress }: PackageModuleBottomBarProps) {
  const { t, formatMoney } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { data } = usePackages({
    packageIds: packageIds.join(','),
    activityStartDate: startDate ?? '',
    ...TAKE_WHAT_IS_THERE,
  });

  // A missing price counts as 0 and is then dropped, so that it can't win as the lowest:
  // undefined, 0, 1200 and 900 leave 1200 and 900, and the bar shows 900.
  const prices = (data?.data?.packages ?? []).map(({ lowestPrice }) => lowestPrice ?? 0).filter((price) => price > 0);
  // Math.min of an empty list is Infinity, so without a price the bar shows dashes and the button
  // stays disabled.
  const hasPrice = prices.length > 0;

  return (
    <Bar $bottom={bottom} testID="package-bottom-bar">
      <Row>
        <Prices>
          <Price testID="package-lowest-price">
            {hasPrice ? formatMoney(Math.min(...prices)) : '--'}
            {!!hasPrice && <SmallText>{` ${t('list.listing.price_up')}`}</SmallText>}
          </Price>
        </Prices>
        <Button size="large" testID="package-bottom-btn" isLoading={!data} disabled={!hasPrice} onPress={onPress}>
          {t('view.activity.block.inblock_button.choose.package')}
        </Button>
      </Row>
    </Bar>
  );
}
