/*
 * Follows an order through its payment: an order is put into a fresh store, a payment thunk runs
 * against a mocked API, and the order state is compared. The payment bridges, error logging and
 * the marking of stale orders are mocked, so no native code or bank is involved. Tables cover the
 * answers a payment can get, and the later tests hold promises open to settle them in a chosen
 * order. Comparisons are partial: a row names only the fields it cares about.
 */
import { api, type PaymentReply, thirdPartyPost } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { BraintreeBridge, TappayLib } from '@/data/payment';
import { createStore } from '../store';
import {
  clearOrderPayment,
  fetchOrderPaymentDetail,
  fetchPaymentChannelList,
  passTransaction,
  receiveCreateOrder,
  releaseTempQuota,
} from './orderActions';
import { type BraintreePaymentCard, payByBT, payByTapPay, payByThirdParty, type Wallet } from './payments';

// Only the bridge functions that these payments reach are given. A payment path that calls another
// one needs it added here.
jest.mock('@/data/payment', () => ({
  BraintreeBridge: { tokenizeCard: jest.fn(), run3DSecureCheck: jest.fn() },
  TappayLib: { showApplePayResult: jest.fn() },
}));
// Without a factory Jest replaces the module's functions by recording stubs, which is what the
// ticket test near the end looks at.
jest.mock('@/data/markOrdersStale');
jest.mock('@/core/tracking', () => ({ ZuRivivere: { logError: jest.fn() } }));

/**
 * Id, amount and token equal those of the order made below, so the payment and the order in the
 * store speak of the same thing.
 */
const payment = { id: 'A1', finalPayment: 900, paymentToken: 'pt', prime: 'p', depositType: 2 };
const redirect_url = 'https://bank.test/check';

function createOrderedStore() {
  const store = createStore();
  store.dispatch(receiveCreateOrder({ data: { orderId: 'A1', finalPayment: 900, paymentToken: 'pt' } }));
  return store;
}

/**
 * Returns a function, so the promise is made only when the spy is called. A rejected promise made
 * while the table is built would have nobody to handle it yet.
 */
const answer = (reply: object | Error) => () =>
  reply instanceof Error ? Promise.reject(reply) : Promise.resolve(reply as PaymentReply);

// Only the number 200 without a redirect counts as paid; the text '200' is an error and is kept as
// it came. A refusal that has an error but no code becomes 103, and an empty or missing answer
// becomes 500.
test.each<[string, object | Error, object]>([
  ['accepted', { status_code: 200 }, { isOrderPaid: true, paymentErrorType: null }],
  [
    'sent to the bank',
    { status_code: 200, redirect_three_domain_secure: true, redirect_url },
    {
      isOrderPaid: false,
      isOrder3DS: true,
      orderPayment: expect.objectContaining({ id: 'A1', redirectUrl: redirect_url }),
    },
  ],
  ['refused', { status_code: 10023 }, { isOrderPaid: false, paymentErrorType: 10023 }],
  ['answered with a text', { status_code: '200' }, { isOrderPaid: false, paymentErrorType: '200' }],
  ['refused without a code', { error: 'no' }, { isOrderPaid: false, paymentErrorType: 103 }],
  ['answered with nothing', {}, { isOrderPaid: false, paymentErrorType: 500 }],
  ['unanswered', new Error('Fetch Timeout'), { isOrderPaid: false, paymentErrorType: 500 }],
])('a card payment that is %s', async (_, reply, outcome) => {
  const store = createOrderedStore();
  jest.spyOn(api.order, 'postPrime').mockImplementation(answer(reply));
  await store.dispatch(payByTapPay(payment));
  expect(store.getState().order).toMatchObject(outcome);
});

// The last column is what the Apple Pay sheet must be told. Undefined means that it must not be
// called at all, which holds for the other wallets whether they succeed or fail.
test.each<[Wallet, object | Error, object, boolean | undefined]>([
  ['apple_pay', { status_code: 200 }, { isOrderPaid: true, isThirdPartyOrder: false }, true],
  ['apple_pay', new Error('offline'), { isOrderPaid: false, paymentErrorType: 500 }, false],
  [
    'line_pay',
    { status_code: 200, redirect_url },
    {
      isOrderPaid: false,
      isThirdPartyOrder: true,
      orderPayment: expect.objectContaining({ redirectUrl: redirect_url, thirdPartyService: 'line_pay' }),
    },
    undefined,
  ],
  ['aftee', { status_code: 915 }, { isThirdPartyOrder: false, paymentErrorType: 915 }, undefined],
])('%s answered with %j', async (channel, reply, outcome, sheetResult) => {
  // The mock is shared by all rows, so earlier calls are cleared before this row's calls are
  // compared as a whole.
  jest.mocked(TappayLib.showApplePayResult).mockClear();
  const store = createOrderedStore();
  jest.spyOn(thirdPartyPost, channel).mockImplementation(answer(reply));
  await store.dispatch(payByThirdParty(payment, 7, channel));
  expect(store.getState().order).toMatchObject(outcome);
  // The full list of calls is compared, so a sheet that is told its result twice fails as well.
  expect(jest.mocked(TappayLib.showApplePayResult).mock.calls).toEqual(
    sheetResult === undefined ? [] : [[sheetResult]],
  );
});

// An error can carry its code in two ways: in the response of a 400, kept as the text '10023', or
// as its own `code`, here from the card step. An error with neither becomes 500.
test.each<[string, object | Error, object | Error, object]>([
  ['accepted', { nonce: 'n' }, { status_code: 200 }, { isOrderPaid: true }],
  ['refused', { nonce: 'n' }, { status_code: 2001 }, { isOrderPaid: false, paymentErrorType: 2001 }],
  [
    'refused with a 400',
    { nonce: 'n' },
    Object.assign(new Error('Bad Request'), { response: { status_code: '10023' } }),
    { isOrderPaid: false, paymentErrorType: '10023' },
  ],
  ['stopped by the card check', Object.assign(new Error(), { code: 'CARD' }), {}, { paymentErrorType: 'CARD' }],
  ['unanswered', { nonce: 'n' }, new Error('offline'), { isOrderPaid: false, paymentErrorType: 500 }],
])('a Braintree payment that is %s', async (_, token, reply, outcome) => {
  const store = createOrderedStore();
  // The mocks form a chain: a client token, then the card's nonce 'n', then the nonce 'verified'
  // from the bank's check.
  jest.spyOn(api.order, 'createToken').mockResolvedValue({ token: 'client' });
  jest.mocked(BraintreeBridge.tokenizeCard).mockImplementation(answer(token) as never);
  jest.mocked(BraintreeBridge.run3DSecureCheck).mockResolvedValue({ nonce: 'verified' });
  const postSale = jest.spyOn(api.order, 'postSale').mockImplementation(answer(reply));
  await store.dispatch(payByBT({ number: '4111' } as BraintreePaymentCard, payment, () => true));
  expect(store.getState().order).toMatchObject(outcome);
  // Where a sale is posted, it must carry the nonce that came out of the bank's check and not the
  // card's first one. For a row that stops earlier, this loop has nothing to compare.
  for (const [body] of postSale.mock.calls) {
    expect(body).toEqual({ nonce: 'verified', order_no: 'A1', amount: 900, pay_token: 'pt', cardInfo: null });
  }
});

// The list holds the successive answers to the question whether the payment should go on, and the
// number is how often the bank's check may run. [false] stops before it; [true, false] lets it run
// once and stops before the sale.
test.each([
  ['before the bank’s check', [false], 0],
  ['during the bank’s check', [true, false], 1],
])('a guest who leaves a Braintree payment %s is not charged', async (_, answers, checks) => {
  jest.spyOn(api.order, 'createToken').mockResolvedValue({ token: 'client' });
  jest.mocked(BraintreeBridge.tokenizeCard).mockResolvedValue({ nonce: 'n' });
  const check = jest.mocked(BraintreeBridge.run3DSecureCheck).mockClear().mockResolvedValue({ nonce: 'verified' });
  const postSale = jest.spyOn(api.order, 'postSale').mockClear();
  const store = createOrderedStore();
  // Each call takes the next answer, and once the list is used up the answer is false, so an
  // additional question would also stop the payment.
  await store.dispatch(payByBT({ number: '4111' } as BraintreePaymentCard, payment, () => answers.shift() ?? false));
  expect(check).toHaveBeenCalledTimes(checks);
  expect(postSale).not.toHaveBeenCalled();
  // Leaving is not a failed payment: the order stays unpaid and no error type is set.
  expect(store.getState().order).toMatchObject({ isOrderPaid: false, paymentErrorType: null });
});

test('a new order has 15 minutes, and a cleared one leaves nothing but the list of ways to pay', async () => {
  const store = createOrderedStore();
  // The expiry is in seconds, so Date.now() is divided by 1000 before the difference is turned
  // into minutes. Rounding takes up the moment that passes meanwhile: 14.999 gives 15.
  const minutesLeft = (store.getState().order.orderPaymentDetail.paymentExpireAt! - Date.now() / 1000) / 60;
  expect(Math.round(minutesLeft)).toBe(15);
  // The fetched detail is empty on purpose: an answer that names no expiry must not wipe out the
  // one set when the order was made.
  jest.spyOn(api.order, 'fetchPaymentDetail').mockResolvedValue({} as never);
  await store.dispatch(fetchOrderPaymentDetail({ orderPaymentID: 'A1', paymentToken: 'pt' }));
  expect(store.getState().order.orderPaymentDetail.paymentExpireAt).toBeDefined();
  store.dispatch(passTransaction());
  store.dispatch(clearOrderPayment());
  expect(store.getState().order).toMatchObject({ orderPayment: null, orderPaymentDetail: {}, isOrderPaid: false });
});

test('the answer to a payment that was left says nothing about the next order', async () => {
  const store = createOrderedStore();
  // Holds the resolver of the pending request, so that the test decides when the bank answers. The
  // empty function only serves until the spy is called.
  let accept = (_: PaymentReply) => {};
  jest.spyOn(api.order, 'postPrime').mockReturnValue(new Promise((resolve) => (accept = resolve)));
  const payingFirst = store.dispatch(payByTapPay(payment));
  // The first payment is still under way when its order is cleared and A2 takes its place. The 200
  // that arrives afterwards belongs to A1, and A2 must remain unpaid.
  store.dispatch(clearOrderPayment());
  store.dispatch(receiveCreateOrder({ data: { orderId: 'A2', finalPayment: 500, paymentToken: 'pt2' } }));
  accept({ status_code: 200 });
  await payingFirst;
  expect(store.getState().order.isOrderPaid).toBe(false);
});

test('tickets that an unpaid add-on held are offered again', async () => {
  // The release is held open in the same way, to look at the moment between request and answer.
  let release = (_: unknown) => {};
  jest.spyOn(api.order, 'releaseOrder').mockReturnValue(new Promise((resolve) => (release = resolve)));
  const releasing = releaseTempQuota({ orderId: 'A1', token: 'pt' });
  // Orders may be marked stale only after the release is answered; a reload before that could
  // still find the tickets held.
  expect(markOrdersStale).not.toHaveBeenCalled();
  release({});
  await releasing;
  expect(markOrdersStale).toHaveBeenCalled();
});

test('a late list of the ways to pay a deposit does not replace that of the whole amount', async () => {
  // Keeps one resolver for each request in the order of asking: index 0 belongs to deposit type 1
  // and index 1 to deposit type 2.
  const answers: ((methods: string[]) => void)[] = [];
  const ask = () => new Promise((resolve) => answers.push((methods) => resolve({ data: { methods, allMethods: [] } })));
  jest.spyOn(api.order, 'fetchPaymentChannelList').mockImplementation(ask as never);
  const store = createStore();
  const asked = [1, 2].map((depositType) =>
    store.dispatch(fetchPaymentChannelList({ orderID: 'A1', token: 'pt', depositType })),
  );
  // The answers arrive in reverse. The list asked for last comes first and must survive the older
  // one that follows it.
  answers[1]?.(['credit_braintree']);
  answers[0]?.(['credit_tappay']);
  await Promise.all(asked);
  expect(store.getState().order.orderPaymentChannelList).toEqual(['credit_braintree']);
});

// An empty list falls back to 'credit_tappay', so the guest is still offered a way to pay. A list
// with one entry is taken as it is, and no card is added to it.
test.each([
  ['names no way to pay', [], ['credit_tappay']],
  ['names a wallet alone', ['line_pay'], ['line_pay']],
])('where the server %s', async (_, methods, offered) => {
  jest.spyOn(api.order, 'fetchPaymentChannelList').mockResolvedValue({ data: { methods, allMethods: [] } } as never);
  const store = createStore();
  await store.dispatch(fetchPaymentChannelList({ orderID: 'A1', token: 'pt', depositType: 2 }));
  expect(store.getState().order.orderPaymentChannelList).toEqual(offered);
});
