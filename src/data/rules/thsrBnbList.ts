/**
 * Holds the fixed choices of the rail-plus-stay list: cities, sort orders and filters. The two
 * city maps share their keys, and so do the two sort maps, so a new choice needs an entry in both
 * maps of its pair. The filters stand apart as groups of items, each with a text key and a code.
 */
export const CITY_ALL = 'all';

/**
 * The key `all` equals CITY_ALL, so the choice of every city is looked up like a single one.
 * Kaohsiung leads to Zuoying, the high-speed rail station of that city.
 */
export const THSR_BNB_LIST_CITY_KEY_MAP = {
  all: 'thsr.list_select_all',
  'taipei-city': 'station_taipei',
  'taichung-city': 'station_taichung',
  'tainan-city': 'station_tainan',
  'kaohsiung-city': 'station_zuoying',
} as const;

export const THSR_BNB_LIST_CITY_GA_TRACKING_MAP = {
  all: 'All',
  'taipei-city': 'Taipei City',
  'taichung-city': 'Taichung City',
  'tainan-city': 'Tainan City',
  'kaohsiung-city': 'Kaohsiung City',
} as const;

export const THSR_BNB_SORT_KEY_MAP = {
  ovscore: 'ovscore',
  review: 'review',
  priceAsc: 'priceAsc',
  priceDesc: 'priceDesc',
} as const;

/**
 * Follows the keys of the map above, so a sort order added there widens this type too.
 */
export type THSRBnbSort = keyof typeof THSR_BNB_SORT_KEY_MAP;

export const THSR_BNB_SORT_LABEL_MAP = {
  ovscore: 'list.button.sorting_popularity',
  review: 'list.button.sorting_review',
  priceAsc: 'list.button.sorting_price_asc',
  priceDesc: 'list.button.sorting_price_desc',
} as const;

/** The filters of the rail-plus-stay list; `type` is the request field that a group feeds. */
export const THSR_LIST_ADVANCED_SEARCH_OPTIONS = [
  {
    key: 'list.filter.title.popular.filters',
    id: 'popular',
    type: 'hotFilter',
    items: [
      { key: 'list.filter.checkbox.rating_more_than_4', id: 'rating_more_than_4', code: 'wellReview' },
      {
        key: 'list.filter.checkbox.less_then_10min_walk_to_station',
        id: 'less_then_10min_walk_to_station',
        code: 'lessThen10minWalkToStation',
      },
    ],
  },
  {
    key: 'list.filter.title.room_type',
    id: 'room_type',
    type: 'roomType',
    items: [
      { key: 'list.filter.checkbox.double_room', id: 'double_room', code: '2,5' },
      { key: 'list.filter.checkbox.quad_room', id: 'quad_room', code: 9 },
      { key: 'list.filter.checkbox.whole_floor', id: 'whole_floor', code: 21 },
      { key: 'list.filter.checkbox.whole_building', id: 'whole_building', code: 1 },
    ],
  },
] as const;
