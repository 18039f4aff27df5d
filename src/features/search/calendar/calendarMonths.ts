import { dateLibrary } from '@/core/locale';
import { DATE_FORMAT, getPastScrollMonth, listDays } from './calendarMarks';

export interface CalendarMonth {
  firstDay: string;
  /** Seven entries a week from Sunday on; empty where the day belongs to a neighbouring month. */
  weeks: (string | null)[][];
}

function createMonth(firstDay: string): CalendarMonth {
  const nextMonth = dateLibrary(firstDay).add(1, 'month').format(DATE_FORMAT);
  const days: (string | null)[] = [
    ...Array.from({ length: new Date(firstDay).getUTCDay() }, () => null),
    ...listDays(firstDay, nextMonth),
  ];
  while (days.length % 7 !== 0) days.push(null);
  return {
    firstDay,
    weeks: Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7)),
  };
}

/** The months on offer, and the place of the one to open at: the nearest to the check-in. */
export function getCalendarMonths(startDate: string, firstEnableDate: string, maxScheduleMonths: number) {
  const firstMonth = dateLibrary(firstEnableDate).startOf('month');
  const months = Array.from({ length: Math.max(1, maxScheduleMonths) }, (_, index) =>
    createMonth(firstMonth.add(index, 'month').format(DATE_FORMAT)),
  );
  const past = dateLibrary(startDate || null).isValid() ? getPastScrollMonth(startDate, firstEnableDate) : 0;
  return { months, openingIndex: Math.min(Math.max(0, past), months.length - 1) };
}
