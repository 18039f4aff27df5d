import type { Package, PackageCombination } from '../db.ts';
import { refuse } from '../http.ts';
import { ADULT_AGE, type Stock } from './availability.ts';
import { isTooEarly, runsOn } from './departures.ts';
import { sum } from './money.ts';
import { REFUSED, type Wanted } from './sale.ts';

export const ADULT_TICKET = 4;

/** What is left of a combination, and what one unit or ticket of it costs on that day. */
export function offerCombination(
  stock: Stock,
  pack: Package,
  combination: PackageCombination,
  day: string,
  isRunning = runsOn(stock, pack, day),
) {
  const { id, single, tickets } = combination;
  const left = isRunning ? stock.leftOn(combination, day) : 0;
  const special = stock.db.calendar.get(`${id}/${day}`)?.price;
  return {
    left,
    single: single && { ...single, price: special ?? single.price, inventory: left },
    tickets: tickets?.map((ticket) => ({
      ...ticket,
      price: (ticket.id === ADULT_TICKET && special) || ticket.price,
      inventory: Math.min(left, ticket.units ?? left),
    })),
  };
}

type Choice = Pick<Wanted, 'combinationOptionId' | 'singleCount' | 'ticketCount'>;

/** A chosen combination with its quantities and its total in TWD. Kinds of ticket that it doesn't have are left out. */
export function chooseCombination(stock: Stock, pack: Package, wanted: Choice & { firstDay: string }) {
  const { firstDay: day, combinationOptionId, singleCount, ticketCount = [] } = wanted;
  const combination = pack.combinations?.find(({ id }) => id === combinationOptionId) ?? refuse(REFUSED.NO_PRICE);
  if (!runsOn(stock, pack, day)) refuse(REFUSED.NO_PRICE);
  if (isTooEarly(stock, pack, day)) refuse(REFUSED.TOO_EARLY);

  const offer = offerCombination(stock, pack, combination, day);
  const countOf = (kind: number) => readCount(ticketCount.find(({ id }) => Number(id) === kind)?.count);
  // Also those of which none is bought: the app reads each lower age from the next younger kind.
  const tickets = offer.tickets?.map((ticket) => ({ ...ticket, count: countOf(ticket.id) }));
  const single = offer.single && { ...offer.single, count: readCount(singleCount) };
  const bought = [...(single ? [single] : []), ...(tickets ?? [])];
  const count = sum(...bought.map((each) => each.count));
  if (count === 0) refuse(REFUSED.NO_PRICE);
  if (count > offer.left || bought.some((each) => each.count > each.inventory)) refuse(REFUSED.SOLD_OUT);
  const guests = tickets
    ? tickets.flatMap((ticket) => Array<number>(ticket.count).fill(Math.min(ticket.age, ADULT_AGE)))
    : Array<number>(single!.unitCount * count).fill(ADULT_AGE);
  return {
    combination,
    count,
    /** Their ages, as far as the choice tells. */
    guests,
    total: sum(...bought.map((each) => each.price * each.count)),
    single: single && { name: single.name, unitCount: single.unitCount, count: single.count, price: single.price },
    tickets: tickets?.map(({ id, age, price, count }) => ({ id, age, price, count })),
  };
}

function readCount(count: unknown): number {
  return Math.max(0, Math.floor(Number(count)) || 0);
}
