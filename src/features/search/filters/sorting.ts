/** How a stay list can be sorted, in the order in which the sorts are offered. */
export const SORTING_LABEL_MAP = {
  review: 'list.button.sorting_review',
  ovscore: 'list.button.sorting_popularity',
  distance: 'list.button.sorting_disatnce',
  priceAsc: 'list.button.sorting_price_asc',
  priceDesc: 'list.button.sorting_price_desc',
} as const;

export type Sorting = keyof typeof SORTING_LABEL_MAP;

export const SORTING_KEY_MAP = {
  review: 'review',
  ovscore: 'ovscore',
  distance: 'distance',
  priceAsc: 'priceAsc',
  priceDesc: 'priceDesc',
} as const satisfies { [Key in Sorting]: Key };

export const SORTING_OPTIONS = Object.values(SORTING_KEY_MAP).map((value) => ({
  label: SORTING_LABEL_MAP[value],
  value,
}));
