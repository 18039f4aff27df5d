import { dateLibrary, OvLocale, useLocale } from '@/core/locale';
import { countNights, dateInDays } from '@/core/time';
import type { CruiseRegionData, GroupRegion } from '@/data/http';
import {
  ALL_PORT,
  ALL_ROUTE,
  DEFAULT_CRUISE_END_DATE_OFFSET,
  DEFAULT_DEPARTURE_FROM_DAY,
  DEFAULT_DEPARTURE_TO_DAY,
  GIT_SEARCH_BAR_DEPARTURE_TEXT_MAP,
} from '@/data/rules/groupAndCruise';
import type { SearchCriteria } from '@/data/store/search';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';
import { SEARCH_BAR_TYPE, type SearchBarType } from './searchBarType';

type Day = ReturnType<typeof dateLibrary>;
type DateValue = string | Day | null | undefined;
type StagedCriteria = Partial<SearchCriteria>;

export function resolveDate(value: DateValue, fallback: Day): Day {
  // Nothing at all would mean today to the date library.
  const date = dateLibrary(value || null);
  return date.isValid() ? date : fallback;
}

/** A whole range, also where an end is missing; `days` is negative when the ends stand the wrong way round. */
export function normalizeDateRange(
  start: DateValue,
  end: DateValue,
  { defaultStart, defaultEnd }: { defaultStart?: Day; defaultEnd?: Day } = {},
) {
  const startDate = resolveDate(start, defaultStart ?? dateInDays(0));
  const endDate = resolveDate(end, defaultEnd ?? startDate.startOf('day').add(1, 'day'));
  return { startDate, endDate, days: countNights(startDate, endDate) };
}

/** The dates of a stay search: the staged ones as soon as both are chosen. */
export function generateDateObj(criteria: StagedCriteria, tempCriteria: StagedCriteria) {
  const { checkinDate, checkoutDate } = tempCriteria.checkinDate && tempCriteria.checkoutDate ? tempCriteria : criteria;
  return normalizeDateRange(checkinDate, checkoutDate);
}

/** The destination in the app's language, else in English; staged and committed fields are never mixed. */
export function generateSearchText(criteria: StagedCriteria, tempCriteria: StagedCriteria): string {
  const { listType, identifier, autoCompleteItem: item } = tempCriteria.listType ? tempCriteria : criteria;
  if (listType === 'random') return identifier || '';
  if (!item) return '';
  const language = OvLocale.getLocale().replace('-', '_');
  const names = [
    item[`${language}_name`],
    item.en_us_name,
    item[`city_${language}`],
    item.city_en_us,
    item[`country_${language}`],
    item.country_en_us,
  ];
  return String(names.find(Boolean) ?? '');
}

/** Servers write some places as ", Taipei"; the bar then shows the city alone. */
export function withoutLeadingComma(text: string): string {
  const [first, second] = text.split(',');
  return first === '' && second ? second.replace(/\s+/, '') : text;
}

const PLACES_WITH_STAY_TITLE = new Set<SearchBarType>([
  SEARCH_BAR_TYPE.INDEX,
  SEARCH_BAR_TYPE.LIST,
  SEARCH_BAR_TYPE.PROPERTY,
  SEARCH_BAR_TYPE.MAP,
  SEARCH_BAR_TYPE.INDEX_GROUP,
]);

/** Null where the bar shows another kind of search. */
export function getSearchBarTitleText(
  criteria: StagedCriteria,
  tempCriteria: StagedCriteria,
  type: SearchBarType,
): string | null {
  return PLACES_WITH_STAY_TITLE.has(type) ? generateSearchText(criteria, tempCriteria) : null;
}

export function generateRoomText(criteria: StagedCriteria, tempCriteria: StagedCriteria): string {
  const rooms = tempCriteria.roomQuantity || criteria.roomQuantity || 0;
  return `${rooms} ${OvLocale.t('view.wording.unit_room', rooms)}`;
}

export function generatePeopleText(criteria: StagedCriteria, tempCriteria: StagedCriteria): string {
  const { adult = 0, child = [] } = tempCriteria.adult && tempCriteria.child ? tempCriteria : criteria;
  const people = adult + child.length;
  return `${people} ${OvLocale.t('view.wording.people', people)}`;
}

/** "03/15 (五) - 03/16 (六)" */
export function generateDateText(criteria: StagedCriteria, tempCriteria: StagedCriteria): string {
  const { startDate, endDate } = generateDateObj(criteria, tempCriteria);
  const format = OvLocale.t('index.date_format');
  return `${startDate.format(format)} - ${endDate.format(format)}`;
}

export function getSearchBarSubTitle(criteria: StagedCriteria, tempCriteria: StagedCriteria): string {
  return [generateDateText, generateRoomText, generatePeopleText]
    .map((write) => write(criteria, tempCriteria))
    .join(', ');
}

/** The whole area reads "all of it", unless its plain name is asked for. */
export function getGroupSearchBarTitleText(
  { regionId, poiId }: Partial<GroupCriteria>,
  regions: readonly GroupRegion[] = [],
  { withOvLocale = false }: { withOvLocale?: boolean } = { withOvLocale: true },
): string {
  if (regions.length === 0 || (!regionId && !poiId)) return '';
  const subRegions = regions.flatMap((region) => region.subRegions);
  if (poiId) return subRegions.flatMap((subRegion) => subRegion.pois).find((poi) => poi.id === poiId)?.name ?? '';
  const name = subRegions.find((subRegion) => subRegion.id === regionId)?.name ?? '';
  return withOvLocale ? OvLocale.t('poi_all_name', { poiName: name }) : name;
}

function formatDateRangeText(from: DateValue, to: DateValue, defaultFrom: Day, defaultTo: Day): string {
  return [resolveDate(from, defaultFrom), resolveDate(to, defaultTo)]
    .map((date) => date.format('MM/DD (dd)'))
    .join(' - ');
}

export function getGroupSearchBarDateText({ departureFrom, departureTo }: Partial<GroupCriteria>): string {
  return formatDateRangeText(
    departureFrom,
    departureTo,
    dateInDays(DEFAULT_DEPARTURE_FROM_DAY),
    dateInDays(DEFAULT_DEPARTURE_TO_DAY),
  );
}

export function getGroupSearchBarDepartureText({ departure }: Partial<GroupCriteria>): string {
  return departure ? OvLocale.tServer(GIT_SEARCH_BAR_DEPARTURE_TEXT_MAP[departure]) : '';
}

export function getGroupSearchBarSubTitle(criteria: Partial<GroupCriteria>): string {
  return `${getGroupSearchBarDateText(criteria)}，${getGroupSearchBarDepartureText(criteria)}`;
}

export function getCruiseSearchBarDateText({ startDate, endDate }: Partial<CruiseCriteria>): string {
  return formatDateRangeText(
    startDate,
    endDate,
    dateInDays(DEFAULT_DEPARTURE_FROM_DAY),
    dateInDays(DEFAULT_CRUISE_END_DATE_OFFSET),
  );
}

export function getCruiseSearchBarTitleText(criteria: Partial<CruiseCriteria> = {}, regions?: CruiseRegionData | null) {
  const { portId, routeId } = criteria;
  const routeName = regions?.routeRegions
    .flatMap((region) => region.routes)
    .find((route) => routeId && route.id === Number(routeId))?.name;
  const portName = regions?.portRegions
    .flatMap((region) => region.countries)
    .flatMap((country) => country.ports)
    .find((port) => port.id === portId)?.name;

  const namedPort = portName ? OvLocale.t('cruise_search_port', { cruisePort: portName }) : '';
  const portTitle = portId === ALL_PORT ? OvLocale.t('cruise_search_all_port') : namedPort;
  const dateTitle = getCruiseSearchBarDateText(criteria);
  return {
    routeTitle: routeId === ALL_ROUTE ? OvLocale.t('choose_route_all') : routeName,
    portTitle,
    dateTitle,
    dateAndPortTitle: `${dateTitle} ，${portTitle}`,
  };
}

const searchTexts = {
  generateDateObj,
  generateSearchText,
  generateDateText,
  generateRoomText,
  generatePeopleText,
  getSearchBarTitleText,
  getSearchBarSubTitle,
  getGroupSearchBarTitleText,
  getGroupSearchBarDateText,
  getGroupSearchBarDepartureText,
  getGroupSearchBarSubTitle,
  getCruiseSearchBarDateText,
  getCruiseSearchBarTitleText,
};

type SearchTexts = typeof searchTexts;

const textsByLocale = new Map<string, SearchTexts>();

function getTexts(locale: string): SearchTexts {
  const known = textsByLocale.get(locale);
  if (known) return known;
  const texts = Object.fromEntries(
    Object.entries(searchTexts).map(([name, write]) => [name, (write as () => unknown).bind(null)]),
  ) as unknown as SearchTexts;
  textsByLocale.set(locale, texts);
  return texts;
}

/**
 * The functions above for use while drawing: `const { generateSearchText } = useSearchTexts()`. A component keeps what
 * it got from a function for as long as the function is the same one, so each language has its own.
 */
export function useSearchTexts(): SearchTexts {
  return getTexts(useLocale().locale);
}
