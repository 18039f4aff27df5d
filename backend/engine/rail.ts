import { dayIn, daysBetween, isDay, now } from '../clock.ts';
import { RAIL_TICKET, SHORTEST_JOURNEY, TWD_PER_STATION } from '../data/rail.ts';
import type { Db, Order, RailLeg, RailTrip } from '../db.ts';
import { refuse } from '../http.ts';
import { ADULT_AGE, CHILD_AGE } from './availability.ts';
import { flatPrice } from './price.ts';
import type { Sale } from './sale.ts';

const MINUTES_PER_STATION = 12;
const LAST_STATION = 12;
/** So many days ahead trains can't be chosen yet; the tickets are bought later. */
const BOOKABLE_DAYS = 29;
const NO_TRAIN = '-1';
const REFUSED = '1801001';

export interface Train {
  trainNo: string;
  trainClass: string;
  departureTime: string;
  arrivalTime: string;
  duration: { hour: number; minute: number };
}

/**
 * Trains leave every station at :16 and :46, from 05:16 to 22:46. These are the numbers of the northbound ones; the
 * southbound ones have the next.
 */
const DEPARTURES = Array.from({ length: 18 }, (_, index) => index + 5).flatMap((hour) => [
  { hour, minute: 16, number: 100 + 2 * hour },
  { hour, minute: 46, number: 200 + 2 * hour },
]);

function clockText(minutes: number): string {
  const [hour, minute] = [Math.floor(minutes / 60) % 24, minutes % 60];
  return `${String(hour).padStart(2, '0')}:${String(minute).padStart(2, '0')}`;
}

type Section = Pick<RailLeg, 'departureStation' | 'destinationStation' | 'trainClass'>;

function stationsApart({ departureStation, destinationStation }: Section): number {
  const isOnLine = [departureStation, destinationStation].every((id) => id >= 1 && id <= LAST_STATION);
  return isOnLine ? Math.abs(departureStation - destinationStation) : 0;
}

function trainsOf(section: Section): Train[] {
  const minutes = stationsApart(section) * MINUTES_PER_STATION;
  if (minutes === 0) return [];
  const isSouthbound = section.departureStation < section.destinationStation;
  return DEPARTURES.map(({ hour, minute, number }) => ({
    trainNo: String(isSouthbound ? number + 1 : number),
    trainClass: section.trainClass,
    departureTime: clockText(hour * 60 + minute),
    arrivalTime: clockText(hour * 60 + minute + minutes),
    duration: { hour: Math.floor(minutes / 60), minute: minutes % 60 },
  }));
}

export function nextTrains(section: Section, startTime: string): Train[] {
  return trainsOf(section)
    .filter(({ departureTime }) => departureTime >= startTime)
    .slice(0, 3);
}

export function countTickets(leg: RailLeg | null | undefined): number {
  const { adult, child, senior, disabled } = leg?.tickets ?? { adult: 0, child: 0, senior: 0, disabled: 0 };
  return adult + child + senior + disabled;
}

function legFare(leg: RailLeg | null): number {
  if (!leg) return 0;
  const whole = stationsApart(leg) * TWD_PER_STATION * (leg.trainClass === 'J' ? 1.5 : 1);
  const { adult } = leg.tickets;
  return Math.round(whole * (adult + (countTickets(leg) - adult) / 2));
}

export function tripFare({ outbound, inbound }: RailTrip): number {
  return legFare(outbound) + legFare(inbound);
}

/** A leg as any call sends it, its tickets counted apart or among its own fields; times come from the timetable. */
// biome-ignore lint/suspicious/noExplicitAny: comes from outside and is read field by field.
function readLeg(sent: any, isTimetableOpen: boolean): RailLeg | null {
  if (!sent) return null;
  const counts = sent.tickets ?? sent;
  const count = (kind: string) => Math.max(0, Math.floor(Number(counts[kind])) || 0);
  const leg = {
    departureStation: Number(sent.departureStation),
    destinationStation: Number(sent.destinationStation),
    departureDate: String(sent.departureDate),
    departureTime: '',
    arrivalTime: '',
    trainClass: sent.trainClass === 'J' ? 'J' : 'Y',
    trainNo: String(sent.trainNo),
    tickets: { adult: count('adult'), child: count('child'), senior: count('senior'), disabled: count('disabled') },
  };
  if (leg.trainNo === NO_TRAIN && !isTimetableOpen && stationsApart(leg) > 0) return leg;
  const train = trainsOf(leg).find(({ trainNo }) => trainNo === leg.trainNo);
  if (!train) refuse(REFUSED, 400, '查無此班次，請重新選擇。');
  return { ...leg, departureTime: train.departureTime, arrivalTime: train.arrivalTime };
}

/** The tickets a guest chose, after a look at the timetable and at how many may travel. */
export function readTrip(
  db: Db,
  // biome-ignore lint/suspicious/noExplicitAny: comes from outside and is read field by field.
  sent: any,
  most: { outbound: number; inbound: number },
  refusal = REFUSED,
): RailTrip {
  const today = dayIn('Asia/Taipei', now(db));
  const days = [sent?.outbound, sent?.inbound].flatMap((leg) => leg?.departureDate ?? []);
  if (!days.every((day) => isDay(day) && day >= today)) refuse(REFUSED, 400, '請選擇今天以後的乘車日期。');
  if (days.length === 2 && days[0] > days[1]) refuse(REFUSED, 400, '回程日期不可早於去程日期。');
  // Both legs are bought together, so both wait when one is too far ahead.
  const isTimetableOpen = days.every((day) => daysBetween(today, day) < BOOKABLE_DAYS);
  const trip = { outbound: readLeg(sent?.outbound, isTimetableOpen), inbound: readLeg(sent?.inbound, isTimetableOpen) };
  const tickets = countTickets(trip.outbound) + countTickets(trip.inbound);
  if (tickets === 0) refuse(REFUSED, 400, '請選擇車票。');
  if (countTickets(trip.outbound) > most.outbound || countTickets(trip.inbound) > most.inbound) {
    refuse(refusal, 400, '車票張數超過旅客人數。');
  }
  return trip;
}

/** Seats are bought once the trains are known; only then are there codes for them. */
export function hasTrains({ outbound, inbound }: RailTrip): boolean {
  return outbound?.trainNo !== NO_TRAIN && inbound?.trainNo !== NO_TRAIN;
}

/** Each guest of an order may have one ticket in each direction. */
export function ticketQuota(db: Db, order: Order) {
  const limit = order.bill.sale.guests.flat().length;
  const added = [...db.orders.values()].filter(
    (other) =>
      other.parentOrderId === order.id && other.kind === 'rail' && other.status !== 'canceled' && !other.isClosed,
  );
  const quotaOf = (direction: 'outbound' | 'inbound') => {
    const used = added.reduce((total, { rail }) => total + countTickets(rail?.[direction]), 0);
    return { limit, used, remaining: Math.max(0, limit - used) };
  };
  return { outbound: quotaOf('outbound'), inbound: quotaOf('inbound') };
}

export function fitsQuota(db: Db, order: Order, trip: RailTrip): boolean {
  const { outbound, inbound } = ticketQuota(db, order);
  return countTickets(trip.outbound) <= outbound.remaining && countTickets(trip.inbound) <= inbound.remaining;
}

/** A room that is sold with tickets, once they are chosen: only what they cost beyond the shortest journey is added. */
export function addJourney(bundle: Sale, trip: RailTrip): Sale {
  const { price, room } = bundle;
  return { ...bundle, price: { ...price, list: price.list + tripFare(trip) - SHORTEST_JOURNEY * room.count } };
}

/** Tickets for the guests of a stay that is booked already. */
export function saleOfTickets(stay: Sale, trip: RailTrip): Sale {
  const [checkInDate, checkOutDate] = travelDays(trip);
  const leg = trip.inbound ?? trip.outbound;
  const children = leg?.tickets.child ?? 0;
  return {
    itemId: stay.itemId,
    checkInDate,
    checkOutDate,
    takes: [],
    price: flatPrice(tripFare(trip)),
    taxRate: 0,
    currency: 'TWD',
    room: { id: stay.room.id, names: RAIL_TICKET, type: stay.room.type, count: 1, images: [] },
    plan: { id: stay.room.id, names: RAIL_TICKET, isDefault: true, foods: [], paidItemIds: [] },
    refundPolicyId: stay.refundPolicyId,
    guests: [
      [...Array<number>(countTickets(leg) - children).fill(ADULT_AGE), ...Array<number>(children).fill(CHILD_AGE)],
    ],
  };
}

/** The first and the last day of travel. */
function travelDays({ outbound, inbound }: RailTrip): [string, string] {
  const days = [outbound, inbound].flatMap((leg) => leg?.departureDate ?? []).sort();
  return [days[0]!, days.at(-1)!];
}
