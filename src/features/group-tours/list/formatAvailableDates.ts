import { dateLibrary } from '@/core/locale';
import type { GroupListItem } from '@/data/http';
import { DEFAULT_INITIAL_LOAD_COUNT } from '@/data/rules/groupAndCruise';

type Departure = NonNullable<GroupListItem['availableDates']>[number];

function getDayText(date: string): string {
  const day = dateLibrary(date);
  return day.isValid() ? day.format('MM/DD(dd)') : date;
}

/** The first departures of a tour for its card, and how many there are; several packages may depart on one day. */
export function formatAvailableDates(availableDates: readonly Departure[]) {
  const different = new Map(
    availableDates.map((departure) => [`${departure.date}-${departure.guaranteeStatus}`, departure]),
  );
  const kept = [...different.values()].sort((one, other) => one.date.localeCompare(other.date));
  return {
    displayDates: kept
      .slice(0, DEFAULT_INITIAL_LOAD_COUNT)
      .map(({ date, guaranteeStatus }) => ({ text: getDayText(date), guaranteeStatus, date })),
    totalCount: kept.length,
  };
}
