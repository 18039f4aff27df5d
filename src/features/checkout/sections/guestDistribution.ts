/*
 * Adds up the guests of several rooms and sorts the totals into title and count lines for display.
 * Rooms are merged first, so a line never tells which room a guest is in. Adults form one group
 * and children another, and the children's group exists only when there is a child.
 */
import type { MessageKey } from '@/core/locale';
import type { THSRGuestRoom } from '@/core/utils';

/** The guests of all rooms together. */
export function aggregateGuests(rooms: readonly THSRGuestRoom[]): THSRGuestRoom {
  // Starts from 0, so an empty list of rooms gives zero for each kind instead of failing.
  const sum = (kind: keyof THSRGuestRoom) => rooms.reduce((total, room) => total + room[kind], 0);
  return {
    adultWithBed: sum('adultWithBed'),
    additionalAdult: sum('additionalAdult'),
    childWithBed: sum('childWithBed'),
    childNotOccupyBed: sum('childNotOccupyBed'),
    additionalChild: sum('additionalChild'),
  };
}

export interface GuestGroup {
  title: MessageKey;
  lines: { key: MessageKey; count: number }[];
}

/** Who sleeps in a bed of the room, who in an extra one, and who in none. */
export function useGuestDistribution(rooms: readonly THSRGuestRoom[]) {
  const { adultWithBed, additionalAdult, childWithBed, childNotOccupyBed, additionalChild } = aggregateGuests(rooms);
  const childCount = childWithBed + childNotOccupyBed + additionalChild;

  // Not passed through `present`: the adults' group keeps this line even at a count of 0.
  const inBed = { key: 'check.block.inblock_title.occupy_bed_count', count: adultWithBed } as const;
  const adults: GuestGroup = {
    title: 'check.subtitle.adult',
    lines: [inBed, ...present({ key: 'check.block.inblock_title.additional_count', count: additionalAdult })],
  };
  const children: GuestGroup = {
    title: 'check.subtitle.children',
    lines: present(
      { key: 'check.block.inblock_title.occupy_bed_count', count: childWithBed },
      { key: 'check.block.inblock_title.additional_count', count: additionalChild },
      { key: 'check.block.inblock_title.not_occupy_bed_count', count: childNotOccupyBed },
    ),
  };
  return {
    adultCount: adultWithBed + additionalAdult,
    childCount,
    guests: childCount > 0 ? [adults, children] : [adults],
  };
}

/**
 * Drops lines that count nobody. As a const it is set only after the functions above are defined,
 * which works because they call it later, not while the module loads.
 */
const present = (...lines: GuestGroup['lines']) => lines.filter(({ count }) => count > 0);
