import type { TicketOffering } from '@/data/http';
import { TICKET_TYPE } from '@/data/rules/packageTickets';

/**
 * From which age to which the ticket at `index` is for. The kinds come oldest first and each tells only its highest age.
 * Adults have no range.
 */
export function getTicketAges(offerings: readonly Pick<TicketOffering, 'id' | 'age'>[], index: number) {
  const { id, age } = offerings[index]!;
  if (id === TICKET_TYPE.ADULT) return undefined;
  const younger = offerings[index + 1];
  return { age1: younger ? (younger.age ?? 0) + 1 : 0, age2: age ?? 0 };
}
