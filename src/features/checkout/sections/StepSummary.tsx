/*
 * Picks one of two summary blocks for the booking and gives both the same handler, which opens the
 * order detail screen. Dates, prices and currency come from the order preview, the room count and
 * criteria from the route parameters. The form takes no part in the summary itself; its values are
 * read only when the detail is opened.
 */
import { countNights } from '@/core/time';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { type CheckRouteParams, getThsrCriteria } from '../blocks/checkRouteParams';
import { Summary } from '../blocks/Summary';
import { THSRRoomSummary } from '../blocks/THSRRoomSummary';
import { getOrderDetailThsrInfo } from '../checkoutFacts';
import { useCheckForm } from '../form/CheckFormContext';
import type { PersonalInfoProps } from '../form/checkSteps';
import { getPricedPeopleCount } from '../form/getCheckFacts';

export type StepSummaryProps = Pick<
  PersonalInfoProps,
  'facts' | 'bnb' | 'room' | 'ratePlan' | 'orderPreview' | 'isLoading'
> & {
  step: 1 | 2;
  params: CheckRouteParams;
};

/** What is being booked, with the way to all its details. */
export function StepSummary({ step, facts, params, bnb, room, ratePlan, orderPreview, isLoading }: StepSummaryProps) {
  const form = useCheckForm();
  const thsrCriteria = getThsrCriteria(params);
  const { isActivity, isCruise, isTHSRBnb, isPackageMode } = facts;
  const { checkInDate, checkOutDate, amount } = orderPreview;
  const { roomCount } = params;

  // Reads the form at the press and not while rendering, so the detail screen gets the arrival
  // time and rooms as they stand at that moment.
  function openOrderDetail() {
    // Only what the summary shows: the form also holds a password and passport numbers.
    const { checkInTime, checkInTimeRange, orderRoom } = form.getValues();
    // The preview's dates come after the spread and so replace any dates in the route's criteria.
    // Without an amount, tax and inCash are undefined. The rail keys exist only for a bundle, as
    // spreading false adds nothing.
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.ORDER_DETAIL,
      params: {
        page: 'check',
        step,
        criteria: { ...params.criteria, checkinDate: checkInDate, checkoutDate: checkOutDate },
        bnb,
        room,
        roomCount,
        order: { checkInTime, checkInTimeRange },
        orderPreview,
        orderRoom,
        isActivity,
        isCruise,
        isTHSRBnb,
        tax: amount?.tax,
        inCash: amount?.inCash,
        ...(isTHSRBnb && { thsrInfo: getOrderDetailThsrInfo(params.thsrInfo), thsrCriteria }),
      },
    });
  }

  // A bundle leaves here with its own final price, so the nights, people count and amounts below
  // are worked out only for other bookings.
  if (isTHSRBnb) {
    return (
      <THSRRoomSummary
        bnb={bnb}
        room={room}
        ratePlan={ratePlan}
        roomCount={roomCount}
        thsrCriteria={thsrCriteria}
        thsrFinalPrice={orderPreview.thsrFinalPrice}
        onDetailPress={openOrderDetail}
      />
    );
  }
  return (
    <Summary
      checkInDate={checkInDate}
      checkOutDate={checkOutDate}
      nights={countNights(checkInDate, checkOutDate)}
      people={getPricedPeopleCount(facts, orderPreview)}
      roomCount={roomCount}
      bnb={bnb}
      room={room}
      ratePlan={ratePlan}
      currency={orderPreview.currency}
      finalPrice={amount?.final}
      tax={amount?.tax}
      inCash={amount?.inCash}
      isPackageMode={isPackageMode}
      packageInfo={orderPreview.package}
      combinationOption={amount?.combinationOption}
      isLoading={isLoading}
      onPressDetail={openOrderDetail}
    />
  );
}
