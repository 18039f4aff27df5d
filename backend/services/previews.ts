/*
 * Turns what the app sends into a priced bill and keeps it as a quote, whose random id goes back
 * as the token. A request is first read into a wanted booking, which the engine sells against the
 * present stock. The sale then gets its subsidy, next its coupon, and last its totals, and that
 * order matters because the coupon is judged on a bill that already holds the subsidy. Bundles
 * with rail tickets also need an entry in `db.railChecks`, written by an earlier check. Questions
 * about customer fields leave a mark on the item that a later preview compares.
 */
import { randomUUID } from 'node:crypto';

import { addDays, dayIn, daysBetween, isDay, now, weekday } from '../clock.ts';
import { rtxNotices } from '../data/partners.ts';
import { RAIL_CONTRACT } from '../data/rail.ts';
import { TEST_PLANS } from '../data/testNumbers.ts';
import type { Bill, Db, Member, Order, Quote, RailRoom, RailTrip } from '../db.ts';
import { amountRecord, totalsOf } from '../engine/amount.ts';
import { ADULT_AGE, CHILD_AGE, LONGEST_STAY, readStock } from '../engine/availability.ts';
import { couponValue, findVoucher, judgeCoupon, runningOwnCoupon, VERDICT } from '../engine/coupons.ts';
import { findItem } from '../engine/items.ts';
import { findByEmail } from '../engine/members.ts';
import { convert } from '../engine/money.ts';
import { findParentOrder } from '../engine/orders.ts';
import { sellPackage } from '../engine/packages.ts';
import { addJourney, readTrip, saleOfTickets, ticketQuota } from '../engine/rail.ts';
import { dateRules, noRefundNights } from '../engine/refunds.ts';
import type { Sale, Wanted } from '../engine/sale.ts';
import { sellStay } from '../engine/sellStay.ts';
import { type Call, notFound, type Routes, readCount, refuse, requireMember } from '../http.ts';

// biome-ignore lint/suspicious/noExplicitAny: bodies come from outside and are read field by field.
type Sent = any;

/** The ages of each room's guests, which the app sends as adults and counted ages. */
function readGuests(people: Sent): number[][] {
  // No list means no guests, which sellRoom refuses later on.
  if (!Array.isArray(people)) return [];
  const rooms = people.map((room) => [
    { age: ADULT_AGE, count: readCount(room?.adult) },
    ...(Array.isArray(room?.child) ? room.child : []).map((child: Sent) => ({
      age: Number(child?.age) || 0,
      count: readCount(child?.count),
    })),
  ]);
  // Too many are refused before there is an entry for each of them.
  readCount(rooms.length);
  // The sum over all rooms goes through the same limit as a single count, so many rooms with
  // modest numbers cannot add up to a huge list.
  readCount(rooms.flat().reduce((total, { count }) => total + count, 0));
  // One room with adult 2 and child [{ age: 5, count: 1 }] becomes [[ADULT_AGE, ADULT_AGE, 5]]. A
  // child without a readable age counts as 0 years old.
  return rooms.map((groups) => groups.flatMap(({ age, count }) => Array<number>(count).fill(age)));
}

/**
 * Reads stays, activities and packages alike, which name their first day and their id differently.
 * Without a valid check-out day the last day equals the first. The optional fields are left out
 * altogether when they were not sent, so the engine can tell "not asked" from a value.
 */
export function readWanted(sent: Sent): Wanted {
  const firstDay = sent?.checkInDate ?? sent?.activityStartDate;
  const roomId = sent?.roomId ?? sent?.packageId ?? sent?.id;
  if (roomId === undefined || !isDay(firstDay)) refuse('CP01005');
  const lastDay = isDay(sent.checkOutDate) ? sent.checkOutDate : firstDay;
  if (daysBetween(firstDay, lastDay) > LONGEST_STAY) refuse('402003');
  return {
    roomId: String(roomId),
    planId: String(sent.ratePlanId ?? TEST_PLANS[roomId] ?? ''),
    firstDay,
    lastDay,
    count: Math.max(1, readCount(sent.roomCount)),
    guests: readGuests(sent.people),
    ...(sent.combinationOptionId !== undefined && { combinationOptionId: String(sent.combinationOptionId) }),
    ...(sent.singleCount != null && { singleCount: Number(sent.singleCount) }),
    ...(Array.isArray(sent.ticketCount) && { ticketCount: sent.ticketCount }),
  };
}

/**
 * The id alone decides what is sold: if it is not among the rooms it is taken for a package.
 * Packages skip the guest checks below.
 */
function sell(db: Db, wanted: Wanted, member: Member | undefined): Sale {
  if (!db.rooms.get(wanted.roomId)) return sellPackage(readStock(db), wanted, member);
  // Guests of a room that is not booked would sleep in another one for nothing.
  if (wanted.guests.length > wanted.count) refuse('CP01005');
  return sellRoom(db, wanted, member);
}

/**
 * Kept apart from `sell` because bundles come here directly, with guests of their own and without
 * the comparison with the room count.
 */
function sellRoom(db: Db, wanted: Wanted, member: Member | undefined): Sale {
  // Somebody has to sleep there.
  if (wanted.guests.flat().length === 0) refuse('CP01005');
  return sellStay(readStock(db), wanted, member);
}

/** A bundle's guests with a bed of their own; small children in their parents' bed cost nothing. */
export function sellBundle(db: Db, wanted: Wanted, rooms: RailRoom[], trip: RailTrip | undefined): Sale {
  // A room with adultWithBed 2, childWithBed 1 and childNotOccupyBed 1 gives three guests here,
  // though countRoomGuests counts four people for the train.
  const guests = rooms.map((room) => [
    ...Array<number>(room.adultWithBed + room.additionalAdult).fill(ADULT_AGE),
    ...Array<number>(room.childWithBed + room.additionalChild).fill(CHILD_AGE),
  ]);
  // The guests read from the request are replaced by those with beds, and no member is passed on.
  // Without a trip the result is the bare stay, which is enough to see whether the rooms are free.
  const sale = sellRoom(db, { ...wanted, guests }, undefined);
  return trip ? addJourney(sale, trip) : sale;
}

/**
 * Keyed by the amount that a stay offers. A new amount needs an entry here, or its type would be
 * undefined.
 */
const SUBSIDY_TYPES = { 800: 3, 1300: 4 } as const;
const SUBSIDY_VACCINATED = 5;

/** Paid by the state for weekday nights in houses that take part. */
function findSubsidy(db: Db, sale: Sale, events: Sent): Bill['subsidy'] {
  // The guest has to ask, the stay has to offer an amount, and the check-in day has to suit; later
  // nights are not looked at.
  const asked = events?.['2022GovSubsidy'];
  const amount = db.stays.get(String(sale.itemId))?.subsidy;
  if (!asked || !amount || !isWeekday(sale.checkInDate)) return undefined;
  // The text form is compared, so both true and 'true' count. With 800 a vaccinated guest gets
  // type 5 and others 3; with 1300 it is 4 either way.
  const isVaccinated = amount === 800 && String(asked.isVaccinated) === 'true';
  return { type: isVaccinated ? SUBSIDY_VACCINATED : SUBSIDY_TYPES[amount], amount };
}

/**
 * Used for the subsidy itself and for the flag in the preview, so the app is never told something
 * else than what is charged.
 */
function isWeekday(day: string): boolean {
  return weekday(day) !== 5 && weekday(day) !== 6;
}

/** The verdict on a code, as every preview sends it, and what the code takes off when it is accepted. */
function tryCoupon({ db, currency }: Call, code: string, bill: Bill, member: Member | undefined) {
  // Without a coupon the app waits for a verdict all the same.
  if (!code) return { record: { status: VERDICT.ACCEPTED } };
  // Nights are counted per room: a take with 2 dates and a count of 3 makes 6.
  const { sale } = bill;
  // The bill has no coupon at this point, so this is the sum that the code is measured against.
  const { payable } = totalsOf(bill);
  // A lodging voucher pays for nights in so many rooms, never for rail tickets.
  const nights = sale.takes.reduce((total, { dates, count }) => total + dates.length * count, 0);
  const item = { id: sale.itemId, cityId: findItem(db, sale.itemId)?.cityId };
  const status = judgeCoupon(db, code, { item, payable, member, room: { id: sale.room.id, nights } });

  // A code that is not among the coupons has no value of its own and would cover the whole sum.
  // That matters only if the verdict accepts it, since `applied` stays undefined otherwise.
  const coupon = db.coupons.get(code);
  const isLodgingVoucher = findVoucher(db, code) !== undefined;
  const value = coupon ? couponValue(coupon, payable) : payable;
  const displayText = coupon?.displayText;
  const applied =
    status === VERDICT.ACCEPTED ? { code, value, isLodgingVoucher, ...(displayText && { displayText }) } : undefined;
  // The record is filled for refused codes too, because the app shows the verdict. `payment` and
  // `show` are there only for an accepted one. `expireDate` is the first moment at which the
  // coupon is over, so one millisecond less gives the last good day: midnight at the start of 1
  // May becomes 30 April.
  const record = {
    code,
    status,
    type: coupon?.type ?? 1,
    rate: coupon?.rate ?? 0,
    cost: convert(db, coupon?.cost ?? 0, currency),
    ...(coupon?.maxDiscount !== undefined && { maxDiscount: convert(db, coupon.maxDiscount, currency) }),
    currency,
    // The last day on which it is good.
    expireDate: coupon ? dayIn('Asia/Taipei', coupon.expireDate - 1) : '',
    ...(displayText && { displayText }),
    isLodgingVoucher,
    ...(applied && { payment: value, show: convert(db, value, currency) }),
  };
  return { record, applied };
}

/** Whoever is logged in, else the member with the address that the guest typed. */
function findGuest({ db, member, body }: Call, email: unknown = body.consumerEmail): Member | undefined {
  // The default address steps in when the caller passes undefined, as happens when the address
  // stands beside the room and not inside it.
  return member ?? (email ? findByEmail(db, email) : undefined);
}

/**
 * Only a logged-in member is noted on the quote. A member found by a typed address counts for the
 * coupon but is not recorded here.
 */
function keepQuote({ db, member }: Call, bill: Bill, more: Partial<Quote> = {}): string {
  const id = randomUUID();
  db.quotes.set(id, { id, at: now(db), bill, ...(member && { memberId: member.id }), ...more });
  return id;
}

/**
 * `asked` is the part of the body that describes the booking: the body itself for a main order,
 * its room or package for a sub-order. The coupon code is read from the body in both cases.
 */
function preview(call: Call, sale: Sale, asked: Sent, rail?: RailTrip) {
  const { db, body, currency, locale } = call;
  const item = findItem(db, sale.itemId) ?? notFound('CP04001');
  // The form was built for other questions than the property asks now.
  if (item.record.shownFields && item.record.shownFields !== item.customerFields) refuse('CP17006');

  // This has to come before the coupon, which is judged on the bill that includes it.
  const subsidy = findSubsidy(db, sale, asked.events);
  const priced: Bill = { sale, currency, ...(subsidy && { subsidy }) };
  const coupon = tryCoupon(call, String(body.coupon ?? ''), priced, findGuest(call, asked.consumerEmail));
  const bill: Bill = { ...priced, ...(coupon.applied && { coupon: coupon.applied }) };
  const { payable, final } = totalsOf(bill);
  // Nothing left to pay is fine, but a small rest is not: with a minimum of 30, a final sum of 0
  // or 30 gets a token and 20 gets none.
  const isTooLittle = final > 0 && final < db.settings.minimumPayment;
  const amount = amountRecord(db, bill, call);
  const policy = db.refundPolicies.get(String(sale.refundPolicyId));

  // Without a token the app still gets the whole price list. The spread order matters for the
  // coupon, as the amounts from the price list replace those of the record.
  return {
    token: isTooLittle ? null : keepQuote(call, bill, rail && { rail }),
    // The price list takes off what the coupon itself says, so both are the same.
    coupon: { ...coupon.record, ...(coupon.applied && amount.coupon) },
    amount,
    currency: { show: currency, payment: 'TWD', price: sale.currency },
    checkInDate: sale.checkInDate,
    checkOutDate: sale.checkOutDate,
    refundPolicyRules: policy ? dateRules(policy, sale.checkInDate, item.timezone) : [],
    nonrefundableDateRanges: dateRanges(policy ? noRefundNights(policy, sale.checkInDate, sale.checkOutDate) : []),
    host: { ubn: item.host.ubn, businessName: item.host.businessName },
    is2022GovSubsidyDateApplicable: isWeekday(sale.checkInDate),
    target_price: { originalRoomTotalPrice: amount.room.total.show, final_price: { show: amount.final.show } },
    ...(sale.combination && { package: { id: sale.room.id, name: sale.room.names[locale] } }),
    ...(rail && { thsrOriginPrice: payable, thsrFinalPrice: final, guestDistribution: rail.rooms }),
    ...(item.partner === 'RTX' && {
      rtx: { ...rtxNotices(locale), lowestPrice: String(amount.room.total.price), lowestPriceCurrency: sale.currency },
    }),
  };
}

/** Days in a row are one range. */
export function dateRanges(days: string[]): { startDate: string; endDate: string }[] {
  // 2024-05-01, 2024-05-02 and 2024-05-04 become two ranges, the first from the 1st to the 2nd and
  // the second with the 4th as both ends.
  const ranges: { startDate: string; endDate: string }[] = [];
  // Sorting works on a copy, so the caller's list keeps its order. Days should be unique, since a
  // repeated one would open a range of its own.
  for (const day of [...days].sort()) {
    const last = ranges.at(-1);
    // `last` is the object inside the list, so moving its end changes the range in place.
    if (last && addDays(last.endDate, 1) === day) last.endDate = day;
    else ranges.push({ startDate: day, endDate: day });
  }
  return ranges;
}

function previewBundle(call: Call) {
  const { db, body } = call;
  // Checks made for an existing order carry neither `wanted` nor `rooms`, so their tokens are
  // refused here.
  const check = db.railChecks.get(String(body.thsr?.token));
  if (!check?.wanted || !check.rooms) refuse('402002');
  const rooms = check.rooms;
  const people = countRoomGuests(rooms);
  // The number of people is the limit for each direction, including children without a bed. The
  // rooms travel with the trip into the quote and back to the app as `guestDistribution`.
  const trip = { ...readTrip(db, body.thsr, { outbound: people, inbound: people }), rooms };
  return preview(call, sellBundle(db, check.wanted, rooms, trip), body, trip);
}

/**
 * Adds up every field of a room, so { 2, 0, 1, 0, 1 } makes 4. A field in RailRoom that does not
 * count people would spoil the sum.
 */
export function countRoomGuests(rooms: RailRoom[]): number {
  return rooms.reduce((total, room) => total + Object.values(room).reduce((sum, count) => sum + count, 0), 0);
}

/** Rail tickets for the guests of a stay that is booked already. */
function previewTickets(call: Call) {
  const { db, body } = call;
  const order = findParentOrder(db, String(body.orderId), call.member?.email);
  // The limit is what the order has left in each direction, not its number of guests.
  const trip = readTrip(db, body.thsr, remaining(db, order), 'CP22003');
  const bill: Bill = { sale: saleOfTickets(order.bill.sale, trip), currency: 'TWD' };
  // A code that the guest typed goes first; otherwise the running coupon of the property itself is
  // tried. An item that is not found simply has none.
  const ownCode = runningOwnCoupon(db, findItem(db, order.itemId) ?? {})?.id;
  const code = String(body.coupon || ownCode || '');
  // The bill is in TWD whatever the app shows, so the call is copied with that currency for the
  // amounts in the coupon record.
  const coupon = tryCoupon({ ...call, currency: 'TWD' }, code, bill, call.member);
  const priced = { ...bill, ...(coupon.applied && { coupon: coupon.applied }) };
  // `parentOrderId` ties the quote to the stay it belongs to.
  return {
    token: keepQuote(call, priced, { rail: trip, parentOrderId: order.id }),
    originPrice: totalsOf(priced).payable,
    finalPrice: totalsOf(priced).final,
    currency: 'TWD',
    activityContract: RAIL_CONTRACT[call.locale],
    ...(code && { coupon: coupon.record }),
  };
}

/**
 * Reduces the quota to the two numbers that readTrip takes as its limits.
 */
export function remaining(db: Db, order: Order): { outbound: number; inbound: number } {
  const { outbound, inbound } = ticketQuota(db, order);
  return { outbound: outbound.remaining, inbound: inbound.remaining };
}

const QUOTA_ZERO = 1;
const NO_FIT = 2;
const FIRST_BOOKING = 3;
const INVALID = 4;

/**
 * Verdicts without an entry are reported as NO_FIT.
 */
const REASONS: Record<number, number> = {
  [VERDICT.QUOTA_GONE]: QUOTA_ZERO,
  [VERDICT.USED_UP_BY_MEMBER]: QUOTA_ZERO,
  [VERDICT.FIRST_BOOKING_ONLY]: FIRST_BOOKING,
  [VERDICT.EXPIRED]: INVALID,
  [VERDICT.TOO_SOON]: INVALID,
};

/** The member's own coupons, each with a word on whether it suits the booking. */
function listCoupons(call: Call) {
  const { db, body, params, currency } = call;
  const member = requireMember(call);
  // Being logged in is not enough, as the id in the address must be the member's own.
  if (String(member.id) !== params.id) refuse('CP07005', 401);
  // The id may belong to a room or a package, which name their property in different fields. A
  // `bnbId` in the body makes this lookup irrelevant.
  const room = db.rooms.get(String(body.roomId)) ?? db.packages.get(String(body.roomId));
  const itemId = body.bnbId ?? (room && ('stayId' in room ? room.stayId : room.productId));
  const item = findItem(db, itemId);
  // The app sends the sum in the currency it shows, and dividing by the rate leads back to TWD:
  // 300 at a rate of 0.03 is 10000. Anything unreadable counts as 0.
  const payable = Math.round(Number(body.showAmount) / (db.settings.rates[currency] ?? 1)) || 0;

  const coupons = [...db.coupons.values()].filter(
    ({ ownerId, usedBy }) => ownerId === member.id && usedBy.length === 0,
  );
  return {
    coupons: coupons.map((coupon) => {
      // No room is passed here, unlike in a preview, so the verdict rests on the property, the sum
      // and the member.
      const purchase = { item: { id: item?.id ?? 0, cityId: item?.cityId }, payable, member };
      const status = judgeCoupon(db, coupon.id, purchase);
      const isApplicable = status === VERDICT.ACCEPTED;
      // A coupon that does not fit stays in the list, with 0 as its worth and a reason beside it.
      return {
        code: coupon.id,
        promotionType: coupon.promotionType,
        type: coupon.type,
        rate: coupon.rate,
        cost: convert(db, coupon.cost, currency),
        ...(coupon.maxDiscount !== undefined && { maxDiscount: convert(db, coupon.maxDiscount, currency) }),
        currency,
        ...(coupon.displayText && { displayText: coupon.displayText }),
        expireDate: dayIn('Asia/Taipei', coupon.expireDate - 1),
        isLodgingVoucher: false,
        isApplicable,
        show: isApplicable ? convert(db, couponValue(coupon, payable), currency) : 0,
        ...(!isApplicable && { cannotApplyReason: REASONS[status] ?? NO_FIT }),
      };
    }),
  };
}

export const previewRoutes: Routes = {
  'POST /web-api/v1/order/preview': (call) =>
    call.body.thsr ? previewBundle(call) : preview(call, sell(call.db, readWanted(call.body), call.member), call.body),

  'POST /web-api/v1/sub-order/preview': (call) => {
    const { db, body, member } = call;
    // Type 1 asks for rail tickets alone and has no room or package to read.
    if (Number(body.type) === 1) return previewTickets(call);
    const asked = body.room ?? body.package;
    // Most guests name the order only with the form that follows.
    if (body.orderId) findParentOrder(db, String(body.orderId), member?.email ?? asked?.consumerEmail);
    return preview(call, sell(db, readWanted(asked), member), asked);
  },

  'POST /web-api/v1/member/:id/coupons': listCoupons,

  'GET /web-api/v1/bnbs/:id/check-customer-fields': ({ db, params }) => {
    const item = findItem(db, params.id) ?? notFound('CP04001');
    if (!item.customerFields) return { guestFields: [], orderFields: [] };
    // The object itself is remembered, because `preview` compares it with !==. A copy would look
    // like changed questions and be refused.
    item.record.shownFields = item.customerFields;
    return item.customerFields;
  },
};
