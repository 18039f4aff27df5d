/** One room of a search for stays with rail tickets. */
export interface THSRGuestRoom {
  adultWithBed: number;
  additionalAdult: number;
  childWithBed: number;
  additionalChild: number;
  /** Small children who take no bed of their own. */
  childNotOccupyBed: number;
}

export function getTHSRPeopleCount(
  rooms: readonly THSRGuestRoom[],
  { skipChildNotOccupyBed = false }: { skipChildNotOccupyBed?: boolean } = {},
) {
  const count = { adultCount: 0, childCount: 0, childNotOccupyBedCount: 0, total: 0 };
  for (const room of rooms) {
    const adults = room.adultWithBed + room.additionalAdult;
    const children = room.childWithBed + room.additionalChild + (skipChildNotOccupyBed ? 0 : room.childNotOccupyBed);
    count.adultCount += adults;
    count.childCount += children;
    count.childNotOccupyBedCount += room.childNotOccupyBed;
    count.total += adults + children;
  }
  return count;
}
