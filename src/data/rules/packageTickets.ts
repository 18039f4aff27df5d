import { BNB_TYPE } from '@/core/utils';

/** Whether a package is sold by kinds of tickets or by a single count. */
export const PRICING_METHOD = { TICKET: 'ticket', SINGLE: 'single' } as const;

export const INVENTORY_STATUS = {
  BOOKABLE: 0,
  SOLD_OUT: 1,
  NO_COMBINATION: 2,
  LESS_THAN_ADVANCE_BOOKING_DAYS: 7,
} as const;

/** A module's choice before the guest made one, and the choice to go without it. */
export const OPTION_SELECTION_STATUS = { NOT_SELECTED: undefined, NO_PURCHASE: null } as const;

export const TICKET_TYPE = { INFANT: 1, TODDLER: 2, CHILDREN: 3, ADULT: 4 } as const;

/** By kind of ticket; a kind of the future has no text yet. */
export const TICKET_LABEL_MAP = {
  [TICKET_TYPE.INFANT]: 'package_view_ticket_infant',
  [TICKET_TYPE.TODDLER]: 'package_view_ticket_toddler',
  [TICKET_TYPE.CHILDREN]: 'package_view_ticket_children',
  [TICKET_TYPE.ADULT]: 'package_view_ticket_adult',
} as const satisfies Record<number, string>;

/** Packages that keep the guest's currency; the pages of all others switch to TWD. */
export const MULTIPLE_CURRENCY_TYPES: readonly number[] = [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE];

const TICKET_ORDER: readonly number[] = [
  TICKET_TYPE.ADULT,
  TICKET_TYPE.CHILDREN,
  TICKET_TYPE.TODDLER,
  TICKET_TYPE.INFANT,
];

/** Adults first, infants last; an unknown kind comes before all. */
export function sortTicketOfferings<Offering extends { id: number }>(offerings: readonly Offering[]): Offering[] {
  return [...offerings].sort((a, b) => TICKET_ORDER.indexOf(a.id) - TICKET_ORDER.indexOf(b.id));
}

export const getTicketLabel = (type: number): (typeof TICKET_LABEL_MAP)[keyof typeof TICKET_LABEL_MAP] | undefined =>
  (TICKET_LABEL_MAP as Partial<typeof TICKET_LABEL_MAP>)[type as keyof typeof TICKET_LABEL_MAP];
