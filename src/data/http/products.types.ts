/*
 * Describes what can be booked besides stays: activities, packages built from modules, group tours
 * and cruises, with their search results and region lists. `ActivityFields` is the common part of
 * a product; `ActivityReply` and `ActivityRecord` differ in their images alone. For a package, the
 * modules reply leads to a combination, whose id goes into the price request and comes back as a
 * quote.
 */
import type {
  ExclusiveCoupon,
  ImageLists,
  Place,
  ProductCoupon,
  RatePlanMeta,
  RoomsReply,
  SizedImage,
  Tag,
} from './stays.types';

/**
 * Not exported, so other code has to choose between the reply and the record. That keeps images in
 * the server's form from being used as if they were already converted.
 */
interface ActivityFields {
  id: number;
  name: string;
  type: { id: number; name: string; nameEn: string; isPackageMode?: boolean };
  hostId: number;
  packageIds?: number[];
  isGroup?: boolean;
  isSubProduct?: boolean;
  instantBooking?: boolean;
  activityDays?: number;
  youtubeVideoId?: string;
  promotionTags?: Tag[];
  tags?: Tag[];
  /**
   * The record itself is promised but none of its parts, so `address.city` can be undefined.
   * `city` and `area` may also stand directly on the product, further down.
   */
  address: { country?: Place; city?: Place; area?: Place; spot?: Place; subway?: Place };
  regions?: { name: string; pois?: { name: string }[] }[];
  journey?: { overview?: { description?: string; photoUrl?: string }; daily?: JourneyDay[] };
  highlightContents?: { content: string; photos?: { photoFileName: string; description?: string; url: string }[] }[];
  dynamicContents?: { title: string; content: string; isShowInNavBar?: boolean }[];
  summaryTags?: { id: number; name: string }[];
  summaryContents?: string[];
  departure?: string;
  campaignTags?: Pick<Tag, 'info'>[];
  upselling?: { thsr?: { available?: boolean } };
  timezone?: string;
  partnerNameHash?: string;
  supplierDisplayName?: string;
  coupon?: ProductCoupon;
  ovCoupon?: ExclusiveCoupon;
  isSeaware?: boolean;
  isAllowUbn?: boolean;
  extraData?: { subProductLine?: string };
  /** What the buyer agrees to, as HTML. */
  contract?: string;
  rate?: number;
  area?: Place;
  city?: Place;
}

export interface JourneyDay {
  photoUrl?: string;
  summary?: string;
  breakfast?: string;
  lunch?: string;
  dinner?: string;
  accommodation?: string;
  description?: string;
}

/** An activity, group tour or cruise as the server sends it. */
export interface ActivityReply extends ActivityFields {
  images: SizedImage[];
}

/** An activity, group tour or cruise as the app holds it. */
export interface ActivityRecord extends ActivityFields {
  images: ImageLists;
}

export interface BookableDates {
  bookableDates: { packageId: number; dates: string[] }[];
}

export interface ActivitySchedule {
  /**
   * Days that cannot be booked may be listed too, so check `isBookable` and not just whether the
   * date occurs.
   */
  dates: {
    date: string;
    isBookable: boolean;
    lowestPrice?: number;
    lowestPricePerPerson?: number;
  }[];
}

/** A package that is put together from modules. */
export interface PackageSummary {
  id: number;
  name: string;
  /** On the day that was asked for. */
  lowestPrice?: number;
  isSoldOut: boolean;
  /** "ticket" or "single" */
  pricingMethod: string;
}

export interface ModuleOption {
  /**
   * Compare ids in the type in which they came: 7 and "7" are different under ===, and
   * `moduleOptionIds` uses the same mixed type.
   */
  id: number | string;
  name: string;
  inventoryStatus: number;
}

export interface PackageModule {
  id: number;
  name: string;
  /** The guest may go without it. */
  isShowEmpty?: boolean;
  options: ModuleOption[];
}

/**
 * Two units with a `unitCount` of 4 are for eight people, so keep units and people apart when
 * counting.
 */
export interface SingleOffering {
  name: string;
  price: number;
  inventory: number;
  /** People in one unit. */
  unitCount: number;
}

export interface TicketOffering {
  /** The kind of ticket. */
  id: number;
  price: number;
  inventory: number;
  /** The highest age of its kind. */
  age?: number;
}

/**
 * Matched by position. With three modules, [11, null, 32] takes option 11 of the first and 32 of
 * the third; filtering out the null would assign 32 to the second module.
 */
export interface AvailableCombination {
  /** One for each module in their order; null where the combination goes without it. */
  moduleOptionIds: (ModuleOption['id'] | null)[];
  combinationOptionId: string;
  singleOffering?: SingleOffering;
  ticketOffering?: TicketOffering[];
}

export interface PackageModulesResponse {
  modules: PackageModule[];
  availableCombinations: AvailableCombination[];
}

/**
 * `combinationOptionId` comes from the chosen `AvailableCombination`. `ticketCount` goes with its
 * ticket offering, by the same `id`, and `singleCount` with a single offering; the type does not
 * enforce that one of them is given.
 */
export interface PackagePriceRequest {
  /** "YYYY-MM-DD" */
  activityStartDate: string;
  combinationOptionId: string;
  locale: string;
  currency: string;
  ticketCount?: { id: number; count: number }[];
  singleCount?: number;
}

/**
 * Every field may be absent, so a successful reply does not yet mean that there is a price.
 */
export interface PackagePriceQuote {
  defaultPrice?: number;
  depositPrice?: number;
  isSupportDeposit?: boolean;
}

export interface GroupRegion {
  id: number;
  name: string;
  /**
   * `parentRegionId` keeps the link to a region when sub-regions are taken out of this nesting
   * into one flat list.
   */
  subRegions: { id: number; name: string; parentRegionId: number; pois: { id: number; name: string }[] }[];
}

/** One flight of a departure. Days and hours are those of the place. */
export interface FlightLeg {
  /**
   * Departure and arrival are in the local time of different places, so subtracting one from the
   * other does not give the flight time.
   */
  airline: string;
  flightNumber: string;
  departure: string;
  departureDate: string;
  departureHour: string;
  arrival: string;
  arrivalDate: string;
  arrivalHour: string;
  /** Out, between or home; 0 when not told. */
  status: number;
}

export interface GroupTour {
  id: number;
  date: string;
  totalSeat: number;
  guaranteeStatus: number;
  depositPrice?: number;
  flightInfo?: FlightLeg[];
  /**
   * Required: `fetchGroupTours` leaves out tours that come without it.
   */
  ratePlan: RatePlanMeta;
}

export interface GroupToursReply {
  tours: GroupTour[];
  lowestPrice?: number;
  lowestDepositPrice?: number;
}

export interface GroupListItem {
  id: number;
  name: string;
  image: string;
  activityDays: number;
  isSelected?: boolean;
  guaranteeStatus?: number[];
  tags?: { id: number; name: string; type: number; info?: { description?: string } }[];
  availableDates?: { date: string; guaranteeStatus: number }[];
  price: number;
  originalPrice: number;
  /**
   * The flag and `memberDiscountPrice` are not tied by the type, so test the price itself before
   * showing it.
   */
  hasMemberDiscountPrice?: boolean;
  memberDiscountPrice?: number;
  memberDiscount?: { price: number; discountRate: number };
  specialTag?: boolean;
}

export interface GroupSearchResult {
  total: number;
  groups: GroupListItem[];
}

export interface CruiseListItem {
  id: number;
  name: string;
  /** Addresses with the token "{size}". */
  images?: string[];
  availableDates: string[];
  activityDays: number;
  port?: { id: string; name: string };
  tags?: { id: number; name: string; type: number; info?: { description?: string } }[];
  journey?: { overview?: { photoUrl?: string; description?: string }; daily?: { description?: string }[] };
  price: number;
  originalPrice: number;
  hasMemberDiscountPrice: boolean;
  memberDiscountPrice?: number;
}

export interface CruiseSearchResult {
  cruises: CruiseListItem[];
  total: number;
  filters: {
    companies: { id: number; name: string; count: number; cruises: { id: number; name: string; count: number }[] }[];
  };
}

export interface CruiseRegionData {
  /**
   * Port ids are text while route ids are numbers; the query of `fetchRegions` accepts both.
   */
  portRegions: { name: string; countries: { name: string; ports: { id: string; name: string }[] }[] }[];
  routeRegions: { name: string; routes: { id: number; name: string }[] }[];
}

export type CruiseRoomsReply = RoomsReply;

/**
 * To match a `PhoneRecord`, take the "+" off `phoneCountryCode` first: "+886" here is "886" there.
 */
export interface CountryRecord {
  id: number;
  isoCode: string;
  name: string;
  /** The calling code with "+". */
  phoneCountryCode: string;
}
