import { weekday } from '../clock.ts';
import { SHORTEST_JOURNEY } from '../data/rail.ts';
import type { Db, Member, Plan, Room, Stay } from '../db.ts';
import { ADULT_AGE, countLeft, planStatus, STATUS, type Stock, type Wish } from './availability.ts';
import { couponValue, judgeCoupon, runningOwnCoupon, VERDICT } from './coupons.ts';
import { TYPE } from './items.ts';
import { convert, roundMoney, sum } from './money.ts';
import type { StayPrice } from './sale.ts';

/** A price with nothing added and nothing taken off. */
export function flatPrice(list: number): StayPrice {
  const none = { planDiscount: 0, hostDiscount: 0, memberDiscount: 0, isMember: false, cleaning: 0 };
  return { list, extraGuests: [], nights: 1, ...none };
}

/** The partners whose prices hold the cleaning already. */
const CLEANING_INCLUDED = new Set(['RTX', 'TL-Lincoln']);

/** The partner whose extra guests have no line of their own, so that the room's price holds them. */
const GUESTS_INCLUDED = 'TL-Lincoln';

export function priceStay(db: Db, stay: Stay, room: Room, plan: Plan, wish: Wish, member?: Member): StayPrice {
  const perRoom = wish.nights.reduce((total, night) => total + nightPrice(db, room, night) * plan.factor, 0);
  const list = Math.round(perRoom) * wish.rooms;
  const planDiscount = Math.round(list * plan.discount);
  const hostDiscount = Math.round((list - planDiscount) * (stay.hostDiscount?.rate ?? 0));
  const nights = wish.nights.length;
  const extraGuests = findExtraGuests(room, wish);
  const areGuestsIncluded = stay.partner === GUESTS_INCLUDED;
  const included =
    (areGuestsIncluded ? extrasTotal({ extraGuests, nights }) : 0) +
    (stay.type === TYPE.RAIL_BUNDLE ? SHORTEST_JOURNEY * wish.rooms : 0);
  return {
    // Where the room has no price, nothing is sold with it either.
    list: list && list + included,
    extraGuests: areGuestsIncluded ? [] : extraGuests,
    nights,
    planDiscount,
    hostDiscount,
    memberDiscount: Math.round((list - planDiscount - hostDiscount) * plan.memberRate),
    isMember: member !== undefined,
    cleaning: CLEANING_INCLUDED.has(stay.partner) ? 0 : room.cleanFee * wish.rooms,
  };
}

export function nightPrice(db: Db, room: Pick<Room, 'id' | 'base' | 'weekend'>, night: string): number {
  const override = db.calendar.get(`${room.id}/${night}`)?.price;
  if (override !== undefined || room.weekend === room.base) return override ?? room.base;
  const isWeekend = weekday(night) === 5 || weekday(night) === 6;
  return isWeekend ? room.weekend : room.base;
}

/** The oldest guests take the standard places; the fee of the others follows from their age. */
function findExtraGuests(room: Room, wish: Wish): StayPrice['extraGuests'] {
  return (wish.guests ?? []).flatMap((ages, index) =>
    [...ages]
      .sort((a, b) => b - a)
      .slice(room.people)
      .map((age) => ({ room: index, age, fee: feeAt(room, age) })),
  );
}

export function feeAt({ extra }: Pick<Room, 'extra'>, age: number): number {
  const bandAge = Math.min(age, ADULT_AGE);
  return extra.bands.find(({ from, to }) => from <= bandAge && bandAge <= to)?.fee ?? 0;
}

export function extrasTotal({ extraGuests, nights }: Pick<StayPrice, 'extraGuests' | 'nights'>): number {
  return extraGuests.reduce((total, { fee }) => total + fee * nights, 0);
}

/** What is due before a coupon. */
export function payable(price: StayPrice, subsidy = 0): number {
  const memberDiscount = price.isMember ? price.memberDiscount : 0;
  const discounts = price.planDiscount + price.hostDiscount + memberDiscount;
  return price.list + extrasTotal(price) + price.cleaning - discounts - subsidy;
}

/** The three prices that cards and rooms show, in the asked currency: without the cleaning fee. */
export interface ShownPrice {
  defaultPrice: number;
  discountPrice: number;
  memberDiscountPrice: number;
  hasMemberDiscountPrice: boolean;
  couponText: string | undefined;
  cleanFee: number;
}

/** A stay or a product, as its coupons know it. */
export type Seller = Pick<Stay, 'id' | 'ownCoupon'> & { cityId?: number };

export function showPrice(db: Db, seller: Seller, price: StayPrice, buyer: Buyer): ShownPrice {
  const inCurrency = (twd: number) => convert(db, twd, buyer.currency);
  const extras = price.extraGuests.map(({ fee }) => inCurrency(fee) * price.nights);
  const defaultPrice = sum(inCurrency(price.list), ...extras);

  const due = payable(price);
  const coupon = findCoupon(db, seller, due, buyer);
  const couponOff = coupon ? inCurrency(couponValue(coupon, due)) : 0;
  const memberOff = inCurrency(price.memberDiscount);
  const forAll = sum(defaultPrice, -inCurrency(price.planDiscount), -inCurrency(price.hostDiscount), -couponOff);
  const forMembers = Math.max(0, sum(forAll, -memberOff));
  return {
    defaultPrice,
    discountPrice: price.isMember ? forMembers : Math.max(0, forAll),
    memberDiscountPrice: forMembers,
    hasMemberDiscountPrice: price.memberDiscount > 0,
    couponText: coupon && couponOff > 0 ? (coupon.displayText ?? coupon.id) : undefined,
    cleanFee: inCurrency(price.cleaning),
  };
}

/** Who asks, in which currency, with which coupon. */
export interface Buyer {
  member: Member | undefined;
  currency: string;
  couponCode?: string | undefined;
}

function findCoupon(db: Db, seller: Seller, due: number, { member, couponCode }: Buyer) {
  const isAccepted =
    couponCode && judgeCoupon(db, couponCode, { item: seller, payable: due, member }) === VERDICT.ACCEPTED;
  return isAccepted ? db.coupons.get(couponCode) : runningOwnCoupon(db, seller);
}

export interface PlanOffer {
  plan: Plan;
  status: number;
  price: StayPrice;
  shown: ShownPrice;
}

export interface RoomOffer {
  room: Room;
  left: number;
  plans: PlanOffer[];
}

/** Everything that a stay offers for a wish, bookable or not: the one source of lists, map, rooms and previews. */
export function findOffers(
  stock: Stock,
  stay: Stay,
  wish: Wish,
  buyer: Buyer,
  rooms = stock.roomsOf(stay.id),
): RoomOffer[] {
  const { db } = stock;
  return rooms.map((room) => ({
    room,
    left: countLeft(stock, room, wish.nights),
    plans: stock.plansOf(room.id).map((plan) => {
      const price = priceStay(db, stay, room, plan, wish, buyer.member);
      return {
        plan,
        price,
        status: planStatus(stock, stay, room, plan, wish, price.list),
        shown: showPrice(db, stay, price, buyer),
      };
    }),
  }));
}

export function isBookable(offer: RoomOffer): boolean {
  return offer.plans.some(({ status }) => status === STATUS.BOOKABLE);
}

export function cheapestPlan(offers: RoomOffer[]): PlanOffer | undefined {
  return offers
    .flatMap(({ plans }) => plans)
    .filter(({ status }) => status === STATUS.BOOKABLE)
    .reduce<PlanOffer | undefined>(
      (best, offer) => (best && best.shown.discountPrice <= offer.shown.discountPrice ? best : offer),
      undefined,
    );
}

/** A card's price: for one room and night. */
export function perRoomNight(total: number, wish: Wish, currency: string): number {
  return roundMoney(total / wish.nights.length / wish.rooms, currency);
}
