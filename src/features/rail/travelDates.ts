import { dateLibrary } from '@/core/locale';
import {
  isSingleDateExceedLimit,
  STATION_ID_MAP,
  STATIONS_NORTH_OF_HSINCHU,
  THSR_BNB_INBOUND_BOOKING_DAY_RANGE,
} from '@/data/rules/rail';

/** The days on which guests may travel home: from the check-out on, as far as trains can be booked. */
export function getReturnDates(checkOutDate: string): string[] {
  return Array.from({ length: THSR_BNB_INBOUND_BOOKING_DAY_RANGE }, (_, days) =>
    dateLibrary(checkOutDate).add(days, 'day').format('YYYY-MM-DD'),
  ).filter((date, days) => days === 0 || !isSingleDateExceedLimit(date));
}

/** Where most guests of a stay at this station come from: the other end of the line. */
export function getFarStation(stationId: string): string {
  const isNorth = STATIONS_NORTH_OF_HSINCHU.some(({ id }) => id === stationId);
  return isNorth ? STATION_ID_MAP.STATION_ZUOYING : STATION_ID_MAP.STATION_TAIPEI;
}
