import { useLocale } from '@/core/locale';
import { beginCheckout } from '@/data/beginCheckout';
import type { Bnb, BnbRoom, RatePlan } from '@/data/http';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import { selectSearch, useAppSelector } from '@/data/store';
import { useAppLoading } from '@/data/useAppLoading';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams } from '@/navigation';
import { PlanPriceInfo } from '../blocks/PlanPriceInfo';
import { BookingButton } from './BookingButton';
import { ActionSide, CleanFeeText, Footer, FooterMemberTag, PriceRow, PriceSide, UrgencyText } from './planCard.styles';
import { getUrgencyText } from './planWording';
import { UnBookableBlock } from './UnBookableBlock';
import { UnitLabel } from './UnitLabel';

type PlanCardFooterProps = {
  bnb: Bnb;
  room: BnbRoom;
  ratePlan: RatePlan;
  isBookable: boolean;
  hasCleanFee: boolean;
  showUrgency: boolean;
  /** The word for what is left. */
  roomUnit: string;
  rtxSessionId: string | null;
  isFromProperty: boolean;
  onPickerSearch: () => void;
  onRatePlanSelect?: () => void;
};

/** What a plan costs, and the way to checkout or to a search that finds it free. */
export function PlanCardFooter({
  bnb,
  room,
  ratePlan,
  isBookable,
  hasCleanFee,
  showUrgency,
  roomUnit,
  rtxSessionId,
  isFromProperty,
  onPickerSearch,
  onRatePlanSelect,
}: PlanCardFooterProps) {
  const { t, formatMoney } = useLocale();
  const appLoading = useAppLoading();
  const routeParams = useRouteParams(ROUTE_NAME_MAP.BNB);
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { criteria, searchQuery } = useAppSelector(selectSearch(isFromProperty));
  const { meta, refundPolicy } = ratePlan;

  const [openCheckout] = useDeed(() => {
    const coupon = bnb.ovCoupon?.code ?? routeParams.coupon;
    appLoading.handOver();
    beginCheckout({ isGroup: false, isCruise: false, isActivity: false, isTHSRHoliday: false });
    navigate(ROUTE_NAME_MAP.MAIN_STACK, {
      screen: ROUTE_NAME_MAP.CHECK,
      params: {
        criteria,
        searchQuery,
        bnbId: bnb.id,
        roomId: room.id,
        ratePlanId: ratePlan.id,
        roomCount: criteria.roomQuantity,
        originalTotalPriceFromView: meta.defaultPrice,
        discountPrice: meta.discountPrice,
        refundPolicy: refundPolicy?.policies,
        rtxSessionId,
        isFromProperty,
        ...(coupon && { coupon }),
      },
    });
  });

  if (!isBookable) {
    return (
      <Footer>
        <UnBookableBlock
          room={room}
          bnb={bnb}
          ratePlan={ratePlan}
          onPickerSearch={onPickerSearch}
          isFromProperty={isFromProperty}
        />
      </Footer>
    );
  }

  function handleBookingPress() {
    onRatePlanSelect?.();
    openCheckout();
  }

  return (
    <Footer>
      <PriceRow>
        <PriceSide>
          <PlanPriceInfo {...meta} bnbTypeId={bnb.bnbType} partnerNameHash={bnb.partnerNameHash} />
          <UnitLabel
            criteria={criteria}
            showPeopleUnit={room.showPeopleUnit ?? false}
            ratePlan={ratePlan}
            roomUnit={getRoomUnitWording(room.type, criteria.roomQuantity, t)}
          />
          {!!hasCleanFee && (
            <CleanFeeText>
              {t('view.wording.not_include_clearance', { exclude_clean_fee: formatMoney(meta.cleanFee) })}
            </CleanFeeText>
          )}
        </PriceSide>
        <ActionSide>
          {!!showUrgency && (
            <UrgencyText>{getUrgencyText({ inventory: meta.inventory, unit: roomUnit }, t)}</UrgencyText>
          )}
          <BookingButton
            instantBooking={bnb.instantBooking ?? false}
            onPress={handleBookingPress}
            testID="plan-book-btn"
          />
        </ActionSide>
      </PriceRow>
      {!isLoggedIn && (
        <FooterMemberTag
          from="View"
          size="large"
          hasMemberDiscountPrice={meta.hasMemberDiscountPrice}
          memberDiscountPrice={meta.memberDiscountPrice}
          hasCleanFee={hasCleanFee}
        />
      )}
    </Footer>
  );
}
