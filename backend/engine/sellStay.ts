import { nightsOf } from '../clock.ts';
import type { Member, Plan, Room, Stay } from '../db.ts';
import { refuse } from '../http.ts';
import { joinNames } from '../locales.ts';
import { planStatus, STATUS, type Stock, type Wish } from './availability.ts';
import { priceStay } from './price.ts';
import { REFUSED, type Sale, type Wanted } from './sale.ts';

/** Sells a room of a stay, or says why it can't be had. */
export function sellStay(stock: Stock, wanted: Wanted, member: Member | undefined): Sale {
  const { db } = stock;
  const room = db.rooms.get(wanted.roomId);
  const plan = db.plans.get(wanted.planId);
  const stay = room && db.stays.get(String(room.stayId));
  const nights = nightsOf(wanted.firstDay, wanted.lastDay);
  if (!stay || stay.isOffline || plan?.roomId !== room.id || nights.length === 0) refuse(REFUSED.NO_PRICE);

  const wish = {
    checkIn: wanted.firstDay,
    checkOut: wanted.lastDay,
    nights,
    rooms: wanted.count,
    guests: wanted.guests,
  };
  const sale = saleOfStay(stock, stay, room, plan, wish, member);
  const status = planStatus(stock, stay, room, plan, wish, sale.price.list);
  if (status === STATUS.TOO_EARLY) refuse(REFUSED.TOO_EARLY);
  if (status === STATUS.SOLD_OUT || status === STATUS.TOO_FEW_LEFT) refuse(REFUSED.SOLD_OUT);
  if (status !== STATUS.BOOKABLE) refuse(REFUSED.NO_PRICE);
  return sale;
}

/** What it would cost, whether it can still be had or not. */
export function saleOfStay({ db }: Stock, stay: Stay, room: Room, plan: Plan, wish: Wish, member?: Member): Sale {
  return {
    itemId: stay.id,
    checkInDate: wish.checkIn,
    checkOutDate: wish.checkOut,
    takes: [{ unit: room.id, dates: wish.nights, count: wish.rooms }],
    price: priceStay(db, stay, room, plan, wish, member),
    taxRate: db.settings.taxes[stay.countryId] ?? 0,
    currency: stay.currency,
    // Some properties send their names escaped already.
    room: {
      id: room.id,
      names: joinNames((part) => part(room.names).replaceAll('&amp;', '&')),
      type: room.type,
      count: wish.rooms,
      images: room.images,
    },
    plan: { id: plan.id, names: plan.names, isDefault: false, foods: plan.foods, paidItemIds: plan.paidItemIds },
    refundPolicyId: plan.refundPolicyId,
    guests: wish.guests ?? [],
  };
}
