/*
 * Shows the guests, the price and the book button of the selected rail plan, and starts the
 * checkout from it. Dates, guests and the selected ids come from the rail criteria store, while
 * the prices come from the plan passed in. Editing opens the quantity picker with the current
 * guests; booking sends the same guests to the pre-check screen and then reports the event. The
 * property queried here serves the coupon and that report, so booking doesn't wait for it.
 */
import { OvLocale, useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateBeginCheckout, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, getTHSRPeopleCount } from '@/core/utils';
import { beginCheckout } from '@/data/beginCheckout';
import { useBnb } from '@/data/queries/useBnb';
import type { SearchQuery } from '@/data/store/search';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { useAppLoading } from '@/data/useAppLoading';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import type { THSRPlan } from '../blocks/RoomList.types';
import { GuestDistributionColumn } from './GuestDistributionColumn';
import { PriceColumn } from './PriceColumn';
import { SubmitColumn } from './SubmitColumn';
import { BaseSection, BookingSection, Divider } from './THSRPlanCardFooter.styles';

// The stay search tells children from adults by their age; the rail checkout reads the rooms' own counts.
const CHILD_AGE = 19;

/** The plan that the guest has chosen rooms and guests for, and its way to the choice of trains. */
export function SelectedPlanPrice({
  bnb,
  room,
  ratePlan,
  thsrExtraPeople,
  hasCleanFee,
  showUrgency,
  roomUnit,
  searchQuery,
}: THSRPlan & { searchQuery: SearchQuery }) {
  const { t } = useLocale();
  const routeParams = useRouteParams(ROUTE_NAME_MAP.BNB);
  const appLoading = useAppLoading();
  const criteria = useThsrCriteriaStore((state) => state.criteria);
  const isTHSRHoliday = bnb.bnbType === BNB_TYPE.THSR_BNB;
  // May still be undefined when the guest presses a button; both readers below allow for that.
  const { bnb: pricedBnb } = useBnb({ bnbId: bnb.id, isFromProperty: false, isTHSRHoliday, thsrCriteria: criteria });

  const { meta } = ratePlan;
  const { thsrGuests, selectedRatePlan } = criteria;
  // Each entry of thsrGuests is one room, so two entries mean a room quantity of 2 in the checkout
  // and in the event.
  const roomCount = thsrGuests.length;

  function editGuests() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.THSR_QUANTITY_PICKER,
      params: { inventory: meta.inventory, ratePlan, room, thsrExtraPeople, thsrGuests },
    });
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'quantity' });
  }

  // The event is built from the queried property, so it is skipped while there is none. Nobody
  // awaits the promise: a failure in building or logging goes to logError and leaves the booking
  // alone.
  function reportBeginCheckout(ratePlanId: number) {
    if (!pricedBnb) return;
    generateBeginCheckout({
      bnbData: pricedBnb,
      ratePlanData: {
        id: ratePlanId,
        price: meta.discountPrice,
        defaultPrice: meta.defaultPrice,
        meta: { defaultPrice: meta.defaultPrice ?? 0 },
      },
      quantity: roomCount,
      currency: OvLocale.getCurrency(),
      criteria,
    })
      .then((event) => ZuRivivere.logEvent(GA_STANDARD_EVENT.BEGIN_CHECKOUT, event))
      .catch(ZuRivivere.logError);
  }

  const [book] = useDeed(() => {
    // The store may hold no selected plan, and the pre-check takes its ids from there, so the
    // press then does nothing.
    if (!selectedRatePlan) return;
    appLoading.handOver();
    beginCheckout({ isGroup: false, isActivity: false, isCruise: false, isTHSRHoliday });
    const { adultCount, childCount } = getTHSRPeopleCount(thsrGuests);
    // The coupon of the queried property wins; the one from the route fills in when the property
    // isn't loaded or has none.
    const coupon = pricedBnb?.ovCoupon?.code ?? routeParams.coupon;
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: {
        screen: ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK,
        params: {
          bnbId: bnb.id,
          criteria: {
            checkinDate: criteria.checkInDate,
            checkoutDate: criteria.checkOutDate,
            thsrGuests,
            adult: adultCount,
            child: Array(childCount).fill(CHILD_AGE),
            roomQuantity: roomCount,
          },
          discountPrice: meta.discountPrice,
          originalTotalPriceFromView: meta.defaultPrice,
          ...selectedRatePlan,
          roomCount,
          searchQuery,
          ...(coupon && { coupon }),
        },
      },
    });
    reportBeginCheckout(selectedRatePlan.ratePlanId);
  });

  return (
    <>
      <BaseSection>
        <GuestDistributionColumn />
        <Button type="outline" size="medium" shape="rounded" level="primary" onPress={editGuests}>
          {t('list.button.edit')}
        </Button>
      </BaseSection>
      <Divider />
      <BookingSection>
        <PriceColumn bnb={bnb} ratePlan={ratePlan} hasCleanFee={hasCleanFee} />
        <SubmitColumn
          buttonText={t('view.button.book')}
          isSelected
          showUrgency={showUrgency}
          inventory={meta.inventory}
          roomUnit={roomUnit}
          instantBooking={bnb.instantBooking ?? false}
          onPress={book}
          testID="thsr-plan-book-btn"
        />
      </BookingSection>
    </>
  );
}
