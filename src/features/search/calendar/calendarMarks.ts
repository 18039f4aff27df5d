import { dateLibrary } from '@/core/locale';
import { inDays } from '@/core/time';

export const DATE_FORMAT = 'YYYY-MM-DD';

/** What a calendar shows about a day. */
export interface DayMarking {
  isToday?: boolean;
  isSat?: boolean;
  isSun?: boolean;
  /** Can't be chosen at all. */
  isEmpty?: boolean;
  /** The first night of a full run: a stay can end there, but not begin. */
  isCheckoutOnly?: boolean;
  /** No check-out for the check-in just chosen. */
  isBlock?: boolean;
  /** The first day after the check-in that ends the choice of check-outs. */
  isNearstEmpty?: boolean;
  isSelect?: boolean;
  isStart?: boolean;
  isEnd?: boolean;
  isBetween?: boolean;
  tooltip?: string;
}

export type MarksByDate = Record<string, DayMarking>;

export interface TooltipRequest {
  date: string;
  message: string;
}

const DAY_MS = 86_400_000;

export const addDay = (date: string, days = 1): string => dateLibrary(date).add(days, 'day').format(DATE_FORMAT);

export const sub1Day = (date: string): string => addDay(date, -1);

/** The days from the first up to, but without, the last. A press marks hundreds of them, so no date library here. */
export function listDays(from: string, to: string): string[] {
  const days: string[] = [];
  for (let time = Date.parse(from); time < Date.parse(to); time += DAY_MS) {
    days.push(new Date(time).toISOString().slice(0, 10));
  }
  return days;
}

const getFirstMonthDate = (date: string): string => dateLibrary(date).startOf('month').format(DATE_FORMAT);

/** The first day after the months that are offered. */
export function getLastMonthDate(firstEnableDate: string, months: number): string {
  return dateLibrary(firstEnableDate).startOf('month').add(months, 'month').format(DATE_FORMAT);
}

const countMonths = (from: string, to: string): number =>
  dateLibrary(to).startOf('month').diff(dateLibrary(from).startOf('month'), 'month');

export const getPastScrollMonth = (startDate: string, firstEnableDate: string): number =>
  countMonths(firstEnableDate, startDate);

/** Always a new record: the marks of other maps stay as they are. */
function mark(marks: MarksByDate, date: string, change: DayMarking) {
  marks[date] = { ...marks[date], ...change };
}

function setWeekend(marks: MarksByDate, days: string[]) {
  for (const day of days) {
    const weekday = new Date(day).getUTCDay();
    if (weekday === 6) mark(marks, day, { isSat: true });
    if (weekday === 0) mark(marks, day, { isSun: true });
  }
}

function setFullDates(marks: MarksByDate, fullDates: readonly string[], windowEnd: string, isSingleDate: boolean) {
  for (const [index, date] of fullDates.entries()) {
    if (date >= windowEnd) continue;
    const isFirstNight = index === 0 || fullDates[index - 1] !== sub1Day(date);
    mark(marks, date, isFirstNight && !isSingleDate ? { isCheckoutOnly: true } : { isEmpty: true });
  }
}

interface CalendarWindow {
  fullDates?: readonly string[];
  firstEnableDate: string;
  maxScheduleMonths: number;
  isAllowSelectOnlyOneDate?: boolean;
}

/** The marks that don't depend on what is chosen. */
export function getInitMarks({
  fullDates = [],
  firstEnableDate,
  maxScheduleMonths,
  isAllowSelectOnlyOneDate = false,
  disableMarkToday = false,
}: CalendarWindow & { disableMarkToday?: boolean }): () => MarksByDate {
  return () => {
    const marks: MarksByDate = {};
    const windowStart = getFirstMonthDate(firstEnableDate);
    const windowEnd = getLastMonthDate(firstEnableDate, maxScheduleMonths);
    if (!disableMarkToday) mark(marks, inDays(0), { isToday: true });
    setWeekend(marks, listDays(windowStart, windowEnd));
    for (const day of listDays(windowStart, firstEnableDate)) mark(marks, day, { isEmpty: true });
    setFullDates(marks, fullDates, windowEnd, isAllowSelectOnlyOneDate);
    return marks;
  };
}

function setBlockAfterNearestEmptyDate(
  marks: MarksByDate,
  limits: readonly string[],
  start: string,
  windowEnd: string,
) {
  const nearest = limits.find((date) => date > start && date < windowEnd);
  if (!nearest) return;
  mark(marks, nearest, { isNearstEmpty: true });
  for (const day of listDays(addDay(nearest), windowEnd)) mark(marks, day, { isBlock: true });
}

interface Selection extends CalendarWindow {
  initMarks: MarksByDate;
  disableSelectBefore: boolean;
  start?: string | null;
  end?: string | null;
  tooltip?: TooltipRequest | null;
  /** The longest stay in nights. */
  maxStayDays?: number;
  disableMarkSelect?: boolean;
}

/** The initial marks with those of the chosen dates added. */
export function calcMarks({
  initMarks,
  disableSelectBefore,
  fullDates = [],
  start,
  end,
  tooltip = null,
  firstEnableDate,
  maxScheduleMonths,
  maxStayDays,
  isAllowSelectOnlyOneDate = false,
  disableMarkSelect = false,
}: Selection): MarksByDate {
  const marks = { ...initMarks };
  const isPending = Boolean(start) && !end;
  if (start && (isPending || isAllowSelectOnlyOneDate) && !disableMarkSelect) mark(marks, start, { isSelect: true });
  if (isAllowSelectOnlyOneDate) return marks;

  if (start && !end) {
    const windowEnd = getLastMonthDate(firstEnableDate, maxScheduleMonths);
    const tooLong = maxStayDays ? listDays(addDay(start, maxStayDays + 1), windowEnd) : [];
    for (const day of tooLong) mark(marks, day, { isEmpty: true });
    if (disableSelectBefore) for (const day of listDays(inDays(0), start)) mark(marks, day, { isBlock: true });
    const limits = maxStayDays ? [...fullDates, ...tooLong].sort() : fullDates;
    setBlockAfterNearestEmptyDate(marks, limits, start, windowEnd);
  }
  if (start && end) {
    mark(marks, start, { isStart: true });
    mark(marks, end, { isEnd: true });
    for (const day of listDays(addDay(start), end)) mark(marks, day, { isBetween: true });
  }
  if (tooltip) mark(marks, tooltip.date, { tooltip: tooltip.message });
  return marks;
}
