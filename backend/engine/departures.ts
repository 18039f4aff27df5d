import { weekday } from '../clock.ts';
import type { Package } from '../db.ts';
import type { Stock } from './availability.ts';

/** Products are sold by the agency's own calendar, wherever they take place. */
const ZONE = 'Asia/Taipei';
/** Nothing is on sale longer before. */
const LONGEST_SALE = 400;

/** Every day on which anything may be on sale, from today on. */
export function daysOnSale(stock: Stock): string[] {
  return Array.from({ length: LONGEST_SALE }, (_, count) => stock.dayAhead(ZONE, count));
}

/** Those of the days on which a package runs, sold out or not. */
export function departureDays(stock: Stock, { id, departures }: Package, days: string[]): string[] {
  const { today } = stock.clockIn(ZONE);
  const { weekdays, monthDays, dates, soon = [], daysAhead } = departures;
  const lastDay = stock.dayAhead(ZONE, daysAhead);
  const soonDays = soon.map((count) => stock.dayAhead(ZONE, count));
  return days.filter((day) => {
    if (day < today) return false;
    const isRegular = weekdays?.includes(weekday(day)) || monthDays?.includes(Number(day.slice(8)));
    const isAdded = (stock.db.calendar.get(`${id}/${day}`)?.units ?? 0) > 0;
    return (isRegular && day <= lastDay) || dates?.includes(day) || soonDays.includes(day) || isAdded;
  });
}

export function runsOn(stock: Stock, pack: Package, day: string): boolean {
  return departureDays(stock, pack, [day]).length > 0;
}

export function isTooEarly(stock: Stock, { advanceDays }: Package, day: string): boolean {
  return day < stock.dayAhead(ZONE, advanceDays);
}
