/*
 * Puts the booked part of a package into one line of text, from either a single offering or a list
 * of tickets.
 */
import type { useLocale } from '@/core/locale';
import type { CombinationOption } from '@/data/http';
import { getTicketLabel, sortTicketOfferings } from '@/data/rules/packageTickets';

type Translate = ReturnType<typeof useLocale>['t'];
type Choice = {
  singleOffering?: Pick<NonNullable<CombinationOption['singleOffering']>, 'name' | 'count'> | null;
  ticketOffering?: { id: number; count: number }[] | null;
};

/** How much of a package is booked: "Room × 2", or "2 Adults, 1 Child". */
export function getTicketText({ singleOffering, ticketOffering }: Choice, t: Translate, times = '×'): string {
  // A single offering wins, and any tickets beside it are ignored.
  if (singleOffering) return `${singleOffering.name} ${times} ${singleOffering.count}`;
  // Tickets with a count of 0 are left out, so a missing list or one with only zeros gives an
  // empty text.
  return sortTicketOfferings(ticketOffering ?? [])
    .filter(({ count }) => count > 0)
    .map(({ id, count }) => {
      const label = getTicketLabel(id);
      return `${count} ${label ? t(label) : ''}`;
    })
    .join(', ');
}
