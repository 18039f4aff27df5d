/*
 * Holds the login state of the user and computes the next one from each action. A login, a
 * password reset or an update begins with a START action that raises its busy flag and clears its
 * old errors; the matching success or failure lowers the flag again. Failed logins and
 * registrations and both logout results pass through one shared logged-out patch. What was stored
 * by an earlier run is merged in through the rehydrate action.
 */
import type { ApiStatus, Member } from '@/data/http';
import type { RehydrateAction } from '../types';
import type { LoginType, UserState } from './userTypes';

export type UserAction =
  | { type: 'RESET_LOGIN_STATUS' }
  | { type: 'FORGET_LOGIN_ERRORS' }
  | { type: 'START_LOGIN' }
  | { type: 'START_FORGET' }
  | { type: 'START_UPDATE' }
  | {
      type: 'LOGIN_SUCCESSED';
      member: Member;
      token: string;
      loginType: LoginType | null;
      loginEmail?: string;
      isRegistered: boolean;
      isEnterpriseUser: boolean;
      enterpriseAffiliateId: string;
      isSupportContactEmail: boolean;
    }
  | { type: 'LOGIN_FAILED'; error: ApiStatus }
  | { type: 'LOGIN_VERIFY_FAILED'; error: ApiStatus }
  | { type: 'LOGOUT_SUCCESSED' }
  | { type: 'LOGOUT_FAILED'; error: ApiStatus }
  | { type: 'REGISTER_FAILED'; error: ApiStatus }
  | { type: 'FORGET_FAILED'; error: string }
  | { type: 'FORGET_SUCCESSED' }
  | { type: 'UPDATE_SUCCESSED'; member: Member }
  | { type: 'UPDATE_FAILED'; error: unknown }
  | RehydrateAction;

/** The fields that survive a restart; the token does too, but in protected storage. */
export const KEPT_USER_FIELDS = [
  'member',
  'loginType',
  'loginEmail',
  'isLoggedIn',
  'isEnterpriseUser',
  'enterpriseAffiliateId',
  'isSupportContactEmail',
] as const satisfies (keyof UserState)[];

const initialState: UserState = {
  member: null,
  token: null,
  loginType: null,
  loginEmail: '',
  isLoggedIn: false,
  isLoginLoading: false,
  isForgetProcessing: false,
  loginError: null,
  registerError: null,
  forgetFailed: false,
  forgetFailedMessage: null,
  isUpdated: false,
  isUpdating: false,
  updateFailed: false,
  updateFailedMessage: null,
  isEnterpriseUser: false,
  enterpriseAffiliateId: '',
  isRegistered: false,
  isSupportContactEmail: false,
};

/**
 * Spread over the old state by each case that ends a login. The token is not part of it, so a case
 * that must drop the token sets it to null beside the spread. The login type and the e-mail
 * address are missing too, which lets them outlast a logout for the next login.
 */
const LOGGED_OUT = {
  member: null,
  isUpdating: false,
  isLoggedIn: false,
  isLoginLoading: false,
  isEnterpriseUser: false,
  enterpriseAffiliateId: '',
  isRegistered: false,
};

export function userReducer(state: UserState = initialState, action: UserAction): UserState {
  switch (action.type) {
    // Unlike a logout, this goes back to the very first state, so the remembered login type and
    // e-mail address are lost as well.
    case 'RESET_LOGIN_STATUS':
      return initialState;
    case 'FORGET_LOGIN_ERRORS':
      return { ...state, loginError: null, registerError: null };
    case 'START_LOGIN':
      return { ...state, isLoginLoading: true, loginError: null, registerError: null };
    case 'START_FORGET':
      return { ...state, isForgetProcessing: true, forgetFailed: false, forgetFailedMessage: null };
    case 'START_UPDATE':
      return { ...state, isUpdated: false, isUpdating: true, updateFailed: false, updateFailedMessage: null };
    // The two enterprise fields are sticky: a value already in the state wins over the action's.
    // With 'A1' in the state and 'B2' in the action, 'A1' stays until a logged-out patch or a
    // reset empties it. The e-mail address is not sticky: a login without one overwrites the
    // remembered address with an empty string.
    case 'LOGIN_SUCCESSED':
      return {
        ...state,
        member: action.member,
        token: action.token,
        loginType: action.loginType,
        loginEmail: action.loginEmail ?? '',
        isLoggedIn: true,
        isLoginLoading: false,
        loginError: null,
        registerError: null,
        isRegistered: action.isRegistered,
        isEnterpriseUser: state.isEnterpriseUser || action.isEnterpriseUser,
        enterpriseAffiliateId: state.enterpriseAffiliateId || action.enterpriseAffiliateId,
        isSupportContactEmail: action.isSupportContactEmail,
      };
    case 'LOGIN_FAILED':
      return { ...state, ...LOGGED_OUT, token: null, loginError: action.error, registerError: null };
    case 'LOGIN_VERIFY_FAILED':
      return { ...state, ...LOGGED_OUT, token: null, registerError: null };
    case 'LOGOUT_SUCCESSED':
      return {
        ...state,
        ...LOGGED_OUT,
        token: null,
        loginError: null,
        registerError: null,
        isSupportContactEmail: false,
      };
    // A logout that fails still leaves the user logged out here; its error is not kept in the
    // state.
    case 'LOGOUT_FAILED':
      return { ...state, ...LOGGED_OUT, token: null, loginType: null, loginError: null, registerError: null };
    case 'REGISTER_FAILED':
      return { ...state, ...LOGGED_OUT, loginError: null, registerError: action.error };
    case 'FORGET_FAILED':
      return { ...state, isForgetProcessing: false, forgetFailed: true, forgetFailedMessage: action.error };
    case 'FORGET_SUCCESSED':
      return { ...state, isForgetProcessing: false, forgetFailed: false, forgetFailedMessage: null };
    case 'UPDATE_SUCCESSED':
      return { ...state, member: action.member, isUpdated: true, isUpdating: false };
    // An update counts as done when it fails too, so isUpdated has to be read together with
    // updateFailed. The member stays as it was before the attempt.
    case 'UPDATE_FAILED':
      return {
        ...state,
        isUpdated: true,
        isUpdating: false,
        updateFailed: true,
        updateFailedMessage: action.error,
      };
    // Only the fields present in the payload replace current ones; the rest keep their values, and
    // a payload without a user changes nothing.
    case 'persist/REHYDRATE':
      return { ...state, ...action.payload.user };
    default:
      return state;
  }
}
