import { deleteFromStorage, getDataFromStorage, OV_MEMBER_TOKEN, saveToStorage } from '@/core/config';

// Held in memory too: requests sent right after a login or a logout must not wait for the storage.
let currentToken: string | undefined;

// A logout right after a login must find the token already written, or it would come back with the next start.
let lastWrite: Promise<unknown> = Promise.resolve();

/** The logged-in member's token, or an empty text. */
export async function getMemberToken(): Promise<string> {
  if (currentToken === undefined) {
    const stored = await getDataFromStorage<{ memberToken?: string }>(OV_MEMBER_TOKEN);
    // A login may have come while the storage was read.
    currentToken ??= stored?.memberToken ?? '';
  }
  return currentToken;
}

export function saveMemberToken(token: string): void {
  currentToken = token;
  lastWrite = lastWrite.then(() => saveToStorage(OV_MEMBER_TOKEN, { memberToken: token }));
}

export function deleteMemberToken(): void {
  currentToken = '';
  lastWrite = lastWrite.then(() => deleteFromStorage(OV_MEMBER_TOKEN));
}

/** False once the member has logged out or logged in anew. */
export function isCurrentMemberToken(token: string | null): boolean {
  return token === currentToken;
}

/** True once another login has taken the place of this token's. */
export function isReplacedMemberToken(token: string | null): boolean {
  return Boolean(currentToken) && token !== currentToken;
}

export const HEADER_KEYS = { memberToken: 'x-member-token' };

/** Request options that speak for the member whose token this is. */
export function asMember(token: string | null): { headers: Record<string, string> } {
  return { headers: { [HEADER_KEYS.memberToken]: token ?? '' } };
}
