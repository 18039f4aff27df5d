/*
 * Turns a stay's two dates into one text: '2026-06-30' and '2026-07-02' become '2026/06/30 -
 * 2026/07/02'.
 */
import { getFormatDate } from '@/core/time';

const DATE = 'YYYY/MM/DD';

export function getDaysText(checkInDate: string, checkOutDate: string): string {
  const checkIn = getFormatDate(checkInDate, DATE);
  // Equal strings, as for a visit within one day, give a single date instead of a range.
  return checkInDate === checkOutDate ? checkIn : `${checkIn} - ${getFormatDate(checkOutDate, DATE)}`;
}
