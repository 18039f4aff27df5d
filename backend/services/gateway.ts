/*
 * Serves the pages on which a payment is approved, refused or cancelled, and the endpoints behind
 * their buttons. A button posts to the page's own path with the decision added; the handler
 * settles the transaction if it is still pending and answers with its state. The page then reports
 * to the app, by a message or, for a wallet, also by a link. The transaction in the db is the only
 * shared state, and the card page polls it for the final result.
 */
import type { Transaction } from '../db.ts';
import { approve, refuseTransaction } from '../engine/payments.ts';
import { type Call, notFound, type Routes } from '../http.ts';
import { findLocale, names } from '../locales.ts';
import { say, type TextKey } from '../texts.ts';
import { sitePage } from './site.ts';

/**
 * Each of these codes goes both to refuseTransaction and into the message that the page sends, so
 * the two must stay the same constant.
 */
const REFUSED_BY_BANK = '10023';
const CHECK_CANCELED = '925';
const WALLET_CANCELED = '924';

const WALLETS: Record<string, TextKey> = {
  line_pay: 'member.order.payment_line',
  jko_pay: 'member.order.payment_jkopay',
  ipass_money: 'member_order_payment_ipassmoney',
  aftee: 'member_order_payment_aftee',
};
/**
 * The keys become the ids of the buttons, and the page scripts reach the buttons through those ids
 * as globals, as in `approve.onclick`. Renaming a key breaks its script.
 */
const BUTTONS = {
  pay: names('Pay', '付款', '支払う', '결제'),
  approve: names('Approve', '同意', '承認', '승인'),
  refuse: names('Refuse', '拒絕', '拒否', '거절'),
  cancel: names('Cancel', '取消', 'キャンセル', '취소'),
};

/** These pages know nothing of the app's language, only the browser's. */
const localeOf = ({ headers }: Call) => findLocale(headers['accept-language']) ?? 'en-us';

function buttons(call: Call, ...ids: (keyof typeof BUTTONS)[]): string {
  return ids.map((id) => `<button id="${id}">${BUTTONS[id][localeOf(call)]}</button>`).join(' ');
}

/**
 * An unknown id ends in notFound, so callers use the result without a check.
 */
function findTransaction({ db, params }: Call): Transaction {
  return db.transactions.get(params.id) ?? notFound('CP03005');
}

/**
 * The amount is grouped, 1234 as 1,234. The hidden state is the one at the time of drawing and
 * doesn't follow later decisions.
 */
function facts({ orderId, amount, state }: Transaction): string {
  const shown = amount.toLocaleString('en-US');
  return `<p><b id="order">${orderId}</b>: TWD <b id="amount">${shown}</b> <span id="state" hidden>${state}</span></p>`;
}

/** Inside the app a page speaks through the web view; in a browser it stands in a frame. */
export const TELL = `
const tell = (message) => {
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, location.origin);
};`;

/**
 * The backslash is doubled because the template literal consumes one; the page must receive
 * `/\/$/`. From /gateway/3ds/7, with or without a slash at the end, "approve" posts to
 * /gateway/3ds/7/approve.
 */
const DECIDE = `
const decide = (answer) => fetch(location.pathname.replace(/\\/$/, '') + '/' + answer, { method: 'POST' }).then((reply) => reply.json());`;

/** The bank asks the holder of the card whether it is really him. */
function holderCheck(call: Call) {
  // Approving takes two steps. The button settles the transaction and sends initPayReturn; then
  // the app calls pollingOrderStatus, which asks again each second while the state is pending and
  // reports how it ended.
  const transaction = findTransaction(call);
  return sitePage(
    '3-D Secure',
    `${facts(transaction)}
${buttons(call, 'approve', 'refuse', 'cancel')}
<script>
const recTradeId = ${JSON.stringify(transaction.id)};
${TELL}
${DECIDE}
// The app calls this by name once the check is done; it may know neither member nor token.
window.pollingOrderStatus = async () => {
  const { state, code } = await (await fetch('/gateway/transactions/' + recTradeId)).json();
  if (state === 'pending') setTimeout(window.pollingOrderStatus, 1000);
  else if (state === 'approved') tell({ action: 'pollingOrderStatus', data: { recTradeId } });
  else tell({ action: 'pollingOrderStatusError', data: { status_code: Number(code) || code } });
};
// A frame's host can't run a script in it, so it may ask for the call instead.
addEventListener('message', ({ data, origin }) => {
  if (origin !== location.origin) return;
  let message = data;
  try { if (typeof data === 'string') message = JSON.parse(data); } catch {}
  if (message && message.call === 'pollingOrderStatus') window.pollingOrderStatus(message.args);
});
approve.onclick = async () => {
  await decide('approve');
  tell({ action: 'initPayReturn', data: { recTradeId } });
};
refuse.onclick = async () => {
  await decide('refuse');
  tell({ action: 'initPayReturnError', data: { status: '${REFUSED_BY_BANK}' } });
};
cancel.onclick = async () => {
  await decide('cancel');
  tell({ action: 'initPayReturnError', data: { status: '${CHECK_CANCELED}' } });
};
</script>`,
    localeOf(call),
  );
}

/** A wallet answers the window that opened it, or opens the app anew with a link. */
function wallet(call: Call) {
  const transaction = findTransaction(call);
  const { id, channel } = transaction;
  const locale = localeOf(call);
  const title = WALLETS[channel];
  // With a link the message is encoded twice, once inside the app's link and once more as that
  // link becomes a query value of "/". Otherwise the opener gets the answer and the window closes
  // 100 ms later. Paying counts as canceled unless the state that comes back is "approved", which
  // covers a transaction that was settled before.
  return sitePage(
    title ? say(title, locale) : channel,
    `${facts(transaction)}
${buttons(call, 'pay', 'cancel')}
<script>
const returnsBy = ${JSON.stringify(call.db.settings.walletReturn)};
${DECIDE}
const goBack = (answer, message) => {
  if (returnsBy === 'link') {
    const link = 'orvane://prepayment/tappay/${channel}?message=' + encodeURIComponent(JSON.stringify(message));
    location.href = '/?link=' + encodeURIComponent(link);
    return;
  }
  if (opener) opener.postMessage(JSON.stringify(answer), location.origin);
  setTimeout(() => close(), 100);
};
const canceled = () =>
  goBack({ error: '${WALLET_CANCELED}' }, { status: 'fail', action: 'initPayReturnError', data: { status: '${WALLET_CANCELED}' } });
pay.onclick = async () => {
  const { state } = await decide('approve');
  const data = { recTradeId: ${JSON.stringify(id)} };
  if (state === 'approved') goBack(data, { status: 'success', action: 'pollingOrderStatus', data });
  else canceled();
};
cancel.onclick = async () => {
  await decide('cancel');
  canceled();
};
</script>`,
    locale,
  );
}

/**
 * A decision returns nothing; its outcome is read from the transaction, which it changes in place.
 */
type Decision = (call: Call, transaction: Transaction) => void;

/** What the holder pressed counts once. */
const decide = (decision: Decision) => (call: Call) => {
  const transaction = findTransaction(call);
  // Pressing refuse after an approval changes nothing and answers "approved".
  if (transaction.state === 'pending') decision(call, transaction);
  // Read only after the decision has run. A missing code is sent as null, because JSON would drop
  // an undefined field.
  return { state: transaction.state, code: transaction.code ?? null };
};

const approveIt: Decision = ({ db }, transaction) => approve(db, transaction);

export const gatewayRoutes: Routes = {
  'GET /gateway/3ds/:id': holderCheck,
  'POST /gateway/3ds/:id/approve': decide(approveIt),
  'POST /gateway/3ds/:id/refuse': decide((_call, transaction) => refuseTransaction(transaction, REFUSED_BY_BANK)),
  'POST /gateway/3ds/:id/cancel': decide((_call, transaction) =>
    refuseTransaction(transaction, CHECK_CANCELED, 'cancelled'),
  ),
  'GET /gateway/wallet/:id': wallet,
  'POST /gateway/wallet/:id/approve': decide(approveIt),
  'POST /gateway/wallet/:id/cancel': decide((_call, transaction) =>
    refuseTransaction(transaction, WALLET_CANCELED, 'cancelled'),
  ),
  'GET /gateway/transactions/:id': (call) => {
    const { state, code = null } = findTransaction(call);
    return { state, code };
  },
};
