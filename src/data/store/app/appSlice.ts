/*
 * Reduces the app-wide state: settings, browsing history, times of the last rating and booking,
 * remote values and what is known of the visitor. Actions bring their times and locale with them,
 * so the reducer reads no clock and no global. Simple branches replace a single field, while the
 * tracking and rehydrate branches weigh old state against new. What is rehydrated matches the six
 * names in KEPT_APP_FIELDS; a field that should survive a restart has to be added in both places.
 */
import type { TrackingReply } from '@/data/http';
import type { RehydrateAction } from '../types';
import type { AppState } from './appTypes';
import { addToHistory, type ViewedProduct } from './browsingHistory';

export interface VersionFile {
  /** Dotted versions. */
  current_version?: string;
  min_support_version?: string;
}

/**
 * Some of these change nothing here, such as SAVE_CURRENT_STORE or FAILED_SENDING_TRACKING, and
 * end in the default branch.
 */
export type AppAction =
  | { type: 'SET_APP_LOADING'; showLoading: boolean }
  | { type: 'SET_APP_RUNNING_STATE'; runningState: string }
  | { type: 'SET_APP_LOCALE'; locale: string }
  | { type: 'SET_APP_CURRENCY'; currency: string }
  | { type: 'SET_APP_LOCATION'; deviceLocationCountry?: string }
  | { type: 'FAILED_FETCHING_APP_LOCATION' }
  | { type: 'SET_APP_VERSION'; version: VersionFile }
  | { type: 'SET_REMOTE_CONFIG'; key: string; value: unknown }
  | { type: 'FAILED_FETCHING_REMOTE_CONFIG' }
  | { type: 'SET_IS_SURVEY_POPOVER_SHOWED_BEFORE'; isSurveyPopupShowedBefore: true }
  | { type: 'SET_LIST_SURVEY_POPUP_SHOWED_BEFORE'; isListSurveyPopupShowedBefore: true }
  | { type: 'ADD_BROWSING_HISTORY'; bnb: ViewedProduct | null; locale: string; time: string }
  | { type: 'CLEAR_BROWSING_HISTORY' }
  | { type: 'SET_REFRESH_FAVORITE'; status: boolean }
  | { type: 'SET_PROMPT_RATING_TIME'; time: string }
  | { type: 'SET_LAST_BOOKING_TIME'; time: string }
  | { type: 'RECEIVE_TRACKING_RESPONSE'; response?: TrackingReply; timeSeconds: number }
  | { type: 'FAILED_SENDING_TRACKING' }
  | { type: 'SAVE_CURRENT_STORE' }
  | { type: 'GET_PREV_STORE' }
  | { type: 'DELETE_PREV_STORE' }
  | RehydrateAction;

/** The fields that survive a restart. */
export const KEPT_APP_FIELDS = [
  'locale',
  'currency',
  'browsingHistory',
  'lastRatingTime',
  'lastBookingTime',
  'trackingResponse',
] as const satisfies (keyof AppState)[];

/**
 * Used when the lookup fails or names no country. Until either outcome the state holds an empty
 * text, so the two can be told apart.
 */
const DEFAULT_COUNTRY = 'TW';

const initialState: AppState = {
  browsingHistory: {},
  currency: null,
  current_version: null,
  deviceLocationCountry: '',
  lastRatingTime: null,
  lastBookingTime: null,
  locale: null,
  min_support_version: null,
  shouldRefreshFavorite: false,
  showLoading: false,
  runningState: '',
  isSurveyPopupShowedBefore: false,
  isListSurveyPopupShowedBefore: false,
};

/**
 * The hash decides whether this is still the same visitor. With w1 stored, a reply of w1 keeps the
 * booking time, while w2 resets it to null and so lets a coupon show again. Two absent hashes
 * count as equal.
 */
function receiveTracking(state: AppState, reply: TrackingReply, timeSeconds: number): AppState {
  const previous = state.trackingResponse;
  // The second of expiry still counts: a coupon that expires at 100 is live at 100 and no longer
  // at 100.5.
  const isCouponLive = !!previous?.coupon && timeSeconds <= previous.coupon.expireTimestamp;
  // Built anew rather than merged, so a traveler id or hash that the reply lacks is not carried
  // over. A coupon in the reply wins over the earlier one and is not checked for expiry here.
  return {
    ...state,
    lastBookingTime: reply.windowHash === previous?.windowHash ? state.lastBookingTime : null,
    trackingResponse: {
      travelerId: reply.travelerId,
      windowHash: reply.windowHash,
      coupon: reply.coupon ?? (isCouponLive ? previous.coupon : undefined),
    },
  };
}

export function appReducer(state: AppState = initialState, action: AppAction): AppState {
  switch (action.type) {
    case 'SET_APP_LOADING':
      return { ...state, showLoading: action.showLoading };
    case 'SET_APP_RUNNING_STATE':
      return { ...state, runningState: action.runningState };
    case 'SET_APP_LOCALE':
      return { ...state, locale: action.locale };
    case 'SET_APP_CURRENCY':
      return { ...state, currency: action.currency };
    case 'SET_APP_LOCATION':
      return { ...state, deviceLocationCountry: action.deviceLocationCountry ?? DEFAULT_COUNTRY };
    case 'FAILED_FETCHING_APP_LOCATION':
      return { ...state, deviceLocationCountry: DEFAULT_COUNTRY };
    case 'SET_APP_VERSION':
      // The file's field names are those of the state, so they must stay alike. A field that the
      // file leaves out keeps its earlier value.
      return { ...state, ...action.version };
    case 'SET_REMOTE_CONFIG':
      // Other keys stay; for the first key `config` is still undefined, which spreads to nothing.
      return { ...state, config: { ...state.config, [action.key]: action.value } };
    case 'SET_IS_SURVEY_POPOVER_SHOWED_BEFORE':
      return { ...state, isSurveyPopupShowedBefore: true };
    case 'SET_LIST_SURVEY_POPUP_SHOWED_BEFORE':
      return { ...state, isListSurveyPopupShowedBefore: true };
    case 'ADD_BROWSING_HISTORY': {
      const { bnb, locale, time } = action;
      // Each locale has a history of its own, which starts empty, so old entries are dropped only
      // from the locale at hand.
      const history = addToHistory(state.browsingHistory[locale] ?? [], bnb, time);
      return { ...state, browsingHistory: { ...state.browsingHistory, [locale]: history } };
    }
    case 'CLEAR_BROWSING_HISTORY':
      return { ...state, browsingHistory: {} };
    case 'SET_REFRESH_FAVORITE':
      return { ...state, shouldRefreshFavorite: action.status };
    case 'SET_PROMPT_RATING_TIME':
      return { ...state, lastRatingTime: action.time };
    case 'SET_LAST_BOOKING_TIME':
      return { ...state, lastBookingTime: action.time };
    case 'RECEIVE_TRACKING_RESPONSE':
      // A missing reply counts as an empty one: a stored hash then no longer matches and the
      // booking time is reset, though a live coupon stays.
      return receiveTracking(state, action.response ?? {}, action.timeSeconds);
    case 'persist/REHYDRATE': {
      const { locale = null, currency = null, browsingHistory = {}, ...kept } = action.payload.app;
      // Starts from the initial state, so anything else set before this action, such as `config`,
      // is lost. The times are copied as they are: one that was never saved becomes undefined
      // instead of the initial null, and for `lastBookingTime` only null lets a coupon show.
      return {
        ...initialState,
        locale,
        currency,
        browsingHistory,
        lastRatingTime: kept.lastRatingTime,
        lastBookingTime: kept.lastBookingTime,
        trackingResponse: kept.trackingResponse,
      };
    }
    default:
      return state;
  }
}
