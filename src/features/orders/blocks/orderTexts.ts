import { decodeHTMLStrict } from 'entities/decode';

import { htmlDecode } from '@/core/utils';
import type { PhoneRecord, RtxNoticeShape, TransferAccount } from '@/data/http';

/** "0001 2345 6789 01": banks write an account with 14 digits. */
export function getFormatAccount(account: string): string {
  return account.padStart(14, '0').replace(/(.{4})(?=.)/g, '$1 ');
}

/** Where an unpaid order is to be transferred to; empty unless bank and account are known. */
export function getTransferText({ bankName, bankCode, account }: TransferAccount = {}): string {
  return bankName && bankCode && account ? `${bankName} (${bankCode}) ${getFormatAccount(account)}` : '';
}

export function getPhoneFormat({ countryCode, value, extension }: PhoneRecord): string {
  return `+${countryCode} ${value}${extension ? ` #${extension}` : ''}`;
}

export function getDialAddress({ countryCode, value, extension }: PhoneRecord): string {
  return `tel:+${countryCode}${value}${extension ? `;ext=${extension}` : ''}`;
}

/** Partners write some of their texts as HTML. Each paragraph or list entry becomes a line. */
function toPlainText(text = ''): string {
  const lines = text.replace(/<(br|\/p|\/li|\/div)\b[^>]*>/gi, '\n').replace(/<\/?[a-z][^>]*>/gi, '');
  // `htmlDecode` undoes what is escaped twice, `decodeHTMLStrict` knows every name, such as "&eacute;".
  return decodeHTMLStrict(htmlDecode(lines))
    .replace(/\s*\n\s*/g, '\n')
    .trim();
}

type FormatMoney = (amount: number, currency: string) => string;

/** What a partner hotel channel tells the guests of its bookings. */
export function getRtxNoticeItems(rtx: RtxNoticeShape | null | undefined, formatMoney: FormatMoney): string[] {
  const fees = (rtx?.hotelFees ?? [])
    .filter(({ name }) => name)
    .map(({ name, currency, value }) =>
      currency && typeof value === 'number' ? `${name} ${formatMoney(value, currency)}` : name,
    );
  return [toPlainText(rtx?.cancellationPolicyRemarks), toPlainText(rtx?.checkInInstructions), ...fees].filter(Boolean);
}
