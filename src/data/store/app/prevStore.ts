import { deleteFromStorage, getDataFromStorage, PREV_STORE, saveToStorage } from '@/core/config';
import type { AppThunk, RestorePrevStoreAction, RootState } from '../types';

export type PrevStore = Partial<RootState>;

/** Keeps slices while the traveller is away, paying in a wallet: the system may end the app meanwhile. */
export const saveCurrentStore =
  (sliceNames: (keyof RootState)[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'SAVE_CURRENT_STORE' });
    const state = getState();
    await saveToStorage(PREV_STORE, Object.fromEntries(sliceNames.map((name) => [name, state[name]])));
  };

/** Gives the kept slices once; after that they are gone. */
export const getPrevStore = (): AppThunk<Promise<PrevStore | null>> => async (dispatch) => {
  dispatch({ type: 'GET_PREV_STORE' });
  const prevStore = await getDataFromStorage<PrevStore>(PREV_STORE);
  if (prevStore) {
    dispatch({ type: 'DELETE_PREV_STORE' });
    deleteFromStorage(PREV_STORE);
  }
  return prevStore;
};

export const restorePrevStore = (prevStore: PrevStore | null): RestorePrevStoreAction => ({
  type: 'RESTORE_PREV_STORE',
  prevStore,
});
