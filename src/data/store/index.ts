export { getSearchActions, selectSearch } from './chooseSearch';
export { useAppDispatch, useAppSelector } from './hooks';
export { restoreStore, store } from './store';
export type { AppDispatch, AppThunk, RootState } from './types';
