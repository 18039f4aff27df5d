/*
 * Supplies the actions and thunks that change the app part of the store. Plain creators wrap their
 * argument or the current time, while thunks first deal with something outside the store, such as
 * OvLocale, the network or remote configuration, and then dispatch the outcome. The clock and the
 * locale are read here, so the reducer depends on nothing but state and action. Location, remote
 * configuration and tracking turn a failure into an action of its own, whereas fetchAppVersion
 * passes it on to the caller.
 */
import { CDN_URL, envConfig, ifIOS } from '@/core/config';
import { dateLibrary, OvLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { isJSON } from '@/core/utils';
import { api } from '@/data/http';
import { remoteConfig } from '@/platform/remoteConfig';
import { propertySearchActions } from '../propertySearch';
import { searchActions } from '../search/search';
import type { AppThunk } from '../types';
import type { AppAction, VersionFile } from './appSlice';
import type { ViewedProduct } from './browsingHistory';

const CONFIG_CACHE_SECONDS = 300;

// Runs once on loading, so the default is set before a thunk of this module can fetch.
remoteConfig.setDefaults({ MAP_LIST_ENABLE: true });

const now = () => dateLibrary().format();

/** Shows or hides the loading overlay over the whole app. */
export const setAppLoading = (showLoading = false): AppAction => ({ type: 'SET_APP_LOADING', showLoading });

export const setAppRunningState = (runningState: string): AppAction => ({
  type: 'SET_APP_RUNNING_STATE',
  runningState,
});

export const setAppLocale =
  (locale: string): AppThunk =>
  (dispatch) => {
    // Stores what OvLocale returns rather than the argument, so that the store and OvLocale hold
    // the same locale.
    dispatch({ type: 'SET_APP_LOCALE', locale: OvLocale.setLocale(locale) });
  };

export const setAppCurrency =
  (currency: string): AppThunk =>
  (dispatch) => {
    // Has to be compared before setCurrency runs, as the two would be equal afterwards. Choosing
    // the current currency again leaves the price filters alone.
    const isOther = currency !== OvLocale.getCurrency();
    dispatch({ type: 'SET_APP_CURRENCY', currency: OvLocale.setCurrency(currency) });
    if (!isOther) return;
    // Amounts of the old currency would filter by the wrong price.
    dispatch(searchActions.clearPriceRange());
    dispatch(propertySearchActions.clearPriceRange());
  };

export const setIsSurveyPopupShowedBefore = (): AppAction => ({
  type: 'SET_IS_SURVEY_POPOVER_SHOWED_BEFORE',
  isSurveyPopupShowedBefore: true,
});

export const setListSurveyPopupShowedBefore = (): AppAction => ({
  type: 'SET_LIST_SURVEY_POPUP_SHOWED_BEFORE',
  isListSurveyPopupShowedBefore: true,
});

/**
 * The entry goes to the history of the locale in use at this moment. Null adds nothing but still
 * drops old entries.
 */
export const addBrowsingHistory = (bnb: ViewedProduct | null): AppAction => ({
  type: 'ADD_BROWSING_HISTORY',
  bnb,
  locale: OvLocale.getLocale(),
  time: now(),
});

export const clearBrowsingHistory = (): AppAction => ({ type: 'CLEAR_BROWSING_HISTORY' });

export const setRefreshFavorite = (status: boolean): AppAction => ({ type: 'SET_REFRESH_FAVORITE', status });

export const setPromptRatingTime = (time?: string | null): AppAction => ({
  type: 'SET_PROMPT_RATING_TIME',
  time: time || now(),
});

/**
 * Null, undefined and an empty text all stand for now, so this can't be used to clear the time.
 */
export const setLastBookingTime = (time?: string | null): AppAction => ({
  type: 'SET_LAST_BOOKING_TIME',
  time: time || now(),
});

export const fetchDeviceLocationCountry = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const response = await fetch(envConfig.GEOLOCATION_URL);
    const { country_code } = await response.json();
    // An answer without a country passes undefined on, and the reducer then falls back to its
    // default country.
    dispatch({ type: 'SET_APP_LOCATION', deviceLocationCountry: country_code });
  } catch {
    dispatch({ type: 'FAILED_FETCHING_APP_LOCATION' });
  }
};

/** Rejects when the file can't be had; the app then goes on without knowing of an update. */
export const fetchAppVersion = (): AppThunk<Promise<void>> => async (dispatch) => {
  const environment = envConfig.ENV === 'production' ? '' : 'dev-';
  const platform = ifIOS('', '-android');
  // The hour, such as 2031053112, gives the address a new form every hour, so a copy cached under
  // an earlier one is no longer met.
  const hour = dateLibrary().format('YYYYMMDDHH');
  const response = await fetch(`${CDN_URL}/static/app/${environment}app-version${platform}.json?version=${hour}`, {
    cache: 'no-cache',
  });
  const version: VersionFile = await response.json();
  dispatch({ type: 'SET_APP_VERSION', version });
};

// The service keeps every value as text.
function readValue(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return isJSON(text) ? JSON.parse(text) : text;
}

export const fetchRemoteConfig =
  (key: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await remoteConfig.fetchAndActivate(CONFIG_CACHE_SECONDS);
      // Read only after the fetch has been activated, so the text comes from the newest values.
      dispatch({ type: 'SET_REMOTE_CONFIG', key, value: readValue(remoteConfig.getText(key)) });
    } catch {
      // The reducer has no case for this, so a value from an earlier fetch stays.
      dispatch({ type: 'FAILED_FETCHING_REMOTE_CONFIG' });
    }
  };

/** Reports that a stay is viewed. The answer may bring a coupon for this visitor. */
export const sendTracking =
  (page: number | string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Taken before the request, which sends back the identity from the last reply. A coupon is
    // asked for only while no booking time is kept.
    const { lastBookingTime, trackingResponse } = getState().app;
    try {
      const response = await api.app.sendTracking(page, {
        travelerId: trackingResponse?.travelerId,
        windowHash: trackingResponse?.windowHash,
        requestCoupon: lastBookingTime ? 0 : 1,
      });
      // Divided by 1000 because a coupon expires at a time in seconds.
      dispatch({ type: 'RECEIVE_TRACKING_RESPONSE', response, timeSeconds: Date.now() / 1000 });
    } catch (error) {
      ZuRivivere.logError(error ?? new Error('Error from API: sendTracking is failed'));
      // Changes no state, so the visitor's identity and coupon survive a failed report.
      dispatch({ type: 'FAILED_SENDING_TRACKING' });
    }
  };
