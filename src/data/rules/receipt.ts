import type { MessageKey } from '@/core/locale';

/** What a property gives its guests for their books. */
export const RECEIPT_TYPE = {
  OV_INVOICE: 'orvane_invoice',
  HOST_PROVIDE: 'host_provide',
  HOST_INVOICE: 'host_invoice',
  NOT_PROVIDE: 'not_provide',
} as const;

const TYPE_BY_NUMBER = new Map<unknown, string>([
  [2, RECEIPT_TYPE.HOST_PROVIDE],
  [3, RECEIPT_TYPE.HOST_INVOICE],
  [6, RECEIPT_TYPE.OV_INVOICE],
]);

/** The receipt kind of a property's invoice type, which the server sends as a number or as the kind itself. */
export function getReceiptType(invoiceType: number | string | null | undefined): string {
  if (typeof invoiceType === 'string' && invoiceType.length > 1) return invoiceType;
  return TYPE_BY_NUMBER.get(invoiceType) ?? RECEIPT_TYPE.NOT_PROVIDE;
}

const TEXTS = new Map<string | undefined, MessageKey>([
  [RECEIPT_TYPE.HOST_PROVIDE, 'view.wording.onsite_receipt'],
  [RECEIPT_TYPE.HOST_INVOICE, 'view.wording.onsite_invoice'],
  [RECEIPT_TYPE.OV_INVOICE, 'view.wording.checkout_invoice'],
]);

/** The sentence that tells the guest of a receipt kind. */
export const getReceiptText = (kind: string | undefined, t: (key: MessageKey) => string): string =>
  t(TEXTS.get(kind) ?? 'view.wording.no_receipt_invoice');
