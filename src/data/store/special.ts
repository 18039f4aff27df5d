/*
 * Loads curated pages and the home screen's sections into one slice. Each thunk dispatches a
 * request action, awaits the API and then dispatches the answer or the failure, whose payload the
 * reducer merges into the state. Page loads are numbered, so that only the newest may write its
 * answer.
 */
import { api } from '@/data/http';
import type { SpecialState } from './specialTypes';
import type { AppThunk } from './types';

export type SpecialAction =
  | { type: 'REQUEST_SPECIAL' | 'RECEIVE_SPECIAL' | 'FAILED_SPECIAL'; payload: Partial<SpecialState> }
  | { type: 'CLEAR_SPECIAL' };

const initialState: SpecialState = { loading: true, error: null, specialData: null, indexData: null };

export function special(state: SpecialState = initialState, action: SpecialAction): SpecialState {
  switch (action.type) {
    case 'REQUEST_SPECIAL':
    case 'RECEIVE_SPECIAL':
    case 'FAILED_SPECIAL':
      return { ...state, ...action.payload };
    case 'CLEAR_SPECIAL':
      // Leaving a page resets its record, its id and the error, but the home sections stay and
      // need no new request.
      return { ...initialState, indexData: state.indexData };
    default:
      return state;
  }
}

/**
 * Shared by fetchSpecial and clearSpecial. If page A takes 1 and page B takes 2, A's answer finds
 * 1 !== 2 and is dropped.
 */
let lastPageRequest = 0;

export const fetchSpecial =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = ++lastPageRequest;
    const tell = (type: SpecialAction['type'], payload: Partial<SpecialState>) => dispatch({ type, payload });
    // The old record goes at once, so it can't be shown under the new page's id.
    tell('REQUEST_SPECIAL', { pageId: id, loading: true, error: null, specialData: null });
    try {
      const specialData = await api.special.fetchSpecial({ id });
      // A slow page may arrive when the guest has opened another one.
      if (request !== lastPageRequest) return;
      tell('RECEIVE_SPECIAL', { loading: false, error: null, specialData });
    } catch (error) {
      // A late failure is dropped as well, or it would put an error over the newer page.
      if (request !== lastPageRequest) return;
      tell('FAILED_SPECIAL', { loading: false, error, specialData: null });
    }
  };

/** Also drops the answer that is still on its way. */
export const clearSpecial = (): AppThunk<void> => (dispatch) => {
  lastPageRequest++;
  dispatch({ type: 'CLEAR_SPECIAL' });
};

export const fetchIndexSpecial =
  ({ contentfulId }: { contentfulId?: string } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const tell = (type: SpecialAction['type'], payload: Partial<SpecialState>) => dispatch({ type, payload });
    // Leaves `loading` alone, because that flag follows the page request.
    tell('REQUEST_SPECIAL', { error: null, indexData: null });
    try {
      const indexData = await api.special.fetchIndexSpecial({ contentfulId });
      tell('RECEIVE_SPECIAL', { error: null, indexData });
    } catch (error) {
      tell('FAILED_SPECIAL', { error, indexData: null });
    }
  };
