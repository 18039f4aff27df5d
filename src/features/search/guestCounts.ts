import type { SearchCriteria } from '@/data/store/search';

export interface GuestCounts {
  rooms: number;
  adults: number;
  /** One age a child. */
  children: SearchCriteria['child'];
}

const DEFAULT_AGE = '19';

const getPeople = ({ adults, children }: GuestCounts) => adults + children.length;

/** No room may stay without a guest: where there are fewer guests than rooms, rooms go. */
export const fitRooms = (counts: GuestCounts): GuestCounts => ({
  ...counts,
  rooms: Math.min(counts.rooms, getPeople(counts)),
});

/** More rooms than guests bring an adult for each. */
export const changeRooms = (counts: GuestCounts, rooms: number): GuestCounts => ({
  ...counts,
  rooms,
  adults: rooms > getPeople(counts) ? rooms - counts.children.length : counts.adults,
});

export const changeAdults = (counts: GuestCounts, adults: number): GuestCounts => fitRooms({ ...counts, adults });

export const changeChildCount = (counts: GuestCounts, count: number): GuestCounts =>
  fitRooms({
    ...counts,
    children: Array.from({ length: count }, (_, index) => counts.children[index] ?? DEFAULT_AGE),
  });

export const changeChildAge = (counts: GuestCounts, index: number, age: string): GuestCounts => ({
  ...counts,
  children: counts.children.map((current, child) => (child === index ? age : current)),
});
