export interface Place {
  id: number;
  name: string;
  /** The English name. */
  secName?: string;
  defaultName?: string;
}

export interface Coordinate {
  lat: number;
  lng: number;
}

export interface DateRange {
  startDate: string;
  endDate: string;
}

/** A picture as the server sends it; the address carries the token "{size}". */
export interface SizedImage {
  url?: string;
  desc?: string;
}

/** One entry a picture in each list, in the same order. */
export interface ImageLists {
  sm: string[];
  md: string[];
  lg: string[];
  og: string[];
  description: string[];
}

export interface Tag {
  code: string;
  name: string;
  /** A smaller number comes first. */
  priority?: number;
  type?: number;
  icon?: string;
  info?: { description?: string; contentTitle?: string; content?: string };
}

export interface NearbySpot extends Coordinate {
  id: number;
  type: number;
  name: string;
  /** From the server kilometres; after normalising, text with two decimals or whole metres, as `unit` says. */
  distance: number | string;
  unit?: 'meter' | 'kilometer';
}

export interface Facility {
  id?: string;
  type: number;
  typeName: string;
  typeSort: number;
  sort: number;
  name: string;
  icon: string;
  owned: boolean;
  shouldPay?: boolean;
  isPaid?: boolean;
}

export interface FacilityGroup {
  facilityType: number;
  type: string;
  typeSort: number;
  typeName: string;
  bnbFacilities: Facility[];
}

/** The promotion that a product is listed under. */
export interface ProductCoupon {
  promotionType?: number;
  isHiddenMode?: boolean;
}

/** A product's own coupon. */
export interface ExclusiveCoupon {
  code: string;
  type?: number;
  rate?: number;
  cost?: number;
  maxDiscount?: number;
  currency?: string;
  /** Unix seconds. */
  endTimestamp?: number;
  displayText?: string;
}

export interface CheckInInfo {
  type?: number;
  earlyCheckIn?: boolean;
  livingWithHost?: boolean;
  checkInTime?: { startTime?: string; endTime?: string };
  checkOutTime?: string;
}

export interface HouseRule {
  policy?: string;
  deskService?: { start?: string; end?: string };
  violationFee?: { keyLost?: number; wifiLost?: number; lateCheckOut?: number };
  ageProhibited?: number;
  specialNotices?: { extraHouseManual?: unknown; [notice: string]: unknown };
}

export interface StayAddress {
  country: Place;
  city: Place;
  area?: Place;
  fullAddress?: string;
  multiLangFullAddress?: string;
  localeAddress?: string;
  showPreciseLocation?: boolean;
}

interface StayFields {
  id: number;
  name: string;
  bnbType: number;
  bnbTypeName: string;
  bnbTypeNameEn: string;
  partnerNameHash?: string;
  hostId: number;
  timezone: string;
  currency: string;
  /** A number code or the name of a receipt. */
  invoiceType?: number | string;
  instantBooking?: boolean;
  isInstantBooking?: boolean;
  isActivity?: boolean;
  isGroup?: boolean;
  isSubProduct?: boolean;
  isAllowUbn?: boolean;
  isAllowChild?: boolean;
  canApply2022GovSubsidy800Bnb?: boolean;
  canApply2022GovSubsidy1300Bnb?: boolean;
  maxScheduleMonths?: number;
  bookToday?: { hasBookToday?: boolean; lastBookTime?: string };
  address: StayAddress;
  location: Coordinate;
  youtubeVideoId?: string;
  promotionTags?: Tag[];
  campaignTags?: Pick<Tag, 'info'>[];
  checkInInfo?: CheckInInfo;
  houseRule?: HouseRule;
  description?: string;
  trafficDescription?: string;
  legalId?: string;
  bnbStarRating?: number;
  upselling?: { thsr?: { available?: boolean } };
  roomIds: number[];
  coupon?: ProductCoupon;
  ovCoupon?: ExclusiveCoupon;
  isFavorite?: boolean;
}

/** The stay record as the server sends it. */
export interface BnbReply extends StayFields {
  images: SizedImage[];
  spots: NearbySpot[];
  stations: NearbySpot[];
  propertyTags: Record<string, Tag>;
  facilities?: Record<string, Facility>;
}

/** The stay record as the app holds it. */
export interface Bnb extends StayFields {
  city: Place;
  country: Place;
  images: ImageLists;
  spots: NearbySpot[];
  stations: NearbySpot[];
  tags: Record<string, Tag>;
  isNewBnb: boolean;
  isChoiceBnb: boolean;
  infoKeySet: { bnbFacility: FacilityGroup[]; highlightFacility: Facility[] };
}

export interface RoomFacilityGroup {
  type: number;
  typeName: string;
  roomFacilities: (Pick<Facility, 'name' | 'icon' | 'owned' | 'shouldPay' | 'isPaid'> & {
    id: number | string;
    quantity?: number;
  })[];
}

export interface ExtraPeopleRules {
  maxCount?: number;
  maxCountTotal?: number;
  age?: { from: number; to: number; fee: number }[];
  rawAgeSetting?: { age: number; fee: number }[];
  thsr?: {
    standardNoPerson: number;
    minNoPerson: number;
    occupancySettings: {
      maxExtraPerson?: number;
      extraAdultAvailable?: boolean;
      extraChildAvailable?: boolean;
      maxChildNotOccupyBed?: number;
    };
  };
}

/** A room's own entry for a rate plan: its price and stock for the searched rooms and nights. */
export interface RatePlanMeta {
  id: number;
  inventoryStatus: number;
  inventory: number;
  defaultPrice: number;
  discountPrice: number;
  useDiscount?: boolean;
  usePartnerDiscount?: boolean;
  hasMemberDiscountPrice?: boolean;
  memberDiscountPrice?: number;
  defaultPricePerPerson?: number;
  discountPricePerPerson?: number;
  memberDiscountPricePerPerson?: number;
  depositPrice?: number;
  cleanFee?: number;
  isRecommend?: boolean;
  nights?: number;
  minCheckInDate?: string;
  ovCoupon?: { displayText: string };
  coupon?: { code?: string; displayText?: string };
  roomStaffings?: (number | string)[][];
}

/** A rate plan as all rooms of the answer share it. */
export interface SharedRatePlan {
  id: number;
  name: string;
  isDefault?: boolean;
  foods?: string[];
  bedTypeName?: string;
  minStayDays?: number;
  maxStayDays?: number;
  paidItemIds: number[];
  refundPolicyId: number;
  price?: number;
  defaultPrice?: number;
  roomStaffings?: (number | string)[][];
}

export interface BnbPaidItem {
  id: number;
  name: string;
  description?: string;
  descriptionList?: Record<string, string>;
  images?: { lg?: string[] };
}

export interface RoomRefundPolicy {
  id: number;
  policies: RefundPolicyRule[];
  nonrefundableDateRanges?: DateRange[];
}

/** A rate plan joined with its room's entry, its paid items and its refund policy. */
export interface RatePlan extends SharedRatePlan {
  meta: RatePlanMeta;
  paidItems: BnbPaidItem[];
  refundPolicy?: RoomRefundPolicy;
}

interface RoomFields {
  id: number;
  bnbId: number;
  name: string;
  images?: Partial<ImageLists>;
  people: number;
  maxPeopleCapacity?: number;
  extraPeople?: ExtraPeopleRules;
  type: number;
  groupType?: number;
  size?: number | string;
  facilities?: RoomFacilityGroup[];
  hasMultiBedTypes?: boolean;
  legalLicenseId?: string;
  cleanPolicy?: { status?: boolean; fee?: number };
  showPeopleUnit?: boolean;
  packageDays?: number;
  depositPrice?: number;
  quota?: { unavailable_reason?: string };
  priceOverview?: { originalRoomTotalPrice?: number };
}

/** A room as the rooms answer sends it. */
export interface RoomReply extends RoomFields {
  ratePlans: RatePlanMeta[];
}

export interface BnbRoom extends RoomFields {
  ratePlans: RatePlan[];
}

export interface RoomsReply {
  rooms: RoomReply[];
  ratePlans: SharedRatePlan[];
  paidItems: BnbPaidItem[];
  refundPolicies: RoomRefundPolicy[];
  /** A partner's reference that checkout needs with the chosen plan. */
  rtxSessionId?: string;
  lowestPrice?: number;
  lowestPricePerPerson?: number;
  lowestDepositPrice?: number;
}

export interface BnbRoomSchedule {
  /** "YYYY-MM-DD", ascending. */
  unbookableDates: string[];
}

export interface LodgingVoucher {
  startDate: string;
  exchangeTerms: string;
  rooms?: unknown[];
  rtxSessionId?: string;
}

export interface ReviewRate {
  overall: number;
  accuracy: number;
  service: number;
  cleanliness: number;
  location: number;
  value: number;
}

export interface BnbReview {
  rating: number;
  content?: string;
  translatedContent?: string;
  isTranslated?: boolean;
  publishedDate: string;
  user?: {
    name?: string;
    avatar?: string;
    locationName?: string;
    isAnonymous?: boolean;
    isDeletedMember?: boolean;
  };
  hostResponse?: { publishedDate?: string; content?: string; translatedContent?: string };
  tags?: string[];
  title?: string;
  reviewCM?: string;
  reviewStatus?: number;
  isVerified?: boolean;
}

export interface BnbComments {
  rating: number;
  rate?: ReviewRate;
  numberOfReviews: number;
  reviews: BnbReview[];
  highlightReview?: BnbReview;
  reviewStatus?: number;
  numberOfPartnerReviews?: number;
  partnerRate?: ReviewRate;
  partnerReviews?: BnbReview[];
  reviewCMs?: string[];
}

export interface BnbRegionPoi {
  id: number | string;
  name: string;
  type: string;
  city: { id: number; identifier: string };
  country: { id: number; code: string };
  area?: { id: number; identifier: string };
}

export interface BnbRegion {
  id: number;
  name: string;
  subRegions: { id: number | string; name: string; pois: BnbRegionPoi[] }[];
}

export interface CustomerFieldQuestion {
  title: string;
  type: 'quiz' | 'choice';
  desc?: string;
  options?: string[];
  isMultiple?: boolean;
}

/** What `options` holds depends on the field's id. */
export interface CheckCustomerField<Option = unknown> {
  id: number;
  type?: number | string;
  title?: string;
  desc?: string;
  options?: Option[];
  isMultiple?: boolean;
}

export interface CheckCustomerFields {
  guestFields: CheckCustomerField[];
  orderFields: CheckCustomerField[];
}

/** One stay of a result list, of the map or of the favourites. */
export interface StayListItem {
  id: number;
  name: string;
  image: string;
  typeId: number;
  typeName: string;
  address: { area?: Place; city: Place; country: Place };
  location?: Coordinate;
  tags?: Tag[];
  closestSpot?: { name: string; distance: number };
  numberOfReviews?: number;
  overallRating?: number;
  specialTag?: boolean;
  freeCancel?: boolean;
  instantBooking?: boolean;
  price: number;
  originalPrice: number;
  hasMemberDiscountPrice?: boolean;
  memberDiscountPrice?: number;
  partnerNameHash?: string;
  availableBooking?: boolean;
  isOffline?: boolean;
}

export interface AdvancedSearchItem {
  id: string | number;
  /** The server gives some as numbers. They are compared and sent as they came. */
  code: string;
  /** The label's text key; campaign tags have a ready `name` instead. */
  key?: string;
  name?: string;
  description?: string;
}

/** One group of filters that the server offers for a search. */
export interface AdvancedSearchOption {
  id: string;
  key?: string;
  items: AdvancedSearchItem[];
  minPrice?: number;
  maxPrice?: number;
  step?: number;
}

export interface StaySearchResult {
  rows: StayListItem[];
  totalBnbs: number;
  totalRooms: number;
  matchType: string;
  advancedSearchOptions: AdvancedSearchOption[];
  tags?: Tag[];
  locationInfo?: { area?: Place; city?: Place; country?: Place; spot?: Place };
  recommandSpot?: { name: string; enName?: string }[];
}

export interface StayMapResult {
  rows: StayListItem[];
  advancedSearchOptions: AdvancedSearchOption[];
}

export interface ListPromotion {
  appearance: number;
  advertisementCode: string;
  content: {
    mobileImage?: string;
    url?: string;
    title?: string;
    shortText?: string;
    markdown?: string;
  };
}

export interface RefundPolicyRule {
  /** The share of the paid amount that is refunded, 0 to 1. */
  rate: number;
  nights?: number;
  cancelAmount?: number;
  cancelCurrency?: string;
  refundPrice?: number;
  /** Unix seconds from which this rule no longer holds. */
  startTimestamp: number;
}
