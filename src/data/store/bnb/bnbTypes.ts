import type { Bnb, RoomReply } from '@/data/http';

export interface BookTodayInfo {
  hasBookToday?: boolean;
  /** "HH:mm" or "HH:mm:ss" in the stay's own zone. */
  lastBookTime?: string;
  timezone?: string;
}

export interface BnbState {
  bnbById: Record<string, Bnb & { isFavoritedBnb?: boolean }>;
  bnbRoomsById: Record<string, RoomReply[] | null>;
  roomsCriteriaHash: string | null;
  /** The member's favourite stays, as far as the app has heard of them. */
  favoriteListByBnbId: number[];
  /** Once for each request under way. */
  togglingListByBnbId: number[];
  infoKeySet: Bnb['infoKeySet'] | { bnbFacility: null; highlightFacility: null };
  isFetchingBnb: boolean;
  isFetchingBnbFailed: boolean;
  isBnbNotFound: boolean;
  isFetchingRoomPrice: boolean;
  isFailedFetchingRoomPrice: boolean;
  isTogglingFavoriteBnbFailed: boolean;
  /** Whether the stay that is open can still be booked for tonight. */
  bookTodayInfo: BookTodayInfo;
  /** Stays and groups of stays whose pins the guest has pressed. */
  map: { visitedPins: (number | string)[] };
  /** The unbookable dates of the stay that is open, "YYYY-MM-DD". */
  fullDates?: string[];
  isGroup?: boolean;
}
