/*
 * Describes an order through its life: priced as a preview, created, paid, listed and shown to the
 * member, extended with further products and cancelled. `OrderAmount` is the money record that the
 * preview and the full order share. `OrderFields` is the common base of `MemberOrderDetail` and
 * `OrderPaymentDetail`, which add the product and its address in different shapes, while
 * `MemberOrderListItem` is a separate, slimmer shape with its own field names. These are types
 * alone, so they check nothing at run time; an optional field has to be tested by whoever reads
 * it.
 */
import type { THSRGuestRoom } from '@/core/utils';
import type { CheckoutCoupon } from './coupons.types';
import type { THSRLeg, THSRTicketCodes } from './rail.types';
import type {
  CheckInInfo,
  Coordinate,
  DateRange,
  HouseRule,
  NearbySpot,
  Place,
  RefundPolicyRule,
  StayAddress,
} from './stays.types';

/** One amount in three currencies: the property's, the charged and the displayed one. */
export interface AmountTriple {
  /**
   * Add up only the same field of two triples, since the three are in different currencies.
   * `OrderAmount.exchange.currency` and `OrderPreview.currency` name the currency of each under
   * the same three keys.
   */
  price: number;
  payment: number;
  show: number;
}

export interface OrderRatePlan {
  id: number;
  name: string;
  isDefault?: boolean;
  bedTypeName?: string;
  /**
   * Counts sit under string keys here, whereas `paidItems` is a list in which a name may occur
   * twice.
   */
  foods?: Record<string, { count: number }>;
  paidItems?: { name: string; count: number; chargedBy?: number; description?: string }[];
  totalWithoutDiscount?: AmountTriple;
  discount?: { sumRatePlanDiscount?: AmountTriple };
  paidItemsTotalShow?: number;
  foodsTotalShow?: number;
}

export interface ExtraPeopleAmount {
  count: number;
  /**
   * Children are grouped by age, so their number is the sum of the counts and not the length of
   * the list: [{ age: 7, count: 2 }, { age: 4, count: 1 }] is three children in two entries.
   */
  staffing?: { seq: number; count: number; adult: { count: number }; child: { age: number; count: number }[] }[];
  unit?: AmountTriple;
  /** By "age7" for a child of seven. */
  childUnit?: Record<string, AmountTriple>;
  adultCount?: number;
  childCount?: number;
  adultTotal?: AmountTriple;
  childTotal?: AmountTriple;
  total?: AmountTriple;
}

/**
 * Both offerings are optional and the type does not tie them together, so test for the one you
 * need before reading it. `singleOffering` is one record, `ticketOffering` a list with an entry
 * for a kind of ticket.
 */
export interface CombinationOption {
  combinationOptionId?: string;
  singleOffering?: { name: string; unitCount: number; count: number; totalWithoutDiscount: AmountTriple };
  ticketOffering?: { id: number; age: number; count: number; totalWithoutDiscount: AmountTriple }[];
  moduleResult?: { name: string; optionName?: string }[];
}

/**
 * Has no `price` field, so it cannot be passed where an `AmountTriple` is expected.
 */
export interface AppliedCoupon {
  show: number;
  payment: number;
  displayText?: string;
  isLodgingVoucher?: boolean;
}

export type InstalmentAmount = AmountTriple & { date: string; final?: number };

/** The money record of an order as the back end prices it. An empty list stands for "none". */
export interface OrderAmount {
  /**
   * These are currency names, not amounts: `payment` here tells the currency of every `payment`
   * field in the triples below.
   */
  exchange: { currency: { price: string; payment: string; show: string; supportedPayments?: string[] } };
  ratePlan?: OrderRatePlan;
  room?: { total?: AmountTriple };
  extraPeople?: ExtraPeopleAmount;
  cleaningFee?: { total?: AmountTriple };
  discount?: { type: number; rebate: AmountTriple };
  /**
   * An empty list is truthy, so `if (amount.coupon)` also passes when there is no coupon. Rule out
   * the list with `Array.isArray` first; until then the compiler refuses to read `show` or
   * `payment` from the union.
   */
  coupon?: AppliedCoupon | never[];
  /**
   * Needs the same test for an empty list as `coupon`.
   */
  memberPriceDiscount?: { rebate: AmountTriple } | never[];
  events?: { type: number; totalEventDiscount: AmountTriple }[];
  /**
   * Lacks the amount in the property's currency, unlike the triples around it.
   */
  final: { payment: number; show: number; priceToShowCurrencyShow?: number };
  payable?: AmountTriple;
  tax?: AmountTriple;
  inCash?: AmountTriple & { currency: string };
  deposit?: InstalmentAmount;
  balance?: InstalmentAmount;
  paymentMethod?: string;
  paymentCardCode?: string;
  combinationOption?: CombinationOption;
}

export interface RtxNoticeShape {
  cancellationPolicyRemarks?: string;
  checkInInstructions?: string;
  /**
   * Every fee names its own currency, so the values cannot simply be summed.
   */
  hotelFees?: { name: string; currency: string; value: number }[];
  lowestPrice?: number;
  lowestPriceCurrency?: string;
}

export interface OrderPreview {
  /** Absent when the amount left to pay is too small to be charged. */
  token?: string;
  /**
   * Another shape than `amount.coupon`, and never an empty list: here a missing coupon is an
   * absent field.
   */
  coupon?: CheckoutCoupon;
  amount: OrderAmount;
  thsrFinalPrice?: number;
  thsrOriginPrice?: number;
  refundPolicyRules: RefundPolicyRule[];
  nonrefundableDateRanges?: DateRange[];
  is2022GovSubsidyDateApplicable?: boolean;
  checkInDate: string;
  checkOutDate: string;
  currency: { show: string; payment: string; price: string };
  target_price?: { originalRoomTotalPrice?: number; final_price?: { show?: number } };
  package?: { id: number; name: string };
  /** Of a stay sold together with rail tickets: one entry a room. */
  guestDistribution?: THSRGuestRoom[];
  rtx?: RtxNoticeShape;
  host?: { ubn?: string; businessName?: string };
}

export interface CreatedOrder {
  orderId: string;
  /** What is left to pay; 0 when the order is paid in full. */
  finalPayment: number;
  /**
   * Typed as present even when `finalPayment` is 0, so the amount and not the token tells whether
   * something is left to pay.
   */
  paymentToken: string;
  paymentUrl?: string;
}

export interface PaymentChannels {
  methods: string[];
  allMethods: string[];
}

/** A reply of the payment API, accepted when `status_code` is 200. */
export interface PaymentReply {
  /**
   * May come as a number or as text, so a strict comparison with 200 would turn down "200".
   * Convert it before comparing.
   */
  status_code: number | string;
  redirect_three_domain_secure?: boolean;
  redirect_url?: string;
  /**
   * Lets through whatever else the payment API sends. The price is that a misspelt field name
   * compiles and reads as `unknown` instead of being reported.
   */
  [field: string]: unknown;
}

export interface PhoneRecord {
  /** Digits, without "+". */
  countryCode: string;
  value: string;
  extension?: string;
}

export interface QuestionAnswer {
  question: string;
  /**
   * Text and lists both have a length and an index, so tell them apart with `Array.isArray`;
   * otherwise the first "answer" of "Yes" would be "Y".
   */
  answer: string | string[];
}

export interface TransferAccount {
  bankName?: string;
  bankCode?: string;
  account?: string;
}

/**
 * A null `expiredTime` differs from an absent one: null says that nothing is collected, absent
 * says nothing about it. `dropNulls` therefore leaves this null in place, though it removes null
 * fields elsewhere.
 */
export interface InfoCollection {
  isFinished?: boolean;
  /** "YYYY-MM-DD HH:mm"; null when nothing is collected. */
  expiredTime?: string | null;
  token?: string;
  guests?: (CustomerInfoRecord & { roomIndex?: number; customQuestions?: QuestionAnswer[] })[];
  representative?: { consumerIndex?: number; phoneNumber?: string; postalCode?: string; address?: string };
  isNeedRecipient?: boolean;
  recipient?: { name?: string; phoneNumber?: string; postalCode?: string; address?: string };
  isNeedCustomQuestions?: boolean;
  others?: QuestionAnswer[];
}

export interface LocationAnswer {
  time?: string;
  location?: string;
}

export interface CheckCustomerAnswers {
  /**
   * `gender` is text in `CustomerInfoRecord` and a number here. Without the `Omit` the
   * intersection would demand a value that is both, which no value can be.
   */
  guests?: (Omit<CustomerInfoRecord, 'gender'> & {
    roomIndex?: number;
    consumerIndex?: number;
    gender?: number;
    customQuestions?: QuestionAnswer[];
  })[];
  order?: {
    contactInformation?: {
      firstName?: string;
      lastName?: string;
      phoneNumber?: string;
      email?: string;
      sns?: { type?: number | string; id?: string };
    };
    tourGuideLanguage?: { languageId?: number | string };
    pickUpLocation?: LocationAnswer;
    dropOffLocation?: LocationAnswer;
    customQuestions?: QuestionAnswer[];
  };
}

export interface ESimVoucher {
  qrCode?: { imageUrl?: string; iccid?: string };
  ios?: { smdp?: string; activationCode?: string };
  android?: { activationCode?: string };
  expiryDate?: string;
}

export interface OrderThsr {
  price?: number;
  outbound?: THSRLeg;
  inbound?: THSRLeg;
  passengers?: ThsrOrderPassenger[];
  voucher?: THSRTicketCodes;
  room?: {
    adultWithBedCount?: number;
    additionalAdultCount?: number;
    childWithBedCount?: number;
    additionalChildCount?: number;
    childNotOccupyBedCount?: number;
  };
}

/**
 * Names and document numbers may be null as well as absent, so a test against `undefined` alone is
 * not enough.
 */
export interface ThsrOrderPassenger {
  firstName?: string | null;
  lastName?: string | null;
  firstNameEn?: string | null;
  lastNameEn?: string | null;
  personalId?: string | null;
  passportId?: string | null;
  countryId?: number;
  birthday?: string;
  gender?: number | string;
  ticketType?: string | null;
  [field: string]: unknown;
}

/**
 * Leaves out the address because the two full orders hold it differently: `MemberOrderDetail` adds
 * a partial `StayAddress`, `OrderPaymentDetail` a `FlatAddress`. Code that takes a plain
 * `OrderBnb` works for both but cannot read an address.
 */
export interface OrderBnb {
  id: number;
  name: string;
  bnbType: number;
  isActivity?: boolean;
  isGroup?: boolean;
  isPackageMode?: boolean;
  isTHSRHoliday?: boolean;
  isSubProduct?: boolean;
  isSelfCheckIn?: boolean;
  isNeedInfoCollection?: boolean;
  isAllowChild?: boolean;
  partnerNameHash?: string;
  locale?: string;
  timezone?: string;
  currency?: string;
  coverImage?: { lg?: string[] };
  location?: Coordinate;
  spots?: NearbySpot[];
  trafficDescription?: string;
  phone?: PhoneRecord;
  phoneSecond?: PhoneRecord;
  tel?: PhoneRecord;
  telSecond?: PhoneRecord;
  email?: string;
  extraContacts?: { type: string; value: string }[];
  checkInInfo?: CheckInInfo;
  invoiceType?: string;
  description?: string;
}

export interface OrderFields {
  orderId: string;
  orderStatus: string;
  isPaid?: boolean;
  isInstantBooking?: boolean;
  cancelable?: boolean;
  parentId?: string;
  childId?: string;
  checkInDate: string;
  checkOutDate: string;
  checkInHour?: string;
  checkOutHour?: string;
  nights: number;
  /**
   * Moments are numbers, while the check-in and check-out days above are text, so the two cannot
   * be compared without converting one.
   */
  createdAt?: number;
  acceptedAt?: number;
  lastAcceptAt?: number;
  lastPayAt?: number;
  canceledAt?: number;
  cancelReason?: { type: number; reason?: string; clientResult?: number };
  refund?: { price: number; rate: number };
  paymentType?: number;
  depositType?: number;
  vatm?: TransferAccount;
  isReviewed?: boolean;
  reviewUrl?: string;
  refundPolicyRules: RefundPolicyRule[];
  nonrefundableDateRanges?: DateRange[];
  adultCount: number;
  childCount: number;
  /**
   * The lists run side by side, one place for a room. For two rooms, adult [2, 1], child [0, 2]
   * and childAges [[], [5, 7]] put both children in the second room; dropping the empty inner list
   * would move them to the first.
   */
  staffings?: { adult: number[]; child: number[]; childAges: number[][] };
  parentOrder?: { id?: string; bnb?: { id: number; name: string; bnbType: number } };
  specialRequest?: string;
  ubn?: string;
  dynamicContents?: { title: string; content: string }[];
  /**
   * `amount` can carry a combination of the same type. Either may be absent without the other.
   */
  combinationOption?: CombinationOption;
  package?: { id: number; name: string };
  timezone?: string;
  /**
   * A single record with a `count`, so an order covers several rooms of one kind but not a mix of
   * kinds.
   */
  room: {
    id?: number;
    name: string;
    count: number;
    groupType?: number;
    images?: { lg?: string[] };
    hasMultiBedTypes?: boolean;
  };
  amount: OrderAmount;
  thsr?: OrderThsr;
  consumers?: CustomerInfoRecord[];
  infoCollection?: InfoCollection;
  checkCustomer?: CheckCustomerAnswers;
  esims?: ESimVoucher[];
  rtx?: RtxNoticeShape;
  houseRule?: HouseRule;
}

/** One order of the member, in full. */
export interface MemberOrderDetail extends OrderFields {
  bnb: OrderBnb & { address: Partial<StayAddress> };
  member?: { id?: number; email?: string };
}

/** The order that is being paid or was just paid. Its product's address is flat. */
export interface OrderPaymentDetail extends OrderFields {
  bnb: OrderBnb & {
    address: FlatAddress;
    images?: { url: string; desc?: string }[];
    bnbTypeName?: string;
    bnbTypeNameEn?: string;
    isInstantBooking?: boolean;
  };
  childNotOccupyBed?: number;
  /** Unix seconds; absent once the order is paid. */
  paymentExpireAt?: number;
  /**
   * Types that cannot be chosen are listed too, so check `disabled` and not just whether the type
   * is there.
   */
  depositTypes?: { type: number; disabled: boolean; status: number }[];
  tour?: { depositPrice?: number; balancePrice?: number; balanceDate?: string };
  member?: { id?: number; email?: string; countryName?: string; registeredDate?: string };
}

/**
 * Keeps name, English name and id of a place in separate fields, such as `city`, `cityEnName` and
 * `cityId`. Any of them may be missing, so an id does not guarantee a name.
 */
export interface FlatAddress {
  country?: string;
  city?: string;
  area?: string;
  countryEnName?: string;
  cityEnName?: string;
  areaEnName?: string;
  countryId?: number;
  cityId?: number;
  areaId?: number;
  multiLangFullAddress?: string;
  localeAddress?: string;
}

/** One order of the member's list. */
export interface MemberOrderListItem {
  /**
   * Order fields are nested here and partly named differently from `OrderFields`: `id` for
   * `orderId`, `stayNights` for `nights`, `roomCounts` for `room.count`, `checkInTime` for
   * `checkInHour`. Code written for a full order does not work on a list entry.
   */
  order: {
    id: string;
    orderStatus: string;
    hostConfirmDeadline?: number;
    payDeadline?: number;
    vatm?: TransferAccount;
    /**
     * Not an `InstalmentAmount`: `price` is missing and `show` may be absent.
     */
    balance?: { final?: number; payment: number; show?: number; date: string };
    /**
     * Can be a number here but is text in `OrderAmount`, so convert before comparing the two.
     */
    paymentCardCode?: string | number;
    checkInDate: string;
    checkOutDate: string;
    checkInTime?: string;
    checkOutTime?: string;
    stayNights: number;
    roomCounts: number;
    groupType?: number;
    ratePlan?: string;
    isDefaultRatePlan?: boolean;
    isReviewed?: boolean;
    reviewUrl?: string;
    /**
     * Tells just whether and until when details are collected; the guests and answers themselves
     * are part of the full order.
     */
    infoCollection?: Pick<InfoCollection, 'isFinished' | 'expiredTime'>;
    isThsrVoucherProvided?: boolean;
    thsr?: { outbound?: THSRLeg; inbound?: THSRLeg };
    parentOrder?: { bnb?: { name?: string } };
    upselling?: UpsellingOfferMap;
    combinationOption?: CombinationOption;
  };
  bnb: {
    id: number;
    name: string;
    city?: Place;
    partnerNameHash?: string;
    photoUrl?: string;
    bnbType: number;
    isSelfCheckIn?: boolean;
    isActivity?: boolean;
    isGroup?: boolean;
    isNeedInfoCollection?: boolean;
    isTHSRHoliday?: boolean;
    isSubProduct?: boolean;
    isPackageMode?: boolean;
  };
  room?: { name: string };
  package?: { id: number; name: string };
}

/**
 * Names two currencies, `currency` and `cancelCurrency`. Make sure that they match before setting
 * `cancelAmount` against the other prices.
 */
export interface CancelPreview {
  previewId: string;
  orderStatus: string;
  startTimestamp: number;
  bnbTimezone: string;
  paidPrice: number;
  refundCharge: number;
  finalPrice: number;
  currency: string;
  refundRate: number;
  paymentMethod: string;
  cancelRate: number;
  cancelNights: number;
  cancelAmount: number;
  cancelCurrency: string;
  nonrefundableDateRanges?: DateRange[];
  partnerNameHash?: string;
}

export interface UpsellingOffer {
  id: number;
  name: string;
  image: string;
  amount?: number;
  bnbTypeName?: string;
  isSubProduct?: boolean;
  isGroup?: boolean;
  /** Rail tickets only: how many may be added, were added and can still be added in each direction. */
  outbound?: { limit: number; used: number; remaining: number };
  inbound?: { limit: number; used: number; remaining: number };
}

/** What can be added to an order, by product type. */
export type UpsellingOfferMap = Record<string, UpsellingOffer[]>;

/** A traveller whose data the member keeps. Dates are "YYYY/MM/DD"; what was never filled in is empty. */
export interface CustomerInfoRecord {
  id?: number;
  lastName?: string;
  firstName?: string;
  lastNameCh?: string;
  firstNameCh?: string;
  gender?: string;
  /**
   * Written with slashes, unlike the hyphens of `checkInDate`-style days and `expiredTime`, so
   * comparing them as text gives a wrong order: "2030/01/01" sorts after "2030-12-31".
   */
  birthDate?: string;
  countryCode?: string;
  nationalIdNumber?: string;
  passportNumber?: string;
  passportValidity?: string;
  passportIssueDate?: string;
  passportPlaceOfBirth?: string;
}
