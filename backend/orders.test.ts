import assert from 'node:assert/strict';
import { afterEach, beforeEach, describe, test } from 'node:test';

import { type Asked, day, type Json, NOW, startBackend } from './testing.ts';

let backend: ReturnType<typeof startBackend>;
beforeEach(() => {
  backend = startBackend();
});
afterEach(() => backend.app.close());

const ask = (url: string, options?: Asked) => backend.ask(url, options);
const post = async (url: string, payload: object | null, token = '') =>
  (await ask(url, { method: 'POST', payload: JSON.stringify(payload), headers: JSON_TYPE, token })).body;
const JSON_TYPE = { 'content-type': 'application/json' };
const patch = (path: string, payload: object) => ask(`/__control/state/${path}`, { method: 'PATCH', payload });
const later = (days: number) => patch('clock', { now: new Date(NOW + days * 86_400_000).toISOString() });

let cards = 0;
const card = (lastFour = '4242', form = 'prime') => `${form}.card.${lastFour}.TW.${++cards}`;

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
async function order(more: object = {}, token = '') {
  const { data } = await preview(more, token);
  return (await post('/web-api/v1/order', { token: data.token, consumer: VISITOR }, token)).data;
}
const pay = ({ orderId, paymentToken, finalPayment }: Json, more: object = {}, token = '') =>
  post(
    '/payment-api/v1/pay-by-prime',
    { amount: finalPayment, order_no: orderId, pay_token: paymentToken, prime: card(), ...more },
    token,
  );
const paymentDetail = async ({ orderId, paymentToken }: Json) =>
  (await ask(`/web-api/v1/order/${orderId}?locale=en-us`, { headers: { authorization: paymentToken } })).body.data;
async function roomsLeft(): Promise<number> {
  const stay = `roomIds=12&checkInDate=${day(20)}&checkOutDate=${day(22)}`;
  return (await ask(`/web-api/v1/rooms?${stay}`)).body.data.rooms[0].ratePlans[0].inventory;
}

describe('a stay from its price to its refund', () => {
  for (const [who, token, currency, expected] of [
    [
      'a visitor',
      '',
      'TWD',
      { member: 0, payable: 5700, tax: 270, final: 5700, show: 5700, withCoupon: 5400, half: 2850 },
    ],
    [
      'a member',
      'member-2',
      'TWD',
      { member: 540, payable: 5160, tax: 243, final: 5160, show: 5160, withCoupon: 4860, half: 2580 },
    ],
    [
      'a visitor who counts in dollars',
      '',
      'USD',
      { member: 0, payable: 190, tax: 270, final: 5700, show: 190, withCoupon: 5400, half: 2850 },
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
      const reduced = (await preview({ currency, coupon: 'WELCOME300' }, token)).data;
      assert.deepEqual([reduced.coupon.status, reduced.amount.final.payment], [0, expected.withCoupon]);

      const created = await order({ currency }, token);
      assert.equal(created.finalPayment, expected.final);
      assert.equal(await roomsLeft(), 4);
      assert.equal((await pay(created, { amount: expected.final - 1 })).status_code, 101);
      assert.equal((await pay(created)).status_code, 200);

      const paid = await paymentDetail(created);
      assert.deepEqual([paid.orderStatus, paid.isPaid, paid.amount.paymentCardCode], ['success', true, '4242']);
      assert.deepEqual(paid.amount.final, amount.final);

      // The visitor has become a member by booking.
      const own = token || (await logIn());
      await later(17);
      const mine = `/web-api/v1/member/orders/${created.orderId}`;
      const charge = (await post(`${mine}/cancellation/preview`, null, own)).data;
      assert.deepEqual(
        [charge.cancelRate, charge.refundCharge, charge.finalPrice],
        [0.5, expected.half, expected.half],
      );
      await post(`${mine}/cancellation`, { previewId: charge.previewId, cancelStatus: 3 }, own);
      const canceled = (await ask(mine, { token: own })).body.data;
      assert.deepEqual([canceled.orderStatus, canceled.refund], ['canceled', { price: expected.half, rate: 0.5 }]);
      assert.equal(await roomsLeft(), 5);
    });
  }
});

async function logIn(): Promise<string> {
  const id = 'ann';
  const member = [...backend.db.members.values()].find(({ email }) => email === VISITOR.email)!;
  const login = { id, memberId: member.id, revoked: false, loginAt: NOW, loginType: 'email' };
  await ask(`/__control/state/tokens/${id}`, { method: 'PUT', payload: login });
  return id;
}
