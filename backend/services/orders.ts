/*
 * Turns a priced quote into an order, and lets whoever holds the order's payment token read it,
 * see how it can be paid, or release it. The creating routes share one path: the quote is found by
 * its token, checked, joined with a buyer and a form, and then placed. The answer carries the
 * payment token, which the reading routes expect in the authorization header and the releasing
 * route in the body.
 */
import { randomUUID } from 'node:crypto';

import type { Member, Order, OrderForm } from '../db.ts';
import { totalsOf } from '../engine/amount.ts';
import { findItem, type Item, TYPE } from '../engine/items.ts';
import { createMember, findByEmail } from '../engine/members.ts';
import { closeOrder, findParentOrder, findQuote, placeOrder } from '../engine/orders.ts';
import { countTickets } from '../engine/rail.ts';
import { type Call, notFound, type Routes, refuse } from '../http.ts';
import { offersFor } from './offers.ts';
import { paymentRecord } from './orderRecords.ts';

/** An order belongs to whoever is logged in, else to the address that was typed; a new address becomes a member. */
function findBuyer({ db, member, body }: Call): Member {
  // A logged-in member wins, and the typed address is then not even checked. The phone number
  // loses its first word: "886 912 345" is passed on as "912345", and a number without a space as
  // an empty text. A missing country becomes NaN, which is not above zero, so both country fields
  // are left out.
  const { email, password, firstName = '', lastName = '', mobile = '', countryId } = body.consumer ?? {};
  if (member) return member;
  if (typeof email !== 'string' || !email.includes('@')) refuse('CP01005');
  const country = Number(countryId);
  return (
    findByEmail(db, email) ??
    createMember(db, {
      email,
      password: password || randomUUID(),
      firstName: String(firstName),
      lastName: String(lastName),
      phoneNumber: String(mobile).split(' ').slice(1).join(''),
      ...(country > 0 && { countryId: country, phoneCountryId: country }),
    })
  );
}

/** Forms send it as a number or a text; orders always answer a text. */
function withGender(traveller: Record<string, unknown>) {
  return { ...traveller, gender: String(traveller.gender ?? '') };
}

function readForm({ body }: Call): OrderForm {
  // Where a product asks nothing, checkout sends empty lists, which an order would show as an empty box.
  const hasAnswers = Object.values(body.checkCustomer ?? {}).some((answers) => Object.keys(answers ?? {}).length > 0);
  return {
    specialRequest: String(body.specialRequests ?? ''),
    ubn: String(body.ubn ?? ''),
    ...(body.checkInTime && { checkInTime: String(body.checkInTime) }),
    ...(Array.isArray(body.consumers) && { consumers: body.consumers.map(withGender) }),
    ...(hasAnswers && { checkCustomer: body.checkCustomer }),
  };
}

function createOrder(call: Call, parentOrderId?: string) {
  const { db, body, member, origin, locale } = call;
  const quote = findQuote(db, body.token, member);
  // A sub-product can't be ordered alone: it needs the parent id that the upselling route passes
  // after finding the parent order.
  if (findItem(db, quote.bill.sale.itemId)?.isSubProduct && !parentOrderId) refuse('CP22001', 404);
  if (quote.rail) {
    const passengers = Array.isArray(body.passengers) ? body.passengers.map(withGender) : [];
    // The same people travel both ways, so the fuller direction counts: 2 tickets out and 1 back
    // need 2 passengers, not 3.
    const seats = Math.max(countTickets(quote.rail.outbound), countTickets(quote.rail.inbound));
    if (passengers.length < seats) refuse('1801001');
    // Must happen before placeOrder, which gets the passengers through the quote.
    quote.rail = { ...quote.rail, passengers };
  }
  // The buyer is looked up last because that may create a member; an order refused by the checks
  // above leaves none behind.
  const order = placeOrder(db, quote, findBuyer(call), readForm(call), parentOrderId);
  return {
    orderId: order.id,
    finalPayment: totalsOf(order.bill).final,
    paymentToken: order.paymentToken,
    paymentUrl: `${origin}/site/${locale}/orders/${order.id}/payment`,
  };
}

/** The order of an address, for whoever holds its payment token. */
export function payableOrder({ db, params, headers }: Call): { order: Order; item: Item } {
  const order = db.orders.get(params.id) ?? notFound('CP03005');
  // The header must equal the token exactly; no scheme word in front of it is stripped.
  if (headers.authorization !== order.paymentToken) refuse('CP05001', 401);
  return { order, item: findItem(db, order.itemId) ?? notFound('CP04001') };
}

const WALLETS = ['apple_pay', 'line_pay', 'ipass_money', 'jko_pay', 'aftee'];

function paymentMethods(call: Call) {
  const { order, item } = payableOrder(call);
  const card = item.cardProcessor === 'braintree' ? 'credit_braintree' : 'credit_tappay';
  const allMethods = [card, ...WALLETS];
  // A deposit can be paid by card only, yet allMethods still names the wallets too.
  if (call.query.depositType === '1') return { methods: [card], allMethods };
  const isRail = order.kind === 'rail' || item.type === TYPE.RAIL_BUNDLE;
  return { methods: allMethods.filter((method) => !(isRail && method === 'aftee')), allMethods };
}

export const orderRoutes: Routes = {
  'POST /web-api/v1/order': (call) => createOrder(call),
  'POST /web-api/v1/order/thsr-upselling': (call) => createOrder(call),
  'POST /web-api/v1/order/upselling': (call) => {
    const { db, body, member } = call;
    // The address of a logged-in member goes before the typed one when the parent order is
    // matched.
    const parent = findParentOrder(db, String(body.parentOrderId), member?.email ?? body.consumer?.email);
    return createOrder(call, parent.id);
  },
  'POST /web-api/v1/order/validate-parent-order': ({ db, body }) => {
    findParentOrder(db, String(body.parentOrderId), body.email);
  },

  'GET /web-api/v1/order/:id': (call) => {
    const { order, item } = payableOrder(call);
    // The currency is handed on only if the query names one; otherwise paymentRecord gets an empty
    // value in its place.
    return paymentRecord(call, order, item, call.query.currency && call.currency);
  },
  'GET /web-api/v1/order/:id/payments': paymentMethods,
  'GET /web-api/v1/order/:id/upselling': (call) => ({ upselling: offersFor(call, payableOrder(call).order) }),

  'POST /api/v1.1/orders/release/:id': ({ db, params, body }) => {
    const order = db.orders.get(params.id) ?? notFound('CP03005');
    if (body.token !== order.paymentToken) refuse('CP05001', 401);
    closeOrder(db, order);
    return { status: { code: 0 } };
  },
};
