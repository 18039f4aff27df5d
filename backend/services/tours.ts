/*
 * Serves the group tours of the web API: a search over the products, one product by its id, and
 * the departures of a day or month. The search and the listing both read the stock once and let
 * `departureDays` pick the dates on which a package leaves. From there they part: the search
 * prices each departure, keeps a lowest price per product, sorts and cuts out a page, while the
 * listing describes each package on each date and takes its lowest prices from the bookable ones.
 * The helpers for the window of days, tags and card prices are exported for others to share.
 */
import { addDays, isDay, nightsOf } from '../clock.ts';
import type { Package, Product } from '../db.ts';
import { readStock, STATUS, type Stock } from '../engine/availability.ts';
import { daysOnSale, departureDays } from '../engine/departures.ts';
import { TYPE } from '../engine/items.ts';
import { convert } from '../engine/money.ts';
import {
  depositFor,
  findLowest,
  type LowestPrice,
  lowestPriceOfRun,
  offerPackage,
  packagesOf,
  productOf,
} from '../engine/packages.ts';
import { type Call, notFound, type Routes, readList, readNumber, refuse, withReply } from '../http.ts';
import { productRecord } from './activities.ts';
import { buyerOf, findPackages, lowestOf, planMeta, readCount } from './packages.ts';

/**
 * How many groups one answer of the search holds. Its `total` counts all that were found, so a
 * caller can tell whether more follow.
 */
const PAGE = 20;
interface Departure {
  date: string;
  guaranteeStatus: number;
  price: LowestPrice;
}

/** The days asked for, as far as anything is on sale. */
export function readWindow({ query }: Call, stock: Stock): string[] {
  // Days are written year first, so comparing them as text puts them in order. Both ends belong to
  // the window: from 2031-03-05 to 2031-03-07 leaves three days at most. An end that isn't given
  // sets no bound.
  const { startDate = '', endDate } = query;
  return daysOnSale(stock).filter((day) => startDate <= day && (!endDate || day <= endDate));
}

/**
 * A condition that the query leaves out lets every group product pass. Ids are numbers in the
 * products but text in the query, hence the conversions.
 */
function isWanted({ query }: Call, { type, regionId, poiIds = [], departure = '' }: Product): boolean {
  const airports = readList(query.departure);
  return (
    type === TYPE.GROUP &&
    (!query.regionId || String(regionId) === query.regionId) &&
    (!query.poiId || poiIds.map(String).includes(query.poiId)) &&
    (airports.length === 0 || airports.includes(departure))
  );
}

function searchTours(call: Call) {
  const { db, query } = call;
  const stock = readStock(db);
  const days = readWindow(call, stock);
  const buyer = buyerOf(call);
  const guarantees = readList(query.guaranteeStatus).map(Number);

  const found = [...db.products.values()]
    .filter((product) => isWanted(call, product))
    .map((product) => {
      // The departures of all packages of a product go into one list, so a date comes twice if two
      // packages leave on it. A date without a price adds nothing.
      const departures = packagesOf(stock, product).flatMap((pack) =>
        departureDays(stock, pack, days).flatMap((date): Departure[] => {
          const price = lowestPriceOfRun(stock, pack, date, buyer);
          return price ? [{ date, guaranteeStatus: pack.departures.guarantee ?? 0, price }] : [];
        }),
      );
      // Sorted by date because `startDateAsc` reads only the first departure. The filter below
      // also drops a product with no departures, even if no guarantee is asked for, since `some`
      // is false for an empty list; the `!` on the lowest price and on `departures[0]` rely on
      // that. One departure of a wanted status is enough, and the others stay in the answer.
      return { product, departures: departures.sort((a, b) => a.date.localeCompare(b.date)) };
    })
    .filter(({ departures }) =>
      departures.some(({ guaranteeStatus }) => guarantees.length === 0 || guarantees.includes(guaranteeStatus)),
    )
    .map(({ product, departures }) => ({
      product,
      departures,
      lowest: findLowest(departures.map(({ price }) => price))!,
    }));

  type Found = (typeof found)[number];
  const orders: Record<string, (a: Found, b: Found) => number> = {
    priceAsc: (a, b) => a.lowest.total - b.lowest.total,
    startDateAsc: (a, b) => a.departures[0]!.date.localeCompare(b.departures[0]!.date),
    activityDaysAsc: (a, b) => (a.product.days ?? 1) - (b.product.days ?? 1),
  };
  // A selected product counts 1 and any other 0, so selected ones come first.
  const recommended = (a: Found, b: Found) =>
    Number(b.product.isSelected ?? false) - Number(a.product.isSelected ?? false);
  const order = orders[query.sortBy ?? ''] ?? recommended;
  // Counts groups, not pages: an offset of 20 gives the 21st to the 40th. Groups that the order
  // holds equal go by id, so that they keep their places from one page to the next.
  const offset = readNumber(query.offset, 0);
  return {
    total: found.length,
    groups: found
      .sort((a, b) => order(a, b) || a.product.id - b.product.id)
      .slice(offset, offset + PAGE)
      .map(({ product, departures, lowest }) =>
        withReply(product, {
          id: product.id,
          name: product.name,
          image: product.images?.[0]?.url ?? '',
          activityDays: product.days ?? 1,
          isSelected: product.isSelected ?? false,
          guaranteeStatus: [...new Set(departures.map(({ guaranteeStatus }) => guaranteeStatus))],
          tags: listTags(product),
          availableDates: departures.map(({ date, guaranteeStatus }) => ({ date, guaranteeStatus })),
          ...listPrices(lowest),
        }),
      ),
  };
}

export function listTags({ tags = [] }: Product) {
  return tags.map(({ id, name, type, description }) => ({ id, name, type, info: { description } }));
}

/** A card's prices, for one person. */
export function listPrices({ perPerson, originalPerPerson, memberPerPerson }: LowestPrice) {
  // Compared with undefined, so a member price of 0 would still be shown. Without a member price
  // its field is left out altogether.
  return {
    price: perPerson,
    originalPrice: originalPerPerson,
    hasMemberDiscountPrice: memberPerPerson !== undefined,
    ...(memberPerPerson !== undefined && { memberDiscountPrice: memberPerPerson }),
  };
}

/** The departures of one day, or all that are still to come in its month. */
function listTours(call: Call) {
  const { query, currency } = call;
  const day = isDay(query.activityStartDate) ? query.activityStartDate : refuse('CP01005');
  const month = `${day.slice(0, 7)}-01`;
  // 31 days after the first of a month always fall in the next one: 2031-02-01 leads to
  // 2031-03-04, which is cut back to 2031-03-01.
  const days = query.searchMode === 'day' ? [day] : nightsOf(month, `${addDays(month, 31).slice(0, 7)}-01`);
  const stock = readStock(call.db);
  const tours = findPackages(call, query.tourIds)
    .flatMap((pack) => departureDays(stock, pack, days).map((date) => describeTour(call, stock, pack, date)))
    .sort((a, b) => a.tour.date.localeCompare(b.tour.date));
  // Departures that can't be booked stay in the list, but neither lowest price may come from them.
  const open = tours.filter(({ tour }) => tour.ratePlan.inventoryStatus === STATUS.BOOKABLE);
  return {
    tours: tours.map(({ tour }) => tour),
    lowestPrice: lowestOf(open.map(({ tour }) => tour.ratePlan.discountPricePerPerson)),
    lowestDepositPrice: lowestOf(open.flatMap(({ deposit }) => (deposit ? [convert(call.db, deposit, currency)] : []))),
  };
}

/**
 * Describes one package on one date. The deposit is handed back beside the tour, unconverted and
 * for one person, because the tour itself carries it converted and multiplied by the quantity.
 */
function describeTour(call: Call, stock: Stock, pack: Package, date: string) {
  const { db, query, currency } = call;
  const count = readCount(query.quantity, 1);
  const offers = offerPackage(stock, pack, { day: date, count }, buyerOf(call));
  // Only the first plan is shown, so `offerPackage` has to give at least one.
  const [offer] = offers.plans;
  const product = productOf(stock, pack);
  const deposit = depositFor(product, 1);
  const { flights = [], guarantee = 0 } = pack.departures;
  // Once it is too late to join, no seat can be had any more.
  const isClosed = offer!.status === STATUS.TOO_EARLY;
  // A flight's `day` counts from the tour's date: day 4 of a tour on 2031-05-07 departs on
  // 2031-05-11, and arrives on 2031-05-12 if it flew through the night.
  const tour = withReply(pack, {
    id: pack.id,
    name: pack.name,
    date,
    people: 1,
    totalSeat: pack.groupSize ?? pack.units,
    guaranteeStatus: guarantee,
    ...(deposit && { depositPrice: convert(db, deposit, currency) * count }),
    flightInfo: flights.map(({ airline, flightNumber, status, day, from, leavesAt, to, arrivesAt }) => ({
      airline,
      flightNumber,
      status,
      departure: from,
      departureDate: addDays(date, day),
      departureHour: leavesAt,
      arrival: to,
      // A flight that lands at an earlier hour has flown through the night.
      arrivalDate: addDays(date, arrivesAt < leavesAt ? day + 1 : day),
      arrivalHour: arrivesAt,
    })),
    ratePlan: {
      ...planMeta(offer!, isClosed ? { ...offers, left: 0 } : offers, currency),
      name: pack.name,
      isDefault: true,
    },
  });
  return { tour, deposit };
}

export const tourRoutes: Routes = {
  'GET /web-api/v1/group/search': searchTours,
  'GET /web-api/v1/group/:id': (call) => {
    const product = call.db.products.get(call.params.id) ?? notFound('CP11001');
    // A product of another type exists, but is refused here with a code of its own.
    return product.type === TYPE.GROUP ? productRecord(call, product) : refuse('CP11002');
  },
  'GET /web-api/v1/tours': listTours,
};
