import type { Id } from '../basics.ts';
import { addDays } from '../clock.ts';
import { translate } from '../data/productNames.ts';
import type { Db, Member, Package, PackagePlan, Product } from '../db.ts';
import { refuse } from '../http.ts';
import { ADULT_AGE, STATUS, type Stock } from './availability.ts';
import { ADULT_TICKET, chooseCombination, offerCombination } from './combinations.ts';
import { daysOnSale, departureDays, isTooEarly, runsOn } from './departures.ts';
import { convert, roundMoney } from './money.ts';
import { type Buyer, feeAt, flatPrice, nightPrice, type ShownPrice, showPrice } from './price.ts';
import { REFUSED, type Sale, type StayPrice, type Wanted } from './sale.ts';

export function packagesOf({ db }: Stock, { packageIds }: Product): Package[] {
  return packageIds.flatMap((id) => db.packages.get(String(id)) ?? []);
}

export function productOf({ db }: Stock, { productId }: Package): Product | undefined {
  return db.products.get(String(productId));
}

/** How many there are of a room, package or combination on a day without exceptions. */
export function unitsOf(db: Db, unit: Id): number {
  const owner = db.rooms.get(String(unit)) ?? db.packages.get(String(unit));
  if (owner) return owner.units;
  const combinations = [...db.packages.values()].flatMap((pack) => pack.combinations ?? []);
  return combinations.find(({ id }) => id === String(unit))?.units ?? 0;
}

/** A package's own plan has its name and price; the others differ in what is said. */
function plansOf({ id, name, refundPolicyId, paidItemIds, plans = [] }: Package): PackagePlan[] {
  const own = { id, name, factor: 1, refundPolicyId, paidItemIds };
  return [own, ...plans.map((plan) => ({ ...own, ...plan }))];
}

export interface PackageWish {
  day: string;
  /** Portions, seats or cabins. */
  count: number;
  /** All ages; without them the package's own number of adults is meant. */
  guests?: number[];
}

export interface PackageOffer {
  plan: PackagePlan;
  status: number;
  price: StayPrice;
  shown: ShownPrice;
}

export interface PackageOffers {
  left: number;
  /** How many people share the price. */
  heads: number;
  plans: PackageOffer[];
}

/** What a package costs for a wish, bookable or not. */
export function offerPackage(
  stock: Stock,
  pack: Package,
  wish: PackageWish,
  buyer: Buyer,
  isRunning = runsOn(stock, pack, wish.day),
): PackageOffers {
  const { db } = stock;
  const included = pack.people * wish.count;
  const heads = wish.guests?.length ?? included;
  const left = isRunning ? stock.leftOn(pack, wish.day) : 0;
  const hasRoom = heads <= included + pack.extra.maxCount * wish.count;
  const seller = productOf(stock, pack) ?? { id: pack.productId };
  return {
    left,
    heads: Math.max(1, heads),
    plans: plansOf(pack).map((plan) => {
      const price = pricePackage(db, pack, plan, wish, buyer.member);
      return {
        plan,
        status: statusOf(stock, pack, wish, left, hasRoom),
        price,
        shown: showPrice(db, seller, price, buyer),
      };
    }),
  };
}

function statusOf(stock: Stock, pack: Package, { day, count }: PackageWish, left: number, hasRoom: boolean): number {
  if (isTooEarly(stock, pack, day)) return STATUS.TOO_EARLY;
  if (left === 0) return STATUS.SOLD_OUT;
  if (count > left) return STATUS.TOO_FEW_LEFT;
  return hasRoom ? STATUS.BOOKABLE : STATUS.TOO_MANY_PEOPLE;
}

function pricePackage(
  db: Db,
  pack: Package,
  { factor }: PackagePlan,
  { day, count, guests = [] }: PackageWish,
  member: Member | undefined,
): StayPrice {
  const { id, price, weekendPrice = price, discount, memberRate } = pack;
  const list = Math.round(nightPrice(db, { id, base: price, weekend: weekendPrice }, day) * factor) * count;
  const planDiscount = Math.round(list * discount);
  return {
    ...flatPrice(list),
    // The oldest are included; the others pay once for the whole trip.
    extraGuests: [...guests]
      .sort((a, b) => b - a)
      .slice(pack.people * count)
      .map((age, index) => ({ room: index % count, age, fee: feeAt(pack, age) })),
    planDiscount,
    memberDiscount: Math.round((list - planDiscount) * memberRate),
    isMember: member !== undefined,
  };
}

/** The least for which a package can be had on a day, in the buyer's currency. */
export interface LowestPrice {
  total: number;
  perPerson: number;
  /** Before all discounts. */
  originalPerPerson: number;
  memberPerPerson: number | undefined;
}

/** Undefined when the package can't be had that day. */
export function lowestPriceOn(stock: Stock, pack: Package, day: string, buyer: Buyer): LowestPrice | undefined {
  return runsOn(stock, pack, day) ? lowestPriceOfRun(stock, pack, day, buyer) : undefined;
}

/** The same for one of its `departureDays`, which spares long lists a second look. */
export function lowestPriceOfRun(stock: Stock, pack: Package, day: string, buyer: Buyer): LowestPrice | undefined {
  if (isTooEarly(stock, pack, day)) return undefined;
  return findLowest(
    pack.combinations ? combinationPrices(stock, pack, day, buyer) : planPrices(stock, pack, day, buyer),
  );
}

export function findLowest(
  prices: (LowestPrice | undefined)[],
  by: 'total' | 'perPerson' = 'total',
): LowestPrice | undefined {
  return prices.reduce((lowest, price) => (!lowest || (price && price[by] < lowest[by]) ? price : lowest), undefined);
}

function planPrices(stock: Stock, pack: Package, day: string, buyer: Buyer): LowestPrice[] {
  const { heads, plans } = offerPackage(stock, pack, { day, count: 1 }, buyer, true);
  const each = (total: number) => perHead(total, heads, buyer.currency);
  return plans
    .filter(({ status }) => status === STATUS.BOOKABLE)
    .map(({ shown }) => ({
      total: shown.discountPrice,
      perPerson: each(shown.discountPrice),
      originalPerPerson: each(shown.defaultPrice),
      memberPerPerson: shown.hasMemberDiscountPrice ? each(shown.memberDiscountPrice) : undefined,
    }));
}

function combinationPrices(stock: Stock, pack: Package, day: string, { currency }: Buyer): LowestPrice[] {
  return (pack.combinations ?? []).flatMap((combination) => {
    const { left, single, tickets } = offerCombination(stock, pack, combination, day, true);
    // Nobody travels without an adult.
    const adult = tickets?.find(({ id, inventory }) => id === ADULT_TICKET && inventory > 0);
    const price = single?.price ?? adult?.price;
    if (left === 0 || price === undefined) return [];
    const total = convert(stock.db, price, currency);
    const perPerson = perHead(total, single?.unitCount ?? 1, currency);
    return [{ total, perPerson, originalPerPerson: perPerson, memberPerPerson: undefined }];
  });
}

export function perHead(total: number, heads: number, currency: string): number {
  return roundMoney(total / heads, currency);
}

/** The least that a product costs, in TWD; undefined when nothing of it can be booked. */
export function lowestPriceOf(stock: Stock, product: Product): number | undefined {
  const buyer = { member: undefined, currency: 'TWD' };
  const days = daysOnSale(stock);
  const prices = packagesOf(stock, product).flatMap((pack) =>
    departureDays(stock, pack, days).map((day) => lowestPriceOfRun(stock, pack, day, buyer)),
  );
  return findLowest(prices)?.total;
}

/** What is due first for so many people; undefined where everything is paid at once. */
export function depositFor(product: Product | undefined, heads: number): number | undefined {
  return product?.deposit && product.deposit * heads;
}

/**
 * Sells a package of an activity, tour or cruise. Refuses with "402003" where there is no price for the day, "402004"
 * when too few are left and "502019" when it is too early.
 */
export function sellPackage(stock: Stock, wanted: Wanted, member: Member | undefined): Sale {
  const pack = stock.db.packages.get(wanted.roomId) ?? refuse(REFUSED.NO_PRICE);
  if (!runsOn(stock, pack, wanted.firstDay)) refuse(REFUSED.NO_PRICE);
  return pack.combinations ? sellCombination(stock, pack, wanted) : sellPlan(stock, pack, wanted, member);
}

function sellPlan(stock: Stock, pack: Package, wanted: Wanted, member: Member | undefined): Sale {
  const { firstDay: day, count } = wanted;
  const guests = wanted.guests.flat();
  const wish = { day, count, ...(guests.length > 0 && { guests }) };
  const { heads, plans } = offerPackage(stock, pack, wish, { member, currency: 'TWD' });
  const offer = plans.find(({ plan }) => String(plan.id) === wanted.planId) ?? refuse(REFUSED.NO_PRICE);
  if (offer.status === STATUS.TOO_EARLY) refuse(REFUSED.TOO_EARLY);
  if (offer.status === STATUS.SOLD_OUT || offer.status === STATUS.TOO_FEW_LEFT) refuse(REFUSED.SOLD_OUT);
  if (offer.status !== STATUS.BOOKABLE) refuse(REFUSED.NO_PRICE);

  const { plan, price } = offer;
  return {
    ...saleOf(stock, pack, day, heads),
    takes: [{ unit: pack.id, dates: [day], count }],
    price,
    room: { ...roomOf(pack), count },
    plan: {
      id: plan.id,
      names: translate(plan.name),
      isDefault: plan.id === pack.id,
      foods: [],
      paidItemIds: plan.paidItemIds,
    },
    refundPolicyId: plan.refundPolicyId,
    guests: guests.length > 0 ? wanted.guests : [Array<number>(heads).fill(ADULT_AGE)],
  };
}

function sellCombination(stock: Stock, pack: Package, wanted: Wanted): Sale {
  const { firstDay: day } = wanted;
  const { combination, single, tickets, count, total, guests } = chooseCombination(stock, pack, wanted);
  return {
    ...saleOf(stock, pack, day, guests.length),
    takes: [{ unit: combination.id, dates: [day], count }],
    price: flatPrice(total),
    room: { ...roomOf(pack), count: 1 },
    combination: {
      id: combination.id,
      modules: (pack.modules ?? []).map(({ name, options }, index) => ({
        name,
        optionName: options.find(({ id }) => id === combination.optionIds[index])?.name ?? null,
      })),
      ...(single && { single }),
      ...(tickets && { tickets }),
    },
    refundPolicyId: pack.refundPolicyId,
    guests: [guests],
  };
}

function roomOf({ id, name, productId }: Package) {
  return { id, names: translate(name), type: 0, images: [packagePicture({ id, productId })] };
}

export function packagePicture({ id, productId }: Pick<Package, 'id' | 'productId'>): string {
  return `/cdn/img/ticket/${productId}-${id}/{size}/package.svg`;
}

/** What every kind of package has in common when it is sold. */
function saleOf(stock: Stock, pack: Package, day: string, heads: number) {
  const product = productOf(stock, pack) ?? refuse(REFUSED.NO_PRICE);
  const deposit = depositFor(product, heads);
  return {
    itemId: product.id,
    checkInDate: day,
    checkOutDate: addDays(day, (product.days ?? 1) - 1),
    taxRate: stock.db.settings.taxes[product.countryId ?? 1] ?? 0,
    currency: 'TWD',
    ...(deposit && { deposit }),
  };
}
