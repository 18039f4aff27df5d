import type { TrackingReply } from '@/data/http';
import type { BrowsingHistoryEntry } from './browsingHistory';

export interface AppState {
  /** The last viewed products of each language, newest first. */
  browsingHistory: Record<string, BrowsingHistoryEntry[]>;
  currency: string | null;
  current_version: string | null;
  deviceLocationCountry: string;
  /** Times are ISO texts. A time that was never kept is absent, which is not the same as null: see `lastBookingTime`. */
  lastRatingTime?: string | null;
  /** Null, and only null, lets a limited-time coupon show: a new visitor's first booking is still to come. */
  lastBookingTime?: string | null;
  locale: string | null;
  /** Older versions of the app must be updated. */
  min_support_version: string | null;
  shouldRefreshFavorite: boolean;
  showLoading: boolean;
  /** "active", "background" or another word of the system. */
  runningState: string;
  isSurveyPopupShowedBefore: boolean;
  isListSurveyPopupShowedBefore: boolean;
  /** Remote configuration by key; an absent value means its default. */
  config?: Record<string, unknown>;
  /** Who the page-view service says the visitor is. */
  trackingResponse?: TrackingReply;
}
