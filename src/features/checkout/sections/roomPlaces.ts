import type { ChildPlacement, OrderRoomEntry, RoomSelectorValue } from '@/data/rules/roomDistribution';

// Who fits into which room. Small children may sleep in an adult's bed: they take a place of their own only while the
// room has one to spare.

export const CHILD_ROOM_STATUS = { UNSELECTED: 'UNSELECTED', SELECTED: 'SELECTED', DISABLED: 'DISABLED' } as const;

export type ChildRoomStatus = keyof typeof CHILD_ROOM_STATUS;

/**
 * How many of a room's children share an adult's bed. Strictly it is all who have to; otherwise no more than there are
 * adults.
 */
export function getNoBedChildCount(
  capacity: number,
  adults: number,
  position: number,
  placements: ChildPlacement[],
  strict = false,
): number {
  const children = placements.filter(({ assignTo }) => assignTo === position);
  const noBedCount = children.filter(({ isNoBed }) => isNoBed).length;
  if (capacity - adults - children.length > 0) return 0;
  if (!strict) return Math.min(noBedCount, adults);
  const spare = capacity - adults - (children.length - noBedCount);
  return spare < 0 ? noBedCount : noBedCount - spare;
}

/** What each child's badge can do in this room. */
export function getChildRoomStatus(
  placements: ChildPlacement[],
  position: number,
  capacity: number,
  left: number,
  adults: number,
): ChildRoomStatus[] {
  const shared = getNoBedChildCount(capacity, adults, position, placements, true);
  return placements.map(({ assignTo, isNoBed }) => {
    if (assignTo === position) return CHILD_ROOM_STATUS.SELECTED;
    const isElsewhere = assignTo !== -1;
    const hasPlace = isNoBed ? adults - shared > 0 : left > 0;
    return isElsewhere || !hasPlace ? CHILD_ROOM_STATUS.DISABLED : CHILD_ROOM_STATUS.UNSELECTED;
  });
}

/** How few and how many adults the room can have, given its children and the adults without a room. */
export function getAdultRange({
  capacity,
  adults,
  position,
  placements,
  undistributedAdult,
}: {
  capacity: number;
  adults: number;
  position: number;
  placements: ChildPlacement[];
  undistributedAdult: number;
}): { min: number; max: number } {
  const childCount = placements.filter(({ assignTo }) => assignTo === position).length;

  function check(count: number) {
    const shared = getNoBedChildCount(capacity, count, position, placements, true);
    const ownPlaces = childCount - shared;
    return { shared, ownPlaces, isPossible: count >= shared && count + ownPlaces <= capacity };
  }

  const fewer = check(adults - 1);
  const more = check(adults + 1);
  return {
    min: fewer.isPossible ? Math.max(1, fewer.shared) : adults,
    max: more.isPossible ? Math.min(capacity, adults + undistributedAdult, capacity - more.ownPlaces) : adults,
  };
}

/** A room as its selector shows it. */
export function getRoomSelection(
  { id, adult }: Pick<OrderRoomEntry, 'id' | 'adult'>,
  position: number,
  capacity: number,
  placements: ChildPlacement[],
): RoomSelectorValue {
  const children = placements.filter(({ assignTo }) => assignTo === position).length;
  const assign = adult + children;
  const left = capacity - (assign - getNoBedChildCount(capacity, adult, position, placements));
  return { id, adult, children, assign, left };
}

/** Puts the children back where the guest had placed them before. */
export function restorePlacements(
  children: ChildPlacement[],
  rooms: Pick<OrderRoomEntry, 'child'>[],
): ChildPlacement[] {
  const ages = rooms.map(({ child }) => [...child]);
  return children.map((placement) => {
    const assignTo = ages.findIndex((room) => room.includes(placement.age));
    if (assignTo === -1) return placement;
    ages[assignTo]!.splice(ages[assignTo]!.indexOf(placement.age), 1);
    return { ...placement, assignTo };
  });
}
