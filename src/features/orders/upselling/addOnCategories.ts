import type { MessageKey } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';

export const UPSELLING_CATEGORY_TEXT = {
  THSR_UPSELLING: 'THSR_UPSELLING',
  RECOMMENDED: 'Recommended',
  TRANSPORT: 'Transport',
  TOURS: 'Tours',
  ESIM: 'eSIM',
  THOLIDAY: 'V Avivizo',
  ACCOMMODATION: 'Accommodation',
  OTHERS: 'Others',
} as const;

const STAYS = [
  BNB_TYPE.BNB,
  BNB_TYPE.HOTEL,
  BNB_TYPE.ECONOMY_HOTEL,
  BNB_TYPE.VILLA,
  BNB_TYPE.HOSTEL,
  BNB_TYPE.SERVICE_APARTMENT,
  BNB_TYPE.MOTEL,
  BNB_TYPE.CAMPGROUND,
];

/** Their pages open on dates of their own. */
export const UPSELLING_BNB_TYPES_WITHOUT_ACTIVITY_START_DATE: ReadonlySet<number> = new Set([
  ...STAYS,
  BNB_TYPE.THSR_BNB,
]);

/** What can be added to an order, in the order in which guests see it. */
const CATEGORIES: { id: string; text: MessageKey; bnbTypes: readonly number[] }[] = [
  { id: UPSELLING_CATEGORY_TEXT.RECOMMENDED, text: 'upselling_bnb_type_all', bnbTypes: [] },
  {
    id: UPSELLING_CATEGORY_TEXT.TRANSPORT,
    text: 'upselling_bnb_type_transport',
    bnbTypes: [BNB_TYPE.TRANSPORTATION, BNB_TYPE.THSR_UPSELLING, BNB_TYPE.THSR_SELL],
  },
  {
    id: UPSELLING_CATEGORY_TEXT.TOURS,
    text: 'upselling_bnb_type_tour',
    bnbTypes: [
      BNB_TYPE.CRUISE,
      BNB_TYPE.SPORT_ACTIVITIES,
      BNB_TYPE.GROUP,
      BNB_TYPE.TOUR_EXPERIENCE,
      BNB_TYPE.ATTRACTION_TICKET,
      BNB_TYPE.SKI,
      BNB_TYPE.RESTAURANT_VOUCHER,
      BNB_TYPE.SPORT_ACTIVITIES_PACKAGE,
      BNB_TYPE.LAND_TOUR,
      BNB_TYPE.CRUISE_PACKAGE,
    ],
  },
  { id: UPSELLING_CATEGORY_TEXT.ESIM, text: 'upselling_bnb_type_esim', bnbTypes: [BNB_TYPE.WIFI_SIM_CARDS] },
  { id: UPSELLING_CATEGORY_TEXT.THOLIDAY, text: 'upselling_bnb_type_T_holiday', bnbTypes: [BNB_TYPE.THSR_BNB] },
  {
    id: UPSELLING_CATEGORY_TEXT.ACCOMMODATION,
    text: 'upselling_bnb_type_bnb',
    bnbTypes: [...STAYS, BNB_TYPE.STAY_PACKAGES],
  },
  { id: UPSELLING_CATEGORY_TEXT.OTHERS, text: 'upselling_bnb_type_others', bnbTypes: [] },
];

export const UPSELLING_CATEGORY_TAGS_ORDER: readonly string[] = CATEGORIES.map(({ id }) => id);

/** An order's card recommends nothing, and names its rail tickets first. */
export const UPSELLING_CATEGORY_ORDER: readonly string[] = [
  UPSELLING_CATEGORY_TEXT.THSR_UPSELLING,
  ...UPSELLING_CATEGORY_TAGS_ORDER.slice(1),
];

export const getBnbTypeCategory = (code: number | string): string =>
  CATEGORIES.find(({ bnbTypes }) => bnbTypes.includes(Number(code)))?.id ?? UPSELLING_CATEGORY_TEXT.OTHERS;

export const getCategoryTypeText = (category: string): MessageKey =>
  CATEGORIES.find(({ id }) => id === category)?.text ?? 'upselling_bnb_type_others';

/** Puts categories in a given order; unknown ones go last. */
export function sortUpsellingCategories<Entry extends { id: string }>(entries: Entry[], order: readonly string[]) {
  const place = ({ id }: Entry) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...entries].sort((a, b) => place(a) - place(b));
}
