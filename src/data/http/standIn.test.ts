/*
 * Sends the app's own API functions to an in-process back end, by replacing global fetch with a
 * handler that injects the request and wraps the answer as a Response. The first test calls the
 * functions of each API group and expects no address to go unanswered; the second carries one
 * booking from stay and room through preview and order to payment. Both call startBackend before
 * any request, since that puts the fetch in place.
 */
import { runInNewContext } from 'node:vm';

import { generateOrderBody, generateOrderPreviewBody } from '@/data/builders/orderBodies';
import { createBackend } from '../../../backend/app';
import { api } from './api';

jest.mock('@/core/tracking', () => ({
  getAffiliateId: async () => null,
  ChannelExpansionSdk: { channels: { getCurrent: async () => null } },
}));

// Tests lack what the phones' engine lacks, but the back end runs on Node and names countries with this.
Object.assign(Intl, { DisplayNames: runInNewContext('Intl.DisplayNames') });

// Files and pages are missing by name, which says nothing about their address.
const FILES = /^\/(cdn|s3|content)\//;

/** The app's requests go to a back end of their own; those that it has no answer for are listed. */
function startBackend() {
  const { app } = createBackend();
  // The caller gets this array while it is still empty and requests add to it later, so it is
  // worth reading only once the calls have settled.
  const unknown: string[] = [];
  global.fetch = (async (url: string, { method, headers, body }: { method: 'GET'; headers: object; body?: string }) => {
    const { pathname, search } = new URL(url);
    const reply = await app.inject({ method, url: pathname + search, headers: { ...headers }, payload: body });
    // Only a 404 with exactly this body counts as unanswered; one worded otherwise is taken as an
    // answer to the call.
    const isUnknown = reply.statusCode === 404 && reply.body === '{"message":"not found"}' && !FILES.test(pathname);
    if (isUnknown) unknown.push(`${method} ${pathname}`);
    return new Response(reply.body, { status: reply.statusCode });
  }) as unknown as typeof fetch;
  return { unknown };
}

test('the stand-in back end has an answer to every call', async () => {
  const { unknown } = startBackend();
  // One record serves as id, query and body alike: only the address matters here.
  const anything = { id: 1, memberId: 1, orderID: 1, orderPaymentID: 1, locale: 'en-us', token: 'none' };
  const calls = Object.values(api).flatMap(
    (group) => Object.values(group) as ((...args: object[]) => Promise<unknown>)[],
  );
  // Rejections are swallowed because the made-up arguments may well be refused; only the list of
  // unknown addresses decides.
  await Promise.all(calls.map((call) => call(anything, anything).catch(() => undefined)));
  expect(unknown).toEqual([]);
});

test('a room of the list can be booked and paid', async () => {
  startBackend();
  const currency = 'USD';
  const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString().slice(0, 10);
  const [checkInDate, checkOutDate] = [day(9), day(10)] as const;
  const { data: stay } = await api.bnb.fetchBnbMeta(1001, { currency });
  const { data: offer } = await api.bnb.fetchBnbRoom({
    roomIds: stay.roomIds.join(','),
    currency,
    adult: 2,
    checkInDate,
    checkOutDate,
  });
  // The assertion holds only if some room has a plan with status 0; otherwise the next line throws
  // on undefined.
  const room = offer.rooms.find(({ ratePlans }) => ratePlans.some(({ inventoryStatus }) => inventoryStatus === 0))!;
  const plan = room.ratePlans.find(({ inventoryStatus }) => inventoryStatus === 0)!;
  const guest = { email: 'new@example.test', country: '1', firstName: 'Ann', lastName: 'Lee' };

  const body = await generateOrderPreviewBody({
    ...guest,
    checkinDate: checkInDate,
    checkoutDate: checkOutDate,
    roomQuantity: 1,
    room,
    roomId: room.id,
    ratePlanId: plan.id,
    orderRoom: [{ adult: 2, child: [] }],
    currency,
  });
  const { data: preview } = await api.order.fetchOrderPreview(body);
  const { data: order } = await api.order.createOrder(generateOrderBody({ ...guest, token: preview.token }));
  const { orderId, paymentToken, finalPayment } = order;
  expect(finalPayment).toBe(preview.amount.final.payment);

  const payment = { order_no: orderId, pay_token: paymentToken, prime: 'prime.card.4242.TW.1' };
  // The payment one unit short comes first: it must be refused and still leave the order open for
  // the full amount on the next line.
  expect((await api.order.postPrime({ ...payment, amount: finalPayment - 1 })).status_code).not.toBe(200);
  expect((await api.order.postPrime({ ...payment, amount: finalPayment })).status_code).toBe(200);
  const { data: paid } = await api.order.fetchPaymentDetail({ orderPaymentID: orderId, paymentToken });
  expect(paid).toMatchObject({ isPaid: true, adultCount: 2 });
});
