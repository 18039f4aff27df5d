import { dateLibrary } from '@/core/locale';
import { countNights } from '@/core/time';

const DATE_FORMAT = 'YYYY-MM-DD';

interface Departures {
  /** The range that was searched; without it, that of the departures. */
  startDate?: string | null;
  endDate?: string | null;
  /** "YYYY-MM-DD", in ascending order. */
  dates?: unknown;
}

/** A calendar of whole months on which only the departures of a cruise stand out. */
export function getDepartureCalendar({ startDate, endDate, dates }: Departures) {
  const departures: string[] = Array.isArray(dates) ? dates : [];
  const first = dateLibrary(startDate || departures[0]);
  const last = dateLibrary(endDate || departures.at(-1) || dateLibrary().add(12, 'month'));
  const firstEnableDate = first.format(DATE_FORMAT);
  const lastEnableDate = last.format(DATE_FORMAT);
  const maxScheduleMonths = Math.max(1, last.startOf('month').diff(first.startOf('month'), 'month') + 1);

  const start = first.startOf('month');
  const dayCount = countNights(start, start.add(maxScheduleMonths, 'month'));
  const days = Array.from({ length: dayCount }, (_, index) => start.add(index, 'day').format(DATE_FORMAT));
  const isHidden = (day: string) => day < firstEnableDate || day > lastEnableDate;
  return {
    firstEnableDate,
    maxScheduleMonths,
    fullDates: departures.length > 0 ? days.filter((day) => !isHidden(day) && !departures.includes(day)) : [],
    hiddenDates: days.filter(isHidden),
  };
}
