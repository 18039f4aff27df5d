import type { Id, Names } from '../basics.ts';

/** Why something can't be sold, as the app knows it. */
export const REFUSED = { NO_PRICE: '402003', SOLD_OUT: '402004', TOO_EARLY: '502019' } as const;

/** What a guest asks the price of: a room of a stay, or a package of an activity, tour or cruise. */
export interface Wanted {
  roomId: string;
  planId: string;
  firstDay: string;
  /** Stays only: products say themselves how long they take. */
  lastDay: string;
  count: number;
  /** The ages in each room. */
  guests: number[][];
  /** Products put together from modules: the choice, and how many whole units or tickets of each kind. */
  combinationOptionId?: string;
  singleCount?: number;
  ticketCount?: { id: number; count: number }[];
}

/** A price line by line, in TWD. */
export interface StayPrice {
  list: number;
  /** One entry for each guest beyond the standard number: the fee is for one night. */
  extraGuests: { room: number; age: number; fee: number }[];
  nights: number;
  planDiscount: number;
  hostDiscount: number;
  /** What members get off, and whether this buyer is one. */
  memberDiscount: number;
  isMember: boolean;
  cleaning: number;
}

/**
 * One thing sold, whatever its kind: with its price in TWD and the stock it takes. Previews show it, orders keep a copy
 * of it, and nothing is priced again after that.
 */
export interface Sale {
  /** The stay or product. */
  itemId: number;
  checkInDate: string;
  checkOutDate: string;
  /** Rooms, packages or combinations, each on the days on which it is gone. */
  takes: { unit: Id; dates: string[]; count: number }[];
  /** Its `nights` is 1 where extra guests pay once for the whole trip. */
  price: StayPrice;
  /** The part of the price that is tax. */
  taxRate: number;
  /** In which the property counts. */
  currency: string;
  room: { id: number; names: Names; type: number; count: number; images: string[] };
  /** None for products put together from modules. */
  plan?: { id: number; names: Names; isDefault: boolean; foods: string[]; paidItemIds: number[] };
  combination?: Combination;
  /** What is due first, for all guests, when the rest may be paid later. */
  deposit?: number;
  refundPolicyId: number;
  guests: number[][];
}

/** The chosen options of a package, sold either as whole units or by ticket. Prices are for one, in TWD. */
export interface Combination {
  id: string;
  /** Without an option where the guest leaves the module out. */
  modules: { name: string; optionName: string | null }[];
  single?: { name: string; unitCount: number; count: number; price: number };
  tickets?: { id: number; age: number; count: number; price: number }[];
}
