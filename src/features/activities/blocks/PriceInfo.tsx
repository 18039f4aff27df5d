/*
 * Shows what a package costs and what can be done about it. Two sold-out states come first and
 * replace the price: one is a bare text, the other is OtherDate, which leads to the date picker.
 * Otherwise the plan's prices are drawn with a choose or a book button, and guests who are not
 * logged in also get the member price tag. The component keeps no choice itself: presses go to the
 * handlers it is given.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { getFormatDate, inDays } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import { MemberPriceTag } from '@/features/product/blocks/list/MemberPriceTag';
import { PlanPriceInfo } from '@/features/rooms/blocks/PlanPriceInfo';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { getInventoryText } from '../getInventoryText';
import type { PackageRatePlan } from '../packageRows';
import { useActivitySchedule } from '../useActivitySchedule';
import { useProduct } from '../useProduct';
import { Actions, ButtonPlace, PriceRow, Stack, StatusText, Wide } from './PriceInfo.styles';

type PriceInfoProps = {
  /** The package. */
  room: { id: number };
  /**
   * Any field may be missing, so each use below must cope with undefined.
   */
  ratePlan: Partial<PackageRatePlan>;
  /** Drawn in the booking sheet, which names the unit itself. */
  isModal?: boolean;
  /** The package has no day left. */
  isAllSoldOut?: boolean;
  /** It has some, but not the chosen one. */
  isDateSoldOut?: boolean;
  /** "YYYY-MM-DD" */
  firstBookableDate?: string;
  /**
   * Used only while showBookButton is false; handleBookClick takes its place otherwise.
   */
  handleSelectClick?: () => void;
  handleBookClick?: () => void;
  /**
   * Like isBookDisabled, this touches the book button alone. The choose button can always be
   * pressed.
   */
  isLoading?: boolean;
  isBookDisabled?: boolean;
  /** Books at once instead of choosing. */
  showBookButton?: boolean;
  showInventory?: boolean;
  /**
   * Vertical stacks the row, aligns it to the end and puts the member price between price and
   * button. Horizontal puts it below the row.
   */
  align?: 'horizontal' | 'vertical';
  bnbTypeId?: number;
  showPerPersonPrice?: boolean;
};

const AMBER = colors.warning[5];

/** The price of a package with the one thing to do about it: choose or book it, or look for another date. */
export function PriceInfo({
  room,
  ratePlan,
  isModal = false,
  isAllSoldOut = false,
  isDateSoldOut = false,
  firstBookableDate = '',
  handleSelectClick,
  handleBookClick,
  isLoading = false,
  isBookDisabled = false,
  showBookButton = false,
  showInventory = true,
  align = 'horizontal',
  bnbTypeId,
  showPerPersonPrice = false,
}: PriceInfoProps) {
  // Kept whole, since getInventoryText takes the full set of locale helpers and not just t.
  const texts = useLocale();
  const { t } = texts;
  const { activityId } = useRouteParams('Activity');
  const { isGroup, isCruise, product } = useProduct(activityId);
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);

  // Tested before isDateSoldOut, so a package with no day left never offers a search for another
  // date. Hooks must stay above these returns, or their number would change between renders.
  if (isAllSoldOut) {
    return <StatusText $color={colors.neutral[6]}>{t('view.activity.block.inblock_button.soldout')}</StatusText>;
  }
  if (isDateSoldOut) {
    return <OtherDate isCruise={isCruise} firstBookableDate={firstBookableDate} bnbTypeId={bnbTypeId} />;
  }

  const isVertical = align === 'vertical';
  // Total and per-person prices are never mixed. With a defaultPrice of 3000 and a
  // defaultPricePerPerson of 1500, showPerPersonPrice gives 1500. A missing default or discount
  // price becomes 0, but a missing member price stays undefined.
  const prices = showPerPersonPrice
    ? {
        defaultPrice: ratePlan.defaultPricePerPerson ?? 0,
        discountPrice: ratePlan.discountPricePerPerson ?? 0,
        memberDiscountPrice: ratePlan.memberDiscountPricePerPerson,
      }
    : {
        defaultPrice: ratePlan.defaultPrice ?? 0,
        discountPrice: ratePlan.discountPrice ?? 0,
        memberDiscountPrice: ratePlan.memberDiscountPrice,
      };
  // An empty text leaves out the red line above the button.
  const inventoryText = showInventory ? getInventoryText(ratePlan.inventory, bnbTypeId, texts) : '';
  // This is false for a member, which React draws as nothing, so it can be placed in either layout
  // without another check.
  const memberPrice = !isLoggedIn && (
    <MemberPriceTag
      from="View"
      isActivity
      size="large"
      hasMemberDiscountPrice={ratePlan.hasMemberDiscountPrice}
      memberDiscountPrice={prices.memberDiscountPrice}
      showPerPersonPrice={showPerPersonPrice}
    />
  );

  return (
    <Stack $isAtEnd={isVertical}>
      <PriceRow $isVertical={isVertical}>
        <PlanPriceInfo
          {...prices}
          useDiscount={ratePlan.useDiscount}
          hasMemberDiscountPrice={ratePlan.hasMemberDiscountPrice}
          isFromActivity
          isGroup={isGroup}
          isModal={isModal}
          align={align}
          bnbTypeId={bnbTypeId}
        />
        {!!isVertical && memberPrice}
        <Actions>
          {!!inventoryText && <StatusText $color={colors.danger[5]}>{inventoryText}</StatusText>}
          <ButtonPlace>
            {showBookButton ? (
              <Button
                size="large"
                testID={`activity-plan-book-btn-${room.id}`}
                icon={product?.instantBooking ? { type: 'solid', name: 'instant-book', color: AMBER } : undefined}
                isLoading={isLoading}
                disabled={isBookDisabled}
                onPress={handleBookClick}
              >
                {t('view.activity.block.inblock_button.book')}
              </Button>
            ) : (
              <Button type="outline" testID={`activity-plan-select-btn-${room.id}`} onPress={handleSelectClick}>
                {t('view.activity.block.inblock_button.choose')}
              </Button>
            )}
          </ButtonPlace>
        </Actions>
      </PriceRow>
      {!isVertical && memberPrice}
    </Stack>
  );
}

type OtherDateProps = { isCruise: boolean; firstBookableDate: string; bnbTypeId?: number };

/**
 * Stands in for the price when the chosen day is gone. It reads the product's schedule so that the
 * picker can be opened with its dates.
 */
function OtherDate({ isCruise, firstBookableDate, bnbTypeId }: OtherDateProps) {
  const { t } = useLocale();
  const { activityId } = useRouteParams('Activity');
  const { data: schedule, isLoading } = useActivitySchedule({ id: activityId });
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  // Worked out once, on the first render, and kept while this stays mounted.
  const [today] = useState(() => inDays(0));

  function openDates() {
    // A press during the first load does nothing, as the picker would open without dates. After a
    // failed load it does open, with bookableDates undefined.
    if (isLoading) return;
    ZuRivivere.logEvent('view_limitation_date_activity');
    navigate(ROUTE_NAME_MAP.ACTIVITY_DATE_PICKER, { bookableDates: schedule?.dates, bnbTypeId });
  }

  // If the chosen day is today, the guest is told the first day that can be booked, in green;
  // "2030-05-04" reads 05/04. For any other day the text says sold out, in red, with its own
  // wording for cruises.
  return (
    <Wide>
      {startDate === today ? (
        <StatusText $color={colors.success[5]}>
          {t('view.block.inblock_wording.alert_days_ago', { date: getFormatDate(firstBookableDate, 'MM/DD') })}
        </StatusText>
      ) : (
        <StatusText $color={colors.danger[5]}>
          {t(isCruise ? 'cruise_view_room_date_soldout' : 'view.block.inblock_wording.soldout')}
        </StatusText>
      )}
      <Button type="outline" size="large" isFluid testID="activity-other-date-btn" onPress={openDates}>
        {t('view.button.search_other_date')}
      </Button>
    </Wide>
  );
}
