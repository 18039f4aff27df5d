import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { PackageSummary } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Box, PackageName } from './PackageItem.styles';
import { Bottom, Price, PriceUp, SoldOut } from './PackageModuleItem.styles';

export type PackageModuleSectionProps = {
  packageIds: readonly number[];
  activityId: number | string;
  bnbTypeId?: number;
  /** The product is added to the order `parentOrderId`. */
  isSubProduct?: boolean;
  parentOrderId?: string | null;
};

type PackageModuleItemProps = Omit<PackageModuleSectionProps, 'packageIds'> & { packageData: PackageSummary };

/** A package with its lowest price of the day and the way to put it together. */
export function PackageModuleItem({ packageData, ...product }: PackageModuleItemProps) {
  const { t, formatMoney } = useLocale();
  const { id, name, lowestPrice, isSoldOut } = packageData;

  function choose() {
    ZuRivivere.logEvent(TRACKING_EVENT.CHOOSE_PACKAGE_ACTIVITY, { bnb_type: product.bnbTypeId });
    navigate(ROUTE_NAME_MAP.ACTIVITY_PACKAGE_MODULE_PICKER, { packageData, ...product });
  }

  return (
    <Box $isSoldOut={false} testID={`package-module-item-${id}`}>
      <PackageName>{name}</PackageName>
      <Bottom>
        <Price testID={`package-module-price-${id}`}>
          {!!lowestPrice && (
            <>
              {formatMoney(lowestPrice)}
              <PriceUp>{t('list.listing.price_up')}</PriceUp>
            </>
          )}
        </Price>
        {isSoldOut ? (
          <SoldOut>{t('package_view_package_sold_out')}</SoldOut>
        ) : (
          <Button type="outline" size="small" testID={`package-module-choose-btn-${id}`} onPress={choose}>
            {t('view.activity.block.inblock_button.choose')}
          </Button>
        )}
      </Bottom>
    </Box>
  );
}
