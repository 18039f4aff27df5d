/*
 * Answers what packages cost and on which days they can be had, both for plain packages and for
 * those put together from module options. A request reads the stock once and passes it to the
 * engine's pricing functions together with the buyer, whose membership, currency and coupon bear
 * on the price. The results are then reshaped for the app, with amounts converted to the caller's
 * currency where the engine gives them in TWD. Nothing here changes stock or places an order.
 */
import { addDays, isDay } from '../clock.ts';
import type { Package } from '../db.ts';
import { ADULT_AGE, readStock, STATUS, type Stock } from '../engine/availability.ts';
import { chooseCombination, offerCombination } from '../engine/combinations.ts';
import { daysOnSale, departureDays, isTooEarly, runsOn } from '../engine/departures.ts';
import { convert, sum } from '../engine/money.ts';
import { timezoneOf } from '../engine/orderStatus.ts';
import {
  depositFor,
  lowestPriceOn,
  offerPackage,
  type PackageOffer,
  type PackageOffers,
  type PackageWish,
  packagePicture,
  perHead,
  productOf,
} from '../engine/packages.ts';
import { dateRules } from '../engine/refunds.ts';
import { type Call, notFound, type Routes, readList, readNumber, refuse, withReply } from '../http.ts';
import { dateRanges } from './previews.ts';
import { listRooms, sized } from './stays.ts';

/** The packages of a comma text, in its order. */
export function findPackages({ db }: Call, ids: string | undefined): Package[] {
  const asked = readList(ids);
  if (asked.length === 0) refuse('CP01005');
  // Unknown ids drop out silently, so the result can be shorter than the list asked for, or even
  // empty. Only a list without any id is refused.
  return asked.flatMap((id) => db.packages.get(id) ?? []);
}

export function buyerOf({ member, currency, query }: Call) {
  return { member, currency, couponCode: query.couponCode };
}

/** A plan's price and stock for what was asked. */
export function planMeta({ plan, status, shown }: PackageOffer, { left, heads }: PackageOffers, currency: string) {
  const { defaultPrice, discountPrice, memberDiscountPrice, hasMemberDiscountPrice, couponText } = shown;
  // Compares the two public prices only; a lower member price alone doesn't mark the plan as
  // reduced.
  const isReduced = discountPrice !== defaultPrice;
  return {
    id: plan.id,
    inventoryStatus: status,
    inventory: left,
    price: discountPrice,
    defaultPrice,
    discountPrice,
    useDiscount: isReduced,
    usePartnerDiscount: isReduced,
    hasMemberDiscountPrice,
    memberDiscountPrice: hasMemberDiscountPrice ? memberDiscountPrice : null,
    defaultPricePerPerson: perHead(defaultPrice, heads, currency),
    discountPricePerPerson: perHead(discountPrice, heads, currency),
    memberDiscountPricePerPerson: hasMemberDiscountPrice ? perHead(memberDiscountPrice, heads, currency) : null,
    ...(couponText && { coupon: { displayText: couponText } }),
  };
}

/** Nobody books more at once, and a slip of the pen must not fill the memory. */
const MOST = 999;

export function readCount(text: string | undefined, otherwise: number, least = 1): number {
  // The fallback is clamped as well. With the default least of 1, a count of 0 gives 1, 2.7 gives
  // 2 and 5000 gives 999.
  return Math.min(MOST, Math.max(least, Math.floor(readNumber(text, otherwise))));
}

function readPackageWish({ query }: Call, pack: Package, day: string): PackageWish {
  const count = readCount(query.roomQuantity, 1);
  // With neither adults nor children named, guests stays absent, which leaves the party for
  // offerPackage to settle. That is not the same as an empty list.
  if (query.adult === undefined && query.childAges === undefined) return { day, count };
  // Reached also when only children are named; the adults then default to full packages, so 3
  // packages for 2 people mean 6 adults. The least of 0 lets a query ask for no adults at all.
  const adults = readCount(query.adult, pack.people * count, 0);
  // Guests are a flat list of ages: 2 adults with children of 5 and 8 become two times ADULT_AGE,
  // then 5 and 8.
  return { day, count, guests: [...Array<number>(adults).fill(ADULT_AGE), ...readList(query.childAges).map(Number)] };
}

/** Without a date the next one is meant on which any of them can be had. */
function readDay({ query }: Call, stock: Stock, packages: Package[]): string {
  // A valid date is taken as it is, even if nothing runs on it; the packages are then listed with
  // the status of that day.
  if (isDay(query.checkInDate)) return query.checkInDate;
  // A neutral buyer keeps the chosen day the same for everyone, whatever their membership,
  // currency or coupon.
  const buyer = { member: undefined, currency: 'TWD' };
  const days = daysOnSale(stock);
  // One package with a price is enough for a day to be chosen. If no day has one, the answer falls
  // on the day after the first day on sale, so the list of days must not be empty.
  return days.find((day) => packages.some((pack) => lowestPriceOn(stock, pack, day, buyer))) ?? addDays(days[0]!, 1);
}

/** Packages in the form of a stay's rooms: all that were asked for, also on days on which they don't run. */
export function listPackageRooms(call: Call) {
  const { db, query, currency } = call;
  const stock = readStock(db);
  const packages = findPackages(call, query.roomIds);
  const day = readDay(call, stock, packages);
  const inCurrency = (twd: number) => convert(db, twd, currency);

  // Prices each package once; the rooms, rate plans, paid items, policies and lowest prices below
  // are all drawn from this list. The deposit depends on the head count that offerPackage worked
  // out, so it has to come after it.
  const found = packages.map((pack) => {
    const wish = readPackageWish(call, pack, day);
    const offers = offerPackage(stock, pack, wish, buyerOf(call));
    return { pack, wish, offers, deposit: depositFor(productOf(stock, pack), offers.heads) };
  });
  const plans = found.flatMap(({ offers }) => offers.plans.map(({ plan }) => plan));
  // Sets, because several plans may share a paid item or a policy, which is then listed once.
  const itemIds = new Set(plans.flatMap(({ paidItemIds }) => paidItemIds));
  // The first package's product sets the timezone for the refund dates of all policies in the
  // answer. Product id 0 stands in when no package was found.
  const timezone = timezoneOf(db, { itemId: packages[0]?.productId ?? 0 });
  const policyIds = new Set(plans.map(({ refundPolicyId }) => refundPolicyId));
  // Only bookable plans count towards the lowest prices, while the rooms also show plans that
  // can't be booked. Each plan carries its package's deposit, so a package without a bookable plan
  // adds no deposit either.
  const bookable = found.flatMap(({ offers, deposit }) =>
    offers.plans
      .filter(({ status }) => status === STATUS.BOOKABLE)
      .map((offer) => ({ ...planMeta(offer, offers, currency), deposit })),
  );

  return {
    rooms: found.map(({ pack, wish, offers, deposit }) => {
      const images = [packagePicture(pack)];
      return withReply(pack, {
        id: pack.id,
        bnbId: pack.productId,
        name: pack.name,
        images: { md: sized(images, '370xauto'), lg: sized(images, '750xauto'), description: [pack.name] },
        people: pack.people,
        maxPeopleCapacity: pack.people + pack.extra.maxCount,
        extraPeople: {
          maxCount: pack.extra.maxCount,
          maxCountTotal: pack.extra.maxCount * wish.count,
          age: pack.extra.bands.map((band) => ({ ...band, fee: inCurrency(band.fee) })),
        },
        type: 0,
        groupType: 0,
        ...(deposit && { depositPrice: inCurrency(deposit) }),
        ratePlans: offers.plans.map((offer) => planMeta(offer, offers, currency)),
      });
    }),
    ratePlans: found.flatMap(({ pack, offers }) =>
      offers.plans.map(({ plan }) => ({
        id: plan.id,
        name: plan.name,
        isDefault: plan.id === pack.id,
        foods: [],
        paidItemIds: plan.paidItemIds,
        refundPolicyId: plan.refundPolicyId,
      })),
    ),
    paidItems: [...db.paidItems.values()]
      .filter(({ id }) => itemIds.has(id))
      .map((item) =>
        withReply(item, {
          id: item.id,
          name: item.names['zh-tw'],
          description: Object.values(item.descriptionList).join(''),
          images: { lg: sized(item.images, '750xauto') },
        }),
      ),
    refundPolicies: [...db.refundPolicies.values()]
      .filter(({ id }) => policyIds.has(id))
      .map((policy) =>
        withReply(policy, {
          id: policy.id,
          policies: dateRules(policy, day, timezone),
          nonrefundableDateRanges: dateRanges(policy.noRefundDates),
        }),
      ),
    lowestPrice: lowestOf(bookable.map(({ discountPrice }) => discountPrice)),
    lowestPricePerPerson: lowestOf(bookable.map(({ discountPricePerPerson }) => discountPricePerPerson)),
    lowestDepositPrice: lowestOf(bookable.flatMap(({ deposit }) => (deposit ? [inCurrency(deposit)] : []))),
  };
}

export function lowestOf(amounts: number[]): number | null {
  // Math.min of nothing is Infinity, so an empty list must be caught first.
  return amounts.length > 0 ? Math.min(...amounts) : null;
}

function bookableDates(call: Call) {
  const stock = readStock(call.db);
  const days = daysOnSale(stock);
  return {
    bookableDates: readList(call.query.packageIds).map((id) => {
      // Unlike findPackages, an unknown id stays in the answer, with an empty list of dates. That
      // empty list is also why the pack! below is never reached without a package.
      const pack = call.db.packages.get(id);
      // Departure days narrow the list first, so that prices are worked out only for days on which
      // the package runs.
      const running = pack ? departureDays(stock, pack, days) : [];
      return {
        packageId: Number(id),
        dates: running.filter((day) => lowestPriceOn(stock, pack!, day, buyerOf(call)) !== undefined),
      };
    }),
  };
}

function listPackages(call: Call) {
  const { query } = call;
  const stock = readStock(call.db);
  const day = isDay(query.activityStartDate) ? query.activityStartDate : refuse('CP01005');
  return {
    packages: findPackages(call, query.packageIds).map((pack) => {
      // No price at all is what marks a package as sold out here; lowestPrice is null in exactly
      // that case.
      const lowest = lowestPriceOn(stock, pack, day, buyerOf(call));
      return withReply(pack, {
        id: pack.id,
        name: pack.name,
        lowestPrice: lowest?.total ?? null,
        isSoldOut: lowest === undefined,
        pricingMethod: pack.pricingMethod ?? 'single',
      });
    }),
  };
}

/** The package that the address names, if it belongs to the activity there. */
function findPackage({ db, params }: Call): Package {
  const pack = db.packages.get(params.packageId!);
  // A package without combinations counts as not found, since it has no modules to choose from.
  // The product id is made a text because address parts are texts.
  return pack?.combinations && String(pack.productId) === params.id ? pack : notFound('CP08001');
}

/** What can be put together on a day. Combinations that are sold out are left out, and so go the options only they have. */
function listModules(call: Call) {
  const { db, query, currency } = call;
  const pack = findPackage(call);
  const day = isDay(query.activityStartDate) ? query.activityStartDate : refuse('CP01005');
  const stock = readStock(db);
  // Closed means the day is too early for this package. It overrides the stock: no combination is
  // offered and every option gets TOO_EARLY.
  const isClosed = isTooEarly(stock, pack, day);
  const inCurrency = <T extends { price: number }>(offer: T): T => ({
    ...offer,
    price: convert(db, offer.price, currency),
  });

  const offers = (pack.combinations ?? []).map((combination) => ({
    combination,
    ...offerCombination(stock, pack, combination, day),
  }));
  const available = isClosed ? [] : offers.filter(({ left }) => left > 0);
  // Options are matched by position: optionIds[0] belongs to the first module, optionIds[1] to the
  // second. Say option 7 of the first module is in [7, 1] with 0 left and in [7, 2] with 3 left:
  // it is bookable through the second. With 0 left in both it is sold out, provided the package
  // runs that day.
  const statusOf = (optionId: number, module: number): number => {
    if (isClosed) return STATUS.TOO_EARLY;
    const has = ({ combination }: (typeof offers)[number]) => combination.optionIds[module] === optionId;
    if (available.some(has)) return STATUS.BOOKABLE;
    return offers.some(has) && runsOn(stock, pack, day) ? SOLD_OUT : NO_COMBINATION;
  };

  // Every option stays in the modules with its status, while availableCombinations holds just
  // those with something left. Tickets lose their units field before they go out.
  return withReply(pack, {
    modules: (pack.modules ?? []).map((module, index) => ({
      ...module,
      options: module.options.map((option) => ({ ...option, inventoryStatus: statusOf(option.id, index) })),
    })),
    availableCombinations: available.map(({ combination, single, tickets }) => ({
      moduleOptionIds: combination.optionIds,
      combinationOptionId: combination.id,
      ...(single && { singleOffering: inCurrency(single) }),
      ...(tickets && { ticketOffering: tickets.map(({ units: _, ...ticket }) => inCurrency(ticket)) }),
    })),
  });
}

/** As the app knows the state of an option. */
const SOLD_OUT = 1;
/**
 * Covers two cases: no combination contains the option, or the package doesn't run that day.
 */
const NO_COMBINATION = 2;

function priceCombination(call: Call) {
  const { db, body, currency } = call;
  const pack = findPackage(call);
  const stock = readStock(db);
  if (!isDay(body.activityStartDate)) refuse('CP01005');
  const { combinationOptionId, singleCount, ticketCount } = body;
  const {
    single,
    tickets = [],
    guests,
  } = chooseCombination(stock, pack, {
    firstDay: body.activityStartDate,
    combinationOptionId: String(combinationOptionId),
    singleCount,
    ...(Array.isArray(ticketCount) && { ticketCount }),
  });
  // Singles and tickets are priced alike from here on: 1 single at 1000 and 2 tickets at 300 add
  // up to 1600 before any conversion.
  const bought = [...(single ? [single] : []), ...tickets];
  const product = productOf(stock, pack);
  // depositPrice is 0 when no deposit applies, so isSupportDeposit tells whether the product has
  // one at all.
  return {
    // One unit is converted, then multiplied, as in the order.
    defaultPrice: sum(...bought.map(({ price, count }) => convert(db, price, currency) * count)),
    depositPrice: convert(db, depositFor(product, guests.length) ?? 0, currency),
    isSupportDeposit: product?.deposit !== undefined,
  };
}

/**
 * One package id among roomIds sends the whole request to listPackageRooms, which then drops the
 * ids that aren't packages.
 */
export const packageRoutes: Routes = {
  /** Rooms and packages share one series of ids. */
  'GET /web-api/v1/rooms': (call) =>
    readList(call.query.roomIds).some((id) => call.db.packages.has(id)) ? listPackageRooms(call) : listRooms(call),

  'GET /web-api/v1/packages': listPackages,
  'GET /web-api/v1/packages/bookable-dates': bookableDates,
  'GET /web-api/v1/activity/:id/package/:packageId/modules': listModules,
  'POST /web-api/v1/activity/:id/packages/:packageId/price': priceCombination,
};
