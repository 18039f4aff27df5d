import { envConfig, isIOS } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ApiError, ApiResponse, ApiStatus, Member } from '@/data/http';
import { isCurrentMemberToken } from '@/data/memberToken';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { appleSignIn } from '@/platform/appleSignIn';
import { createUuid } from '@/platform/uuid';
import type { AppThunk } from '../types';
import { type Answer, askWebApi } from './askWebApi';
import { numberRequest } from './memberAnswers';
import { clearStoredLogin, storeLogin } from './storedLogin';
import type { UserAction } from './userSlice';
import type { LoginType } from './userTypes';

/** Logins whose accounts keep a contact e-mail apart from the login's own. */
export const SUPPORT_CONTACT_EMAIL_SERVICES: readonly LoginType[] = ['apple'];

export interface LoginReply {
  token: string;
  member?: Member;
}

export interface LoginResult extends LoginReply {
  loginType?: LoginType | null;
  isRegistered?: boolean;
}

const startLogin = (): UserAction => ({ type: 'START_LOGIN' });

type LoginFailure = 'LOGIN_FAILED' | 'REGISTER_FAILED' | 'LOGIN_VERIFY_FAILED';

const NO_REASON: ApiStatus = { code: '', msg: '' };

/** Ends the login on this device too. */
const failLogin =
  (type: LoginFailure, error: ApiStatus): AppThunk =>
  (dispatch) => {
    clearStoredLogin();
    dispatch({ type, error });
  };

export const loginSuccess =
  ({ token, member, loginType = null, isRegistered = false }: LoginResult): AppThunk =>
  (dispatch) => {
    storeLogin(token, member);
    // A registration may answer without its member: the verification that follows brings the record.
    if (!member) return;
    ZuRivivere.logEvent('formSubmitted', {
      email: member.email,
      phoneNumber: member.phoneNumber,
      address: {
        first_name: member.firstName,
        last_name: member.lastName,
        country: member.countryNameEn || member.countryIsoCode,
      },
    });
    const action: UserAction = {
      type: 'LOGIN_SUCCESSED',
      member,
      token,
      loginType,
      loginEmail: loginType === 'email' ? member.email : undefined,
      isRegistered,
      isEnterpriseUser: !!member.affiliateId,
      enterpriseAffiliateId: member.affiliateId ?? '',
      isSupportContactEmail: !!loginType && SUPPORT_CONTACT_EMAIL_SERVICES.includes(loginType),
    };
    dispatch(action);
  };

/**
 * Verifies a login. Only the agency's refusal ends it: no answer doesn't, nor that of a server that has stumbled, nor that
 * of a gateway, which has no code.
 */
export const loginWithToken =
  ({ token, loginType, isRegistered = false }: LoginResult): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(startLogin());
    const isNewest = numberRequest();
    const answer = await askWebApi<Member>('GET', 'v1/member', { headers: { 'x-member-token': token } });
    // Since it was asked, the member may have logged out or in anew: then the answer is about a login that is over.
    if (!isCurrentMemberToken(token)) return;
    if (answer.kind === 'refused' && !answer.isServerFault && answer.status.code !== undefined) {
      dispatch(failLogin('LOGIN_VERIFY_FAILED', answer.status));
    }
    if (answer.kind === 'accepted' && answer.reply && isNewest()) {
      dispatch(loginSuccess({ member: answer.reply.data, token, loginType: loginType || 'token', isRegistered }));
    }
  };

/** Takes the answer to a login: what the caller gets is the reply, or nothing when there is no login. */
const receiveLogin =
  (
    answer: Answer<LoginReply>,
    { failure, ...login }: { failure: LoginFailure; loginType: LoginType; isRegistered?: boolean },
  ): AppThunk<ApiResponse<LoginReply> | undefined> =>
  (dispatch, getState) => {
    // A slow answer must neither end nor replace the login that another attempt has brought meanwhile.
    if (getState().user.isLoggedIn) return undefined;
    if (answer.kind === 'refused') dispatch(failLogin(failure, answer.status));
    if (answer.kind === 'accepted' && !answer.reply) dispatch(failLogin(failure, NO_REASON));
    if (answer.kind !== 'accepted' || !answer.reply) return undefined;
    dispatch(loginSuccess({ ...answer.reply.data, ...login }));
    return answer.reply;
  };

export const loginWithPassword =
  ({ email, password }: { email: string; password: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(startLogin());
    const answer = await askWebApi<LoginReply>('POST', 'v1/member/login/email', { body: { email, password } });
    dispatch(receiveLogin(answer, { failure: 'LOGIN_FAILED', loginType: 'email' }));
  };

const signInWithFacebook = (token: string) =>
  askWebApi<LoginReply>('POST', 'v1/member/login/facebook', { body: { token, locale: OvLocale.getLocale() } });

/** `token` is the one that Facebook gave. */
export const loginWithFacebook =
  ({
    token,
    isRegistered = false,
  }: {
    token: string;
    isRegistered?: boolean;
  }): AppThunk<Promise<ApiResponse<LoginReply> | undefined>> =>
  async (dispatch) => {
    dispatch(startLogin());
    const answer = await signInWithFacebook(token);
    const failure = isRegistered ? 'REGISTER_FAILED' : 'LOGIN_FAILED';
    return dispatch(receiveLogin(answer, { failure, loginType: 'facebook', isRegistered }));
  };

export const register =
  ({ email, password }: { email: string; password: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(startLogin());
    const answer = await askWebApi<LoginReply>('POST', 'v1/member/register', {
      body: { email, password, locale: OvLocale.getLocale() },
    });
    const token = answer.kind === 'accepted' && answer.reply?.data.token;
    const verification = token && dispatch(loginWithToken({ token, isRegistered: true, loginType: 'email' }));
    dispatch(receiveLogin(answer, { failure: 'REGISTER_FAILED', loginType: 'email', isRegistered: true }));
    await verification;
  };

type AppleSignIn = {
  answer: Answer<LoginReply>;
  /** It ended at its first request, and `answer` is that one's. */
  isStateMissing?: boolean;
};

/** Apple's sign-in is tied to this login by a state that the back end gives for a random key. */
async function fetchAppleState(key: string): Promise<string | AppleSignIn> {
  const answer = await askWebApi<{ state: string }>('POST', 'v1/member/login/apple/state', { body: { key } });
  if (answer.kind !== 'accepted') return { answer, isStateMissing: true };
  return answer.reply?.data.state ?? { answer: { kind: 'accepted', reply: undefined }, isStateMissing: true };
}

async function finishAppleSignIn(
  platform: 'ios' | 'android',
  signIn: { code: string; state: string; key: string },
): Promise<AppleSignIn> {
  const answer = await askWebApi<LoginReply>('POST', 'v1/member/login/apple', {
    headers: { 'x-app-platform': platform },
    body: { ...signIn, locale: OvLocale.getLocale() },
  });
  return { answer };
}

// Who closes Apple's sheet or page wants no message about it.
const CANCELLED: AppleSignIn = { answer: { kind: 'unanswered' } };

async function signInWithAppleSheet(): Promise<AppleSignIn> {
  const key = createUuid();
  const [state, code] = await Promise.all([fetchAppleState(key), appleSignIn.requestCode().catch(() => null)]);
  if (code === null) return CANCELLED;
  return typeof state === 'string' ? finishAppleSignIn('ios', { code, state, key }) : state;
}

/** By their states: Android may bring back the page of an earlier press, as for a guest who left it to read a code. */
const appleKeys = new Map<string, string>();

async function signInWithApplePage(): Promise<AppleSignIn> {
  const key = createUuid();
  const state = await fetchAppleState(key);
  if (typeof state !== 'string') return state;
  appleKeys.set(state, key);
  const signIn = await appleSignIn
    .requestWebCode({ clientId: envConfig.APPLE_CLIENT_ID, redirectUri: `${envConfig.API_URL}v1/auth/apple`, state })
    .catch(() => null);
  return signIn ? finishAppleSignIn('android', { ...signIn, key: appleKeys.get(signIn.state) ?? key }) : CANCELLED;
}

const appleLogin =
  (signIn: () => Promise<AppleSignIn>) =>
  ({ isRegistered = false }): AppThunk<Promise<ApiResponse<LoginReply> | undefined>> =>
  async (dispatch) => {
    dispatch(startLogin());
    const { answer, isStateMissing } = await signIn();
    const failure = isRegistered && isStateMissing ? 'REGISTER_FAILED' : 'LOGIN_FAILED';
    return dispatch(receiveLogin(answer, { failure, loginType: 'apple', isRegistered }));
  };

/** On iOS, with the system's own sheet. */
export const loginWithApple = appleLogin(signInWithAppleSheet);

/** Everywhere else, through Apple's web page. */
export const loginWithAppleAndroid = appleLogin(signInWithApplePage);

/**
 * Takes the answer to a sign-in by which the member proves who it is, and gives its token; nothing when it was cancelled
 * or got no answer. A refusal, or another account, fails as a wrong password would, and the member's login stays.
 */
const receiveProof =
  (answer: Answer<LoginReply>, loginType: LoginType): AppThunk<string | undefined> =>
  (dispatch, getState) => {
    if (answer.kind === 'unanswered') return undefined;
    const login = answer.kind === 'accepted' ? answer.reply?.data : undefined;
    const { member } = getState().user;
    if (!member || login?.member?.id !== member.id) {
      const error: ApiError = new Error('The sign-in is not that of the member');
      error.response = { status: { code: API_ERROR_CODES.MEMBER_VERIFY_INVALID, msg: error.message } };
      throw error;
    }
    dispatch(loginSuccess({ ...login, loginType }));
    return login.token;
  };

/** `token` is the one that Facebook gave. */
export const proveWithFacebook =
  ({ token }: { token: string }): AppThunk<Promise<string | undefined>> =>
  async (dispatch) =>
    dispatch(receiveProof(await signInWithFacebook(token), 'facebook'));

export const proveWithApple = (): AppThunk<Promise<string | undefined>> => async (dispatch) => {
  const { answer } = await (isIOS ? signInWithAppleSheet() : signInWithApplePage());
  return dispatch(receiveProof(answer, 'apple'));
};
