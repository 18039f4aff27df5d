import { deleteFromStorage, PREV_STORE } from '@/core/config';
import { type ApiStatus, api, type Member, type ProfileChange } from '@/data/http';
import { asMember, isCurrentMemberToken, isReplacedMemberToken } from '@/data/memberToken';
import { analytics } from '@/platform/analytics';
import { segmentation } from '@/platform/segmentation';
import type { AppThunk } from '../types';
import { askWebApi } from './askWebApi';
import { numberRequest } from './memberAnswers';
import { clearStoredLogin } from './storedLogin';
import type { UserAction } from './userSlice';

/** Forgets what a closed login screen left in the slice. Its cross may still be pressed when the login has succeeded. */
export const resetLoginStatus = (): AppThunk => (dispatch, getState) => {
  if (!getState().user.isLoggedIn) dispatch({ type: 'RESET_LOGIN_STATUS' });
};

export const forgetLoginErrors = (): UserAction => ({ type: 'FORGET_LOGIN_ERRORS' });

export const startUpdate = (): UserAction => ({ type: 'START_UPDATE' });
export const updateFailed = (error: unknown): UserAction => ({ type: 'UPDATE_FAILED', error });
export const updateSuccessed = (member: Member): UserAction => ({ type: 'UPDATE_SUCCESSED', member });

function forgetMember(): void {
  clearStoredLogin();
  // A wallet's link would show the order that this member was paying to the next one.
  deleteFromStorage(PREV_STORE);
}

const logoutSuccessed = (): AppThunk => (dispatch) => {
  forgetMember();
  dispatch({ type: 'LOGOUT_SUCCESSED' });
};

const logoutFailed =
  (error: ApiStatus): AppThunk =>
  (dispatch) => {
    forgetMember();
    dispatch({ type: 'LOGOUT_FAILED', error });
  };

/** Has a mail sent with which the member chooses a new password. */
export const forget =
  ({ email }: { email: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'START_FORGET' });
    const answer = await askWebApi('POST', 'v1/member/password/reset', { body: { email } });
    if (answer.kind === 'accepted') dispatch({ type: 'FORGET_SUCCESSED' });
    if (answer.kind === 'refused') dispatch({ type: 'FORGET_FAILED', error: answer.status.msg });
  };

/** Without an answer the member stays logged in; a refused logout ends the login on this device all the same. */
export const logout =
  ({ token }: { token: string | null }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await askWebApi('POST', 'v1/member/logout', asMember(token));
    if (isReplacedMemberToken(token)) return;
    if (answer.kind === 'refused') dispatch(logoutFailed(answer.status));
    if (answer.kind !== 'accepted') return;
    analytics.setUserId(null).catch(() => undefined);
    segmentation.logout();
    dispatch(logoutSuccessed());
  };

/** Without `data` it only brings the member record up to date. Resolves with whether it was stored. */
export const updateUser =
  ({ token, data }: { token: string | null; data?: ProfileChange }): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch(startUpdate());
    const isNewest = numberRequest({ isChange: data !== undefined });
    try {
      const reply = await api.member.updateMember(data, asMember(token));
      // An answer that outlives its login must not become the next member's record.
      if (isCurrentMemberToken(token) && isNewest()) dispatch(updateSuccessed(reply.data));
      return true;
    } catch (error) {
      if (isCurrentMemberToken(token)) dispatch(updateFailed(error));
      return false;
    }
  };

/** The first step of leaving for good: resolves with the back end's status, rejects when the member may not. */
export const getDeleteMemberQualification =
  ({ token, memberId }: { token: string | null; memberId: number }): AppThunk<Promise<ApiStatus>> =>
  async () => {
    const reply = await api.member.getDeleteMemberQualification(memberId, asMember(token));
    return reply.status;
  };

/** The second step: who proves to be the member gets the token that the last step needs. */
export const getDeleteMemberVerification =
  ({
    token,
    ...proof
  }: {
    token: string | null;
    email?: string;
    password?: string;
    loginType?: string;
  }): AppThunk<Promise<{ deleteToken?: string }>> =>
  async () => {
    const reply = await api.member.verifyPassword(proof, asMember(token));
    return reply.data;
  };

export const deleteMember =
  ({ token, deleteData }: { token: string | null; deleteData: object }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await api.member.deleteMember(deleteData, asMember(token));
    if (!isReplacedMemberToken(token)) dispatch(logoutSuccessed());
  };
