import type { BnbRoom } from '@/data/http';

// Only an empty reason means that a room can be had; a missing one means nothing is known.
const isAvailable = ({ quota }: BnbRoom) => quota?.unavailable_reason === '';

/** Rooms that can be booked come first; apart from that they stay in the server's order. */
export function orderRooms(rooms: readonly BnbRoom[]): BnbRoom[] {
  return [...rooms.filter(isAvailable), ...rooms.filter((room) => !isAvailable(room))];
}
