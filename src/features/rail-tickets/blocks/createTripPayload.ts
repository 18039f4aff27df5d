import type { THSRTicketCounts, THSRTripPayload } from '@/data/http';
import type { THSRTripFormValues } from './preCheckSchemas';

/** A trip of the form as requests and checkouts take it, without the fields that they have no use for. */
export function createTripPayload(
  trip: THSRTripFormValues,
  tickets: THSRTicketCounts,
  droppedFields: readonly (keyof THSRTripFormValues)[],
): THSRTripPayload {
  const kept = Object.entries(trip).filter(([field]) => !(droppedFields as readonly string[]).includes(field));
  return {
    ...(Object.fromEntries(kept) as THSRTripFormValues),
    departureStation: Number(trip.departureStation),
    destinationStation: Number(trip.destinationStation),
    ...tickets,
  };
}
