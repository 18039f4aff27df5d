/*
 * Checks that numeric invoice types map to receipt kinds, while the one-character text "2" falls
 * back to `not_provide`.
 */
import { getReceiptType } from './receipt';

test.each([
  [2, 'host_provide'],
  [3, 'host_invoice'],
  [6, 'orvane_invoice'],
  [0, 'not_provide'],
  ['2', 'not_provide'],
  ['host_invoice', 'host_invoice'],
  [undefined, 'not_provide'],
])('the invoice type %p means %s', (invoiceType, kind) => {
  expect(getReceiptType(invoiceType)).toBe(kind);
});
