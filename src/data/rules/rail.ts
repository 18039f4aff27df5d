import { dateLibrary } from '@/core/locale';
import { countNights, getLaterToday, getTimestampAtTime, getUtcFormatTime } from '@/core/time';
import { BNB_TYPE, COUNTRY_TW, getBnbTypeFlags, getTHSRPeopleCount, type THSRGuestRoom } from '@/core/utils';
import type {
  CustomerInfoRecord,
  OrderPaymentDetail,
  OrderThsr,
  THSRLeg,
  THSRTicketCounts,
  THSRTripPayload,
  UpsellingOfferMap,
} from '@/data/http';

export type { THSRGuestRoom, THSRLeg, THSRTicketCounts, THSRTripPayload };
export { getTHSRPeopleCount };

export const TRAIN_CLASS = { standard: 'Y', business: 'J' } as const;

export const TICKET_TYPE = { ADULT: 'adult', SENIOR: 'senior', DISABLED: 'disabled', CHILD: 'child' } as const;
export type TicketType = (typeof TICKET_TYPE)[keyof typeof TICKET_TYPE];
export const TICKET_TYPES = ['adult', 'child', 'senior', 'disabled'] as const satisfies readonly TicketType[];

/** A free child rides without a ticket of its own; only the forms know the choice. */
export const TICKET_TYPE_WITH_FREE_CHILD = { ...TICKET_TYPE, FREE_CHILD: 'freeChild' } as const;
export const TAIWAN_ONLY_TICKET_TYPES: readonly string[] = [TICKET_TYPE.DISABLED, TICKET_TYPE.SENIOR];

export const TICKET_FREE_CHILD_AGE_LIMIT = 6;
export const TICKET_CHILD_AGE_LIMIT = 12;
export const TICKET_SENIOR_AGE_LIMIT = 65;
export const TICKET_FREE_CHILD_PURCHASE_LIMIT = 2;

/** Travel dates this many days ahead, or more, can't be booked yet. */
export const THSR_BOOKING_DAY_LIMIT = 29;
export const THSR_UPSELLING_BOOKING_WORKDAYS = 1;
export const THSR_UPSELLING_BOOKING_DEADLINE_HOUR = 21;
export const THSR_ROUND_TRIP_BOOKING_DAY_LIMIT = 4;
export const THSR_OUTBOUND_BOOKING_DAY_RANGE = 4;
export const THSR_INBOUND_BOOKING_DAY_RANGE = 5;
export const THSR_BNB_INBOUND_BOOKING_DAY_RANGE = 8;
export const THSR_MAX_STAY_DAYS = 7;
/** The train number of a trip that was booked before its trains were open. */
export const THSR_OVER_BOOKABLE_DAY_TRAIN_NO = '-1';

/** Holidays whose dates open earlier than others, all at once on the release day. */
export const THSR_SPECIAL_BOOKING_PERIODS = [
  { name: '春節', start: '2026-02-13', end: '2026-02-23', release: '2026-01-16' },
  { name: '和平紀念日', start: '2026-02-26', end: '2026-03-02', release: '2026-01-29' },
  { name: '清明節', start: '2026-04-02', end: '2026-04-07', release: '2026-03-05' },
  { name: '勞動節', start: '2026-04-30', end: '2026-05-04', release: '2026-04-02' },
  { name: '母親節', start: '2026-05-08', end: '2026-05-11', release: '2026-04-10' },
  { name: '端午節', start: '2026-06-18', end: '2026-06-22', release: '2026-05-21' },
  { name: '中秋節及教師節', start: '2026-09-24', end: '2026-09-29', release: '2026-08-27' },
  { name: '國慶日', start: '2026-10-08', end: '2026-10-12', release: '2026-09-10' },
  { name: '光復節', start: '2026-10-23', end: '2026-10-27', release: '2026-09-25' },
  { name: '行憲紀念日', start: '2026-12-24', end: '2026-12-28', release: '2026-11-26' },
  { name: '元旦', start: '2026-12-31', end: '2027-01-04', release: '2026-12-03' },
];

export const STATION_ID_MAP = {
  STATION_NANGANG: '1',
  STATION_TAIPEI: '2',
  STATION_BANQIAO: '3',
  STATION_TAOYUAN: '4',
  STATION_HSINCHU: '5',
  STATION_MIAOLI: '6',
  STATION_TAICHUNG: '7',
  STATION_CHANGHUA: '8',
  STATION_YUNLIN: '9',
  STATION_CHIAYI: '10',
  STATION_TAINAN: '11',
  STATION_ZUOYING: '12',
} as const;

/** All stations from north to south, each with the key of its name. */
export const STATION_LIST = [
  { id: '1', name: 'station_nangang' },
  { id: '2', name: 'station_taipei' },
  { id: '3', name: 'station_banqiao' },
  { id: '4', name: 'station_taoyuan' },
  { id: '5', name: 'station_hsinchu' },
  { id: '6', name: 'station_miaoli' },
  { id: '7', name: 'station_taichung' },
  { id: '8', name: 'station_changhua' },
  { id: '9', name: 'station_yunlin' },
  { id: '10', name: 'station_chiayi' },
  { id: '11', name: 'station_tainan' },
  { id: '12', name: 'station_zuoying' },
] as const;

export type Station = (typeof STATION_LIST)[number];

/** No trip is offered between two of these. */
export const STATION_AT_TAIPEI_AREA: readonly Station[] = STATION_LIST.slice(0, 3);
export const STATIONS_NORTH_OF_HSINCHU: readonly Station[] = STATION_LIST.slice(0, 5);

/** Where most guests come from: the end of the line that is far from the stay. */
export function getFarStation(bnbStations: readonly string[]): string {
  const isNorth = STATIONS_NORTH_OF_HSINCHU.some(({ id }) => bnbStations.includes(id));
  return isNorth ? STATION_ID_MAP.STATION_ZUOYING : STATION_ID_MAP.STATION_TAIPEI;
}

export const STATION_LIST_MAP = Object.fromEntries(STATION_LIST.map(({ id, name }) => [id, name])) as Record<
  string,
  Station['name'] | undefined
>;

export const ADD_ON_TYPE = { INBOUND: 'inbound', OUTBOUND: 'outbound', ROUND_TRIP: 'roundTrip' } as const;
export type AddOnType = (typeof ADD_ON_TYPE)[keyof typeof ADD_ON_TYPE];

export const ADD_ON_TYPE_TICKET_TIPS = {
  inbound: 'pre-check_ticket_select_inbound',
  outbound: 'pre-check_ticket_select_outbound',
  roundTrip: 'check.block.inblock_title.round_trip_ticket',
} as const;

export const ADD_ON_TYPE_TRACK_STRING = {
  inbound: 'add_on_inbound',
  outbound: 'add_on_outbound',
  roundTrip: 'add_on_round_trip',
} as const;

export const THSR_UPSELLING_POLICY_TYPE = { AGE: 'age', TERMS_OF_USE_ACTIVITY: 'termsOfUseActivity' } as const;

export const ERROR_MESSAGES = {
  INVALID_ITINERARY: 'Invalid THSR itinerary: No valid inbound or outbound trip found.',
} as const;

export const DEFAULT_THSR_GUESTS: THSRGuestRoom[] = [
  { adultWithBed: 1, additionalAdult: 0, childWithBed: 0, additionalChild: 0, childNotOccupyBed: 0 },
];

const DATE_FORMAT = 'YYYY-MM-DD';
const RAIL_TIME_ZONE = 'Asia/Taipei';

type DateInput = string | Date | null | undefined;

/** Trains are booked by the railway's calendar, wherever the guest is. */
export const getRailToday = (): string => getUtcFormatTime(Date.now(), RAIL_TIME_ZONE, DATE_FORMAT);

/** The first day on which a stay with rail tickets can begin. */
export const getFirstRailDay = (): string => getLaterToday(RAIL_TIME_ZONE);

/** Whole days from today, and 0 for an absent date. For what is no date it is no number, so that no comparison holds. */
const getDayOffset = (date: DateInput): number => countNights(getRailToday(), date ?? undefined);

export function isDateInSpecialBookingPeriod(date: DateInput): boolean {
  const day = dateLibrary(date ?? null);
  if (!day.isValid()) return false;
  const dayText = day.format(DATE_FORMAT);
  const today = getRailToday();
  return THSR_SPECIAL_BOOKING_PERIODS.some(
    ({ start, end, release }) => start <= dayText && dayText <= end && today >= release,
  );
}

export function isSingleDateExceedLimit(date: DateInput): boolean {
  return !isDateInSpecialBookingPeriod(date) && getDayOffset(date) >= THSR_BOOKING_DAY_LIMIT;
}

/** One date inside an open holiday period is enough to book both. */
export function isBookingDateExceedLimit(first?: DateInput, second?: DateInput): boolean {
  if (isDateInSpecialBookingPeriod(first) || isDateInSpecialBookingPeriod(second)) return false;
  return getDayOffset(first) >= THSR_BOOKING_DAY_LIMIT || getDayOffset(second) >= THSR_BOOKING_DAY_LIMIT;
}

/** Too late to book this date: booking closes the evening before, by the railway's clock. */
export function isOverBookingWorkDays(date?: DateInput): boolean {
  const offset = getDayOffset(date);
  if (offset !== THSR_UPSELLING_BOOKING_WORKDAYS) return offset < THSR_UPSELLING_BOOKING_WORKDAYS;
  const deadline = getTimestampAtTime(getRailToday(), `${THSR_UPSELLING_BOOKING_DEADLINE_HOUR}:00:00`, RAIL_TIME_ZONE);
  return deadline != null && Date.now() >= deadline;
}

/** What an order's rail offer can still do, and which notices explain the rest. */
export function getTHSRUpsellingStatus(
  checkInDate: DateInput,
  checkOutDate: DateInput,
  outboundRemaining = 0,
  inboundRemaining = 0,
) {
  const isOutboundLate = Boolean(checkInDate) && isOverBookingWorkDays(checkInDate);
  const isInboundLate = Boolean(checkOutDate) && isOverBookingWorkDays(checkOutDate);
  const isOutboundFar = isBookingDateExceedLimit(checkInDate);
  const isInboundFar = isBookingDateExceedLimit(checkOutDate);
  const hasOutbound = outboundRemaining !== 0;
  const hasInbound = inboundRemaining !== 0;

  const isReachUpsellingLimit = !hasOutbound && !hasInbound;
  const isInUpsellingPeriod = !(isOutboundLate && isInboundLate) && !(isOutboundFar && isInboundFar);
  const isOnlyOutboundBlocked = hasOutbound && !hasInbound && (isOutboundFar || isOutboundLate);
  const isOnlyInboundBlocked = hasInbound && !hasOutbound && (isInboundFar || isInboundLate);

  // A direction with nothing left counts as blocked.
  const isBlocked = (outbound: boolean, inbound: boolean) =>
    (outbound && inbound) || (outbound && !hasInbound) || (inbound && !hasOutbound);

  return {
    isReachUpsellingLimit,
    isInUpsellingPeriod,
    isButtonDisabled: isReachUpsellingLimit || isOnlyOutboundBlocked || isOnlyInboundBlocked || !isInUpsellingPeriod,
    isShowOverBookableDateMessage: isBlocked(isOutboundFar, isInboundFar),
    isShowOverWorkDayMessage: isBlocked(isOutboundLate, isInboundLate),
  };
}

/** Tickets that were added to the order are cancelled with it. */
export function hasRailAddOn(upselling: UpsellingOfferMap = {}): boolean {
  const [offer] = upselling[BNB_TYPE.THSR_UPSELLING] ?? [];
  return (offer?.inbound?.used ?? 0) > 0 || (offer?.outbound?.used ?? 0) > 0;
}

export function isTicketType(value: unknown): value is TicketType {
  return (TICKET_TYPES as readonly unknown[]).includes(value);
}

type Counts = Partial<THSRTicketCounts> | null | undefined;
type Nothing = null | undefined;

export function getTicketCount(tickets: Counts): number {
  return TICKET_TYPES.reduce((sum, type) => sum + (tickets?.[type] ?? 0), 0);
}

export function getRoundTripTicketBreakdown({ inbound, outbound }: { inbound?: Counts; outbound?: Counts }) {
  const count = (type: TicketType) => (inbound?.[type] ?? 0) + (outbound?.[type] ?? 0);
  return {
    adult: count('adult'),
    child: count('child'),
    disabled: count('disabled'),
    senior: count('senior'),
    total: getTicketCount(inbound) + getTicketCount(outbound),
  };
}

/** The passengers of an itinerary; both of its trips carry the same. */
export function getPassengerBreakdown({
  inbound,
  outbound,
}: {
  inbound?: THSRTicketCounts | null;
  outbound?: THSRTicketCounts | null;
}): THSRTicketCounts {
  const trip = inbound ?? outbound;
  if (!trip) throw new Error(ERROR_MESSAGES.INVALID_ITINERARY);
  const { adult, child, disabled, senior } = trip;
  return { adult, child, disabled, senior };
}

/** Puts a trip's ticket counts into a record of their own, as orders want them. */
export function normalizeTicketCounts<Trip extends Partial<THSRTicketCounts>>(
  trip: Trip,
): Omit<Trip, keyof THSRTicketCounts> & { tickets: THSRTicketCounts };
export function normalizeTicketCounts<Trip extends Partial<THSRTicketCounts>>(
  trip: Trip | Nothing,
): (Omit<Trip, keyof THSRTicketCounts> & { tickets: THSRTicketCounts }) | Nothing;
export function normalizeTicketCounts(trip: Partial<THSRTicketCounts> | Nothing) {
  if (!trip) return trip;
  const { adult, child, senior, disabled, ...fields } = trip;
  return {
    ...fields,
    tickets: { adult: adult || 0, child: child || 0, senior: senior || 0, disabled: disabled || 0 },
  };
}

/** The way back: the counts become fields of the trip, unless it has one of that name already. */
export function flattenTHSRTicketInfo<Leg extends { tickets?: Partial<THSRTicketCounts> | null }>({
  tickets,
  ...trip
}: Leg): Omit<Leg, 'tickets'> & THSRTicketCounts {
  return { ...tickets, ...trip } as Omit<Leg, 'tickets'> & THSRTicketCounts;
}

/** Children of a bundle who ride without a ticket. Below 0 when there are more child tickets than children. */
export function calculateFreeChildCount(childTickets: number, room?: OrderThsr['room'] | null): number {
  const { childWithBedCount = 0, additionalChildCount = 0, childNotOccupyBedCount = 0 } = room ?? {};
  return childWithBedCount + additionalChildCount + childNotOccupyBedCount - childTickets;
}

type PaidOrder = Pick<OrderPaymentDetail, 'amount' | 'parentOrder' | 'thsr'> & { currency: string };

/** What the detail sheet of a rail add-on shows; nothing for any other order. */
export function getTHSRUpsellingCheckOrderDetails({ amount, currency, parentOrder, thsr }: PaidOrder) {
  if (!parentOrder || !thsr) return undefined;
  const { isActivity, isGroup } = getBnbTypeFlags(parentOrder.bnb?.bnbType);
  const coupon = amount.coupon && !Array.isArray(amount.coupon) ? amount.coupon : null;
  const flatten = (leg: THSRLeg | Nothing) => (leg ? flattenTHSRTicketInfo(leg) : undefined);
  const inboundTickets = getTicketCount(thsr.inbound?.tickets);
  const outboundTickets = getTicketCount(thsr.outbound?.tickets);
  return {
    bnb: { id: parentOrder.bnb?.id, name: parentOrder.bnb?.name, isActivity, isGroup },
    currency,
    couponDetails: coupon
      ? { payment: coupon.payment ?? 0, show: coupon.show ?? 0, isLodgingVoucher: false }
      : undefined,
    thsrUpsellingInfo: {
      inbound: flatten(thsr.inbound),
      outbound: flatten(thsr.outbound),
      passengerCount: inboundTickets || outboundTickets,
      ticketCount: inboundTickets + outboundTickets,
    },
    thsrPrice: { final: amount.final?.payment ?? 0, origin: amount.payable?.price ?? 0 },
  };
}

/** The fields by which a rail passenger form names a traveller: the Chinese names are the plain ones. */
export interface BasePassengerFieldValues {
  countryIsoCode: string;
  firstName: string;
  lastName: string;
  firstNameEn: string;
  lastNameEn: string;
  personalId: string;
  passportId: string;
}

export function mapBasePassengerFieldValues(traveller: CustomerInfoRecord): BasePassengerFieldValues {
  return {
    countryIsoCode: traveller.countryCode || COUNTRY_TW,
    firstName: traveller.firstNameCh ?? '',
    lastName: traveller.lastNameCh ?? '',
    firstNameEn: traveller.firstName ?? '',
    lastNameEn: traveller.lastName ?? '',
    personalId: traveller.nationalIdNumber ?? '',
    passportId: traveller.passportNumber ?? '',
  };
}

export function mapBaseCustomerInfoPayload(passenger: Partial<BasePassengerFieldValues>): CustomerInfoRecord {
  return {
    firstName: passenger.firstNameEn ?? '',
    lastName: passenger.lastNameEn ?? '',
    firstNameCh: passenger.firstName ?? '',
    lastNameCh: passenger.lastName ?? '',
    countryCode: passenger.countryIsoCode,
    nationalIdNumber: passenger.personalId ?? '',
    passportNumber: passenger.passportId ?? '',
  };
}

/** Station ids are texts in the forms and numbers in requests. */
export function toNumberId(id?: string | null): number | undefined {
  return id ? Number.parseInt(id, 10) : undefined;
}

export function toStringId(id?: number | string | null): string {
  return id == null ? '' : String(id);
}
