import { dateLibrary } from '@/core/locale';
import { dateInDays } from '@/core/time';
import { ROUTE_NAME_MAP } from '@/navigation';

// Stay searches
export const PRICERANGE_MIN = 0;
export const PRICERANGE_MAX = 15000;
export const MAX_ADULT = 60;
export const MAX_CHILD = 15;
export const MAX_ROOMS = 30;
export const DEFAULT_MIN_PERSON = 0;
export const DEFAULT_MIN_ADULT = 1;
export const MIN_ROOM_QUANTITY = 1;

// Default search dates, in days from today
export const DEFAULT_DEPARTURE_FROM_DAY = 3;
export const DEFAULT_DEPARTURE_TO_DAY = 181;
export const DEFAULT_CRUISE_START_DATE = 3;
export const DEFAULT_CRUISE_END_DATE_OFFSET = 90;
export const DEFAULT_JOURNEY_DEPARTURE_FROM_DAY = 3;
export const DEFAULT_JOURNEY_DEPARTURE_TO_DAY = 90;

const DATE_FORMAT = 'YYYY-MM-DD';

/** How sure it is that a departure will run. */
export const GROUP_GUARANTEE_STATUS = {
  NOT_DISPLAY: 0,
  GUARANTEED: 1,
  NEARLY_GUARANTEED: 2,
  NOT_GUARANTEED: 3,
} as const;

export const GROUP_FILTERS = { GUARANTEE_STATUS: 'guaranteeStatus' } as const;

export interface GroupFilters {
  guaranteeStatus?: number[];
}

export const GUARANTEE_FILTER_TYPE = { ALL: 'all', GUARANTEED: 'guaranteed' } as const;

export type GuaranteeFilter = (typeof GUARANTEE_FILTER_TYPE)[keyof typeof GUARANTEE_FILTER_TYPE];

export const GUARANTEE_FILTER_TYPE_I18N_KEY = {
  all: 'git_list_page_all_filter',
  guaranteed: 'git_list_page_guaranteed_filter',
} as const;

export const GUARANTEE_FILTER_TYPE_DATA = [
  { value: GUARANTEE_FILTER_TYPE.ALL, i18nKey: GUARANTEE_FILTER_TYPE_I18N_KEY.all },
  { value: GUARANTEE_FILTER_TYPE.GUARANTEED, i18nKey: GUARANTEE_FILTER_TYPE_I18N_KEY.guaranteed },
] as const;

export const SORT_BY = {
  RECOMMEND: 'recommend',
  PRICE_ASC: 'priceAsc',
  START_DATE_ASC: 'startDateAsc',
  ACTIVITY_DAYS_ASC: 'activityDaysAsc',
} as const;

export type GroupSort = (typeof SORT_BY)[keyof typeof SORT_BY];

export const SORTS: readonly GroupSort[] = Object.values(SORT_BY);

export const GROUP_SORT_I18N_KEY = {
  recommend: 'git_list_sort_default',
  priceAsc: 'git_list_sort_price_asc',
  startDateAsc: 'git_list_sort_departure_date',
  activityDaysAsc: 'git_list_sort_activity_days',
} as const;

export const SORT_DATA = [
  {
    value: SORT_BY.RECOMMEND,
    showIcon: false,
    i18nKey: GROUP_SORT_I18N_KEY.recommend,
    descI18nKey: 'git_list_sort_default',
  },
  {
    value: SORT_BY.PRICE_ASC,
    showIcon: true,
    i18nKey: GROUP_SORT_I18N_KEY.priceAsc,
    descI18nKey: 'git_list_sort_price_asc_desc',
  },
  {
    value: SORT_BY.START_DATE_ASC,
    showIcon: true,
    i18nKey: GROUP_SORT_I18N_KEY.startDateAsc,
    descI18nKey: 'git_list_sort_departure_date_desc',
  },
  {
    value: SORT_BY.ACTIVITY_DAYS_ASC,
    showIcon: true,
    i18nKey: GROUP_SORT_I18N_KEY.activityDaysAsc,
    descI18nKey: 'git_list_sort_activity_days_desc',
  },
] as const;

export const SORT_BUTTON_ARROW_ICON_MAP = {
  recommend: null,
  priceAsc: 'long-arrow-up',
  startDateAsc: 'long-arrow-up',
  activityDaysAsc: 'long-arrow-up',
} as const;

/** Departure airports; Taipei's two can be searched together. */
export const DEPARTURE = {
  ALL: 'ALL',
  TSA_TPE: 'TSA,TPE',
  TSA: 'TSA',
  TPE: 'TPE',
  RMQ: 'RMQ',
  KHH: 'KHH',
} as const;

export type Departure = (typeof DEPARTURE)[keyof typeof DEPARTURE];

export const DEPARTURE_KEYS = Object.keys(DEPARTURE) as (keyof typeof DEPARTURE)[];
export const DEPARTURE_VALUES: readonly Departure[] = Object.values(DEPARTURE);

export const GIT_CHOOSE_DEPARTURE_TEXT_MAP = {
  ALL: 'git_choose_departure_all',
  'TSA,TPE': 'git_choose_departure_tpe_tsa',
  TSA: 'git_choose_departure_tsa',
  TPE: 'git_choose_departure_tpe',
  RMQ: 'git_choose_departure_rmq',
  KHH: 'git_choose_departure_khh',
} as const;

export const GIT_SEARCH_BAR_DEPARTURE_TEXT_MAP = {
  ALL: 'git_search_bar_departure_all',
  'TSA,TPE': 'git_search_bar_departure_tpe_tsa',
  TSA: 'git_search_bar_departure_tsa',
  TPE: 'git_search_bar_departure_tpe',
  RMQ: 'git_search_bar_departure_rmq',
  KHH: 'git_search_bar_departure_khh',
} as const;

/** The airport of a tour's departure, by its code in upper case. */
export const DEPARTURE_ID_TO_NAME = {
  TSA: 'view_activity_departure_tsa',
  TPE: 'view_activity_departure_tpe',
  RMQ: 'view_activity_departure_rmq',
  KHH: 'view_activity_departure_khh',
} as const;

export const GROUP_LIST_LIMIT = 20;
export const DEFAULT_INITIAL_LOAD_COUNT = 6;

export const MODAL_TYPE = { REGION: 'Region', CALENDAR: 'Calendar', DEPARTURE: 'Departure' } as const;

export const MODAL_TYPE_TO_TRACKING_PARAM = { Region: 'poi', Calendar: 'date', Departure: 'departure_point' } as const;

export const GROUP_SEARCH_BAR_OPTIONS = {
  REGION_PICKER: 'RegionPicker',
  DATE_PICKER: 'GroupDatePicker',
  DEPARTURE_PICKER: 'DeparturePicker',
} as const;

export const CRUISE_SEARCH_BAR_OPTIONS = {
  ROUTE_PICKER: ROUTE_NAME_MAP.ROUTE_PICKER,
  DATE_PICKER: ROUTE_NAME_MAP.DATE_PICKER,
  PORT_PICKER: ROUTE_NAME_MAP.PORT_PICKER,
} as const;

export const ALL_ROUTE = 'all';
export const ALL_PORT = 'all';
export const CRUISE_LIST_LIMIT = 20;

export const CRUISE_LIST_SORTING_KEY_MAP = {
  DEPARTURE_DATE_ASC: 'startDateAsc',
  DEPARTURE_DATE_DESC: 'startDateDesc',
  PRICE_ASC: 'priceAsc',
  PRICE_DESC: 'priceDesc',
} as const;

export type CruiseSort = (typeof CRUISE_LIST_SORTING_KEY_MAP)[keyof typeof CRUISE_LIST_SORTING_KEY_MAP];

export const CRUISE_LIST_SORTING_I18N_MAP = {
  startDateAsc: 'cruise_list_sort_departure_date_asc',
  startDateDesc: 'cruise_list_sort_departure_date_desc',
  priceAsc: 'cruise_list_sort_price_asc',
  priceDesc: 'cruise_list_sort_price_desc',
} as const;

/** A cruise reached by plane, or a chartered ship. */
export const CRUISE_SUB_PRODUCT_LINE = { FLY: 'FLY', CHARTER: 'CHARTER' } as const;

export const PACKAGE_TYPE = {
  SKI: 'ski',
  SPORT_ACTIVITIES: 'sport-activities',
  CRUISE: 'cruise',
  THSR_HOLIDAY: 'thsr-holiday',
  ESIM: 'esim',
  GROUP: 'package-tour',
} as const;

type Day = ReturnType<typeof dateLibrary>;

/** Makes a date range from a link safe to search with: in order, and not before the first bookable day. */
function toValidRange(from: string, to: string, first: Day, last: Day): [string, string] {
  const readOr = (text: string, ifEarly: Day, ifUnreadable: Day) => {
    const date = dateLibrary(text);
    if (!date.isValid()) return ifUnreadable;
    return date.isBefore(first) ? ifEarly : date;
  };
  let start = readOr(from, first, first);
  let end = readOr(to, last, last);
  if (!start.isBefore(end)) {
    if (!start.isBefore(last)) start = first;
    end = last;
  }
  return [start.format(DATE_FORMAT), end.format(DATE_FORMAT)];
}

/** Without dates it is the whole time for which tours are on sale. */
export function getGroupValidDepartureDateRange(from = '', to = '') {
  const last = dateInDays(DEFAULT_DEPARTURE_TO_DAY);
  const [departureFrom, departureTo] = toValidRange(from, to, dateInDays(DEFAULT_DEPARTURE_FROM_DAY), last);
  return { departureFrom, departureTo };
}

export function getCruiseValidDateRange(start: string, end: string) {
  const first = dateInDays(DEFAULT_CRUISE_START_DATE);
  const [startDate, endDate] = toValidRange(start, end, first, dateInDays(DEFAULT_CRUISE_END_DATE_OFFSET));
  return { startDate, endDate };
}

/** The departure that a link names, its airports in any order; any airport when it names none we know. */
export function getGroupListDeparture(text?: string | null): Departure {
  const codes = (text ?? '').replace(/\s/g, '').split(',');
  const departure = codes.sort((a, b) => b.localeCompare(a)).join(',');
  return DEPARTURE_VALUES.find((value) => value === departure) ?? DEPARTURE.ALL;
}
