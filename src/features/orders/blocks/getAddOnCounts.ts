import type { THSRTicketCounts } from '@/data/http';
import { getTicketCount } from '@/data/rules/rail';

type Trips = Partial<Record<'inbound' | 'outbound', THSRTicketCounts | null>>;

/** On a round trip each passenger has two tickets. */
export function getAddOnCounts({ inbound, outbound }: Trips) {
  const inboundTickets = getTicketCount(inbound);
  const outboundTickets = getTicketCount(outbound);
  return { passengerCount: inboundTickets || outboundTickets, ticketCount: inboundTickets + outboundTickets };
}
