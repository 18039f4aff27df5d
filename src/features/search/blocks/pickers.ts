import { ROUTE_NAME_MAP } from '@/navigation';

/** The screen that changes each part of a stay search. */
export const PICKERS = {
  place: ROUTE_NAME_MAP.KEYWORD_PICKER,
  date: ROUTE_NAME_MAP.DATE_PICKER,
  quantity: ROUTE_NAME_MAP.QUANTITY_PICKER,
} as const;
