import { deleteFromStorage, OV_MEMBER_ID, saveToStorage } from '@/core/config';
import type { Member } from '@/data/http';
import { deleteMemberToken, getMemberToken, saveMemberToken } from '@/data/memberToken';
import type { UserState } from './userTypes';

export function storeLogin(token: string, member: Member | undefined): void {
  saveMemberToken(token);
  if (member) saveToStorage(OV_MEMBER_ID, member.id);
}

export function clearStoredLogin(): void {
  deleteMemberToken();
  deleteFromStorage(OV_MEMBER_ID);
}

/** Puts the token, which is never written with the rest, back into what the last run left. */
export async function completeStoredUser(stored: Partial<UserState>): Promise<Partial<UserState>> {
  // An earlier version kept the token here.
  if (stored.token && !(await getMemberToken())) saveMemberToken(stored.token);
  const token = stored.isLoggedIn ? await getMemberToken() : null;
  if (token) return { ...stored, token };
  // On some phones the token outlives the app, and a registration that is cut off leaves one too. Requests must not
  // speak for a member who is not logged in.
  clearStoredLogin();
  const { loginType = null, loginEmail = '' } = stored;
  return { loginType, loginEmail, token: null };
}
