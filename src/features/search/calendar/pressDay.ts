import { addDay, type DayMarking } from './calendarMarks';

interface Press {
  date: string;
  marking: DayMarking;
  startDate: string;
  endDate: string;
  isAllowSelectOnlyOneDate: boolean;
  isActivity: boolean;
  packageDays: number;
}

interface Choice {
  start: string;
  end: string | null;
  /** The day can only end a stay, which the guest should be told. */
  isCheckoutOnly?: boolean;
}

/** What is chosen after a press on a day; null where the press changes nothing. */
export function pressDay({
  date,
  marking: { isEmpty, isCheckoutOnly, isNearstEmpty, isBlock },
  startDate,
  endDate,
  isAllowSelectOnlyOneDate,
  isActivity,
  packageDays,
}: Press): Choice | null {
  const isStart = date === startDate;
  if (isEmpty) return null;
  if (isAllowSelectOnlyOneDate) return isStart ? null : { start: date, end: date };
  if (isActivity && packageDays > 1) {
    return isStart || isCheckoutOnly ? null : { start: date, end: addDay(date, packageDays - 1) };
  }
  if (isStart && !endDate) return null;
  if (isCheckoutOnly && !isNearstEmpty) {
    return { start: startDate, end: endDate === date ? null : endDate || null, isCheckoutOnly };
  }
  const canEndStay = Boolean(startDate) && !endDate && !isBlock && date > startDate;
  return canEndStay ? { start: startDate, end: date } : { start: date, end: null };
}
