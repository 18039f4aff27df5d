import type { Id, Locale, Names } from './basics.ts';
import type { Sale, Wanted } from './engine/sale.ts';

/** Any record may carry a `reply`: it is laid over what the services answer for it, null takes a field away. */
export interface Odd {
  reply?: Record<string, unknown>;
}

export interface Place extends Odd {
  id: string;
  type: 'city' | 'area' | 'spot' | 'subway';
  cityId: number;
  areaId?: number;
  countryId: number;
  identifier: string;
  cityIdentifier: string;
  aliases: string[];
  names: Names;
  cityNames: Names;
  lat: number;
  lng: number;
  /** Where and how the region browser lists it; a place without a region is found by its name alone. */
  regionId?: number;
  subRegion?: string;
  subRegionNames?: Names;
  listNames?: Names;
  near?: string[];
}

export interface Stay extends Odd {
  id: number;
  type: number;
  names: Names;
  partner: string;
  host: { id: number; ubn: string; businessName: string };
  cityId: number;
  areaId?: number;
  countryId: number;
  lat: number;
  lng: number;
  addresses: Names;
  timezone: string;
  currency: string;
  images: { url: string; desc: Names }[];
  tags: string[];
  campaignTags: string[];
  filters: Record<string, string[]>;
  /** By facility id: whether the stay has it, and at what cost where that is said. */
  facilities: Record<number, 'yes' | 'free' | 'paid' | 'no'>;
  spots: { placeId: string; km: number }[];
  score: number;
  instantBooking: boolean;
  isOffline: boolean;
  maxScheduleMonths: number;
  bookToday: { hasBookToday: boolean; lastBookTime: string };
  checkInInfo: Record<string, unknown>;
  houseRule: { ageProhibited: number } & Record<string, unknown>;
  contacts: Record<string, unknown>[];
  invoiceType: number;
  /** Paid at the property, in its own money. */
  localFee?: { amount: number; currency: string };
  ownCoupon?: string;
  hostDiscount?: { type: number; rate: number };
  cardProcessor: 'tappay' | 'braintree';
  customerFields?: { guestFields: unknown[]; orderFields: unknown[] };
  /** The questions as the checkout last read them. */
  shownFields?: Stay['customerFields'];
  subsidy: 0 | 800 | 1300;
  thsr?: { stations: number[] };
  descriptions: Names;
  starRating: number;
  legalId: string;
  showsPosition: boolean;
  youtubeVideoId?: string;
}

export interface Room extends Odd {
  id: number;
  stayId: number;
  names: Names;
  type: number;
  people: number;
  maxPeople: number;
  extra: { maxCount: number; bands: { from: number; to: number; fee: number }[] };
  base: number;
  weekend: number;
  cleanFee: number;
  units: number;
  facilities: number[];
  images: string[];
}

export interface Plan extends Odd {
  id: number;
  roomId: number;
  names: Names;
  foods: string[];
  factor: number;
  discount: number;
  memberRate: number;
  minStay: number;
  maxStay: number;
  advanceDays: number;
  paidItemIds: number[];
  refundPolicyId: number;
  isRecommend: boolean;
}

/** A rule ends `days` before the check-in day at `time`; below 0 is after it. `rate` is the part paid back. */
export interface RefundRule {
  rate: number;
  days: number;
  time: string;
  nights?: number;
  amount?: number;
}

export interface RefundPolicy extends Odd {
  id: number;
  rules: RefundRule[];
  noRefundDates: string[];
}

export interface PaidItem extends Odd {
  id: number;
  names: Names;
  descriptionList: Record<string, string>;
  images: string[];
}

/** An exception on one day; its id is "{unit}/{date}", the unit being a room, package or combination. */
export interface CalendarDay {
  id: string;
  units?: number;
  price?: number;
}

export interface Hold {
  id: string;
  orderId: string;
  unit: Id;
  dates: string[];
  count: number;
}

export interface Settings {
  /** Units of a currency for one TWD. */
  rates: Record<string, number>;
  taxes: Record<string, number>;
  minimumPayment: number;
  travellerLimit: number;
  paymentMinutes: number;
  answerHours: number;
  walletReturn: 'sdk' | 'link';
  offers: Record<string, number[]>;
}

export interface Product extends Odd {
  id: number;
  type: number;
  name: string;
  packageIds: number[];
  /** Absent where it is as for most: one day, confirmed at once, in Taiwan, without a partner or questions. */
  days?: number;
  instantBooking?: boolean;
  cityId?: number;
  countryId?: number;
  partner?: string;
  host?: Stay['host'];
  images?: { url: string; desc: string }[];
  isSubProduct?: boolean;
  ownCoupon?: string;
  cardProcessor?: Stay['cardProcessor'];
  customerFields?: Stay['customerFields'];
  shownFields?: Stay['customerFields'];
  /** For one person, in TWD, where the rest may be paid later. */
  deposit?: number;
  /** Where a group tour goes, and from which airport. */
  regionId?: number;
  poiIds?: number[];
  departure?: string;
  /** Where a cruise begins, on which route, whose ship it is. */
  port?: string;
  routeId?: number;
  companyId?: number;
  shipId?: number;
  /** One cabin an order, and no more. */
  isSeaware?: boolean;
  isSelected?: boolean;
  tags?: ProductTag[];
  summary?: string[];
  youtubeVideoId?: string;
  highlights?: { content: string; photos: string[] }[];
  journey?: Journey;
  contents?: { title: string; content: string; isShowInNavBar: boolean }[];
}

export interface ProductTag {
  id: number;
  name: string;
  /** 1 describes the product, 2 is a campaign. */
  type: 1 | 2;
  description: string;
}

export interface Journey {
  overview: { description: string; photoUrl: string };
  daily: {
    photoUrl: string;
    summary: string;
    breakfast: string;
    lunch: string;
    dinner: string;
    accommodation: string;
    description: string;
  }[];
}

/** What of a product can be booked, in TWD. Rooms and packages share one series of ids. */
export interface Package extends Odd {
  id: number;
  productId: number;
  name: string;
  /** How many one unit is for, but 1 where the app counts portions; `price` is for all of them. */
  people: number;
  price: number;
  /** On Fridays and Saturdays. */
  weekendPrice?: number;
  extra: Room['extra'];
  discount: number;
  memberRate: number;
  units: number;
  /** Of a group tour: the seats with those that were taken before. */
  groupSize?: number;
  departures: Departures;
  refundPolicyId: number;
  advanceDays: number;
  paidItemIds: number[];
  /** Dearer or cheaper ways to book the same. */
  plans?: (Pick<PackagePlan, 'id' | 'name'> & Partial<PackagePlan>)[];

  /** Packages put together from modules: sold by tickets or as whole units, each combination with its own stock. */
  pricingMethod?: 'ticket' | 'single';
  modules?: { id: number; name: string; isShowEmpty: boolean; options: { id: number; name: string }[] }[];
  combinations?: PackageCombination[];
}

export interface PackagePlan {
  id: number;
  name: string;
  factor: number;
  refundPolicyId: number;
  paidItemIds: number[];
}

/** The days on which it runs: every week, every month, or only on single days. */
export interface Departures {
  weekdays?: number[];
  monthDays?: number[];
  dates?: string[];
  /** So many days from today, whatever day that is. */
  soon?: number[];
  /** How long before it is on sale. */
  daysAhead: number;
  /** Whether a group tour is sure to run, as the app knows it. */
  guarantee?: number;
  flights?: Flight[];
}

export interface Flight {
  airline: string;
  flightNumber: string;
  /** 1 goes out, 2 goes on, 3 comes home. */
  status: number;
  /** The day of the tour, from 0. */
  day: number;
  from: string;
  leavesAt: string;
  to: string;
  arrivesAt: string;
}

export interface PackageCombination {
  id: string;
  /** One for each module; null leaves the module out. */
  optionIds: (number | null)[];
  units: number;
  single?: { name: string; unitCount: number; price: number };
  /** By kind, 4 being adults; `units` limits one kind further. */
  tickets?: { id: number; age: number; price: number; units?: number }[];
}

export interface Region extends Odd {
  id: Id;
  kind: 'group' | 'port' | 'route' | 'company' | 'ship';
  [field: string]: unknown;
}

export interface Member extends Odd {
  id: number;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phoneCountryId: number;
  phoneNumber: string;
  countryId: number;
  avatar: string;
  loginMethod: 'orvane' | 'fb' | 'apple';
  affiliateId: string;
  contactEmail: string;
  subscription: { email: boolean; sms: boolean };
  isBlacklisted: boolean;
  registeredAt: number;
  /** Lets the member delete the account for ten minutes. */
  deletion?: { token: string; at: number };
}

export interface Token {
  id: string;
  memberId: number;
  revoked: boolean;
  loginAt: number;
  loginType: 'email' | 'facebook' | 'apple';
}

export interface Traveller {
  id: number;
  memberId: number;
  [field: string]: unknown;
}

export interface Favorite {
  id: string;
  memberId: number;
  stayId: number;
  at: number;
}

export interface Notification extends Odd {
  id: number;
  memberId: number;
  isRead: boolean;
  titles: Names;
  bodies: Names;
  timestamp: number;
  orderId?: string;
  link?: string;
}

export type Aspect = 'accuracy' | 'service' | 'cleanliness' | 'location' | 'value';

export interface Review extends Odd {
  id: number;
  stayId: number;
  orderId?: string;
  site?: string;
  rating: number;
  /** Single aspects that the guest rated otherwise than the whole. */
  aspects?: Partial<Record<Aspect, number>>;
  /** The language in which it was written; the other texts are translations. */
  language: Locale;
  texts: Names;
  title?: Names;
  tags: string[];
  hostResponse?: { texts: Names; at: number };
  isVerified: boolean;
  guest: { name: string; from: Id; isAnonymous?: boolean; isDeletedMember?: boolean };
  at: number;
}

export interface Coupon extends Odd {
  id: string;
  promotionType: number;
  /** 1 takes off `cost`, 2 takes off `rate` per cent. */
  type: 1 | 2;
  cost: number;
  rate: number;
  maxDiscount?: number;
  minAmount?: number;
  cityIds?: number[];
  stayIds?: number[];
  ownerId?: number;
  firstOnly?: boolean;
  quota: number;
  perMember: number;
  startDate: number;
  expireDate: number;
  displayText?: string;
  usedBy: { memberId: number; orderId: string }[];
}

export interface Voucher extends Odd {
  id: string;
  stayId: number;
  roomIds: number[];
  startDate: string;
  nights: number;
  exchangeTerms: string;
  code: string;
  usedBy?: string;
}

/** What a price was made of, from the preview to the end of the order. All amounts are TWD. */
export interface Bill {
  sale: Sale;
  /** In which the guest counts. */
  currency: string;
  /** A public subsidy; the type is the app's number for it. */
  subsidy?: { type: number; amount: number };
  coupon?: { code: string; value: number; displayText?: string; isLodgingVoucher: boolean };
}

export interface Quote {
  id: string;
  at: number;
  bill: Bill;
  memberId?: number;
  /** The rail tickets of a bundle or an add-on. */
  rail?: RailTrip;
  /** The order to which rail tickets are added. */
  parentOrderId?: string;
  /** The order that came of it: a quote makes one. */
  usedBy?: string;
}

export interface RailLeg {
  departureStation: number;
  destinationStation: number;
  departureDate: string;
  departureTime: string;
  arrivalTime: string;
  trainClass: string;
  trainNo: string;
  tickets: { adult: number; child: number; senior: number; disabled: number };
}

export interface RailTrip {
  outbound: RailLeg | null;
  inbound: RailLeg | null;
  /** Who sleeps where in a bundle. */
  rooms?: RailRoom[];
  passengers?: Record<string, unknown>[];
  voucher?: { code: string; outbound: string; inbound: string };
}

export interface RailRoom {
  adultWithBed: number;
  additionalAdult: number;
  childWithBed: number;
  additionalChild: number;
  childNotOccupyBed: number;
}

/** A guest's wish for rail tickets, checked against a stay or an order. */
export interface RailCheck {
  id: string;
  at: number;
  orderId?: string;
  wanted?: Wanted;
  rooms?: RailRoom[];
}

export interface Order extends Odd {
  id: string;
  memberId: number;
  /** Rail tickets alone are "rail"; a stay sold with them is a "stay" with a `rail` trip. */
  kind: 'stay' | 'product' | 'rail';
  /** The stay or product. */
  itemId: number;
  /** As last decided; a trip that is over reads as "past" (see engine/orderStatus.ts). */
  status: 'incomplete' | 'confirming' | 'unpaid' | 'deposit' | 'success' | 'canceled';
  checkInDate: string;
  checkOutDate: string;
  createdAt: number;
  paymentToken: string;
  bill: Bill;
  refundPolicy: Pick<RefundPolicy, 'rules' | 'noRefundDates'>;
  /** What the guest filled in. */
  form: OrderForm;

  /** In cash, so far. */
  paid: number;
  paymentMethod: string;
  paymentCardCode: string;
  /** Paid in two parts: the deposit first. */
  isInstalment?: boolean;
  /** Until when it can be paid, answered or transferred. */
  expireAt: number;
  lastAcceptAt?: number;
  lastPayAt?: number;
  acceptedAt?: number;
  /** Not paid in time, or given up: its stock is free again. */
  isClosed?: boolean;
  vatm?: { bankName: string; bankCode: string; account: string };

  canceledAt?: number;
  cancelReason?: { type: number; reason?: string; clientResult?: number };
  refund?: { price: number; rate: number };

  /** The order to which this one was added. */
  parentOrderId?: string;
  /** The order that this one replaces, and the one that replaced it. */
  parentId?: string;
  childId?: string;

  rail?: RailTrip;
  esims?: Record<string, unknown>[];
  infoCollection?: { isFinished: boolean; expiredTime: string; token: string } & Record<string, unknown>;
  isReviewed: boolean;
  /** Set when the guest was asked for a review. */
  hasEnded?: boolean;
}

export interface OrderForm {
  specialRequest: string;
  ubn: string;
  checkInTime?: string;
  consumers?: Record<string, unknown>[];
  checkCustomer?: Record<string, unknown>;
}

export interface Transaction {
  id: string;
  orderId: string;
  channel: string;
  amount: number;
  covers: 'full' | 'deposit' | 'balance';
  state: 'pending' | 'approved' | 'refused' | 'cancelled';
  /** Each way to pay works once. */
  prime: string;
  /** Why it was refused. */
  code?: string;
}

export interface Cancellation {
  id: string;
  orderId: string;
  used: boolean;
  charge: RefundCharge;
}

/** What cancelling costs and gives back, in whole TWD. */
export interface RefundCharge {
  cancelRate: number;
  cancelNights: number;
  cancelAmount: number;
  paidPrice: number;
  refundCharge: number;
  finalPrice: number;
  refundRate: number;
  /** In seconds: until when this holds. */
  startTimestamp: number;
}

/** A record that is sent as it stands. */
export interface Sent extends Odd {
  id: Id;
  [field: string]: unknown;
}

export interface Visitor {
  id: string;
  windowHash: string;
  coupon?: { code: string; createTimestamp: number; expireTimestamp: number };
}

export interface Mail {
  id: string;
  to: string;
  kind: 'resetPassword' | 'infoCollection';
  link: string;
  at: number;
}

/** Everything the back end knows. A collection is a map by the text of the id, in the order of its making. */
export interface Db {
  /** The clock runs with the machine's, so many milliseconds ahead of it. */
  clock: { aheadMs: number };
  settings: Settings;
  versionFile: Record<string, unknown>;
  remoteFlags: Record<string, unknown>;
  places: Map<string, Place>;
  stays: Map<string, Stay>;
  rooms: Map<string, Room>;
  plans: Map<string, Plan>;
  refundPolicies: Map<string, RefundPolicy>;
  paidItems: Map<string, PaidItem>;
  calendar: Map<string, CalendarDay>;
  holds: Map<string, Hold>;
  products: Map<string, Product>;
  packages: Map<string, Package>;
  regions: Map<string, Region>;
  members: Map<string, Member>;
  tokens: Map<string, Token>;
  travellers: Map<string, Traveller>;
  favorites: Map<string, Favorite>;
  notifications: Map<string, Notification>;
  reviews: Map<string, Review>;
  coupons: Map<string, Coupon>;
  vouchers: Map<string, Voucher>;
  quotes: Map<string, Quote>;
  railChecks: Map<string, RailCheck>;
  orders: Map<string, Order>;
  transactions: Map<string, Transaction>;
  cancellations: Map<string, Cancellation>;
  promotions: Map<string, Sent>;
  icons: Map<string, Sent>;
  cmsSections: Map<string, Sent>;
  cmsTabs: Map<string, Sent>;
  specialPages: Map<string, Sent>;
  specialSections: Map<string, Sent>;
  pageFiles: Map<string, Sent>;
  visitors: Map<string, Visitor>;
  mails: Map<string, Mail>;
}

export function byId<T extends { id: Id }>(records: readonly T[]): Map<string, T> {
  return new Map(records.map((record) => [String(record.id), record]));
}
