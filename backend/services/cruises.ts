/*
 * Searches cruises by port, route, dates, company and ship, and serves the page of a single
 * cruise. A search first prices the sailings that fit port, route and dates, then applies the
 * choice of company and ship, and sorts and cuts the page last. The company counts are taken from
 * the list before that choice, so the order of these steps matters. The cruise page is the common
 * product record with a few fields added, and the cabins are left to the package service.
 */
import type { Locale, Names } from '../basics.ts';
import type { Db, Product, Region } from '../db.ts';
import { readStock } from '../engine/availability.ts';
import { departureDays } from '../engine/departures.ts';
import { TYPE } from '../engine/items.ts';
import { findLowest, lowestPriceOfRun, packagesOf } from '../engine/packages.ts';
import { type Call, notFound, type Routes, readList, readNumber, refuse, withReply } from '../http.ts';
import { productRecord } from './activities.ts';
import { buyerOf, listPackageRooms } from './packages.ts';
import { shownCoupon } from './stays.ts';
import { listPrices, listTags, readWindow } from './tours.ts';

const CRUISE_TYPES = new Set<number>([TYPE.CRUISE, TYPE.CRUISE_PACKAGE]);

/** A ship that is named counts; a company that is named stands for all its ships, unless one of them is named. */
function createShipFilter({ db, query }: Call): (cruise: Product) => boolean {
  const ships = readList(query.cruiseIds);
  const companies = readList(query.companyIds);
  if (ships.length === 0 && companies.length === 0) return () => true;
  // Holds the companies of the named ships. Other ships add `false`, which equals no company's id.
  const narrowed = new Set(regionsOf(db, 'ship').map((ship) => ships.includes(String(ship.shipId)) && ship.companyId));
  // With companies 3 and 5 and one ship of company 5 named, all cruises of 3 pass, but of 5 only
  // those of that ship.
  return ({ shipId, companyId }) =>
    ships.includes(String(shipId)) || (companies.includes(String(companyId)) && !narrowed.has(companyId));
}

/**
 * Stands below a function that uses it, which works because that function is not called until a
 * request comes in.
 */
const regionsOf = (db: Db, kind: Region['kind']) => [...db.regions.values()].filter((region) => region.kind === kind);
const nameOf = ({ names }: Region, locale: Locale) => (names as Names)[locale];

/** The companies and ships of the cruises found, with their numbers. */
function countCompanies({ db, locale }: Call, cruises: Product[]) {
  const ships = regionsOf(db, 'ship').map((ship) => ({
    id: ship.shipId,
    name: nameOf(ship, locale),
    count: cruises.filter(({ shipId }) => shipId === ship.shipId).length,
    companyId: ship.companyId,
  }));
  // Companies and ships without a cruise are dropped. `companyId` serves to place each ship under
  // its company and is then removed.
  return regionsOf(db, 'company')
    .map((company) => ({
      id: company.companyId,
      name: nameOf(company, locale),
      count: cruises.filter(({ companyId }) => companyId === company.companyId).length,
      cruises: ships
        .filter(({ companyId, count }) => companyId === company.companyId && count > 0)
        .map(({ companyId: _, ...ship }) => ship),
    }))
    .filter(({ count }) => count > 0);
}

function searchCruises(call: Call) {
  const { db, query, locale } = call;
  const stock = readStock(db);
  const days = readWindow(call, stock);
  const buyer = buyerOf(call);

  // A filter that the query leaves out lets every cruise through.
  const there = [...db.products.values()]
    .filter(({ type, port, routeId }) => {
      const isThere = !query.portId || port === query.portId;
      return CRUISE_TYPES.has(type) && isThere && (!query.routeId || String(routeId) === query.routeId);
    })
    .flatMap((product) => {
      const sailings = packagesOf(stock, product).flatMap((pack) =>
        departureDays(stock, pack, days).flatMap((date) => {
          // A run without a price is skipped, so its date isn't offered either.
          const price = lowestPriceOfRun(stock, pack, date, buyer);
          return price ? [{ date, price }] : [];
        }),
      );
      const lowest = findLowest(
        sailings.map(({ price }) => price),
        'perPerson',
      );
      // A cruise with no priced sailing drops out here, which is why later code can rely on a
      // first and a last date. Two packages may sail on the same day, hence the set, and their
      // dates follow one another by package, hence the sort.
      return lowest ? [{ product, lowest, dates: [...new Set(sailings.map(({ date }) => date))].sort() }] : [];
    });

  const isChosen = createShipFilter(call);
  const found = there.filter(({ product }) => isChosen(product));
  type Found = (typeof found)[number];
  const byStart = (a: Found, b: Found) => a.dates[0]!.localeCompare(b.dates[0]!);
  // Descending order goes by the last date of each cruise, not the first: one sailing in May and
  // September comes before one sailing in June.
  const orders: Record<string, (a: Found, b: Found) => number> = {
    startDateDesc: (a, b) => b.dates.at(-1)!.localeCompare(a.dates.at(-1)!),
    priceAsc: (a, b) => a.lowest.perPerson - b.lowest.perPerson,
    priceDesc: (a, b) => b.lowest.perPerson - a.lowest.perPerson,
  };
  // A missing or unknown `sortBy` falls back to the earliest first date.
  const order = orders[query.sortBy ?? ''] ?? byStart;
  const offset = readNumber(query.offset, 0);
  // The total is counted before the page is cut. Equal cruises are ordered by id, so that pages
  // don't overlap: offset 20 with limit 20 gives the 21st to the 40th.
  return {
    total: found.length,
    cruises: found
      .sort((a, b) => order(a, b) || a.product.id - b.product.id)
      .slice(offset, offset + readNumber(query.limit, 20))
      .map(({ product, lowest, dates }) => {
        // A cruise whose port isn't found is listed without one.
        const port = db.regions.get(product.port ?? '');
        return withReply(product, {
          id: product.id,
          name: product.name,
          images: (product.images ?? []).map(({ url }) => url),
          availableDates: dates,
          activityDays: product.days ?? 1,
          ...(port && { port: { id: port.id, name: nameOf(port, locale) } }),
          tags: listTags(product),
          ...(product.journey && { journey: product.journey }),
          ...listPrices(lowest),
        });
      }),
    // The filter offers what the port, route and dates leave, whatever was chosen in it.
    filters: {
      companies: countCompanies(
        call,
        there.map(({ product }) => product),
      ),
    },
  };
}

export const cruiseRoutes: Routes = {
  'GET /web-api/v1/cruise/search': searchCruises,
  'GET /web-api/v1/cruise/rooms': listPackageRooms,
  'GET /web-api/v1/cruise/:id': (call) => {
    const product = call.db.products.get(call.params.id) ?? notFound('CP14003');
    // The kind is checked after the lookup, so an unknown id and a product of another kind get
    // different codes.
    if (!CRUISE_TYPES.has(product.type)) refuse('CP14004');
    // A cruise without a port counts as `FLY`, like one from a port abroad.
    const isFromTaiwan = product.port?.startsWith('TW');
    return withReply(product, {
      ...productRecord(call, product),
      extraData: { subProductLine: isFromTaiwan ? 'CHARTER' : 'FLY' },
      ovCoupon: shownCoupon(call, product),
    });
  },
};
