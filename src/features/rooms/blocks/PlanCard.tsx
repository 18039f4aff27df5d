/*
 * Draws one rate plan and leads from it to checkout. The stay, the search criteria and the login
 * state come from hooks, and from them a set of flags is worked out that the refund line, the
 * footer and the checkout params all share. The footer has three forms: one for THSR stays, one
 * for plans that cannot be booked, and the usual one with price and booking button. A press on
 * that button reports the selection, passes a time check and then opens the checkout page.
 */
import { useRef } from 'react';

import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import type { BnbRoom, RatePlan, RoomRefundPolicy } from '@/data/http';
import { selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { setAppLoading } from '@/data/store/app';
import { useCheckStore } from '@/data/store/useCheckStore';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { getRoomUnitWording } from '@/features/checkout/blocks/roomDistribution';
import { PARTNER_NAME_HASH } from '@/features/stay-list/blocks/partnerNames';
import { useBnb } from '@/features/stay-page/blocks/useBnb';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { BookingButton } from './BookingButton';
import { CouponDisplayText } from './CouponDisplayText';
import { RATE_PLAN_INVENTORY_STATUS } from './inventoryStatus';
import { PaidItems } from './PaidItems';
import { PlanPriceInfo } from './PlanPriceInfo';
import {
  ActionSide,
  BestChoice,
  BestChoiceText,
  Body,
  Card,
  CleanFeeText,
  FoodText,
  Footer,
  FooterMemberTag,
  Label,
  Line,
  LineIcon,
  Lines,
  PriceRow,
  PriceSide,
  Title,
  UrgencyText,
} from './planCard.styles';
import { getFoodContent, getUrgencyText } from './planWording';
import { RefundPolicy } from './RefundPolicy';
import type { RoomContext } from './RoomList.types';
import { getIsShowOvCoupon } from './refundTerms';
import { THSRPlanCardFooter } from './THSRPlanCardFooter';
import { THSRRefundPolicyButton } from './THSRRefundPolicyButton';
import { UnBookableBlock } from './UnBookableBlock';
import { UnitLabel } from './UnitLabel';

type PlanCardProps = RoomContext & {
  room: BnbRoom;
  ratePlan: RatePlan;
  /** Keeps a distance from what stands above. */
  isFirst: boolean;
  /** A partner's reference that checkout sends back. */
  rtxSessionId?: string | null;
  /**
   * Receives the plan's policy; for a THSR stay this may be undefined, as the button is drawn
   * there even without one.
   */
  onPolicyPress: (refundPolicy?: RoomRefundPolicy) => void;
  /**
   * Called on each press of the booking button, before the time check.
   */
  onRatePlanSelect?: () => void;
};

/**
 * Shortest time in milliseconds between two openings of checkout from the same card.
 */
const PRESS_WINDOW_MS = 1000;

/** One rate plan of a room: what it includes, what it costs, and the way to checkout. */
export function PlanCard({
  room,
  ratePlan,
  bnbId,
  checkinDate,
  checkOutDate,
  isFirst,
  rtxSessionId = null,
  onPolicyPress,
  onPickerSearch,
  onRatePlanSelect,
  isFromFavorite = false,
  isFromProperty = false,
  onLayout,
}: PlanCardProps) {
  const texts = useLocale();
  const { t, formatMoney } = texts;
  const dispatch = useAppDispatch();
  // A ref, not state: a second press reads the new value at once, without waiting for a render. At
  // 0, the first press passes.
  const lastOpening = useRef(0);
  const { bnb } = useBnb({ bnbId, isFromProperty });
  const routeParams = useRouteParams(ROUTE_NAME_MAP.BNB);
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { criteria, searchQuery } = useAppSelector(selectSearch(isFromProperty));
  // Read for every stay, as hooks may not depend on a condition; `roomCount` below decides whether
  // it is used.
  const thsrRoomQuantity = useThsrCriteriaStore((state) => state.criteria.roomQuantity);
  // Without the stay there is nothing to draw. The check has to stand below all the hooks, because
  // React needs them to run in the same order on each render.
  if (!bnb) return null;

  // `foods` may be missing and then counts as empty; `paidItems` has no default, and its length is
  // read below.
  const { meta, foods = [], paidItems, refundPolicy } = ratePlan;
  const { inventory, cleanFee = 0 } = meta;
  const isTHSRHoliday = bnb.bnbType === BNB_TYPE.THSR_BNB;
  const isRTX = bnb.partnerNameHash === PARTNER_NAME_HASH.RTX;
  const isLincoln = bnb.partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'];
  const isPartner = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  // THSR stays keep their number of rooms in a store of their own, the others in the search
  // criteria. The same count goes to the unit label and to checkout.
  const roomCount = isTHSRHoliday ? thsrRoomQuantity : criteria.roomQuantity;
  const isBookable = meta.inventoryStatus === RATE_PLAN_INVENTORY_STATUS.BOOKABLE;
  // Shown only for 1 to 5 rooms left: an inventory of 3 shows it, while 0 and 6 do not. RTX stays
  // never show it.
  const showUrgency = !isRTX && isBookable && inventory >= 1 && inventory <= 5;
  // Says whether the fee is mentioned as a separate amount; a fee of 0 and the two named partners
  // leave it out.
  const hasCleanFee = !isRTX && !isLincoln && cleanFee > 0;
  // Words the rooms that are left, unlike the label beside the price, which words the rooms being
  // booked.
  const unitLeft = getRoomUnitWording(room.type, inventory, t);
  const instantBooking = bnb.instantBooking ?? false;

  // Sets everything that goes with the booking, then navigates. The stay's own coupon code goes
  // before the one in the route, and without either the `coupon` key is left out of the params
  // altogether.
  function openCheckout() {
    const coupon = bnb?.ovCoupon?.code ?? routeParams.coupon;
    dispatch(setAppLoading(true));
    // All four flags are written each time, so a kind of booking set by an earlier checkout cannot
    // linger. This comes before the navigation, so the next page finds them in place.
    useCheckStore.setState({ isGroup: false, isCruise: false, isActivity: false, isTHSRHoliday });
    navigate(ROUTE_NAME_MAP.MAIN_STACK, {
      screen: ROUTE_NAME_MAP.CHECK,
      params: {
        criteria,
        searchQuery,
        bnbId,
        roomId: room.id,
        ratePlanId: ratePlan.id,
        roomCount,
        originalTotalPriceFromView: meta.defaultPrice,
        discountPrice: meta.discountPrice,
        refundPolicy: refundPolicy?.policies,
        rtxSessionId,
        isFromProperty,
        ...(coupon && { coupon }),
      },
    });
  }

  // Keeps a double tap from opening checkout twice. With presses at 5000, 5600 and 6100 ms, the
  // first opens it, the second comes 600 ms later and is dropped, and the third opens it again,
  // since 1100 ms have passed since the last opening. A dropped press does not restart the window,
  // but the selection has already been reported.
  function handleBookingPress() {
    onRatePlanSelect?.();
    const now = Date.now();
    if (now - lastOpening.current < PRESS_WINDOW_MS) return;
    lastOpening.current = now;
    openCheckout();
  }

  // A plan that cannot be booked shows no terms. THSR stays get a button that needs no policy; the
  // others get a line only when there is one.
  function renderRefundLine() {
    if (!isBookable) return null;
    if (isTHSRHoliday) return <THSRRefundPolicyButton onPress={() => onPolicyPress(refundPolicy)} />;
    return refundPolicy && <RefundPolicy refundPolicy={refundPolicy} onPolicyPress={onPolicyPress} />;
  }

  function renderFooter() {
    // TypeScript does not carry the check above into a function declaration, which is hoisted, so
    // `bnb` has to be narrowed again here.
    if (!bnb) return null;
    // Comes before the check for bookable plans, so a THSR stay gets this footer in both cases and
    // is told through `isBookable` which one applies.
    if (isTHSRHoliday) {
      return (
        <THSRPlanCardFooter
          bnb={bnb}
          room={room}
          ratePlan={ratePlan}
          isBookable={isBookable}
          hasCleanFee={hasCleanFee}
          showUrgency={showUrgency}
          roomUnit={unitLeft}
          hasSelectedDate={!!checkinDate && !!checkOutDate}
          searchQuery={searchQuery}
          onPickerSearch={onPickerSearch}
        />
      );
    }
    // From here on the stay is not a THSR one. This footer takes the place of both the price and
    // the booking button.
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
    // The usual footer. The price figures come from spreading `meta`, and the member tag is added
    // only for those who are not logged in.
    return (
      <Footer>
        <PriceRow>
          <PriceSide>
            <PlanPriceInfo {...meta} bnbTypeId={bnb.bnbType} partnerNameHash={bnb.partnerNameHash} />
            <UnitLabel
              criteria={criteria}
              showPeopleUnit={room.showPeopleUnit ?? false}
              ratePlan={ratePlan}
              roomUnit={getRoomUnitWording(room.type, roomCount, t)}
            />
            {!!hasCleanFee && (
              <CleanFeeText>
                {t('view.wording.not_include_clearance', { exclude_clean_fee: formatMoney(cleanFee) })}
              </CleanFeeText>
            )}
          </PriceSide>
          <ActionSide>
            {!!showUrgency && <UrgencyText>{getUrgencyText({ inventory, unit: unitLeft }, t)}</UrgencyText>}
            <BookingButton instantBooking={instantBooking} onPress={handleBookingPress} testID="plan-book-btn" />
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

  // `onLayout` is called while drawing, with a key such as "12-34" for room 12 and plan 34, and
  // what it returns becomes the card's layout handler. The default title is used only for the
  // partner's plans without a name; other plans show their name as it is.
  return (
    <Card
      $isFirst={isFirst}
      testID={`rateplan-${room.id}-${ratePlan.id}`}
      onLayout={onLayout?.(`${room.id}-${ratePlan.id}`)}
    >
      {!isFromFavorite && !!meta.isRecommend && (
        <BestChoice>
          <Icon type="solid" name="thumbs-up" size={16} color={colors.success[6]} />
          <BestChoiceText>{t('view.best_choice_wording')}</BestChoiceText>
        </BestChoice>
      )}
      <Body>
        <Title>{isPartner && !ratePlan.name ? t('rate_plan_title_default') : ratePlan.name}</Title>
        <Lines>
          {foods.length > 0 && (
            <Line>
              <LineIcon>
                <Icon type="solid" name="breakfast" size={16} color={colors.success[6]} />
              </LineIcon>
              <FoodText>{getFoodContent(foods, texts)}</FoodText>
            </Line>
          )}
          {renderRefundLine()}
          {!!ratePlan.bedTypeName && <Label>{ratePlan.bedTypeName}</Label>}
          {paidItems.length > 0 && <PaidItems room={room} paidItems={paidItems} />}
          {getIsShowOvCoupon(meta) && <CouponDisplayText displayText={meta.ovCoupon?.displayText} />}
        </Lines>
      </Body>
      {renderFooter()}
    </Card>
  );
}
