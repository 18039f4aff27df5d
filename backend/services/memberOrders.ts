import { randomUUID } from 'node:crypto';

import { now } from '../clock.ts';
import { partnerHash } from '../data/partners.ts';
import type { Order } from '../db.ts';
import { findItem, type Item } from '../engine/items.ts';
import { orderStatus, ordersOf, timezoneOf } from '../engine/orderStatus.ts';
import { CANCELED_BY, cancelOrder } from '../engine/orders.ts';
import { chargeNow } from '../engine/refunds.ts';
import { type Call, notFound, type Routes, readList, readNumber, refuse, requireMember } from '../http.ts';
import { allOffers, offersFor } from './offers.ts';
import { isCancelable, listEntry, memberOrderRecord } from './orderRecords.ts';
import { dateRanges } from './previews.ts';

const OWN_WORDS = 4;
const TRANSFER = 'VATM';

function ownOrder(call: Call): { order: Order; item: Item } {
  const { id } = requireMember(call);
  const order = call.db.orders.get(call.params.id);
  if (order?.memberId !== id) notFound('CP03005');
  return { order, item: findItem(call.db, order.itemId) ?? notFound('CP04001') };
}

function listOrders(call: Call) {
  const { db, query } = call;
  const asked = new Set(readList(query.orderStatus));
  const orders = ordersOf(db, requireMember(call).id)
    .filter((order) => order.status !== 'incomplete' && asked.has(orderStatus(db, order)))
    .sort((a, b) => b.createdAt - a.createdAt || b.id.localeCompare(a.id));
  const offset = readNumber(query.offset, 0);
  const offers = allOffers(call);
  return {
    totalCount: orders.length,
    orders: orders.slice(offset, offset + readNumber(query.limit, 20)).flatMap((order) => {
      const item = findItem(db, order.itemId);
      return item ? [listEntry(call, order, item, offers)] : [];
    }),
  };
}

function previewCancellation(call: Call) {
  const { db } = call;
  const { order, item } = ownOrder(call);
  if (!isCancelable(db, order)) refuse('CP03002');
  const charge = chargeNow(db, order);
  const previewId = randomUUID();
  db.cancellations.set(previewId, { id: previewId, orderId: order.id, used: false, charge });
  return {
    previewId,
    orderStatus: orderStatus(db, order),
    bnbTimezone: timezoneOf(db, order),
    currency: 'TWD',
    cancelCurrency: 'TWD',
    ...charge,
    // Where nothing was paid there is no account to ask for.
    paymentMethod: order.paid > 0 ? order.paymentMethod : 'free',
    nonrefundableDateRanges: dateRanges(order.refundPolicy.noRefundDates),
    partnerNameHash: partnerHash(item.partner),
  };
}

function cancel(call: Call): void {
  const { db, body } = call;
  const { order } = ownOrder(call);
  const preview = db.cancellations.get(String(body.previewId));
  if (!preview || preview.used || preview.orderId !== order.id) refuse('CP03001');
  // A new rule may hold since the guest saw the costs.
  if (!isCancelable(db, order) || now(db) >= preview.charge.startTimestamp * 1000) refuse('CP03002');
  const { paidPrice, finalPrice, refundRate } = preview.charge;
  // Money that came since then would stay behind.
  if (paidPrice !== order.paid) refuse('CP03002');
  const account = body.paymentInfo;
  if (order.paymentMethod === TRANSFER && finalPrice > 0 && !(account?.bankId && account.account)) refuse('CP01005');

  preview.used = true;
  const clientResult = Number(body.cancelStatus);
  const reason = clientResult === OWN_WORDS ? String(body.cancelReason ?? '') : '';
  const refund = { price: finalPrice, rate: refundRate };
  cancelOrder(db, order, { type: CANCELED_BY.MEMBER, reason, clientResult }, refund);
}

export const memberOrderRoutes: Routes = {
  'GET /web-api/v1/member/orders/search': listOrders,
  'GET /web-api/v1/member/orders/:id': (call) => {
    const { order, item } = ownOrder(call);
    return memberOrderRecord(call, order, item);
  },
  'GET /web-api/v1/member/orders/:id/upselling': (call) => ({ upselling: offersFor(call, ownOrder(call).order) }),
  'POST /web-api/v1/member/orders/:id/cancellation/preview': previewCancellation,
  'POST /web-api/v1/member/orders/:id/cancellation': cancel,
};
