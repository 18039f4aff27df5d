import * as SecureStore from 'expo-secure-store';

// Some phones refuse items above 2,048 bytes. A character takes at most 3 bytes here (a pair of them 4).
const PIECE_LENGTH = 600;
// Each writing has a number of its own, so an interrupted one leaves the former value whole.
const HEAD = /^pieces:(\w+):(\d+)$/;

function cut(text: string): string[] {
  const pieces: string[] = [];
  for (let start = 0; start < text.length; ) {
    let end = Math.min(start + PIECE_LENGTH, text.length);
    // Half a character cannot be stored.
    if (end < text.length && /[\uD800-\uDBFF]/.test(text.charAt(end - 1))) end -= 1;
    pieces.push(text.slice(start, end));
    start = end;
  }
  return pieces;
}

/** A phone refuses now and then, such as while it is being unlocked. That must not pass for "nothing there". */
const read = (key: string): Promise<string | null> =>
  SecureStore.getItemAsync(key).catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return SecureStore.getItemAsync(key);
  });

const pieceKey = (key: string, writing: string, index: number) => `${key}.${writing}.${index}`;

async function removePieces(key: string, head: string | null): Promise<void> {
  const [, writing, count] = head?.match(HEAD) ?? [];
  if (!writing) return;
  for (let index = 0; index < Number(count); index++) await SecureStore.deleteItemAsync(pieceKey(key, writing, index));
}

/** Text items of any length in the system's protected storage. */
export const secureStorage = {
  async getItem(key: string): Promise<string | null> {
    const head = await read(key);
    const [, writing, count] = head?.match(HEAD) ?? [];
    if (!writing) return null;
    let text = '';
    for (let index = 0; index < Number(count); index++) {
      const piece = await read(pieceKey(key, writing, index));
      if (piece === null) return null;
      text += piece;
    }
    return text;
  },

  async setItem(key: string, text: string): Promise<void> {
    const former = await SecureStore.getItemAsync(key).catch(() => null);
    const writing = Date.now().toString(36) + Math.random().toString(36).slice(2, 6);
    const pieces = cut(text);
    for (const [index, piece] of pieces.entries()) {
      await SecureStore.setItemAsync(pieceKey(key, writing, index), piece);
    }
    await SecureStore.setItemAsync(key, `pieces:${writing}:${pieces.length}`);
    await removePieces(key, former);
  },

  async removeItem(key: string): Promise<void> {
    const head = await SecureStore.getItemAsync(key).catch(() => null);
    await SecureStore.deleteItemAsync(key);
    await removePieces(key, head);
  },
};
