import type { RoomFacilityGroup } from '@/data/http';

// Bathrooms and beds are counted.
const COUNTED_GROUPS: readonly number[] = [9, 10];

type RoomFacility = RoomFacilityGroup['roomFacilities'][number];

/** A facility's name, with how many there are and whether they cost extra where the server says so. */
export function getRoomFacilityText(
  { name, quantity, owned, shouldPay, isPaid }: RoomFacility,
  groupType: number,
  { paid, free }: { paid: string; free: string },
): string {
  const count = COUNTED_GROUPS.includes(groupType) && quantity !== undefined ? ` × ${quantity}` : '';
  const price = owned && shouldPay ? `(${isPaid ? paid : free})` : '';
  return `${name}${count}${price}`;
}
