import { combineReducers, configureStore, type Middleware } from '@reduxjs/toolkit';

import { appReducer } from './app/appSlice';
import { clearFavoriteBnbList } from './bnb/bnbActions';
import { bnbReducer } from './bnb/bnbSlice';
import { orderReducer } from './order/orderSlice';
import { startPersistence } from './persistence';
import { searchReducer as propertySearchReducer } from './propertySearch';
import { searchReducer } from './search/search';
import { special } from './special';
import type { AppDispatch, RootState } from './types';
import { userReducer } from './user/userSlice';

const rootReducer = combineReducers({
  app: appReducer,
  user: userReducer,
  search: searchReducer,
  propertySearch: propertySearchReducer,
  bnb: bnbReducer,
  order: orderReducer,
  special,
});

/** The hearts are the member's: they go when the login ends, whatever ended it. */
const forgetFavorites: Middleware<object, RootState, AppDispatch> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const wasLoggedIn = getState().user.isLoggedIn;
    const result = next(action);
    if (wasLoggedIn && !getState().user.isLoggedIn) dispatch(clearFavoriteBnbList());
    return result;
  };

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // The tools for developers would show the member's token and the payment's.
    devTools: false,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }).concat(
        forgetFavorites,
      ),
  });

export const store = createStore();

/** Call it once at the start; the first screen waits for it. */
export const restoreStore = () => startPersistence(store);
