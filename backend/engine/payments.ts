import { randomUUID } from 'node:crypto';

import { dayIn, daysBetween, now } from '../clock.ts';
import type { Db, Order, Transaction } from '../db.ts';
import { refuse } from '../http.ts';
import { totalsOf } from './amount.ts';
import { findItem } from './items.ts';
import { receivePayment } from './orders.ts';

const FAILED = '101';
const TOO_LATE = '119';
const UNKNOWN_CARD = '10009';

/** What the bank says to some cards, by their last four digits. */
const REFUSED_CARDS: Record<string, string> = { '0119': '121', '0002': '10023', '0301': '301' };
const CARD_WITH_CHECK = '3220';

export interface Attempt {
  amount: number;
  /** "prime" or "nonce", the kind, the last four digits and a random part, joined by dots. */
  prime: string;
  channel: string;
  covers: Transaction['covers'];
}

const DEPOSIT = 1;
const FULL = 2;
const TOO_CLOSE = 1;
const NOT_BELOW_TOTAL = 2;
const NO_DEPOSIT = 3;

/** In which parts an order may be paid; none for those paid at once. */
export function depositTypes(db: Db, order: Order): { type: number; disabled: boolean; status: number }[] {
  const { deposit } = order.bill.sale;
  if (deposit === undefined) return [];
  const status =
    daysBetween(dayIn('Asia/Taipei', now(db)), order.checkInDate) < 31
      ? TOO_CLOSE
      : totalsOf(order.bill).final <= deposit
        ? NOT_BELOW_TOTAL
        : deposit === 0
          ? NO_DEPOSIT
          : 0;
  return [
    { type: DEPOSIT, disabled: status !== 0, status: status || 1 },
    { type: FULL, disabled: false, status: 1 },
  ];
}

/** 0 where this part can't be paid at all. */
function partDue(db: Db, order: Order, covers: Transaction['covers']): number {
  const { final } = totalsOf(order.bill);
  if (covers === 'deposit') {
    const isOffered = depositTypes(db, order).some(({ type, disabled }) => type === DEPOSIT && !disabled);
    return isOffered ? order.bill.sale.deposit! : 0;
  }
  return covers === 'balance' ? final - order.paid : final;
}

function isPaidAlready(order: Order, covers: Transaction['covers']): boolean {
  return covers === 'balance' ? order.status !== 'deposit' : order.status !== 'incomplete';
}

/** Starts a payment. Cards and Apple Pay are settled at once, unless the bank wants to see the holder first. */
export function pay(db: Db, order: Order, { amount, prime, channel, covers }: Attempt): Transaction {
  if (order.isClosed || order.status === 'canceled') refuse(TOO_LATE);
  if (isPaidAlready(order, covers)) refuse('MULTIPLE_PAYMENT');
  if (amount !== partDue(db, order, covers) || amount <= 0) refuse(FAILED);
  const [form, kind, lastFour = ''] = prime.split('.');
  const isUsed = [...db.transactions.values()].some((other) => other.prime === prime);
  const hasOwnProcessor = channel === 'card' && findItem(db, order.itemId)?.cardProcessor === 'braintree';
  if (form !== (hasOwnProcessor ? 'nonce' : 'prime') || kind !== channel || isUsed) refuse(UNKNOWN_CARD);

  const code = channel === 'card' ? REFUSED_CARDS[lastFour] : undefined;
  const id = randomUUID();
  const transaction: Transaction = { id, orderId: order.id, channel, amount, covers, state: 'pending', prime };
  db.transactions.set(id, transaction);
  if (code) {
    refuseTransaction(transaction, code);
    refuse(code);
  }
  // Behind a nonce the holder was checked before.
  const needsCheck = form === 'prime' && lastFour === CARD_WITH_CHECK;
  if ((channel === 'card' && !needsCheck) || channel === 'apple_pay') approve(db, transaction);
  return transaction;
}

/** The money has come: the order moves on, unless it ended meanwhile. */
export function approve(db: Db, transaction: Transaction): void {
  const order = db.orders.get(transaction.orderId);
  const { channel, covers, prime, amount } = transaction;
  const isEnded = !order || order.isClosed || order.status === 'canceled';
  if (isEnded || isPaidAlready(order, covers)) {
    refuseTransaction(transaction, isEnded ? TOO_LATE : 'MULTIPLE_PAYMENT');
    return;
  }
  transaction.state = 'approved';
  const lastFour = prime.split('.')[2] ?? '';
  const cardMethod = lastFour === CARD_WITH_CHECK ? 'credit_3d' : 'credit';
  receivePayment(db, order, amount, {
    method: channel === 'card' ? cardMethod : channel,
    ...(channel === 'card' && { cardCode: lastFour }),
    isDeposit: covers === 'deposit',
  });
}

export function refuseTransaction(
  transaction: Transaction,
  code: string,
  state: Transaction['state'] = 'refused',
): void {
  transaction.state = state;
  transaction.code = code;
}

/** How paying stands: a balance is judged by itself, since a part was paid long before. */
export function paymentState(db: Db, order: Order): 'paid' | 'pending' | 'open' {
  const last = lastTransaction(db, order.id);
  const isPaid =
    last?.covers === 'balance' ? last.state === 'approved' : order.paid > 0 || order.paymentMethod === 'free';
  if (isPaid) return 'paid';
  return last?.state === 'pending' ? 'pending' : 'open';
}

export function lastTransaction(db: Db, orderId: string): Transaction | undefined {
  return [...db.transactions.values()].filter((transaction) => transaction.orderId === orderId).at(-1);
}
