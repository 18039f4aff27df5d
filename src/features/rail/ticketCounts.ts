import type { THSRTicketCounts } from '@/data/http';
import { getTicketCount, TICKET_FREE_CHILD_PURCHASE_LIMIT } from '@/data/rules/rail';

/** The guests of a stay who need a ticket, or travel free. */
export interface People {
  adult: number;
  /** With a bed, or an extra one. */
  child: number;
  childNotOccupyBed: number;
}

export type PassengerCounts = THSRTicketCounts & { freeChild: number };
export type PassengerType = keyof PassengerCounts;

export const FIRST_COUNTS: PassengerCounts = { adult: 1, child: 0, senior: 0, disabled: 0, freeChild: 0 };

const countChildren = ({ child, childNotOccupyBed }: People) => child + childNotOccupyBed;

/** Adults share the tickets for adults, seniors and the disabled; children share theirs with those who travel free. */
export function getMaxCounts(counts: PassengerCounts, people: People): PassengerCounts {
  const { adult, senior, disabled, child, freeChild } = counts;
  const children = countChildren(people);
  return {
    adult: people.adult - (senior + disabled),
    senior: people.adult - (adult + disabled),
    disabled: people.adult - (adult + senior),
    child: children - freeChild,
    freeChild: Math.min(TICKET_FREE_CHILD_PURCHASE_LIMIT, children - child),
  };
}

/** Whether a guest is left without a ticket. */
export function isTicketMissing(counts: PassengerCounts, people: People): boolean {
  const { adult, senior, disabled, child, freeChild } = counts;
  return adult + senior + disabled < people.adult || child + freeChild < countChildren(people);
}

/** What the trips carry, without the children who travel free. */
export function getTickets({ freeChild: _, ...tickets }: PassengerCounts): THSRTicketCounts {
  return tickets;
}

export const countTickets = (counts: PassengerCounts) => getTicketCount(counts);
