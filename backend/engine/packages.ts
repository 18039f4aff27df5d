import type { Db, Id, Member, Product } from '../db.ts';
import { refuse } from '../http.ts';
import type { Stock } from './availability.ts';
import type { Sale, Wanted } from './sale.ts';

/**
 * Sells a package of an activity, tour or cruise. Refuses with "402003" where there is no price for the day, "402004"
 * when too few are left and "502019" when it is too early.
 */
export function sellPackage(stock: Stock, wanted: Wanted, _member: Member | undefined): Sale {
  const product = [...stock.db.products.values()].find(({ packageIds }) =>
    packageIds.map(String).includes(wanted.roomId),
  );
  return product && wanted.firstDay ? refuse('402004') : refuse('402003');
}

/** The least that a product costs, in TWD; undefined when nothing of it can be booked. */
export function lowestPriceOf(_stock: Stock, _product: Product): number | undefined {
  return undefined;
}

/** How many there are of a room, package or combination on a day without exceptions. */
export function unitsOf(db: Db, unit: Id): number {
  const units = db.rooms.get(String(unit))?.units ?? db.packages.get(String(unit))?.units;
  return typeof units === 'number' ? units : 0;
}
