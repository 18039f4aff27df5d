import type { MessageKey } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';

/** What can be added to an order, in the order that its card names it. */
export const UPSELLING_CATEGORY_ORDER = [
  'THSR_UPSELLING',
  'Transport',
  'Tours',
  'eSIM',
  'V Avivizo',
  'Accommodation',
  'Others',
] as const;

const TYPES_BY_CATEGORY: Record<string, readonly number[]> = {
  Accommodation: [1, 2, 3, 4, 5, 6, 7, 8, BNB_TYPE.STAY_PACKAGES],
  eSIM: [BNB_TYPE.WIFI_SIM_CARDS],
  Tours: [9, 10, 11, 13, 15, 16, 18, 21, 22, 24],
  Transport: [BNB_TYPE.TRANSPORTATION, BNB_TYPE.THSR_UPSELLING, BNB_TYPE.THSR_SELL],
  'V Avivizo': [BNB_TYPE.THSR_BNB],
};

const CATEGORY_TEXTS: Record<string, MessageKey> = {
  Recommended: 'upselling_bnb_type_all',
  'V Avivizo': 'upselling_bnb_type_T_holiday',
  Accommodation: 'upselling_bnb_type_bnb',
  eSIM: 'upselling_bnb_type_esim',
  Tours: 'upselling_bnb_type_tour',
  Transport: 'upselling_bnb_type_transport',
};

export const getBnbTypeCategory = (code: number | string): string =>
  Object.keys(TYPES_BY_CATEGORY).find((category) => TYPES_BY_CATEGORY[category]!.includes(Number(code))) ?? 'Others';

export const getCategoryTypeText = (category: string): MessageKey =>
  CATEGORY_TEXTS[category] ?? 'upselling_bnb_type_others';

/** Puts categories in a given order; unknown ones go last. */
export function sortUpsellingCategories<Entry extends { id: string }>(entries: Entry[], order: readonly string[]) {
  const place = ({ id }: Entry) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...entries].sort((a, b) => place(a) - place(b));
}
