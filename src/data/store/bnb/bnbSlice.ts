/*
 * Keeps what the app knows of stays, their rooms, favourites, unbookable dates and pressed pins.
 * Actions come in from the thunks and creators, and the reducer answers with copies, leaving the
 * former state untouched; an action it has no case for returns the same state object. Two helpers
 * do the nested work: one keeps the favourite list and the loaded stay in step, the other
 * exchanges one rate plan.
 */
import type { Bnb, RoomReply } from '@/data/http';
import type { RestorePrevStoreAction } from '../types';
import type { BnbState, BookTodayInfo } from './bnbTypes';

/**
 * Reducer and creators meet only in these texts, so a type has to be changed in both places at
 * once, FAILED_TOGLING_BNB with its spelling included.
 */
export type BnbAction =
  | { type: 'START_FETCHING_BNB' }
  | { type: 'RECEIVE_BNB'; id: number; bnb: Bnb; criteriaHash: string | null }
  | { type: 'FAILED_FETCHING_BNB'; status?: unknown }
  | { type: 'CLEAR_BNBS' }
  | { type: 'CLEAR_ROOMS'; bnbId?: number | null }
  | { type: 'RECEIVE_ROOM_PRICE'; bnbId: number; roomId: number; planId: number; data: RoomReply[] }
  | { type: 'START_FETCHING_ROOM_PRICE' }
  | { type: 'FAILED_FETCHING_ROOM_PRICE' }
  | { type: 'CLEAR_FETCHING_ROOM_PRICE' }
  | { type: 'FAILED_FETCHING_FAVORITE_BNB' }
  | { type: 'START_TOGGLING_FAVORITE_BNB'; id: number }
  | { type: 'FINISH_TOGGLING_FAVORITE_BNB'; id: number }
  | { type: 'ADD_FAVORITE_BNB'; id: number }
  | { type: 'REMOVE_FAVORITE_BNB'; id: number }
  | { type: 'CLEAR_FAVORITE_BNB' }
  | { type: 'FAILED_TOGLING_BNB' }
  | { type: 'FAILED_FETCHING_ROOMS_SCHEDULE' }
  | { type: 'SET_FULL_DATES'; fullDates: string[] }
  | { type: 'SET_BOOK_TODAY'; bookTodayInfo?: BookTodayInfo; timezone?: string }
  | { type: 'SET_CHECK_IN_OUT_DATE'; checkInDate: string; checkOutDate: string }
  | { type: 'SET_VISITED_PINS'; visitedPins: (number | string)[] }
  | { type: 'SET_IS_GROUP'; isGroup: boolean }
  | RestorePrevStoreAction;

/**
 * The facility lists are null, not empty, until the first stay arrives. `fullDates` and `isGroup`
 * are left out and read as undefined until they are set.
 */
const initialState: BnbState = {
  bnbById: {},
  bnbRoomsById: {},
  roomsCriteriaHash: null,
  favoriteListByBnbId: [],
  togglingListByBnbId: [],
  infoKeySet: { bnbFacility: null, highlightFacility: null },
  isFetchingBnb: false,
  isFetchingBnbFailed: false,
  isBnbNotFound: false,
  isFetchingRoomPrice: false,
  isFailedFetchingRoomPrice: false,
  isTogglingFavoriteBnbFailed: false,
  bookTodayInfo: {},
  map: { visitedPins: [] },
};

function markFavorite(state: BnbState, id: number, isFavoritedBnb: boolean): BnbState {
  let favorites = state.favoriteListByBnbId;
  // The list changes only if it disagrees with the wish. Marking stay 5 in [5] keeps the very same
  // array, so no id is entered twice and readers of the list see no change.
  if (favorites.includes(id) !== isFavoritedBnb) {
    favorites = isFavoritedBnb ? [...favorites, id] : favorites.filter((favorite) => favorite !== id);
  }
  // A favourite need not be a loaded stay. Without a record here only the list is updated, and no
  // half-filled stay is created.
  const bnb = state.bnbById[id];
  return {
    ...state,
    favoriteListByBnbId: favorites,
    bnbById: bnb ? { ...state.bnbById, [id]: { ...bnb, isFavoritedBnb } } : state.bnbById,
    isTogglingFavoriteBnbFailed: false,
  };
}

/**
 * Puts a fresh plan in the place of the one with the same id. Only the first room of the answer is
 * searched, which fits a question that names one room.
 */
function replacePlan(state: BnbState, action: BnbAction & { type: 'RECEIVE_ROOM_PRICE' }): BnbState['bnbRoomsById'] {
  const { bnbId, roomId, planId, data } = action;
  const plan = data[0]?.ratePlans.find(({ id }) => id === planId);
  const rooms = state.bnbRoomsById[bnbId];
  // If the answer lacks the plan, or the stay's rooms are missing or cleared to null, the former
  // record is returned as it is.
  if (!plan || !rooms) return state.bnbRoomsById;
  // Only the path to the plan is copied. For room 2 and plan 3 priced at 100, an answer of 80
  // gives a new room 2 with a new plan 3, while other rooms keep their identity.
  return {
    ...state.bnbRoomsById,
    [bnbId]: rooms.map((room) =>
      room.id === roomId
        ? { ...room, ratePlans: room.ratePlans.map((former) => (former.id === planId ? { ...plan } : former)) }
        : room,
    ),
  };
}

export function bnbReducer(state: BnbState = initialState, action: BnbAction): BnbState {
  switch (action.type) {
    case 'START_FETCHING_BNB':
      return { ...state, isFetchingBnb: true, isFetchingBnbFailed: false, isBnbNotFound: false };
    // The facility lists are also kept at the top level, where they belong to the stay received
    // last.
    case 'RECEIVE_BNB':
      return {
        ...state,
        bnbById: { ...state.bnbById, [action.id]: action.bnb },
        roomsCriteriaHash: action.criteriaHash,
        infoKeySet: action.bnb.infoKeySet,
        isFetchingBnb: false,
        isFetchingBnbFailed: false,
      };
    // Stays that were loaded earlier remain. Only status 404 counts as not found; a failure
    // without a status is just a failure.
    case 'FAILED_FETCHING_BNB':
      return { ...state, isFetchingBnb: false, isFetchingBnbFailed: true, isBnbNotFound: action.status === 404 };
    case 'CLEAR_BNBS':
      return { ...state, bnbById: {} };
    // Null marks the rooms as cleared while the stay keeps its entry. The criteria hash goes in
    // either case, as it is one value for the whole slice and not one for each stay.
    case 'CLEAR_ROOMS':
      return {
        ...state,
        bnbRoomsById: action.bnbId ? { ...state.bnbRoomsById, [action.bnbId]: null } : state.bnbRoomsById,
        roomsCriteriaHash: null,
      };
    case 'RECEIVE_ROOM_PRICE':
      return { ...state, bnbRoomsById: replacePlan(state, action), isFetchingRoomPrice: false };
    case 'START_FETCHING_ROOM_PRICE':
      return { ...state, isFetchingRoomPrice: true };
    case 'FAILED_FETCHING_ROOM_PRICE':
      return { ...state, isFailedFetchingRoomPrice: true, isFetchingRoomPrice: false };
    // The failure mark outlives a new price request: neither its start nor its answer resets it,
    // so this action is needed to do so.
    case 'CLEAR_FETCHING_ROOM_PRICE':
      return { ...state, isFailedFetchingRoomPrice: false };
    case 'START_TOGGLING_FAVORITE_BNB':
      return { ...state, togglingListByBnbId: [...state.togglingListByBnbId, action.id] };
    case 'FINISH_TOGGLING_FAVORITE_BNB': {
      // Takes out one entry, not all with this id: with two requests under way for stay 5, [5, 5]
      // becomes [5] and the stay still counts as toggling. An id that is not listed gives -1,
      // which matches no place, so nothing is removed.
      const index = state.togglingListByBnbId.indexOf(action.id);
      return { ...state, togglingListByBnbId: state.togglingListByBnbId.filter((_, place) => place !== index) };
    }
    case 'ADD_FAVORITE_BNB':
      return markFavorite(state, action.id, true);
    case 'REMOVE_FAVORITE_BNB':
      return markFavorite(state, action.id, false);
    case 'CLEAR_FAVORITE_BNB':
      return { ...state, favoriteListByBnbId: [], isTogglingFavoriteBnbFailed: false };
    case 'FAILED_TOGLING_BNB':
      return { ...state, isTogglingFavoriteBnbFailed: true };
    case 'SET_FULL_DATES':
      return { ...state, fullDates: action.fullDates };
    case 'SET_BOOK_TODAY': {
      const { bookTodayInfo, timezone } = action;
      // Without a timezone the whole info is dropped, since a last booking time in the stay's own
      // zone cannot be judged without knowing that zone.
      return { ...state, bookTodayInfo: timezone ? { ...bookTodayInfo, timezone } : {} };
    }
    case 'SET_VISITED_PINS':
      // The array is copied, so a caller who later changes its own list does not change the state.
      return { ...state, map: { visitedPins: [...action.visitedPins] } };
    case 'SET_IS_GROUP':
      return { ...state, isGroup: action.isGroup };
    case 'RESTORE_PREV_STORE':
      // The kept slice replaces this one whole, without merging; if none was kept, the present
      // state goes on.
      return action.prevStore?.bnb ?? state;
    default:
      return state;
  }
}
