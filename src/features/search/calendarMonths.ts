import { dateLibrary } from '@/core/locale';
import { DATE_FORMAT, getFutureScrollMonth, getPastScrollMonth, listDays } from './calendarMarks';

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

/** The months to scroll through, and the place of the one to open at. */
export function getCalendarMonths(startDate: string, firstEnableDate: string, maxScheduleMonths: number) {
  const opening = dateLibrary(startDate || null).isValid() ? startDate : firstEnableDate;
  const past = Math.max(0, getPastScrollMonth(opening, firstEnableDate));
  const future = Math.max(0, getFutureScrollMonth(opening, firstEnableDate, maxScheduleMonths));
  const firstMonth = dateLibrary(opening).startOf('month').subtract(past, 'month');
  const months = Array.from({ length: past + 1 + future }, (_, index) =>
    createMonth(firstMonth.add(index, 'month').format(DATE_FORMAT)),
  );
  return { months, openingIndex: past };
}
