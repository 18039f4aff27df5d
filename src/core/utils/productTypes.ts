import { ROUTE_NAME_MAP } from '@/navigation/routeNames';

/** What the app sells; the numbers are the server's. */
export const BNB_TYPE = {
  BNB: 1,
  HOTEL: 2,
  ECONOMY_HOTEL: 3,
  VILLA: 4,
  HOSTEL: 5,
  SERVICE_APARTMENT: 6,
  MOTEL: 7,
  CAMPGROUND: 8,
  CRUISE: 9,
  SPORT_ACTIVITIES: 10,
  GROUP: 11,
  WIFI_SIM_CARDS: 12,
  TOUR_EXPERIENCE: 13,
  TRANSPORTATION: 14,
  ATTRACTION_TICKET: 15,
  SKI: 16,
  THSR_BNB: 17,
  RESTAURANT_VOUCHER: 18,
  THSR_UPSELLING: 19,
  THSR_SELL: 20,
  SPORT_ACTIVITIES_PACKAGE: 21,
  LAND_TOUR: 22,
  STAY_PACKAGES: 23,
  CRUISE_PACKAGE: 24,
} as const;

/** The names that analytics reports. */
export const BNB_TYPE_TO_TYPE_NAME_EN: Record<number, string> = {
  [BNB_TYPE.BNB]: 'Bnb',
  [BNB_TYPE.HOTEL]: 'Hotel',
  [BNB_TYPE.ECONOMY_HOTEL]: 'Economy Hotel',
  [BNB_TYPE.VILLA]: 'Villa',
  [BNB_TYPE.HOSTEL]: 'Hostel',
  [BNB_TYPE.SERVICE_APARTMENT]: 'Serviced apartment',
  [BNB_TYPE.MOTEL]: 'Motel',
  [BNB_TYPE.CAMPGROUND]: 'Camping',
  [BNB_TYPE.CRUISE]: 'Cruise',
  [BNB_TYPE.SPORT_ACTIVITIES]: 'Sport Activities',
  [BNB_TYPE.GROUP]: 'Group tour',
  [BNB_TYPE.WIFI_SIM_CARDS]: 'Wi-Fi & SIM Cards',
  [BNB_TYPE.TOUR_EXPERIENCE]: 'Tours & Experiences',
  [BNB_TYPE.TRANSPORTATION]: 'Transportation',
  [BNB_TYPE.ATTRACTION_TICKET]: 'Attraction Tickets',
  [BNB_TYPE.SKI]: 'ski',
  [BNB_TYPE.THSR_BNB]: 'V Avivizo',
  [BNB_TYPE.RESTAURANT_VOUCHER]: 'Restaurant voucher',
  [BNB_TYPE.THSR_UPSELLING]: 'THSR Upselling',
  [BNB_TYPE.THSR_SELL]: 'THSR Sell',
  [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE]: 'Sport Activities',
  [BNB_TYPE.LAND_TOUR]: 'Land tour',
  [BNB_TYPE.STAY_PACKAGES]: 'Stay Package',
  [BNB_TYPE.CRUISE_PACKAGE]: 'Cruise',
};

export interface BnbTypeFlags {
  /** Opens an activity-style page and checkout instead of the stay flow. */
  isActivity: boolean;
  isCruise: boolean;
  /** Sold as packages with bookable dates. */
  isPackageMode: boolean;
  isGroup: boolean;
  /** A stay sold together with rail tickets. */
  isTHSRBnb: boolean;
  /** Rail tickets added to an order. */
  isTHSRUpselling: boolean;
  isESim: boolean;
  /** Checkout asks for each traveller in the product's own fields. */
  isCheckCustomer: boolean;
  /** Quantities are portions, not people. */
  shouldUsePortionUnit: boolean;
}

type BnbType = number | null | undefined;

const isOneOf = (codes: ReadonlySet<number>, type: BnbType) => codes.has(type as number);

const PACKAGE_TYPES = new Set<number>([
  BNB_TYPE.SPORT_ACTIVITIES_PACKAGE,
  BNB_TYPE.LAND_TOUR,
  BNB_TYPE.STAY_PACKAGES,
  BNB_TYPE.CRUISE_PACKAGE,
]);

export const PORTION_UNIT_BNB_TYPES: ReadonlySet<number> = new Set<number>([
  BNB_TYPE.WIFI_SIM_CARDS,
  BNB_TYPE.TOUR_EXPERIENCE,
  BNB_TYPE.TRANSPORTATION,
  BNB_TYPE.ATTRACTION_TICKET,
  BNB_TYPE.SKI,
  BNB_TYPE.RESTAURANT_VOUCHER,
]);

const ACTIVITY_TYPES = new Set<number>([
  ...PACKAGE_TYPES,
  ...PORTION_UNIT_BNB_TYPES,
  BNB_TYPE.CRUISE,
  BNB_TYPE.SPORT_ACTIVITIES,
  BNB_TYPE.GROUP,
  BNB_TYPE.THSR_UPSELLING,
  BNB_TYPE.THSR_SELL,
]);

const CHECK_CUSTOMER_TYPES = new Set<number>([...PORTION_UNIT_BNB_TYPES, BNB_TYPE.LAND_TOUR, BNB_TYPE.STAY_PACKAGES]);

/** `forceActivity`: the record itself says that it is an activity, whatever its code. */
export function getBnbTypeFlags(type: BnbType, forceActivity: boolean | null = false): BnbTypeFlags {
  return {
    isActivity: isOneOf(ACTIVITY_TYPES, type) || forceActivity === true,
    isCruise: type === BNB_TYPE.CRUISE || type === BNB_TYPE.CRUISE_PACKAGE,
    isPackageMode: isOneOf(PACKAGE_TYPES, type),
    isGroup: type === BNB_TYPE.GROUP,
    isTHSRBnb: type === BNB_TYPE.THSR_BNB,
    isTHSRUpselling: type === BNB_TYPE.THSR_UPSELLING,
    isESim: type === BNB_TYPE.WIFI_SIM_CARDS,
    isCheckCustomer: isOneOf(CHECK_CUSTOMER_TYPES, type),
    shouldUsePortionUnit: isOneOf(PORTION_UNIT_BNB_TYPES, type),
  };
}

/** The route that shows an activity-style product. */
export function getActivityScreenText(type: BnbType) {
  const { isGroup, isCruise, isPackageMode } = getBnbTypeFlags(type);
  if (isGroup) return ROUTE_NAME_MAP.GROUP_VIEW;
  if (isCruise) return ROUTE_NAME_MAP.CRUISE_VIEW;
  return isPackageMode ? ROUTE_NAME_MAP.ACTIVITY_PACKAGE_VIEW : ROUTE_NAME_MAP.ACTIVITY;
}

/** Whether an order's add-on offers, a record by product type, are rail tickets alone. */
export function checkIsUpsellingOnlyTHSR(upselling: unknown): boolean {
  if (typeof upselling !== 'object' || upselling === null || Array.isArray(upselling)) return false;
  return Object.keys(upselling).every((type) => type === String(BNB_TYPE.THSR_UPSELLING));
}
