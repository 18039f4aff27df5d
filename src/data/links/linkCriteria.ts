/*
 * Turns the query of a link into search criteria, leaving out or replacing what can't be used. For
 * stays and activities the functions only return changes or a date; for group tours and cruises
 * they write to the criteria stores themselves. The link rules call those two before they open the
 * list, so the new criteria are in place by then. Stay dates take two steps: readStayCriteria
 * collects what the link brings, and putDatesInOrder squares it with the current search.
 */
import { dateLibrary } from '@/core/locale';
import { dateInDays, getFirstDateOfMonth } from '@/core/time';
import {
  ALL_ROUTE,
  CRUISE_LIST_SORTING_KEY_MAP,
  type CruiseSort,
  DEPARTURE,
  GROUP_FILTERS,
  GROUP_GUARANTEE_STATUS,
  type GroupFilters,
  getCruiseValidDateRange,
  getGroupListDeparture,
  getGroupValidDepartureDateRange,
  MAX_ADULT,
  MAX_CHILD,
  MAX_ROOMS,
} from '@/data/rules/groupAndCruise';
import { ADULT_AGE } from '@/data/rules/orderTables';
import type { SearchCriteria } from '@/data/store/search';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';

type StayChanges = Partial<Pick<SearchCriteria, 'checkinDate' | 'checkoutDate' | 'adult' | 'child' | 'roomQuantity'>>;

const DATE_FORMAT = 'YYYY-MM-DD';

const isChildAge = (text: string) => /^\d+$/.test(text) && Number(text) < ADULT_AGE;

/** The stay search that a web address of the agency carries; what can't be searched with is left out. */
export function readStayCriteria(query: URLSearchParams): StayChanges {
  const changes: StayChanges = {};
  const today = dateInDays(0);

  const checkIn = query.has('check_in_date') ? dateLibrary(query.get('check_in_date')) : undefined;
  if (checkIn?.isValid() && !checkIn.isBefore(today)) {
    changes.checkinDate = checkIn.format(DATE_FORMAT);
    // One night is assumed until a usable check-out below replaces it, so this has to run first.
    changes.checkoutDate = checkIn.add(1, 'day').format(DATE_FORMAT);
  }

  const checkOut = dateLibrary(query.get('check_out_date'));
  // Without a check-in only today limits the check-out; an unreadable check-in rules it out. A
  // past check-in still counts here: on 10 May, a link for 8 to 12 May yields only the check-out
  // of 12 May.
  const isAfterCheckIn = !checkIn || (checkIn.isValid() && !checkOut.isBefore(checkIn.add(1, 'day')));
  if (checkOut.isValid() && checkOut.isAfter(today, 'day') && isAfterCheckIn) {
    changes.checkoutDate = checkOut.format(DATE_FORMAT);
  }

  const readCount = (name: string, max: number) => {
    const count = Number(query.get(name));
    return Number.isInteger(count) && count > 0 && count <= max ? count : undefined;
  };
  const adult = readCount('adult', MAX_ADULT) ?? readCount('people', MAX_ADULT);
  if (adult) changes.adult = adult;
  const roomQuantity = readCount('quantity', MAX_ROOMS);
  if (roomQuantity) changes.roomQuantity = roomQuantity;

  const childAges = query.get('childAges')?.split(',') ?? [];
  // One bad age drops the whole list, and the length test keeps a link without ages from setting
  // an empty one.
  if (childAges.length > 0 && childAges.length <= MAX_CHILD && childAges.every(isChildAge)) changes.child = childAges;
  return changes;
}

/** A link may bring a check-out without a check-in: the search's own must then not lie behind it. */
export function putDatesInOrder(changes: StayChanges, criteria: SearchCriteria): StayChanges {
  const { checkinDate, checkoutDate } = changes;
  // The dates are YYYY-MM-DD, so comparing them as text follows the calendar. With a search from
  // 2030-05-20 and a link's check-out of 2030-05-12, check-in moves to 2030-05-11.
  if (!checkoutDate || checkinDate || criteria.checkinDate < checkoutDate) return changes;
  return { ...changes, checkinDate: dateLibrary(checkoutDate).subtract(1, 'day').format(DATE_FORMAT) };
}

/** The day on which an activity or tour is looked at. Tours are looked at by month. */
export function readActivityStartDate(url: string, query: URLSearchParams): string | undefined {
  if (!query.has('activityStartDate')) return undefined;
  const date = dateLibrary(query.get('activityStartDate'));
  const isGroup = url.includes('/group/');
  // On 20 May a tour link for 3 May still counts, as its month is not over, while an activity link
  // for that day falls back to the link's check-in, if that is usable.
  if (!date.isValid() || date.isBefore(dateInDays(0), isGroup ? 'month' : 'day')) {
    return readStayCriteria(query).checkinDate;
  }
  return isGroup ? getFirstDateOfMonth(date.format('YYYY-MM')) : date.format(DATE_FORMAT);
}

/** Takes a group-tour list's search over. What the list itself keeps is returned. */
export function applyGroupList(
  { regionId, areaId }: { regionId?: string; areaId?: string },
  query: URLSearchParams,
): { sortBy?: string; filters?: GroupFilters } {
  const { criteria, setCriteria } = useGroupCriteriaStore.getState();
  const range = getGroupValidDepartureDateRange(query.get('departureFrom') ?? '', query.get('departureTo') ?? '');
  const { departureFrom } = query.has('departureFrom') ? range : criteria;
  const { departureTo } = query.has('departureTo') ? range : criteria;
  // Area and departure are written even when the link omits them, as null and DEPARTURE.ALL, so
  // those of an earlier search do not linger.
  setCriteria({
    regionId: Number(regionId),
    poiId: areaId ? Number(areaId) : null,
    departure: query.has('departure') ? getGroupListDeparture(query.get('departure')) : DEPARTURE.ALL,
    // The end that a link leaves out stays as it was, unless the link's own lies beyond it.
    ...(departureFrom <= departureTo ? { departureFrom, departureTo } : range),
  });

  const statuses: readonly number[] = Object.values(GROUP_GUARANTEE_STATUS);
  const guaranteeStatus = query.get(GROUP_FILTERS.GUARANTEE_STATUS);
  // A key is present only if the link names it. Blank parts go before Number would make them 0;
  // `1,,x` then becomes 1 and NaN, of which only a known status stays.
  return {
    ...(query.has('sortBy') && { sortBy: query.get('sortBy')! }),
    ...(guaranteeStatus !== null && {
      filters: {
        guaranteeStatus: guaranteeStatus
          .split(',')
          .filter((status) => status.trim() !== '')
          .map(Number)
          .filter((status) => statuses.includes(status)),
      },
    }),
  };
}

export function applyCruiseList(
  { portId, routeId }: { portId?: string; routeId?: string },
  query: URLSearchParams,
): void {
  const sortBy = Object.values(CRUISE_LIST_SORTING_KEY_MAP).find((sort: CruiseSort) => sort === query.get('sortBy'));
  // An empty `companyIds` or `cruiseIds` is passed as null, an absent one not at all. The date
  // range is passed in any case, without a look at the stored dates.
  useCruiseCriteriaStore.getState().setCriteria({
    portId,
    routeId: routeId ?? ALL_ROUTE,
    ...getCruiseValidDateRange(query.get('startDate') ?? '', query.get('endDate') ?? ''),
    ...(query.has('companyIds') && { companyIds: query.get('companyIds') || null }),
    ...(query.has('cruiseIds') && { cruiseIds: query.get('cruiseIds') || null }),
    ...(sortBy && { sortBy }),
  });
}
