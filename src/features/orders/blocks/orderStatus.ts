import { getDaysUntil } from '@/core/time';
import { ORDER_TYPES } from '@/data/rules/orderTables';

export const ORDER_INCLUDING_PAST_STATUSES: readonly string[] = [
  ORDER_TYPES.CONFIRMING,
  ORDER_TYPES.DEPOSIT,
  ORDER_TYPES.UNPAID,
  ORDER_TYPES.SUCCESS,
  ORDER_TYPES.PAST,
];

export const ORDER_PHASES: Record<'ORDER_BEFORE_PAST' | 'ORDER_INCLUDING_PAST', ReadonlySet<string>> = {
  ORDER_BEFORE_PAST: new Set(ORDER_INCLUDING_PAST_STATUSES.slice(0, -1)),
  ORDER_INCLUDING_PAST: new Set(ORDER_INCLUDING_PAST_STATUSES),
};

/** An order as the page after its payment presents it. */
export const SUCCESS_PAGE_ORDER = {
  INVALID: 'INVALID',
  INCOMPLETE: 'INCOMPLETE',
  UNCONFIRMED: 'UNCONFIRMED',
  UNPAID: 'UNPAID',
  SUCCESS: 'SUCCESS',
  CHECKED_IN: 'CHECKED_IN',
  DEPOSIT: 'DEPOSIT',
} as const;

export type SuccessPageOrder = keyof typeof SUCCESS_PAGE_ORDER;

type StatusFacts = { checkInDate: string; orderStatus: string; lastAcceptAt?: number | null };

export function getOrderStatus({ checkInDate, orderStatus, lastAcceptAt }: StatusFacts): SuccessPageOrder {
  if (orderStatus === ORDER_TYPES.INCOMPLETE) return SUCCESS_PAGE_ORDER.INCOMPLETE;
  if (!ORDER_PHASES.ORDER_BEFORE_PAST.has(orderStatus)) return SUCCESS_PAGE_ORDER.INVALID;
  if (getDaysUntil(checkInDate) < 0) return SUCCESS_PAGE_ORDER.CHECKED_IN;
  if (orderStatus === ORDER_TYPES.UNPAID) return SUCCESS_PAGE_ORDER.UNPAID;
  if (orderStatus === ORDER_TYPES.SUCCESS) return SUCCESS_PAGE_ORDER.SUCCESS;
  if (orderStatus === ORDER_TYPES.DEPOSIT) return SUCCESS_PAGE_ORDER.DEPOSIT;
  return lastAcceptAt ? SUCCESS_PAGE_ORDER.UNCONFIRMED : SUCCESS_PAGE_ORDER.INVALID;
}
