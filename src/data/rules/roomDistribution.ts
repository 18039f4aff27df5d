import type { useLocale } from '@/core/locale';
import type { CombinationOption } from '@/data/http';
import { ADULT_AGE } from './orderTables';
import { isDorm, ROOM_TYPE } from './roomTypes';

type Translate = ReturnType<typeof useLocale>['t'];

/** The word by which texts name what is booked: dormitories are sold by the bed. */
export function getRoomUnit(type: number | undefined): 'building' | 'bed' | 'floor' | 'room' {
  if (isDorm(type)) return 'bed';
  if (type === ROOM_TYPE.BUILDING) return 'building';
  return type === ROOM_TYPE.FLOOR ? 'floor' : 'room';
}

export const getRoomUnitWording = (type: number | undefined, count: number, t: Translate) =>
  t(`view.wording.unit_${getRoomUnit(type)}`, { smart_count: count });

/** Who sleeps in a room. Children are listed by age, as texts of whole numbers. */
export interface OrderRoomEntry {
  /** From 1. */
  id: number;
  adult: number;
  child: string[];
  people?: number;
}

/** A room as the guest fills it. */
export interface RoomSelectorValue {
  id: number;
  adult: number;
  children: number;
  assign: number;
  left: number;
}

export interface ChildOption {
  age: string;
  /** Counted from 0; null while the child has no room. */
  selectedRoom: number | null;
  isNoBed: boolean;
}

export interface ChildPlacement {
  /** Counted from 0; -1 while the child has no room. */
  assignTo: number;
  age: string;
  isNoBed: boolean;
}

export interface AgeRange {
  from: number;
  to: number;
}

const listRooms = (count: number, fill: (index: number) => Omit<OrderRoomEntry, 'id'>): OrderRoomEntry[] =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, ...fill(index) }));

/** With fewer adults than rooms the guests are dealt: the selectors give every room an adult. */
export const isStaffingFixed = (adult: number, roomCount: number): boolean => adult < roomCount;

/** How guests lie before they say it themselves: one adult a room, and dormitories are filled up. */
export function getInitialOrderRoom({
  adult,
  child,
  roomCount,
  room,
}: {
  adult: number;
  child: string[];
  roomCount: number;
  room: { type?: number };
}): OrderRoomEntry[] {
  if (roomCount === 1) return [{ id: 1, adult, child: [...child] }];
  if (!isDorm(room.type)) {
    if (isStaffingFixed(adult, roomCount)) return getRoomStaffing(adult, child, roomCount);
    return listRooms(roomCount, () => ({ adult: 1, child: [] }));
  }
  const total = adult + child.length;
  return listRooms(roomCount, (index) => ({
    adult: Math.floor(total / roomCount) + (index < total % roomCount ? 1 : 0),
    child: [...child],
  }));
}

/** Deals the guests to the rooms like cards, the eldest first, so that a price can be asked before they are placed. */
export function getRoomStaffing(adult: number, child: string[], roomCount: number): OrderRoomEntry[] {
  if (roomCount === 1) return [{ id: 1, adult, child: [...child] }];
  const ages = [...Array<string>(adult).fill(String(ADULT_AGE)), ...child].sort((a, b) => Number(b) - Number(a));
  return listRooms(roomCount, (room) => {
    const dealt = ages.filter((_, index) => index % roomCount === room);
    const children = dealt.filter((age) => Number(age) < ADULT_AGE);
    return { adult: dealt.length - children.length, child: children };
  });
}

/** Who has no room yet. */
export function getRemainingPeople(adult: number, child: string[], rooms: Pick<OrderRoomEntry, 'adult' | 'child'>[]) {
  const adultsLeft = adult - rooms.reduce((sum, room) => sum + room.adult, 0);
  const childrenLeft = [...child];
  for (const age of rooms.flatMap((room) => room.child).slice(0, child.length)) {
    const index = childrenLeft.indexOf(age);
    if (index >= 0) childrenLeft.splice(index, 1);
  }
  return { adult: adultsLeft, child: childrenLeft, total: adultsLeft + childrenLeft.length };
}

export function getValueFromOrderRoom(rooms: OrderRoomEntry[], capacity: number): RoomSelectorValue[] {
  return rooms.map(({ id, adult, child }) => {
    const assign = adult + child.length;
    return { id, adult, children: child.length, assign, left: capacity - assign };
  });
}

export function getChildRoomFromChildOptions(options: ChildOption[]): ChildPlacement[] {
  return options.map(({ age, selectedRoom, isNoBed }) => ({ assignTo: selectedRoom ?? -1, age, isNoBed }));
}

export function getOrderRoomFromValue(
  rooms: Pick<RoomSelectorValue, 'id' | 'adult'>[],
  placements: ChildPlacement[],
): Required<OrderRoomEntry>[] {
  return rooms.map(({ id, adult }, index) => {
    const child = placements.filter(({ assignTo }) => assignTo === index).map(({ age }) => age);
    return { id, adult, child, people: adult + child.length };
  });
}

export function getRoomPeopleText({ adult, child }: { adult: number; child: unknown[] }, t: Translate): string {
  return [
    ...(adult > 0 ? [t('member.people_number_adult', { n: adult })] : []),
    ...(child.length > 0 ? [t('member.people_number_kid', { n: child.length })] : []),
  ].join(', ');
}

export function getPackagePeopleCount({
  singleOffering,
  ticketOfferings,
}: {
  singleOffering?: Pick<NonNullable<CombinationOption['singleOffering']>, 'count' | 'unitCount'> | null;
  ticketOfferings?: { count: number }[] | null;
}): number {
  if (singleOffering) return singleOffering.count * singleOffering.unitCount;
  return (ticketOfferings ?? []).reduce((sum, { count }) => sum + count, 0);
}

/** The ages of children who stay free in their parents' bed, neighbouring ages as one range. */
export function getNoBedAgeRanges(ageSettings: { age: number; fee: number }[] | null | undefined): AgeRange[] {
  const ages = (ageSettings ?? []).filter(({ age, fee }) => age < ADULT_AGE && fee === 0).map(({ age }) => age);
  const ranges: AgeRange[] = [];
  for (const age of ages.sort((a, b) => a - b)) {
    const last = ranges.at(-1);
    if (last && age <= last.to + 1) last.to = age;
    else ranges.push({ from: age, to: age });
  }
  return ranges;
}

/** No room explains its capacity at present; a card shows its question mark only for a text. */
export const getTlLincolnPopoverContent = (..._room: unknown[]): string => '';
