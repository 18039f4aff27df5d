import { envConfig } from '@/core/config';
import type { MessageKey } from '@/core/locale';
import { wait } from '@/core/utils';
import { httpClient, pathPart, readData, webApi } from '@/data/http';
import { TappayLib } from '@/data/payment';
import type { PaymentErrorType } from '@/data/store/order';
import { askGateway } from './card/gatewayCard';
import { ANSWER_LOST, fetchPaymentCode, type PaidOrder } from './paymentState';

/** The wallets that are paid outside the app. */
const WALLETS = {
  line_pay: { getPrime: TappayLib.getLinePayPrime, start: TappayLib.startLinePay, callback: 'callback-line' },
  jko_pay: { getPrime: TappayLib.getJKOPayPrime, start: TappayLib.startJKOPay, callback: 'callback-jko' },
  ipass_money: {
    getPrime: TappayLib.getIPassMoneyPrime,
    start: TappayLib.startIPassMoney,
    callback: 'callback-ipass-money',
  },
  aftee: { getPrime: TappayLib.getAfteePrime, start: TappayLib.startAftee, callback: 'callback-aftee' },
};

export type OutsideWallet = keyof typeof WALLETS;

export const isOutsideWallet = (channel: unknown): channel is OutsideWallet => Object.hasOwn(WALLETS, String(channel));

export async function getWalletPrime(channel: OutsideWallet): Promise<string> {
  const redirectUrl = `${envConfig.DEEP_LINK_SCHEME}://payment`;
  const { prime } = await askGateway<{ prime: string }>((callbacks) =>
    WALLETS[channel].getPrime({ redirectUrl, ...callbacks }),
  );
  return prime;
}

/** Leaves for the wallet; gives the gateway's record of what was paid there. */
export async function startWallet(channel: OutsideWallet, paymentUrl: string): Promise<string> {
  const { recTradeId } = await askGateway<{ recTradeId: string }>((callbacks) =>
    WALLETS[channel].start({ paymentUrl, ...callbacks }),
  );
  return recTradeId;
}

/** What LINE Pay says when it can't start. It speaks in numbers, records and long texts. */
export function getLinePayReason(error: unknown): string {
  if (typeof error === 'number') return `Line Pay error status: ${error}`;
  if (typeof error === 'string') return error.replace(/^(?:(?!message)[\s\S])*message\s*:/, '').trim();
  const message = typeof error === 'object' && error !== null && 'message' in error ? error.message : '';
  return typeof message === 'string' ? message : '';
}

export const WALLET_REFUSALS: Record<OutsideWallet, MessageKey> = {
  line_pay: 'alert.wording.unexpected_error',
  jko_pay: 'alert.wording.wrong_card_number',
  ipass_money: 'alert.wording.wrong_card_number',
  aftee: 'alert.wording.unexpected_error',
};

const CHECK_EVERY_MS = 5000;
const CHECK_FOR_MS = 60_000;
const ACCEPTED = 200;

interface ReturnCheck {
  channel: OutsideWallet;
  recTradeId: string;
  order: PaidOrder;
  /** How long the screen has been asking, over all of its payments. */
  elapsed: { ms: number };
  /** False once nobody waits any more. */
  isWanted: () => boolean;
}

/**
 * Waits until the money of a wallet has arrived, and asks the gateway itself when that takes too long. Gives 0 for a
 * paid order, else the code of what went wrong.
 */
export async function checkOrderTransform(check: ReturnCheck): Promise<PaymentErrorType> {
  const { channel, recTradeId, order, elapsed, isWanted } = check;
  while (elapsed.ms < CHECK_FOR_MS && isWanted()) {
    try {
      const path = `v1/order/tappay/${pathPart(recTradeId)}/payments`;
      const { data } = await readData<{ isPaid?: boolean }>(webApi.get(path), {});
      if (data.isPaid) return 0;
    } catch {
      // The money may well have moved: a check that fails says no more than "not yet".
    }
    elapsed.ms += CHECK_EVERY_MS;
    await wait(CHECK_EVERY_MS);
  }
  if (!isWanted()) return ANSWER_LOST;
  try {
    const address = `${envConfig.PAYMENT_API_URL}tappay/v2/${WALLETS[channel].callback}`;
    const request = httpClient.post(address, {
      token: order.paymentToken,
      orderId: order.id,
      transToken: recTradeId,
    });
    const { data } = await readData<{ status_code: PaymentErrorType }>(request, {});
    if (Number(data.status_code) === ACCEPTED) return await fetchPaymentCode(order);
    // Only the order's own status may say 0, which is "paid".
    return data.status_code || ANSWER_LOST;
  } catch {
    return ANSWER_LOST;
  }
}

const RETURN_ERRORS = ['pollingOrderStatusError', 'initPayReturnError'];

interface WalletMessage {
  action?: string;
  data?: { status?: string | number };
}

/** The text that a wallet's return link carries; anything unreadable counts as an empty message. */
export function readWalletMessage(message: string | undefined): WalletMessage {
  try {
    const parsed: unknown = JSON.parse(message ?? '');
    return typeof parsed === 'object' && parsed !== null ? parsed : {};
  } catch {
    return {};
  }
}

/** The code with which a wallet's return link reports a failure, or nothing when it reports none. */
export function getReturnedFailure({ action = '', data }: WalletMessage): string | undefined {
  return RETURN_ERRORS.includes(action) ? String(data?.status ?? 'NO_STATUS') : undefined;
}
