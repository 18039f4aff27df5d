import { dateLibrary } from '@/core/locale';
import { getNextSaturdayAndSunday, inDays } from '@/core/time';
import type { SearchCriteria } from '@/data/store/search';
import { addDay } from '../calendar/calendarMarks';

/** Whether a search has no check-in, or one of yesterday or before: the app may stay open for days. */
export const hasPassed = (checkinDate: string | null | undefined): boolean => !checkinDate || checkinDate < inDays(0);

/** The dates a search starts with when its own have passed: tomorrow, or the weekend on the property page. */
export function getFreshDates(isFromProperty: boolean) {
  if (isFromProperty) {
    const { nextSaturdayFormatted, nextSundayFormatted } = getNextSaturdayAndSunday();
    return { checkinDate: nextSaturdayFormatted, checkoutDate: nextSundayFormatted };
  }
  return { checkinDate: inDays(1), checkoutDate: inDays(2) };
}

/** The dates that a choice of another place is searched with: the staged ones as soon as both are chosen. */
export function completeDates(
  criteria: SearchCriteria,
  tempCriteria: Partial<SearchCriteria>,
  isFromProperty: boolean,
) {
  const isStaged = tempCriteria.checkinDate && tempCriteria.checkoutDate;
  const { checkinDate, checkoutDate } = { ...criteria, ...(isStaged && tempCriteria) };
  if (hasPassed(checkinDate)) return getFreshDates(isFromProperty);
  const isComplete = dateLibrary(checkoutDate || null).isValid();
  return { checkinDate, checkoutDate: isComplete ? checkoutDate : addDay(checkinDate) };
}
