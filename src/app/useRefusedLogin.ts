import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { type AppThunk, useAppDispatch } from '@/data/store';
import { loginWithToken } from '@/data/store/user';

const verifyLogin = (): AppThunk => (dispatch, getState) => {
  const { token, loginType } = getState().user;
  if (token) dispatch(loginWithToken({ token, loginType }));
};

/** A login may end elsewhere. Whatever is refused for it has it verified at once, so that the member can log in anew. */
export function useRefusedLogin(): void {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  useEffect(
    () =>
      queryClient.getQueryCache().subscribe((event) => {
        if (event.type !== 'updated' || event.action.type !== 'error') return;
        if (getErrorCode(event.action.error) === API_ERROR_CODES.WRONG_TOKEN) dispatch(verifyLogin());
      }),
    [dispatch, queryClient],
  );
}
