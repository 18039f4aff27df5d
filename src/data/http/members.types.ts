/*
 * Describes what the member calls send and receive. The page types pair a list with a total,
 * because the queries behind them can ask for a slice by `offset` and `limit`. Types are gone at
 * run time, so a reply is shaped only by the blanks given to `readData`, and a changed field may
 * need a change there too.
 */
import type { CheckoutCoupon } from './coupons.types';
import type { MemberOrderListItem } from './orders.types';
import type { BnbReview, StayListItem } from './stays.types';

export interface Member {
  id: number;
  /** The address that the member logs in with. */
  email: string;
  contactEmail?: string;
  firstName?: string;
  lastName?: string;
  avatar?: string;
  country?: number;
  countryName?: string;
  countryNameEn?: string;
  /** Two lower-case letters. */
  countryIsoCode?: string;
  phoneCountryCode?: string;
  phoneNumber?: string;
  /**
   * Both dates are optional, so a reader has to cope with either one missing.
   */
  registerDate?: string;
  registeredDate?: string;
  /** Set for members of an enterprise account. */
  affiliateId?: string;
  loginMethod?: string;
  subscription?: Subscription;
}

export interface Subscription {
  email?: boolean;
  sms?: boolean;
}

/**
 * Not a partial `Member`: the phone is nested as `region` and `value`, where the record has two
 * flat fields, and the login `email` can't be changed through it.
 */
export interface ProfileChange {
  firstName?: string;
  lastName?: string;
  phone?: { region: string; value: string };
  contactEmail?: string;
  subscription?: Subscription;
}

export interface FavoriteCity {
  cityId: number;
  cityName: string;
  totalBnbs: number;
  bnbCoverImage: string;
}

export interface FavoriteCityPage {
  info: FavoriteCity[];
  totalCount: number;
}

/**
 * The total is called `totalBnbs` here, not `totalCount` as in the other pages.
 */
export interface FavoriteStayPage {
  rows: StayListItem[];
  totalBnbs: number;
}

/** How many orders the member has, by order status and review state. */
export type OrderCount = Partial<Record<string, { count: number }>>;

export interface MemberOrderPage {
  orders: MemberOrderListItem[];
  totalCount: number;
}

export interface ReviewListItem {
  order: {
    orderId: string;
    checkInDate: string;
    checkOutDate: string;
    reviewUrl?: string;
    reviewType?: string;
  };
  bnb: { id: number; name: string; cityName?: string; photoUrl?: string; isActivity?: boolean };
  review?: BnbReview;
}

export interface ReviewOrderPage {
  orders: ReviewListItem[];
  totalCount: number;
}

export interface MemberNotification {
  id: number;
  isRead: boolean;
  title: string;
  body: string;
  timestamp: number;
  orderId?: string;
  link?: string;
}

export type MemberCoupon = CheckoutCoupon;
