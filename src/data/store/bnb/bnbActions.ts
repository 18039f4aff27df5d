/*
 * Carries answers of the back end into the stay slice, through thunks that await the API and turn
 * a failed request into an action instead of a rejection. Price and schedule questions share one
 * counter, kept in this module and not in the store, which silences older answers. Favourites are
 * guarded differently: by the member's token and by comparing the list before and after the wait.
 * The plain creators at the end only build actions for the reducer.
 */
import { generateBnbQuery, generateRoomQuery } from '@/data/builders/searchQueries';
import { type ApiError, api } from '@/data/http';
import { asMember, isCurrentMemberToken } from '@/data/memberToken';
import type { SearchCriteria } from '../search/searchTypes';
import type { AppThunk } from '../types';
import type { BnbAction } from './bnbSlice';
import type { BookTodayInfo } from './bnbTypes';
import { normalizeBnb } from './normalizeBnb';

type Id = number;

/** Loads a stay into the slice. Screens have it from the query cache. */
export const getBnb =
  ({
    id,
    criteria,
    currency,
    token,
  }: {
    id: Id;
    criteria: SearchCriteria;
    currency: string;
    token?: string | null;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'START_FETCHING_BNB' });
    try {
      // A null or empty token becomes undefined, so the query carries no token value for a guest.
      const query = { ...generateBnbQuery(criteria, currency), access_token: token || undefined };
      const { data } = await api.bnb.fetchBnbMeta(id, query);
      dispatch({ type: 'RECEIVE_BNB', id, bnb: normalizeBnb(data), criteriaHash: criteria.criteriaHash });
    } catch (error) {
      // The status lets the reducer tell a stay that does not exist (404) from other failures. An
      // error without a response, such as one thrown while normalizing, gives undefined.
      dispatch({ type: 'FAILED_FETCHING_BNB', status: (error as ApiError).response?.status });
    }
  };

/**
 * With an id, that stay's rooms are set to null; without one, only the criteria hash of the rooms
 * is reset.
 */
export const clearRooms = (bnbId?: Id | null): BnbAction => ({ type: 'CLEAR_ROOMS', bnbId });
export const clearBnbs = (): BnbAction => ({ type: 'CLEAR_BNBS' });
export const clearFetchingRoomPirce = (): BnbAction => ({ type: 'CLEAR_FETCHING_ROOM_PRICE' });

// Prices and unbookable dates belong to one stay that is looked at: only the newest question of either kind counts.
let latestRequest = 0;

/**
 * Takes the next number and returns a check that holds until another request starts. If a price
 * question gets 1 and a schedule question then gets 2, the first check turns false and the second
 * stays true.
 */
function startRequest(): () => boolean {
  latestRequest += 1;
  const request = latestRequest;
  return () => request === latestRequest;
}

type RoomQueryInput = Parameters<typeof generateRoomQuery>[0];

/**
 * Asks for a single room with `tempCriteria` as the criteria. The answer goes to the reducer
 * together with the ids of stay, room and plan, since only that plan is exchanged in the rooms
 * already held.
 */
export const getRoomPrice =
  ({
    bnbId,
    roomId,
    planId,
    tempCriteria,
    ...search
  }: Omit<RoomQueryInput, 'roomIds' | 'criteria'> & {
    bnbId: Id;
    roomId: Id;
    planId: Id;
    tempCriteria: SearchCriteria;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = startRequest();
    dispatch({ type: 'START_FETCHING_ROOM_PRICE' });
    try {
      const query = generateRoomQuery({ ...search, roomIds: String(roomId), criteria: tempCriteria });
      const { data } = await api.bnb.fetchBnbRoom(query);
      // The check has to follow the await: a newer question can only have started while this one
      // was waiting.
      if (isLatest()) dispatch({ type: 'RECEIVE_ROOM_PRICE', bnbId, roomId, planId, data: data.rooms });
    } catch {
      if (isLatest()) dispatch({ type: 'FAILED_FETCHING_ROOM_PRICE' });
    }
  };

export const getRoomsSchedule =
  (params: Parameters<typeof api.bnb.fetchBnbRoomSchedule>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = startRequest();
    try {
      const { data } = await api.bnb.fetchBnbRoomSchedule(params);
      // The dates go through the same creator that screens can use, and they replace the former
      // list as a whole. After a failure the former list stays.
      if (isLatest()) dispatch(setFullDates(data.unbookableDates));
    } catch {
      if (isLatest()) dispatch({ type: 'FAILED_FETCHING_ROOMS_SCHEDULE' });
    }
  };

/** Asks which of these stays are favourites. `bnbIds` are joined by ",". */
export const getFavoriteBnbs =
  ({ bnbIds, token }: { bnbIds: string; token: string | null }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A function rather than a value, because the reducer replaces the list instead of changing
    // it. `before` keeps the list as it was when the question was asked, and a later call reads
    // the present one.
    const readFavorites = () => getState().bnb.favoriteListByBnbId;
    const before = readFavorites();
    try {
      const { data } = await api.favorite.fetchFavoriteIds({ bnbIds }, asMember(token));
      // The wait may outlast the membership it was asked for; an answer for a token that is no
      // longer current must not fill hearts.
      if (!isCurrentMemberToken(token)) return;
      // A heart that the guest has emptied meanwhile stays empty.
      const removed = before.filter((id) => !readFavorites().includes(id));
      // Favourites are only added here. With [5] before, [] now and the answer [5, 6], stay 5
      // counts as removed and just 6 is added. A stay that the answer leaves out keeps its heart.
      for (const id of data.bnbIds) if (!removed.includes(id)) dispatch(addFavoriteBnb(id));
    } catch {
      dispatch({ type: 'FAILED_FETCHING_FAVORITE_BNB' });
    }
  };

export const addFavoriteBnb = (id: Id): BnbAction => ({ type: 'ADD_FAVORITE_BNB', id });
export const removeFavoriteBnb = (id: Id): BnbAction => ({ type: 'REMOVE_FAVORITE_BNB', id });
export const clearFavoriteBnbList = (): BnbAction => ({ type: 'CLEAR_FAVORITE_BNB' });

/** Makes a stay a favourite with the back end. Resolves with whether it was stored. */
export const addFavoriteItem =
  ({ token, bnbId }: { token: string | null; bnbId: Id }): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: 'START_TOGGLING_FAVORITE_BNB', id: bnbId });
    // Both outcomes become a boolean, so a refused request does not reject the thunk and the steps
    // below run either way.
    const isStored = await api.favorite.postFavorite({ bnbId }, asMember(token)).then(
      () => true,
      () => false,
    );
    dispatch(isStored ? addFavoriteBnb(bnbId) : { type: 'FAILED_TOGLING_BNB' });
    // Runs after success and failure alike, because each start put the id into the toggling list
    // once and it has to leave once.
    dispatch({ type: 'FINISH_TOGGLING_FAVORITE_BNB', id: bnbId });
    return isStored;
  };

export const setFullDates = (fullDates: string[]): BnbAction => ({ type: 'SET_FULL_DATES', fullDates });

export const setCheckInOutDate = (checkInDate: string, checkOutDate: string): BnbAction => ({
  type: 'SET_CHECK_IN_OUT_DATE',
  checkInDate,
  checkOutDate,
});

/**
 * The reducer keeps the booking info only together with a timezone; calling this without one
 * empties it.
 */
export const setBookToday = (bookTodayInfo?: BookTodayInfo, timezone?: string): BnbAction => ({
  type: 'SET_BOOK_TODAY',
  bookTodayInfo,
  timezone,
});

export const setVisitedPins = (visitedPins: (number | string)[]): BnbAction => ({
  type: 'SET_VISITED_PINS',
  visitedPins,
});
export const setIsGroup = (isGroup: boolean): BnbAction => ({ type: 'SET_IS_GROUP', isGroup });
