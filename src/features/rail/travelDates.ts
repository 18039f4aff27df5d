import { dateLibrary } from '@/core/locale';
import { isSingleDateExceedLimit, THSR_BNB_INBOUND_BOOKING_DAY_RANGE } from '@/data/rules/rail';

/** The days on which guests may travel home: from the check-out on, as far as trains can be booked. */
export function getReturnDates(checkOutDate: string): string[] {
  return Array.from({ length: THSR_BNB_INBOUND_BOOKING_DAY_RANGE }, (_, days) =>
    dateLibrary(checkOutDate).add(days, 'day').format('YYYY-MM-DD'),
  ).filter((date, days) => days === 0 || !isSingleDateExceedLimit(date));
}
