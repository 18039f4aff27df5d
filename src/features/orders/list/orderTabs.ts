import type { OrderCount } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';

const { CONFIRMING, UNPAID, DEPOSIT, SUCCESS, PAST, CANCELED } = ORDER_TYPES;

export const ORDER_TABS = [
  { key: 'member.navigator.title.wait_confirm', value: CONFIRMING, hasCount: true },
  { key: 'member.navigator.title.wait_payment', value: UNPAID, hasCount: true },
  { key: 'member.navigator.title.book_success', value: SUCCESS, hasCount: true },
  { key: 'member.navigator.title.checked_in', value: PAST, hasCount: false },
  { key: 'member.navigator.title.cancelled', value: CANCELED, hasCount: false },
] as const;

/** What a tab asks the server for: a balance is waiting for its payment too. */
export const getAskedStatus = (tab: string): string => (tab === UNPAID ? `${UNPAID},${DEPOSIT}` : tab);

export function countOrders(counts: OrderCount | undefined, tab: string): number {
  return getAskedStatus(tab)
    .split(',')
    .reduce((sum, status) => sum + (counts?.[status]?.count ?? 0), 0);
}

/** The tab that a list opens on: the one asked for, else the first with orders. */
export function chooseStatus(counts: OrderCount, initialStatus: string): string {
  return initialStatus || (Object.values(ORDER_TYPES).find((status) => (counts[status]?.count ?? 0) > 0) ?? SUCCESS);
}
