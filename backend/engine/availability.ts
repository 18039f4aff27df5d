import type { Id } from '../basics.ts';
import { addDays, dayIn, nightsOf, now, timeIn } from '../clock.ts';
import type { Db, Plan, Room, Stay } from '../db.ts';

/** In nights; nobody is told a price for more. */
export const LONGEST_STAY = 366;
export const ADULT_AGE = 20;
/** Of children whose age nobody asked. */
export const CHILD_AGE = 10;

/** What a guest looks for. `guests` holds the ages in each room; without it a room's standard guests are meant. */
export interface Wish {
  checkIn: string;
  checkOut: string;
  nights: string[];
  rooms: number;
  guests?: number[][];
}

/** Why a plan can't be booked, as the app knows it; 0 is bookable. */
export const STATUS = {
  BOOKABLE: 0,
  TOO_FEW_LEFT: 1,
  SOLD_OUT: 2,
  TOO_FEW_NIGHTS: 3,
  NO_PRICE: 4,
  TOO_EARLY: 7,
  TOO_MANY_PEOPLE: 8,
  TOO_YOUNG: 9,
  TOO_MANY_NIGHTS: 10,
  TOO_MANY_PEOPLE_TL_LINCOLN: 11,
} as const;

export function createWish(
  checkIn: string,
  checkOut: string,
  { rooms = 1, adults, childAges = [] }: { rooms?: number; adults?: number; childAges?: number[] } = {},
): Wish {
  const guests = adults === undefined ? undefined : dealGuests(adults, childAges, rooms);
  return { checkIn, checkOut, nights: nightsOf(checkIn, checkOut), rooms, ...(guests && { guests }) };
}

/** Deals the guests over the rooms, oldest first, one to each room in turn, as the app's checkout does. */
export function dealGuests(adults: number, childAges: number[], rooms: number): number[][] {
  const ages = [...Array<number>(adults).fill(ADULT_AGE), ...[...childAges].sort((a, b) => b - a)];
  return Array.from({ length: rooms }, (_, room) => ages.filter((_age, index) => index % rooms === room));
}

/** The data as one answer needs it: found by owner, with today known for each zone. Made anew for every request. */
export interface Stock {
  db: Db;
  roomsOf: (stayId: Id) => Room[];
  plansOf: (roomId: Id) => Plan[];
  /** The day and the time on a zone's clocks. */
  clockIn: (timezone: string) => { today: string; time: string };
  /** The day so many days from today in that zone. */
  dayAhead: (timezone: string, count: number) => string;
  /** Units of a room, package or combination that nobody holds on that day. */
  leftOn: (unit: { id: Id; units: number }, day: string) => number;
}

export function readStock(db: Db): Stock {
  const rooms = Map.groupBy(db.rooms.values(), (room) => String(room.stayId));
  const plans = Map.groupBy(db.plans.values(), (plan) => String(plan.roomId));
  const clocks = new Map<string, { today: string; time: string }>();
  const daysAhead = new Map<string, string>();
  const held = new Map<string, number>();
  for (const { unit, dates, count } of db.holds.values()) {
    for (const day of dates) held.set(`${unit}/${day}`, (held.get(`${unit}/${day}`) ?? 0) + count);
  }

  const clockIn: Stock['clockIn'] = (timezone) => {
    let clock = clocks.get(timezone);
    if (!clock) {
      clock = { today: dayIn(timezone, now(db)), time: timeIn(timezone, now(db)) };
      clocks.set(timezone, clock);
    }
    return clock;
  };

  return {
    db,
    roomsOf: (stayId) => rooms.get(String(stayId)) ?? [],
    plansOf: (roomId) => plans.get(String(roomId)) ?? [],
    clockIn,
    // Lists ask this for every plan and day.
    dayAhead: (timezone, count) => {
      const key = `${timezone}/${count}`;
      let day = daysAhead.get(key);
      if (!day) {
        day = addDays(clockIn(timezone).today, count);
        daysAhead.set(key, day);
      }
      return day;
    },
    leftOn: ({ id, units }, day) => {
      const key = `${id}/${day}`;
      return Math.max(0, (db.calendar.get(key)?.units ?? units) - (held.get(key) ?? 0));
    },
  };
}

/** How many units are free on every one of these nights. */
export function countLeft(stock: Stock, unit: { id: Id; units: number }, nights: string[]): number {
  return nights.reduce(
    (least, night) => Math.min(least, stock.leftOn(unit, night)),
    nights.length ? Infinity : unit.units,
  );
}

export function earliestCheckIn(stock: Stock, stay: Stay, plan: Plan): string {
  const { time } = stock.clockIn(stay.timezone);
  const { hasBookToday, lastBookTime } = stay.bookToday;
  const isTodayOpen = hasBookToday && time < lastBookTime;
  return stock.dayAhead(stay.timezone, Math.max(plan.advanceDays, isTodayOpen ? 0 : 1));
}

export function planStatus(stock: Stock, stay: Stay, room: Room, plan: Plan, wish: Wish, price: number): number {
  const nights = wish.nights.length;
  const left = countLeft(stock, room, wish.nights);
  const guests = wish.guests?.flat() ?? [];

  if (wish.checkIn < earliestCheckIn(stock, stay, plan)) return STATUS.TOO_EARLY;
  if (nights < plan.minStay) return STATUS.TOO_FEW_NIGHTS;
  if (nights > plan.maxStay) return STATUS.TOO_MANY_NIGHTS;
  if (guests.some((age) => age < ADULT_AGE && age < stay.houseRule.ageProhibited)) return STATUS.TOO_YOUNG;
  if (left === 0) return STATUS.SOLD_OUT;
  if (wish.rooms > left) return STATUS.TOO_FEW_LEFT;
  if (guests.length > room.maxPeople * wish.rooms) {
    return stay.partner === 'TL-Lincoln' ? STATUS.TOO_MANY_PEOPLE_TL_LINCOLN : STATUS.TOO_MANY_PEOPLE;
  }
  return price === 0 ? STATUS.NO_PRICE : STATUS.BOOKABLE;
}

/** Days from `from` on, for `count` days, on which none of the rooms has anything left. */
export function soldOutDays(stock: Stock, rooms: Room[], from: string, count: number): string[] {
  if (rooms.length === 0) return [];
  return Array.from({ length: count }, (_, index) => addDays(from, index)).filter((day) =>
    rooms.every((room) => stock.leftOn(room, day) === 0),
  );
}
