import { plainStorage } from '@/platform/plainStorage';
import { secureStorage } from '@/platform/secureStorage';
import { OV_MEMBER_TOKEN, PREV_STORE, UNTOUCHED_ORDER } from './constants';

// Each holds a credential: the member's, or an order's payment token.
const PROTECTED_KEYS = [OV_MEMBER_TOKEN, PREV_STORE, UNTOUCHED_ORDER];

async function readProtected(key: string): Promise<string | null> {
  const text = await secureStorage.getItem(key);
  if (text !== null) return text;
  // An earlier version kept it as a plain item.
  const plainText = await plainStorage.getItem(key);
  if (plainText !== null) {
    await secureStorage.setItem(key, plainText);
    await plainStorage.removeItem(key);
  }
  return plainText;
}

/** Null when there is no such item or it cannot be read. */
export async function getDataFromStorage<Value = unknown>(key: string): Promise<Value | null> {
  try {
    const text = PROTECTED_KEYS.includes(key) ? await readProtected(key) : await plainStorage.getItem(key);
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

/** Fails only for a value that has no JSON form; a failed write is lost silently. */
export async function saveToStorage(key: string, value: unknown): Promise<void> {
  const text = JSON.stringify(value) ?? 'null';
  const storage = PROTECTED_KEYS.includes(key) ? secureStorage : plainStorage;
  await storage.setItem(key, text).catch(() => undefined);
}

export async function deleteFromStorage(key: string): Promise<void> {
  if (PROTECTED_KEYS.includes(key)) await secureStorage.removeItem(key).catch(() => undefined);
  await plainStorage.removeItem(key).catch(() => undefined);
}
