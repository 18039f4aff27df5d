/*
 * Runs whole bookings against a backend that is started afresh for each test, through its routes
 * for quotes, orders, payments and cancellations. A preview gives a token, the order spends it and
 * answers with an order id and a payment token, and a payment passes these on. What a customer
 * could not do, such as moving the clock, answering for the property or bringing a transfer, goes
 * through `/__control/state`. The helpers at the top chain these steps and share the one
 * `backend`, so they work only while a test runs.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, describe, test } from 'node:test';

import { type Asked, day, type Json, NOW, startBackend } from './testing.ts';

/**
 * Replaced before each test, which is why the helpers look it up when they are called instead of
 * holding on to one instance.
 */
let backend: ReturnType<typeof startBackend>;
beforeEach(() => {
  backend = startBackend();
});
afterEach(() => backend.app.close());

const ask = (url: string, options?: Asked) => backend.ask(url, options);
/**
 * Gives back only the body, so a refusal is recognised by the code in it; tests that care for the
 * HTTP status call `ask` themselves. A null payload is sent as the JSON text `null`, which the
 * cancellation previews use.
 */
const post = async (url: string, payload: object | null, token = '') =>
  (await ask(url, { method: 'POST', payload: JSON.stringify(payload), headers: JSON_TYPE, token })).body;
const JSON_TYPE = { 'content-type': 'application/json' };
const patch = (path: string, payload: object) => ask(`/__control/state/${path}`, { method: 'PATCH', payload });
/**
 * Counts from NOW and not from where the clock stands, so two calls do not add up: `later(17)`
 * after `later(3)` is day 17. Parts of days work too: 1 / 24 is an hour, 1.1 is 26.4 hours.
 */
const later = (days: number) => patch('clock', { now: new Date(NOW + days * 86_400_000).toISOString() });

/**
 * Goes on counting through all tests, so `card()` does not make the same text twice. A card that
 * has been charged before would be refused with 10009.
 */
let cards = 0;
/**
 * The four digits choose what the payment does: 4242 goes through, 0002 is refused, 3220 waits for
 * the bank's check where there is one.
 */
const card = (lastFour = '4242', form = 'prime') => `${form}.card.${lastFour}.TW.${++cards}`;

/**
 * Two nights in one room for 6000, less 600 through the rate plan, plus 300 for cleaning, which
 * makes the 5700 that a visitor pays below. Tests spread their own fields over it.
 */
const STAY = {
  roomId: 12,
  ratePlanId: 121,
  checkInDate: day(20),
  checkOutDate: day(22),
  roomCount: 1,
  people: [{ adult: 2, child: [] }],
  coupon: '',
};
const VISITOR = { firstName: 'Ann', lastName: 'Ho', email: 'ann@example.test', mobile: '+886 912000111', countryId: 1 };

const preview = (more: object = {}, token = '') => post('/web-api/v1/order/preview', { ...STAY, ...more }, token);
/**
 * Goes on with the token of the preview without a look at its status, so it suits stays that can
 * be booked. Refusals are tested with the two posts apart.
 */
async function order(more: object = {}, token = '') {
  const { data } = await preview(more, token);
  return (await post('/web-api/v1/order', { token: data.token, consumer: VISITOR }, token)).data;
}
/**
 * `more` comes last and so replaces the fields before it, which is how tests send a wrong amount,
 * a wrong token or a chosen card. Without a chosen one each call draws a new card, so a second
 * payment fails because of the order and not because of the card.
 */
const pay = ({ orderId, paymentToken, finalPayment }: Json, more: object = {}, token = '') =>
  post(
    '/payment-api/v1/pay-by-prime',
    { amount: finalPayment, order_no: orderId, pay_token: paymentToken, prime: card(), ...more },
    token,
  );
/**
 * The payment token alone opens the order here, with no member logged in, so this works for
 * visitors too.
 */
const paymentDetail = async ({ orderId, paymentToken }: Json) =>
  (await ask(`/web-api/v1/order/${orderId}?locale=en-us`, { headers: { authorization: paymentToken } })).body.data;
/**
 * Reads the first rate plan of room 12 for the nights of STAY, so it tells nothing about other
 * rooms.
 */
async function roomsLeft(): Promise<number> {
  const stay = `roomIds=12&checkInDate=${day(20)}&checkOutDate=${day(22)}`;
  return (await ask(`/web-api/v1/rooms?${stay}`)).body.data.rooms[0].ratePlans[0].inventory;
}

describe('a stay from its price to its refund', () => {
  // The member's 540 is a tenth of 6000 - 600, hence 5700 - 540 = 5160. The tax is contained in
  // the price and matches 5 % on the discounted room without cleaning: 5400 / 21 = 257 and 4860 /
  // 21 = 231, rounded. In dollars only the shown amounts change, 5700 / 30 = 190, while the charge
  // stays 5700.
  for (const [who, token, currency, expected] of [
    [
      'a visitor',
      '',
      'TWD',
      { member: 0, payable: 5700, tax: 257, final: 5700, show: 5700, withCoupon: 5400, half: 2850 },
    ],
    [
      'a member',
      'member-2',
      'TWD',
      { member: 540, payable: 5160, tax: 231, final: 5160, show: 5160, withCoupon: 4860, half: 2580 },
    ],
    [
      'a visitor who counts in dollars',
      '',
      'USD',
      { member: 0, payable: 190, tax: 257, final: 5700, show: 190, withCoupon: 5400, half: 2850 },
    ],
  ] as const) {
    test(`for ${who}`, async () => {
      const { amount } = (await preview({ currency }, token)).data;
      assert.equal(amount.room.total.payment, 6000);
      assert.equal(amount.ratePlan.discount.sumRatePlanDiscount.payment, 600);
      assert.equal(amount.memberPriceDiscount.rebate?.payment ?? 0, expected.member);
      assert.equal(amount.cleaningFee.total.payment, 300);
      assert.deepEqual([amount.payable.show, amount.tax.payment], [expected.payable, expected.tax]);
      assert.deepEqual(amount.final, {
        payment: expected.final,
        show: expected.show,
        priceToShowCurrencyShow: expected.show,
      });
      // This second quote is not ordered. It shows that the coupon takes 300 off the final price
      // but leaves the tax as it was.
      const reduced = (await preview({ currency, coupon: 'WELCOME300' }, token)).data;
      assert.deepEqual([reduced.coupon.status, reduced.amount.final.payment], [0, expected.withCoupon]);
      assert.equal(reduced.amount.tax.payment, expected.tax);

      const created = await order({ currency }, token);
      assert.equal(created.finalPayment, expected.final);
      // The room is taken as soon as the order exists, before it is paid: of five, four are left.
      assert.equal(await roomsLeft(), 4);
      // An amount that is off by one is refused, and the order can still be paid afterwards.
      assert.equal((await pay(created, { amount: expected.final - 1 })).status_code, 101);
      assert.equal((await pay(created)).status_code, 200);

      const paid = await paymentDetail(created);
      assert.deepEqual([paid.orderStatus, paid.isPaid, paid.amount.paymentCardCode], ['success', true, '4242']);
      assert.deepEqual(paid.amount.final, amount.final);

      // The visitor has become a member by booking.
      const own = token || (await logIn());
      // Check-in is on day 20, so this is three days ahead, when half the price is kept: 5700 *
      // 0.5 = 2850.
      await later(17);
      const mine = `/web-api/v1/member/orders/${created.orderId}`;
      const charge = (await post(`${mine}/cancellation/preview`, null, own)).data;
      assert.deepEqual(
        [charge.cancelRate, charge.refundCharge, charge.finalPrice],
        [0.5, expected.half, expected.half],
      );
      // The cancellation names its preview, which ties it to the terms that the guest was shown.
      await post(`${mine}/cancellation`, { previewId: charge.previewId, cancelStatus: 3 }, own);
      const canceled = (await ask(mine, { token: own })).body.data;
      assert.deepEqual([canceled.orderStatus, canceled.refund], ['canceled', { price: expected.half, rate: 0.5 }]);
      assert.equal(await roomsLeft(), 5);
    });
  }
});

/**
 * Works only after an order by VISITOR, since the member it looks for comes into being with that
 * booking. The login is written straight into the state, and its id then serves as the token.
 */
async function logIn(): Promise<string> {
  const id = 'ann';
  const member = [...backend.db.members.values()].find(({ email }) => email === VISITOR.email)!;
  const login = { id, memberId: member.id, revoked: false, loginAt: NOW, loginType: 'email' };
  await ask(`/__control/state/tokens/${id}`, { method: 'PUT', payload: login });
  return id;
}

test('a night that is never refunded is kept, and the share that comes back says so', async () => {
  // Of the nights on days 20 and 21 the second is kept. After discounts the two cost 4860, so 2430
  // is charged; the other 2430 and the 300 for cleaning come back, 2730 of 5160 in all.
  await patch('refundPolicies/1', { noRefundDates: [day(21)] });
  const placed = await order({}, 'member-1');
  await pay(placed);
  const url = `/web-api/v1/member/orders/${placed.orderId}/cancellation/preview`;
  const { refundCharge, finalPrice, refundRate } = (await post(url, null, 'member-1')).data;
  assert.deepEqual([refundCharge, finalPrice, refundRate], [2430, 2730, 2730 / 5160]);
});

test('an order is not cancelled on terms from before it was paid', async () => {
  const order = '/web-api/v1/member/orders/T00000002/cancellation';
  // Taken while the transfer is still outstanding. The money arrives in between, so the id of this
  // preview must no longer cancel the order.
  const { previewId } = (await post(`${order}/preview`, null, 'member-1')).data;
  const paid = { event: 'transferReceived' };
  await ask('/__control/state/orders/T00000002', { method: 'PATCH', payload: paid });
  assert.equal((await post(order, { previewId, cancelStatus: 3 }, 'member-1')).status.code, 'CP03002');
});

test('of two buyers after the last room one gets it, and it is free again when she does not pay', async () => {
  const lastRoom = { roomId: 31, ratePlanId: 311 };
  // Both previews succeed, because a quote holds no room. Only the order does, so the second buyer
  // fails at that step with 402005, and a new preview finds nothing to offer (402004). The first
  // token sent again gives 402002, as it has been spent.
  const [first, second] = [await preview(lastRoom), await preview(lastRoom)];
  const buy = ({ data }: Json) => post('/web-api/v1/order', { token: data.token, consumer: VISITOR });
  const { data: held } = await buy(first);
  assert.equal((await buy(second)).status.code, '402005');
  assert.equal((await preview(lastRoom)).status.code, '402004');
  assert.equal((await buy(first)).status.code, '402002');

  // An hour is enough for the unpaid order to lapse. The room can be quoted again, and the late
  // payment gets 119 instead of reviving the order.
  await later(1 / 24);
  assert.equal((await preview(lastRoom)).status.code, 0);
  assert.equal((await pay(held)).status_code, 119);
});

describe('a coupon is judged', () => {
  const ONE_NIGHT = { checkOutDate: day(21) };
  // The last three columns are who asks, a change to the coupon and a change to the stay; they are
  // why one code can return with another verdict. LV77 covers a single room night: one room for
  // two nights fails with 505019, as do two rooms for one night, while one room for one night
  // gives 0.
  for (const [code, verdict, token, change, wish] of [
    ['NOPE', 504001],
    ['BOSQUE', 504002],
    ['MEI-NEW', 504003, 'member-1', { usedBy: [{ memberId: 1, orderId: 'T1' }] }],
    ['SOON', 505020],
    ['OLD', 505003],
    ['QUOTA0', 505007],
    ['WELCOME300', 505008, 'member-2', { perMember: 1, usedBy: [{ memberId: 2, orderId: 'T1' }] }],
    ['FIRSTONLY', 505011, 'member-1'],
    ['WELCOME300', 505009, '', { minAmount: 9000 }],
    ['MEI-OSAKA', 505005, 'member-1'],
    ['OWN500', 505010],
    ['LV77', 505018, '', undefined, { roomId: 14, ratePlanId: 141 }],
    ['LV77', 505019],
    ['LV77', 505019, '', undefined, { ...ONE_NIGHT, roomCount: 2 }],
    ['LV77', 0, '', undefined, ONE_NIGHT],
    ['', 0],
  ] as [string, number, string?, object?, object?][]) {
    test(`${code || 'none'}: ${verdict}`, async () => {
      if (change) await patch(`coupons/${code}`, change);
      const { data } = await preview({ coupon: code, ...wish }, token);
      assert.equal(data.coupon.status, verdict);
      // A coupon that is turned down does not turn down the stay, so there is still a token to
      // order with.
      assert.notEqual(data.token, null);
    });
  }
});

test("a coupon that was shown to its owner is nobody else's", async () => {
  // With its owner's address the coupon counts, where the table above gets 504002 without one. The
  // order then comes with VISITOR's address, and the whole token is refused, not just the
  // discount.
  const { data } = await preview({ coupon: 'BOSQUE', consumerEmail: 'bo@example.test' });
  assert.equal(data.coupon.status, 0);
  assert.equal((await post('/web-api/v1/order', { token: data.token, consumer: VISITOR })).status.code, '402002');
});

test('what is too little to be charged has no token, and what costs nothing is booked at once', async () => {
  // A null token is how a preview says that it cannot be ordered, although the preview itself is
  // answered.
  assert.equal((await preview({ coupon: 'LESS10' })).data.token, null);
  // No payment is sent for this one; `paymentMethod` already says `free` when the order is read.
  const free = await order({ coupon: 'FREE' });
  assert.equal(free.finalPayment, 0);
  const { amount } = await paymentDetail(free);
  assert.deepEqual([amount.paymentMethod, amount.tax.payment], ['free', 0]);
});

test('an order of something that asks its guests nothing holds no answers', async () => {
  const { data } = await preview();
  // The answers are sent but empty, and the order must then have no `checkCustomer` at all instead
  // of an empty one.
  const form = { consumer: VISITOR, checkCustomer: { guests: [], order: {} } };
  const placed = (await post('/web-api/v1/order', { ...form, token: data.token })).data;
  assert.equal((await paymentDetail(placed)).checkCustomer, undefined);
});

test('more guests than anyone books are refused, however they are spread, and so are more rooms than are paid', async () => {
  // Three groups of guests for the one room of STAY: the list may not outgrow the number of rooms.
  const unpaid = await preview({ people: [{ adult: 1 }, { adult: 1 }, { adult: 1 }] });
  assert.equal(unpaid.status.code, 'CP01005');
  // `fill` puts the same object in each place, which does no harm because the list is sent as
  // JSON.
  const refused = await preview({ people: Array(1001).fill({ adult: 1, child: [] }) });
  const bundle = { roomId: 17001, ratePlanId: 170011, rooms: Array(1001).fill({ adultWithBed: 1 }) };
  const alsoRefused = await post('/web-api/v1/order/thsr/pre-check', { ...STAY, ...bundle });
  assert.deepEqual([refused.status.code, alsoRefused.status.code], ['CP01005', 'CP01005']);
});

describe('an order', () => {
  const ON_REQUEST = { roomId: 1101, ratePlanId: 11011 };
  // An `event` is a move that the backend carries out or refuses with 400. Tests that need a
  // certain state to start from patch `status` instead.
  const event = (id: string, name: string) => patch(`orders/${id}`, { event: name });
  const stateOf = async (id: string) => (await ask(`/__control/state/orders/${id}`)).body;

  // The accepted order has no `cancelType`, so it is undefined, like the missing cancel reason it
  // is compared with. Silence is tested by time alone: 26.4 hours without an answer give type 8, a
  // decline gives 3.
  for (const [name, move, status, cancelType] of [
    ['is booked when the property accepts', (id: string) => event(id, 'accept'), 'success'],
    ['is cancelled when it declines', (id: string) => event(id, 'decline'), 'canceled', 3],
    ['is cancelled when it does not answer', () => later(1.1), 'canceled', 8],
  ] as const) {
    test(`on request ${name}`, async () => {
      const placed = await order(ON_REQUEST);
      await pay(placed);
      assert.equal((await paymentDetail(placed)).orderStatus, 'confirming');
      await move(placed.orderId);
      const moved = await stateOf(placed.orderId);
      assert.deepEqual([moved.status, moved.cancelReason?.type], [status, cancelType]);
      // A cancelled order no longer counts as paid, although the payment went through before; the
      // whole price is noted as its refund.
      assert.equal((await paymentDetail(placed)).isPaid, status === 'success');
      if (cancelType) assert.deepEqual(moved.refund, { price: placed.finalPayment, rate: 1 });
      // An accepted order keeps its hold on the room. A cancelled one must give it up, or the room
      // would stay blocked.
      assert.equal(
        (await ask(`/__control/state/holds`)).body.some((hold: Json) => hold.orderId === placed.orderId),
        !cancelType,
      );
    });
  }

  test('paid by transfer waits for the money, and lapses without it', async () => {
    await event('T00000002', 'transferReceived');
    assert.equal((await stateOf('T00000002')).status, 'success');
    // Puts the same order back to waiting, so that the other outcome can be tried: three days
    // without money cancel it with type 2.
    await patch('orders/T00000002', { status: 'unpaid' });
    await later(3);
    assert.deepEqual((await stateOf('T00000002')).cancelReason, { type: 2 });
  });

  test('paid in two parts is booked with the second', async () => {
    // There is no payment token for the second part, so the member's login decides who may pay:
    // member-2 gets 101, member-1 succeeds.
    const balance = { orderId: 'T00000004', paymentToken: null, finalPayment: 30_000 };
    const asBalance = { orderPaymentsType: 2, depositType: 1 };
    assert.equal((await pay(balance, asBalance, 'member-2')).status_code, 101);
    assert.equal((await pay(balance, asBalance, 'member-1')).status_code, 200);
    assert.equal((await stateOf('T00000004')).status, 'success');
    assert.equal((await pay(balance, asBalance, 'member-1')).status_code, 'MULTIPLE_PAYMENT');
  });

  test('that the agency moves lives on in a new one', async () => {
    // The old order is cancelled and a new one takes its place, linked both ways through `childId`
    // and `parentId`. The old one then takes no further events, hence the 400.
    await event('T00000003', 'rebook');
    const { status, childId } = await stateOf('T00000003');
    const successor = await stateOf(childId);
    assert.deepEqual([status, successor.status, successor.parentId], ['canceled', 'success', 'T00000003']);
    assert.equal((await event('T00000003', 'accept')).status, 400);
  });

  test('that is cancelled takes along the rail tickets that were added to it, and nothing else', async () => {
    const [tickets, tour] = ['T00000012', 'T00000017'];
    // Both are attached to the same parent, so the different outcome comes from what they are.
    for (const id of [tickets, tour]) await patch(`orders/${id}`, { parentOrderId: 'T00000005' });
    await event('T00000005', 'decline');
    assert.deepEqual([(await stateOf(tickets)).status, (await stateOf(tour)).status], ['canceled', 'success']);
  });

  test('that its guest cancels takes along all that was added, if rail tickets are among it', async () => {
    const [tickets, tour] = ['T00000012', 'T00000017'];
    // The order of the rows counts. The tour survives the first round and is then attached to the
    // second parent; with the rows swapped it would already be cancelled when the first case was
    // tried.
    for (const [id, added, status] of [
      ['T00000001', [tour], 'success'],
      ['T00000005', [tour, tickets], 'canceled'],
    ] as const) {
      for (const one of added) await patch(`orders/${one}`, { parentOrderId: id });
      const url = `/web-api/v1/member/orders/${id}/cancellation`;
      const { previewId } = (await post(`${url}/preview`, null, 'member-1')).data;
      await post(url, { previewId, cancelStatus: 3 }, 'member-1');
      assert.deepEqual([(await stateOf(id)).status, (await stateOf(tour)).status], ['canceled', status]);
    }
  });

  test('that is cancelled closes the rail tickets that are still being paid for', async () => {
    // The minute ahead keeps the tickets from lapsing by themselves, so that their closing comes
    // from the parent.
    const unpaid = { status: 'incomplete', expireAt: NOW + 60_000 };
    await patch('orders/T00000012', { parentOrderId: 'T00000005', ...unpaid });
    await event('T00000005', 'decline');
    assert.equal((await stateOf('T00000012')).isClosed, true);
  });

  test('that is over can be reviewed once, by its guest', async () => {
    // By then the stay is over and a notice carries the link to the review form. The member's
    // token travels in the address of the form, not in a header.
    await later(13);
    const { notifications } = (await ask('/web-api/v1/member/notifications', { token: 'member-1' })).body.data;
    const link = notifications.find((notice: Json) => notice.orderId === 'T00000001' && notice.link).link;
    const form = new URL(`${link}&memberToken=member-1&app=true`);
    const send = (url: string) =>
      ask(url, {
        method: 'POST',
        payload: 'rating=4&content=Fine',
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
      });
    // The other guest goes first, while there is no review yet, so the refusal is about who is
    // asking. It is answered with 200, whereas an accepted review redirects with 302.
    assert.equal((await send(form.pathname + form.search.replace('member-1', 'member-2'))).status, 200);
    assert.equal((await send(form.pathname + form.search)).status, 302);
    assert.equal((await stateOf('T00000001')).isReviewed, true);
    // A Map keeps the order of insertion, so the last value is the newest review.
    const review = [...backend.db.reviews.values()].at(-1)!;
    assert.deepEqual([review.orderId, review.rating, review.isVerified], ['T00000001', 4, false]);
  });
});

test('control ends a quote, lets an order lapse, and brings money as the bank would', async () => {
  const { data } = await preview();
  // Without its quote the token is worth nothing, and the answer is the same 402002 as for a spent
  // one.
  await ask('/__control/state/quotes', { method: 'DELETE' });
  assert.equal((await post('/web-api/v1/order', { token: data.token, consumer: VISITOR })).status.code, '402002');

  const lapsed = await order();
  // The clock has not been moved, so an expiry at NOW is enough to count as past.
  await patch(`orders/${lapsed.orderId}`, { expireAt: NOW });
  assert.equal((await pay(lapsed)).status_code, 119);

  const checked = await order();
  // This card leaves the transaction waiting for the bank. Approving it in the state must complete
  // the order just as the bank's own page does.
  await pay(checked, { prime: card('3220') });
  const transaction = [...backend.db.transactions.values()].at(-1)!;
  await patch(`transactions/${transaction.id}`, { state: 'approved' });
  assert.equal((await paymentDetail(checked)).orderStatus, 'success');
});

describe('a payment', () => {
  // Each refusal leaves the order open, so a second card succeeds; a third is turned away because
  // the order is paid by then.
  for (const [lastFour, code] of [
    ['0119', 121],
    ['0002', 10023],
    ['0301', 301],
  ] as const) {
    test(`by card ${lastFour} is refused with ${code}, and the next card may work`, async () => {
      const placed = await order();
      assert.equal((await pay(placed, { prime: card(lastFour) })).status_code, code);
      assert.equal((await pay(placed)).status_code, 200);
      assert.equal((await pay(placed)).status_code, 'MULTIPLE_PAYMENT');
    });
  }

  test('needs the right token and a card that was not used before', async () => {
    const [first, second] = [await order(), await order()];
    // Kept so that the same card can be offered to two orders. The try with the wrong token draws
    // another card and does not spend this one.
    const prime = card();
    assert.equal((await pay(first, { pay_token: 'wrong' })).status_code, 101);
    assert.equal((await pay(first, { prime })).status_code, 200);
    assert.equal((await pay(second, { prime })).status_code, 10009);
    const records = (token: string) => post('/payment-api/tappay/v2/records', { orderId: first.orderId, token });
    assert.deepEqual((await records(first.paymentToken)).records, [{ record_status: '200' }]);
    assert.equal((await records('wrong')).status_code, 101);
  });

  test('that the bank checks, or that a wallet makes, counts when its page says so', async () => {
    const statusOf = async ({ orderId, paymentToken }: Json) =>
      (await ask(`/api/v2/order/${orderId}/status?token=${paymentToken}`)).body.status.code;
    const byCard = await order();
    const { redirect_three_domain_secure, redirect_url } = await pay(byCard, { prime: card('3220') });
    // Until the bank's page reports back, the status stays 0101005. The answer gives a full
    // address, of which only the path is needed to call that page through `post`.
    assert.deepEqual([redirect_three_domain_secure, await statusOf(byCard)], [true, '0101005']);
    await post(`${new URL(redirect_url).pathname}/approve`, {});
    assert.equal(await statusOf(byCard), 0);

    const byWallet = await order();
    // Wallets have a route of their own, so the body is written out here; 5700 is the visitor's
    // price for STAY.
    const body = {
      amount: 5700,
      order_no: byWallet.orderId,
      pay_token: byWallet.paymentToken,
      prime: 'prime.line_pay.0000.TW.1',
    };
    const wallet = new URL((await post('/payment-api/tappay/v2/pay-by-line', body)).redirect_url);
    await post(`${wallet.pathname}/cancel`, {});
    assert.equal(await statusOf(byWallet), '0101006');
  });

  test('through the second processor says so with the status of its answer', async () => {
    const placed = await order({ roomId: 1151, ratePlanId: 11511 });
    const headers = { authorization: placed.paymentToken };
    const { methods } = (await ask(`/web-api/v1/order/${placed.orderId}/payments`, { headers })).body.data;
    assert.equal(methods[0], 'credit_braintree');
    // Uses `ask`, since here the HTTP status is part of the answer: 400 for a refusal with its
    // code in the body, 200 for a charge.
    const sale = (nonce: string) =>
      ask('/payment-api/braintree/v1/sale', {
        method: 'POST',
        payload: { nonce, order_no: placed.orderId, amount: placed.finalPayment, pay_token: placed.paymentToken },
      });
    assert.deepEqual(await sale(card('0002', 'nonce')), {
      status: 400,
      body: { status_code: 10023, msg: 'The request was refused.' },
    });
    // Its own check came before, so even this card is charged at once.
    assert.deepEqual(await sale(card('3220', 'nonce')), { status: 200, body: { status_code: 200 } });
    assert.equal((await paymentDetail(placed)).isPaid, true);
  });
});

describe('rail tickets', () => {
  // A return trip between stations 2 and 7, swapped on the way back. `from` and `to` are numbers
  // of days for `day`.
  const trip = (adult: number, from: number, to: number) => {
    const section = { trainClass: 'Y', adult, child: 0, senior: 0, disabled: 0 };
    return {
      outbound: { ...section, trainNo: '119', departureStation: 2, destinationStation: 7, departureDate: day(from) },
      inbound: { ...section, trainNo: '118', departureStation: 7, destinationStation: 2, departureDate: day(to) },
    };
  };

  test('come with a stay at one price, which the order keeps', async () => {
    // The child without a bed is not counted among the travellers: trains, price and passengers
    // below are for two.
    const rooms = [{ adultWithBed: 2, additionalAdult: 0, childWithBed: 0, additionalChild: 0, childNotOccupyBed: 1 }];
    const asked = {
      roomId: 17001,
      ratePlanId: 170011,
      checkInDate: day(10),
      checkOutDate: day(11),
      roomCount: 1,
      rooms,
    };
    const check = (await post('/web-api/v1/order/thsr/pre-check', asked)).data;
    assert.deepEqual(check.bnbStationIds, [7]);
    const section = { ...trip(2, 10, 11).outbound, token: check.token, passenger: 2, departureStartTime: '09:00' };
    const trains = (await post('/web-api/v1/order/thsr/train', section)).data.trainDataList;
    assert.deepEqual(trains[0], {
      trainNo: '119',
      trainClass: 'Y',
      departureTime: '09:16',
      arrivalTime: '10:16',
      duration: { hour: 1, minute: 0 },
    });

    const priceOf = (adult: number) =>
      post('/web-api/v1/order/thsr/price', { itinerary: trip(adult, 10, 11), token: check.token });
    // The token stands for the two people of the pre-check, so a trip for four does not fit it.
    assert.equal((await priceOf(4)).status.code, '1801001');
    // The room costs 5000, and the trains add 2 people * 2 directions * 5 stations (7 - 2) * 140 =
    // 2800, which makes 7800.
    assert.equal((await priceOf(2)).data.price, 5000 + 2 * 2 * 5 * 140);
    // The price of 1 is only what the client claims: the preview still arrives at 7800, and the
    // coupon takes off 300.
    const thsr = { ...trip(2, 10, 11), price: 1, token: check.token };
    const { data } = await preview({ ...asked, people: null, thsr, coupon: 'WELCOME300' });
    assert.deepEqual([data.thsrOriginPrice, data.thsrFinalPrice], [7800, 7500]);
    const bundle = { token: data.token, consumer: VISITOR };
    // One passenger for two tickets is refused without spending the token, so the next call can
    // use it.
    assert.equal((await post('/web-api/v1/order', { ...bundle, passengers: [{}] })).status.code, '1801001');
    const placed = (await post('/web-api/v1/order', { ...bundle, passengers: [{}, {}] })).data;
    await pay(placed);
    const detail = await paymentDetail(placed);
    assert.deepEqual([detail.orderStatus, detail.thsr.price, detail.childNotOccupyBed], ['confirming', 7500, 1]);
  });

  test('come with a room for four, where two more pay for their extra beds', async () => {
    const asked = { roomId: 17041, ratePlanId: 170411, checkInDate: day(10), checkOutDate: day(11), roomCount: 1 };
    const page = (await ask('/web-api/v1/rooms?roomIds=17041')).body.data;
    // Read from the room's page so that the request fills the room: four in the standard beds and
    // two in extra ones. With six travellers that gives 8000 + 600 + 8400 = 17000.
    const { standardNoPerson, occupancySettings } = page.rooms[0].extraPeople.thsr;
    const rooms = [{ adultWithBed: standardNoPerson, additionalChild: occupancySettings.maxExtraPerson }];
    const { token } = (await post('/web-api/v1/order/thsr/pre-check', { ...asked, rooms })).data;
    const { data } = await post('/web-api/v1/order/thsr/price', { itinerary: trip(6, 10, 11), token });
    assert.equal(data.price, 8000 + 2 * 300 + 6 * 2 * 5 * 140);
  });

  // Arrival is today. With train 135 the answer is due by 17:16. Train 119 left at 09:16, which
  // can no longer be the limit, so the end of the day takes its place.
  for (const [what, trainNo, deadline] of [
    ['before the train leaves', '135', '17:16'],
    ['before the day is over, when the train has left', '119', '23:59'],
  ] as const) {
    test(`for today are answered ${what}`, async () => {
      const rooms = [{ adultWithBed: 2 }];
      const tonight = { roomId: 17001, ratePlanId: 170011, checkInDate: day(0), checkOutDate: day(1), roomCount: 1 };
      const { token } = (await post('/web-api/v1/order/thsr/pre-check', { ...tonight, rooms })).data;
      const { outbound, inbound } = trip(2, 0, 1);
      const thsr = { outbound: { ...outbound, trainNo }, inbound, price: 1, token };
      const { data } = await preview({ ...tonight, people: null, thsr });
      const bundle = { token: data.token, consumer: VISITOR, passengers: [{}, {}] };
      const placed = (await post('/web-api/v1/order', bundle)).data;
      await pay(placed);
      const { lastAcceptAt } = await paymentDetail(placed);
      // `lastAcceptAt` counts seconds and `Date.parse` gives milliseconds. The deadline is a local
      // time, eight hours ahead of UTC.
      assert.equal(lastAcceptAt * 1000, Date.parse(`${day(0)}T${deadline}+08:00`));
    });
  }

  test('are added to an order, one for each guest and direction', async () => {
    const token = 'member-1';
    const parent = { orderId: 'T00000001', bnbId: 1001, type: 1 };
    assert.equal((await post('/web-api/v1/sub-order/thsr/pre-check', parent, 'member-2')).status.code, 'CP22002');
    // The parent order takes the place of room and guests, so no stay is sent here and `buy` sends
    // no consumer.
    const choose = (to = 12, coupon = '') =>
      post('/web-api/v1/sub-order/preview', { ...parent, coupon, thsr: trip(2, 10, to) }, token);
    assert.equal((await choose(11, 'LV77')).data.coupon.status, 505019);
    const buy = ({ data }: Json) =>
      post('/web-api/v1/order/thsr-upselling', { token: data.token, passengers: [{}, {}] }, token);
    // Both quotes are taken while tickets are left. The first order uses up what two guests may
    // have in both directions, so the second fails although its token is unspent. The price is
    // again 2 * 2 * 5 * 140, without a room.
    const [first, second] = [await choose(), await choose()];
    assert.equal(first.data.finalPrice, 2800);
    const placed = (await buy(first)).data;
    assert.equal((await buy(second)).status.code, '1801001');
    await pay(placed);
    await patch(`orders/${placed.orderId}`, { event: 'accept' });
    await patch('stays/1001', { invoiceType: 1 });
    const detail = await paymentDetail(placed);
    // The agency gives the receipt, whatever the hotel does.
    assert.equal(detail.bnb.invoiceType, 'orvane_invoice');
    assert.deepEqual([detail.bnb.bnbType, detail.parentOrder.id, detail.orderStatus], [19, 'T00000001', 'success']);
    // Nobody is asked for a second review of the hotel.
    assert.equal(detail.isReviewed, true);
    assert.ok(detail.thsr.voucher.code);
    assert.equal((await post('/web-api/v1/sub-order/thsr/pre-check', parent, token)).data.outbound.remaining, 0);
    const more = { ...parent, itinerary: trip(1, 10, 12) };
    assert.equal((await post('/web-api/v1/sub-order/thsr/price', more, token)).status.code, 'CP22003');
    // With both orders cancelled, the old quote is still refused with the code it got before.
    await patch('orders/T00000001', { status: 'canceled' });
    await patch(`orders/${placed.orderId}`, { status: 'canceled' });
    assert.equal((await buy(second)).status.code, '1801001');
  });
});
