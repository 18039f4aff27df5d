import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { appReducer } from './app/appSlice';
import { bnbReducer } from './bnb/bnbSlice';
import { orderReducer } from './order/orderSlice';
import { startPersistence } from './persistence';
import { searchReducer as propertySearchReducer } from './propertySearch';
import { searchReducer } from './search/search';
import { special } from './special';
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

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // The tools for developers would show the member's token and the payment's.
    devTools: false,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }),
  });

export const store = createStore();

/** Call it once at the start; the first screen waits for it. */
export const restoreStore = () => startPersistence(store);
