import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import { useActivity, useCruise } from '@/data/queries/useProductRecord';
import { useAppSelector } from '@/data/store';
import { CouponDisplayText } from '@/features/rooms/blocks/CouponDisplayText';
import { RATE_PLAN_INVENTORY_STATUS } from '@/features/rooms/blocks/inventoryStatus';
import { PaidItems } from '@/features/rooms/blocks/PaidItems';
import { RefundPolicy } from '@/features/rooms/blocks/RefundPolicy';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { PriceInfo } from '../blocks/PriceInfo';
import type { PackageRow } from '../packageRows';
import { Box, Information, InformationTexts, PackageName } from './PackageItem.styles';

type PackageItemProps = PackageRow & {
  bnbTypeId?: number;
  /** The days on which the package can be booked; absent when they could not be read. */
  packageBookableDates?: readonly string[];
  isSubProduct?: boolean;
  isSeaware?: boolean;
};

/** A package in one of its rate plans. */
export function PackageItem({
  bnbTypeId,
  room,
  ratePlan,
  paidItems,
  refundPolicy,
  packageBookableDates,
  isSubProduct = false,
  isSeaware = false,
}: PackageItemProps) {
  const { activityId, parentOrderId, coupon } = useRouteParams('Activity');
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { isGroup, isCruise } = getBnbTypeFlags(bnbTypeId);
  const timezone = useTimezone(activityId, isCruise);

  const isAllSoldOut = packageBookableDates?.length === 0;
  const isDateSoldOut = !isAllSoldOut && packageBookableDates?.includes(startDate ?? '') === false;
  const hasRefundTerms = !!refundPolicy && !isAllSoldOut && !isDateSoldOut && !isGroup && !isCruise;
  const isBookable = ratePlan.inventoryStatus === RATE_PLAN_INVENTORY_STATUS.BOOKABLE;

  function choose() {
    ZuRivivere.logEvent(TRACKING_EVENT.CHOOSE_PACKAGE_ACTIVITY);
    navigate(ROUTE_NAME_MAP.ACTIVITY_VIEW_PAGE_STACK, {
      screen: ROUTE_NAME_MAP.PACKAGE_INFO,
      params: {
        // A row belongs to a product.
        activityId: activityId!,
        room,
        ratePlan,
        bnbTypeId,
        isSubProduct,
        isSeaware,
        parentOrderId,
        ...(coupon && { coupon }),
      },
    });
  }

  return (
    <Box $isSoldOut={isAllSoldOut} testID={`activity-plan-item-${room.id}`}>
      <PackageName testID={`activity-plan-name-${room.id}`}>
        {ratePlan.isDefault ? room.name : `${room.name} - ${ratePlan.name}`}
      </PackageName>
      {(paidItems.length > 0 || hasRefundTerms) && (
        <Information
          testID={`activity-plan-info-${room.id}`}
          onPress={() => navigate(ROUTE_NAME_MAP.ACTIVITY_INFO, { paidItems, refundPolicy, timezone, bnbTypeId })}
        >
          <InformationTexts>
            {paidItems.length > 0 && <PaidItems fromPackageView room={room} paidItems={paidItems} />}
            {!!hasRefundTerms && <RefundPolicy fromPackageView refundPolicy={refundPolicy} />}
          </InformationTexts>
          <Icon name="chevron-right" size={16} color={colors.neutral[6]} gapWidth={0} />
        </Information>
      )}
      {!!isBookable && <CouponDisplayText displayText={ratePlan.coupon?.displayText} />}
      <PriceInfo
        room={room}
        ratePlan={ratePlan}
        isAllSoldOut={isAllSoldOut}
        isDateSoldOut={isDateSoldOut}
        firstBookableDate={packageBookableDates?.[0]}
        bnbTypeId={bnbTypeId}
        showPerPersonPrice={isCruise}
        handleSelectClick={choose}
      />
    </Box>
  );
}

function useTimezone(id: number | string | undefined, isCruise: boolean): string {
  const cruise = useCruise({ id, enabled: isCruise });
  const activity = useActivity({ id, enabled: !isCruise });
  return (isCruise ? cruise : activity).data?.timezone ?? '';
}
