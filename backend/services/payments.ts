/*
 * Takes payments by card and wallet and reports how they went. The paying routes go through
 * payOrder, which finds the order, checks who is paying, and records what the payment covers. An
 * approved card or wallet payment is finished at once; otherwise the answer sends the buyer to a
 * gateway page for that transaction. The callback, record and status routes read the outcome later
 * from the stored transactions.
 */
import type { Db, Order, Transaction } from '../db.ts';
import { lastTransaction, pay, paymentState } from '../engine/payments.ts';
import { type Call, notFound, type Routes, refuse } from '../http.ts';

const ACCEPTED = 200;
const CANCELED = 924;

/**
 * The key is the ending of the wallet's addresses, the value the channel handed to pay.
 */
const WALLETS = { line: 'line_pay', jko: 'jko_pay', 'ipass-money': 'ipass_money', aftee: 'aftee', apple: 'apple_pay' };

/** Takes a payment for the order that the body names; whoever pays a balance is known by being logged in instead. */
function payOrder({ db, body, member }: Call, channel: string, prime: unknown): Transaction {
  const order = db.orders.get(String(body.order_no)) ?? refuse('101');
  // The balance goes before the deposit: type 2 together with depositType 1 still pays the
  // balance.
  const isBalance = Number(body.orderPaymentsType) === 2;
  const isDeposit = !isBalance && Number(body.depositType) === 1;
  const isAllowed = isBalance ? member?.id === order.memberId : body.pay_token === order.paymentToken;
  if (!isAllowed) refuse('101');
  const covers = isBalance ? 'balance' : isDeposit ? 'deposit' : 'full';
  return pay(db, order, { amount: Number(body.amount), prime: String(prime), channel, covers });
}

function payByCard(call: Call) {
  const { id, state } = payOrder(call, 'card', call.body.prime);
  if (state === 'approved') return { status_code: ACCEPTED, redirect_three_domain_secure: false };
  return {
    status_code: ACCEPTED,
    redirect_three_domain_secure: true,
    redirect_url: `${call.origin}/gateway/3ds/${id}`,
  };
}

/**
 * The keys must match what paymentState returns. Paid is a number, the other two are texts.
 */
const STATUS_CODES = { paid: 0, pending: '0101005', open: '0101006' };

/** The order that the body names, for whoever holds its payment token. */
function findOwnOrder(db: Db, { orderId, token }: { orderId?: unknown; token?: unknown }): Order {
  const order = db.orders.get(String(orderId));
  return order && order.paymentToken === token ? order : refuse('101');
}

const walletRoutes: Routes = {};
// Gives each wallet a paying and a callback route. It has to run before paymentRoutes is built,
// which copies the entries.
for (const [name, channel] of Object.entries(WALLETS)) {
  walletRoutes[`POST /payment-api/tappay/v2/pay-by-${name}`] = (call) => {
    const { id, state } = payOrder(call, channel, call.body.prime);
    const isPaid = state === 'approved';
    return { status_code: ACCEPTED, ...(!isPaid && { redirect_url: `${call.origin}/gateway/wallet/${id}` }) };
  };
  walletRoutes[`POST /payment-api/tappay/v2/callback-${name}`] = ({ db, body }) => {
    const id = String(body.orderId);
    const isOwn = body.token === db.orders.get(id)?.paymentToken;
    // Without a known transToken, the order's last transaction decides.
    const transaction = db.transactions.get(String(body.transToken)) ?? lastTransaction(db, id);
    // transToken is looked up among the transactions of all orders, so the order id must match
    // too; otherwise another order's approved payment would count for this one.
    const isPaid = isOwn && transaction?.orderId === id && transaction.state === 'approved';
    return { data: { status_code: isPaid ? ACCEPTED : CANCELED } };
  };
}

export const paymentRoutes: Routes = {
  'POST /payment-api/v1/pay-by-prime': payByCard,
  ...walletRoutes,

  'POST /payment-api/tappay/v2/records': ({ db, body }) => {
    // Pending transactions are left out. A failed one shows its code, or an empty text if it has
    // none.
    const { id } = findOwnOrder(db, body);
    return {
      records: [...db.transactions.values()]
        .filter(({ orderId, state }) => orderId === id && state !== 'pending')
        .map(({ state, code }) => ({ record_status: state === 'approved' ? String(ACCEPTED) : (code ?? '') })),
    };
  },

  'POST /payment-api/braintree/v1/create-token': ({ db, body }) => {
    const order = db.orders.get(String(body.orderId)) ?? notFound('CP03005');
    return { token: `client-${order.id}` };
  },
  'POST /payment-api/braintree/v1/sale': (call) => {
    // The nonce takes the place that the prime has in the other card route.
    payOrder(call, 'card', call.body.nonce);
    return { status_code: ACCEPTED };
  },

  'GET /web-api/v1/order/tappay/:id/payments': ({ db, params }) => {
    // Here the id in the address is that of a transaction, not of an order.
    const transaction = db.transactions.get(params.id) ?? notFound('CP03005');
    return { isPaid: transaction.state === 'approved' };
  },

  'GET /api/v2/order/:id/status': ({ db, params, query }) => {
    const order = db.orders.get(params.id) ?? notFound('CP03005');
    if (query.token !== order.paymentToken) refuse('CP05001', 401);
    return { status: { code: STATUS_CODES[paymentState(db, order)] } };
  },
};
