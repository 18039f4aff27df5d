import { randomUUID } from 'node:crypto';

import { addDays, dayIn, instantOf, now } from '../clock.ts';
import type { Db, Member, Order, OrderForm, Quote } from '../db.ts';
import { refuse } from '../http.ts';
import { balanceDate, totalsOf } from './amount.ts';
import { countLeft, readStock } from './availability.ts';
import { giveCouponBack, judgeCoupon, takeCoupon, VERDICT } from './coupons.ts';
import { findItem, TYPE } from './items.ts';
import { notify } from './notices.ts';
import { isOver, orderStatus, timezoneOf } from './orderStatus.ts';
import { unitsOf } from './packages.ts';
import { fitsQuota, hasTrains, ticketQuota } from './rail.ts';
import { noRefundNights } from './refunds.ts';

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;
const QUOTE_HOURS = 24;

/** Who or what cancelled an order, as the app knows it. */
export const CANCELED_BY = {
  SYSTEM: 1,
  NOT_PAID: 2,
  DECLINED: 3,
  MEMBER: 4,
  REBOOKED: 6,
  NOT_ANSWERED: 8,
} as const;

/** A quote that can still become an order, for the one to whom it was given. */
export function findQuote(db: Db, token: unknown, buyer: Member | undefined): Quote {
  const quote = db.quotes.get(String(token ?? ''));
  const isFresh = quote && !quote.usedBy && now(db) < quote.at + QUOTE_HOURS * HOUR_MS;
  // The login may have ended since the price was given.
  if (quote?.memberId !== undefined && !buyer) refuse('CP07005', 401);
  if (!isFresh || (quote.memberId !== undefined && quote.memberId !== buyer?.id)) refuse('402002');
  return quote;
}

/** Makes an order of a quote: takes the stock and the coupon, and keeps price and rules as they were shown. */
export function placeOrder(
  db: Db,
  quote: Quote,
  member: Member,
  form: OrderForm,
  parentOrderId = quote.parentOrderId,
): Order {
  const { bill } = quote;
  const { sale, coupon } = bill;
  if (!isLeft(db, quote)) refuse('402005');
  const parent = db.orders.get(quote.parentOrderId ?? '');
  if (parent && quote.rail && (parent.status === 'canceled' || !fitsQuota(db, parent, quote.rail))) refuse('1801001');
  // It may be used up meanwhile, or be another's than the buyer's. One that merely ended since still holds: the guest
  // saw this price.
  if (coupon && NOT_FOR_BUYER.has(judgeCoupon(db, coupon.code, { item: { id: sale.itemId }, payable: 0, member }))) {
    refuse('402002');
  }

  const policy = db.refundPolicies.get(String(sale.refundPolicyId));
  const order: Order = {
    id: nextOrderId(db),
    memberId: member.id,
    kind: quote.parentOrderId ? 'rail' : db.stays.has(String(sale.itemId)) ? 'stay' : 'product',
    itemId: sale.itemId,
    status: 'incomplete',
    checkInDate: sale.checkInDate,
    checkOutDate: sale.checkOutDate,
    createdAt: now(db),
    paymentToken: randomUUID(),
    bill,
    refundPolicy: {
      rules: policy?.rules ?? NO_REFUND,
      noRefundDates: policy ? noRefundNights(policy, sale.checkInDate, sale.checkOutDate) : [],
    },
    form,
    paid: 0,
    paymentMethod: '',
    paymentCardCode: '',
    expireAt: now(db) + db.settings.paymentMinutes * MINUTE_MS,
    isReviewed: false,
    ...(parentOrderId && { parentOrderId }),
    ...(quote.rail && { rail: quote.rail }),
  };
  quote.usedBy = order.id;
  db.orders.set(order.id, order);
  holdStock(db, order);
  takeCoupon(db, order);
  if (totalsOf(bill).final === 0) receivePayment(db, order, 0, { method: 'free' });
  return order;
}

const NOT_FOR_BUYER = new Set<number>([
  VERDICT.ANOTHER_MEMBERS,
  VERDICT.USED,
  VERDICT.QUOTA_GONE,
  VERDICT.USED_UP_BY_MEMBER,
  VERDICT.FIRST_BOOKING_ONLY,
]);
const NO_REFUND = [{ rate: 0, days: -1, time: '00:00' }];

/** An order to which something may be added: paid, by the one who asks, and not over. */
export function findParentOrder(db: Db, orderId: string, email: unknown): Order {
  const order = db.orders.get(orderId) ?? refuse('CP22001', 404);
  const owner = db.members.get(String(order.memberId));
  const asked = String(email ?? '').toLowerCase();
  if (!asked || ![owner?.email, owner?.contactEmail].some((own) => own?.toLowerCase() === asked)) refuse('CP22002');
  if (!['confirming', 'deposit', 'success'].includes(orderStatus(db, order))) refuse('CP22003');
  return order;
}

export function nextOrderId(db: Db): string {
  const last = [...db.orders.keys()].reduce((highest, id) => Math.max(highest, Number(id.slice(1)) || 0), 0);
  return `T${String(last + 1).padStart(8, '0')}`;
}

function isLeft(db: Db, { bill }: Quote): boolean {
  const stock = readStock(db);
  return bill.sale.takes.every(
    ({ unit, dates, count }) => countLeft(stock, { id: unit, units: unitsOf(db, unit) }, dates) >= count,
  );
}

export function holdStock(db: Db, { id, bill }: Order): void {
  for (const { unit, dates, count } of bill.sale.takes) {
    const hold = `${id}-${unit}`;
    db.holds.set(hold, { id: hold, orderId: id, unit, dates, count });
  }
}

function freeStock(db: Db, order: Order): void {
  for (const [id, hold] of db.holds) if (hold.orderId === order.id) db.holds.delete(id);
}

/** Ends an order that was never paid: what it held is free again. */
export function closeOrder(db: Db, order: Order): void {
  if (order.status !== 'incomplete' || order.isClosed) return;
  order.isClosed = true;
  freeStock(db, order);
  giveCouponBack(db, order);
}

export interface Payment {
  method: string;
  cardCode?: string;
  isDeposit?: boolean;
}

export function receivePayment(
  db: Db,
  order: Order,
  amount: number,
  { method, cardCode = '', isDeposit }: Payment,
): void {
  order.paid += amount;
  order.paymentMethod = method;
  order.paymentCardCode = cardCode;
  if (isDeposit) order.isInstalment = true;

  const isFirst = order.status === 'incomplete';
  const isOnRequest = order.rail !== undefined || findItem(db, order.itemId)?.instantBooking === false;
  if (isFirst && isOnRequest) {
    order.status = 'confirming';
    order.lastAcceptAt = answerDeadline(db, order);
    return;
  }
  book(db, order);
}

/** Before the train leaves, and before the first day is over: a later yes is of no use. */
function answerDeadline(db: Db, order: Order): number {
  const time = now(db);
  // So says the app where tickets are added to an order.
  const hours = order.kind === 'rail' ? 72 : db.settings.answerHours;
  const leg = order.rail?.outbound ?? order.rail?.inbound;
  const ends = [leg?.departureTime || '23:59', '23:59'].map((clock) =>
    instantOf(timezoneOf(db, order), order.checkInDate, clock),
  );
  return Math.min(time + hours * HOUR_MS, ...ends.filter((end) => end > time));
}

/** The trip is on, though the rest may still be due. */
function book(db: Db, order: Order): void {
  order.status = order.paid < totalsOf(order.bill).final ? 'deposit' : 'success';
  const isReady = order.rail ? hasTrains(order.rail) : findItem(db, order.itemId)?.partner === 'Usimsa';
  if (isReady) issueVouchers(db, order);
}

interface CancelReason {
  type: number;
  reason?: string;
  clientResult?: number;
}

export function cancelOrder(db: Db, order: Order, cancelReason: CancelReason, refund = fullRefund(order)): void {
  order.status = 'canceled';
  order.canceledAt = now(db);
  order.cancelReason = cancelReason;
  order.refund = refund;
  freeStock(db, order);
  giveCouponBack(db, order);
  // Only rail tickets need the order. But where there are some, the app warns its guest that all that was added goes too.
  const { outbound, inbound } = ticketQuota(db, order);
  const isWarned = cancelReason.type === CANCELED_BY.MEMBER && outbound.used + inbound.used > 0;
  for (const added of db.orders.values()) {
    if (added.parentOrderId !== order.id || added.status === 'canceled') continue;
    if (added.kind !== 'rail' && !isWarned) continue;
    if (added.status === 'incomplete') closeOrder(db, added);
    else cancelOrder(db, added, { type: CANCELED_BY.SYSTEM });
  }
}

function fullRefund(order: Order): { price: number; rate: number } {
  return { price: order.paid, rate: 1 };
}

/** Ends what ran out since the last answer. Nothing here runs by itself: every answer settles first. */
export function settleDeadlines(db: Db): void {
  const time = now(db);
  for (const order of db.orders.values()) {
    const { status, lastAcceptAt = Infinity, lastPayAt = Infinity } = order;
    if (status === 'incomplete' && time >= order.expireAt) closeOrder(db, order);
    else if (status === 'confirming' && time >= lastAcceptAt) {
      cancelOrder(db, order, { type: CANCELED_BY.NOT_ANSWERED });
      notify(db, order, 'declined');
    } else if (status === 'unpaid' && time >= lastPayAt) cancelOrder(db, order, { type: CANCELED_BY.NOT_PAID });
    else if (status === 'deposit' && dayIn('Asia/Taipei', time) > balanceDate(order.checkInDate)) {
      cancelOrder(db, order, { type: CANCELED_BY.NOT_PAID });
    } else if (status === 'success' && !order.hasEnded && isOver(db, order)) {
      order.hasEnded = true;
      if (!order.isReviewed && order.kind !== 'rail') notify(db, order, 'ended');
    }
  }
}

/** What only the property or the agency can do. Each refuses an order that is not in the right state. */
export const ORDER_EVENTS: Record<string, (db: Db, order: Order) => void> = {
  accept(db, order) {
    expect(order, 'confirming');
    order.acceptedAt = now(db);
    book(db, order);
    notify(db, order, 'accepted');
  },
  decline(db, order) {
    expect(order, 'confirming');
    cancelOrder(db, order, { type: CANCELED_BY.DECLINED });
    notify(db, order, 'declined');
  },
  transferReceived(db, order) {
    expect(order, 'unpaid');
    order.paid = totalsOf(order.bill).final;
    book(db, order);
  },
  issueVouchers(db, order) {
    expect(order, 'success');
    issueVouchers(db, order);
  },
  openCollection(db, order) {
    expect(order, 'success', 'deposit');
    const lastDay = addDays(order.checkInDate, -7);
    order.infoCollection = { isFinished: false, expiredTime: `${lastDay} 18:00`, token: `collect-${order.id}` };
    const id = randomUUID();
    const link = `/site/zh-tw/orders/${order.id}/info-collection/edit/?token=${order.infoCollection.token}`;
    const to = db.members.get(String(order.memberId))?.email ?? '';
    db.mails.set(id, { id, to, kind: 'infoCollection', link, at: now(db) });
  },
  /** The agency moves the guests: a new order takes over what the old one had. */
  rebook(db, order) {
    expect(order, 'success', 'deposit', 'confirming');
    const successor: Order = { ...structuredClone(order), id: nextOrderId(db), createdAt: now(db), parentId: order.id };
    for (const added of db.orders.values()) if (added.parentOrderId === order.id) added.parentOrderId = successor.id;
    cancelOrder(db, order, { type: CANCELED_BY.REBOOKED }, { price: 0, rate: 0 });
    order.childId = successor.id;
    db.orders.set(successor.id, successor);
    holdStock(db, successor);
    takeCoupon(db, successor);
  },
};

function expect(order: Order, ...statuses: Order['status'][]): void {
  if (!statuses.includes(order.status)) {
    throw new Error(`The order ${order.id} is "${order.status}"; this needs ${statuses.join(' or ')}.`);
  }
}

export function issueVouchers(db: Db, order: Order): void {
  const number = order.id.slice(-5);
  if (order.rail) {
    const { outbound, inbound } = order.rail;
    order.rail.voucher = {
      code: `R${number}`,
      outbound: outbound ? `0${number}12` : '',
      inbound: inbound ? `0${number}34` : '',
    };
  }
  if (findItem(db, order.itemId)?.type !== TYPE.ESIM) return;
  order.esims = Array.from({ length: order.bill.sale.room.count }, (_, index) => {
    const activationCode = `LPA:1$sm-dp.test$${number}-${index + 1}`;
    return {
      qrCode: { imageUrl: `/cdn/img/qr/${number}${index}/{size}/code.svg`, iccid: `89886920${number}00${index}` },
      ios: { smdp: 'sm-dp.test', activationCode: `${number}-${index + 1}` },
      android: { activationCode },
      expiryDate: addDays(order.checkInDate, 30),
    };
  });
}
