import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';

import type { AppState } from './app/appTypes';
import type { BnbState } from './bnb/bnbTypes';
import type { OrderState } from './order/orderTypes';
import type { SearchState } from './search/searchTypes';
import type { SpecialState } from './specialTypes';
import type { UserState } from './user/userTypes';

export interface RootState {
  app: AppState;
  user: UserState;
  search: SearchState;
  propertySearch: SearchState;
  bnb: BnbState;
  order: OrderState;
  special: SpecialState;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;

/** An action that may wait, on requests or storage, and dispatches others; dispatching it gives its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>;

/** The start of a run: what the last one left on the device. */
export interface RehydrateAction {
  type: 'persist/REHYDRATE';
  key: 'root';
  payload: { app: Partial<AppState>; user: Partial<UserState> };
}

/** The return from a wallet: the slices as they stood when the app was left. */
export interface RestorePrevStoreAction {
  type: 'RESTORE_PREV_STORE';
  prevStore: Partial<RootState> | null;
}
