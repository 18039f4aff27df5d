import { onlineManager } from '@tanstack/react-query';

import { getLaterToday, inDays } from '@/core/time';
import { markOrdersStale } from '@/data/markOrdersStale';
import { askAgain, queryClient } from '@/data/queryClient';
import { getCruiseValidDateRange, getGroupValidDepartureDateRange } from '@/data/rules/groupAndCruise';
import { getSearchActions, selectSearch, store } from '@/data/store';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { followSearchDates, getFirstRailDates, useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { getFreshDates, hasPassed } from '@/features/search/blocks/freshDates';
import { isRouteOpen, ROUTE_NAME_MAP } from '@/navigation';

const TAIWAN = 'Asia/Taipei';

/** Here a night is over when it is in Taiwan, or an hour before. Without a country a search is for Taiwan. */
const COUNTRIES_WITH_ITS_DAY: readonly string[] = ['tw', 'jp', 'kr'];

/**
 * For an app that comes back on another day: searches that begin with a day that has passed get their first dates anew,
 * and what changes with the day is asked for again. Passed dates that are still staged would win over the new ones,
 * so they go. New ones are never staged, or the home screen would search for them.
 */
export function startNewDay(): void {
  mendStaySearches();
  mendTourSearches();
  whenOnline(askForToday);
}

function mendStaySearches() {
  for (const isFromProperty of [false, true]) {
    const { criteria, tempCriteria } = selectSearch(isFromProperty)(store.getState());
    const { clearTempCriteria, setCriteriaByTemp } = getSearchActions(isFromProperty);
    // In America a night is still today when it is over in Taiwan. A search for stays in America keeps it.
    const isOfItsDay = COUNTRIES_WITH_ITS_DAY.includes(criteria.countryCode ?? 'tw');
    const firstDay = isOfItsDay ? getLaterToday(TAIWAN) : inDays(0);
    // An open picker still needs all that was chosen in it, and says itself that its dates have passed.
    const isChoosing = isRouteOpen(ROUTE_NAME_MAP.SEARCH_STACK);
    if (tempCriteria.checkinDate && tempCriteria.checkinDate < firstDay && !isChoosing) {
      store.dispatch(clearTempCriteria());
    }
    if (criteria.checkinDate < firstDay) store.dispatch(setCriteriaByTemp(getFreshDates(isFromProperty)));
  }
  const { checkInDate, checkOutDate } = getFirstRailDates();
  if (useThsrCriteriaStore.getState().criteria.checkInDate < checkInDate) followSearchDates(checkInDate, checkOutDate);
}

function mendTourSearches() {
  const { criteria: tours, setCriteria: setTours } = useGroupCriteriaStore.getState();
  if (hasPassed(tours.departureFrom)) {
    setTours(getGroupValidDepartureDateRange(tours.departureFrom, tours.departureTo));
  }
  const { criteria: cruises, setCriteria: setCruises } = useCruiseCriteriaStore.getState();
  if (cruises.startDate && hasPassed(cruises.startDate)) {
    setCruises(getCruiseValidDateRange(cruises.startDate, cruises.endDate ?? ''));
  }
}

function askForToday() {
  markOrdersStale();
  // What a cancellation costs, and the price of an open checkout, which the server keeps for a day.
  for (const key of ['CancelPreview', 'OrderPreview', 'SubOrderPreview'] as const) askAgain([key]);

  // An open product chooses its day as soon as it learns which can be booked. Most have to be booked the day before.
  const { activityStartDate } = store.getState().search.criteria;
  if (activityStartDate && activityStartDate > getLaterToday(TAIWAN)) return;
  for (const key of ['BookableDates', 'ActivitySchedule'] as const) queryClient.resetQueries({ queryKey: [key] });
}

/** A phone that wakes up may have no network yet, and each question would fail. */
function whenOnline(act: () => void) {
  if (onlineManager.isOnline()) {
    act();
    return;
  }
  const stop = onlineManager.subscribe(() => {
    stop();
    act();
  });
}
