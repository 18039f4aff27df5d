import { wait } from '@/core/utils';
import { httpClient, NO_CACHE, pathPart, readBody } from '@/data/http';
import type { PaymentErrorType } from '@/data/store/order';
import { paymentStatus } from './paymentErrors';

export const ANSWER_LOST = '422';

const ASK_TIMEOUT_MS = 10_000;
const ASK_AGAIN_MS = 5000;

/** The pause between two questions about a payment that is still being processed. */
export const waitToAskAgain = () => wait(ASK_AGAIN_MS);

export interface PaidOrder {
  id?: string;
  paymentToken?: string;
}

/** How the server says the payment stands: 0 when the order is paid. Fails when it can't be asked. */
export async function fetchPaymentCode({ id, paymentToken: token }: PaidOrder): Promise<PaymentErrorType> {
  const request = httpClient.get(
    `v2/order/${pathPart(id ?? '')}/status`,
    { token },
    { ...NO_CACHE, timeout: ASK_TIMEOUT_MS },
  );
  return (await readBody<{ status: { code: PaymentErrorType } }>(request, {})).status.code;
}

export type PaymentState = 'paid' | 'waiting' | 'open' | 'unknown';

export async function fetchPaymentState(order: PaidOrder): Promise<PaymentState> {
  try {
    const code = await fetchPaymentCode(order);
    if (code === 0) return 'paid';
    return String(code) === paymentStatus.WAITING_PAY ? 'waiting' : 'open';
  } catch {
    return 'unknown';
  }
}

/** For a guest who leaves: one lost answer must not give a paid order back. */
export async function fetchLastState(order: PaidOrder): Promise<PaymentState> {
  let state = await fetchPaymentState(order);
  for (let again = 0; again < 2 && state === 'unknown'; again += 1) {
    await waitToAskAgain();
    state = await fetchPaymentState(order);
  }
  return state;
}

// No answer, a gateway's words in place of one, a busy line, or a guest who closed the page: none of these says that no
// money has moved. Nor does 103, which stands for any words without a code.
const UNSURE: ReadonlySet<string> = new Set([
  '103',
  '500',
  '502',
  '503',
  '504',
  ANSWER_LOST,
  '301',
  '302',
  '303',
  '923',
  '924',
  '925',
  paymentStatus.WAITING_PAY,
  paymentStatus.TRANSACTION_CANCELED,
]);

/** Whether the order may be paid although the payment ended with this code. */
export const isUnsure = (code: PaymentErrorType): boolean => UNSURE.has(String(code));
