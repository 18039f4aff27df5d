import type { ApiStatus, Member } from '@/data/http';

export type LoginType = 'email' | 'facebook' | 'apple' | 'token';

export interface UserState {
  member: Member | null;
  token: string | null;
  loginType: LoginType | null;
  /** The address of the last e-mail login, offered again after a logout. */
  loginEmail: string;
  isLoggedIn: boolean;
  isLoginLoading: boolean;
  isForgetProcessing: boolean;
  loginError: ApiStatus | null;
  registerError: ApiStatus | null;
  forgetFailed: boolean;
  forgetFailedMessage: string | null;
  isUpdated: boolean;
  isUpdating: boolean;
  updateFailed: boolean;
  updateFailedMessage: unknown;
  /** The member belongs to a company account. */
  isEnterpriseUser: boolean;
  enterpriseAffiliateId: string;
  isRegistered: boolean;
  /** The login's own address may be a relay, so the member keeps another one for bookings. */
  isSupportContactEmail: boolean;
}
