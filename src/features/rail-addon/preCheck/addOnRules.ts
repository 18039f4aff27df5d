import { dateLibrary, type MessageKey } from '@/core/locale';
import { countNights } from '@/core/time';
import type { THSRTicketCounts } from '@/data/http';
import {
  ADD_ON_TYPE,
  type AddOnType,
  getTicketCount,
  isOverBookingWorkDays,
  isSingleDateExceedLimit,
  THSR_INBOUND_BOOKING_DAY_RANGE,
  THSR_OUTBOUND_BOOKING_DAY_RANGE,
  THSR_ROUND_TRIP_BOOKING_DAY_LIMIT,
} from '@/data/rules/rail';

/** How many tickets an order may still get for each direction. */
export type TicketLimit = { inbound: number; outbound: number };

/** The days of the stay to which tickets are added, as "YYYY-MM-DD". */
type Stay = { checkIn: string; checkOut: string };

const DAY = 'YYYY-MM-DD';
const TOO_FAR = 'order_list_THSR_upselling_29days_limit';
const TOO_LATE = 'order_list_THSR_upselling_4days_limit';

/** Which trips can be added today, and what speaks against the others. */
export function getAddOnChoices({ checkIn, checkOut }: Stay, limit: TicketLimit) {
  const isOutFar = isSingleDateExceedLimit(checkIn);
  const isOutLate = isOverBookingWorkDays(checkIn);
  const isBackFar = isSingleDateExceedLimit(checkOut);
  const isBackLate = isOverBookingWorkDays(checkOut);
  const isLong = countNights(checkIn, checkOut) > THSR_ROUND_TRIP_BOOKING_DAY_LIMIT;
  const isOutDisabled = limit.outbound === 0 || isOutLate || isOutFar;
  const isBackDisabled = limit.inbound === 0 || isBackLate || isBackFar;

  const getWarning = (isFar: boolean, isLate: boolean): MessageKey | undefined => {
    if (isFar) return TOO_FAR;
    return isLate ? TOO_LATE : undefined;
  };

  return [
    { type: ADD_ON_TYPE.OUTBOUND, isDisabled: isOutDisabled, warning: getWarning(isOutFar, isOutLate) },
    { type: ADD_ON_TYPE.INBOUND, isDisabled: isBackDisabled, warning: getWarning(isBackFar, isBackLate) },
    {
      type: ADD_ON_TYPE.ROUND_TRIP,
      isDisabled: isOutDisabled || isBackDisabled || isLong,
      warning: isLong
        ? ('precheck_block_add_on_round_trip_note' as const)
        : getWarning(isOutFar || isBackFar, isOutLate || isBackLate),
    },
  ];
}

/** Where only one direction is left there is nothing to choose. */
export function getFirstAddOnType({ inbound, outbound }: TicketLimit): AddOnType | undefined {
  if (inbound === 0) return ADD_ON_TYPE.OUTBOUND;
  return outbound === 0 ? ADD_ON_TYPE.INBOUND : undefined;
}

const listDays = (first: string, count: number) =>
  dateLibrary(first).isValid()
    ? Array.from({ length: count }, (_, days) => dateLibrary(first).add(days, 'day').format(DAY))
    : [];

/** The days on which guests may travel: out until the check-in, back from the check-out on. */
export function getTravelDates({ checkIn, checkOut }: Stay, addOnType: AddOnType | undefined) {
  const firstDay = dateLibrary(checkIn)
    .subtract(THSR_OUTBOUND_BOOKING_DAY_RANGE - 1, 'day')
    .format(DAY);
  const isRoundTrip = addOnType === ADD_ON_TYPE.ROUND_TRIP;
  return {
    outbound: listDays(firstDay, THSR_OUTBOUND_BOOKING_DAY_RANGE).filter(
      (day) => !isOverBookingWorkDays(day) && !isSingleDateExceedLimit(day),
    ),
    inbound: listDays(checkOut, THSR_INBOUND_BOOKING_DAY_RANGE).filter(
      (day) =>
        !isSingleDateExceedLimit(day) &&
        !(isRoundTrip && countNights(checkIn, day) > THSR_ROUND_TRIP_BOOKING_DAY_LIMIT),
    ),
  };
}

/** How many more tickets the guest may take. On a round trip each ticket counts for both directions. */
export function getRemaining(counts: THSRTicketCounts, addOnType: AddOnType, { inbound, outbound }: TicketLimit) {
  const limit = addOnType === ADD_ON_TYPE.ROUND_TRIP ? Math.min(inbound, outbound) : { inbound, outbound }[addOnType];
  return limit - getTicketCount(counts);
}
