import { isJSON } from '@/core/utils';

interface BankMessage {
  action?: string;
  data?: {
    recTradeId?: string;
    status?: string | number | { code?: string | number } | null;
    status_code?: number | null;
    data?: { status_code?: number | null } | null;
  };
}

/** What the verification page posts; any other text counts as an empty message. */
export function readBankMessage(text: string): BankMessage {
  const message: unknown = isJSON(text) ? JSON.parse(text) : null;
  return typeof message === 'object' && message !== null ? message : {};
}

/** The code with which the page says why the card was not verified. It stands in one of several places. */
export function getBankFailure({ data: payload }: BankMessage): string | number | undefined {
  const { status, status_code } = payload ?? {};
  const stated = typeof status === 'object' && status !== null ? status.code : status;
  return payload?.data?.status_code ?? stated ?? status_code ?? undefined;
}

const quote = (text: string) => `'${text.replace(/[\\']/g, '\\$&').replace(/[\r\n\u2028\u2029<]/g, '')}'`;

/** Asks the page to wait until the order is paid. Who pays a balance has neither of the first two. */
export function writePollingCall({
  memberId,
  token,
  channel,
}: {
  memberId?: number;
  token?: string | null;
  channel: string;
}): string {
  const fields = [
    memberId !== undefined && `memberId: ${Number(memberId)}`,
    token && `token: ${quote(token)}`,
    `channel: ${quote(channel)}`,
  ];
  return `pollingOrderStatus({ ${fields.filter(Boolean).join(', ')} });`;
}
