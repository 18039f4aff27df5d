// Each item is encrypted with a key that the browser keeps but never hands out, so reading the page's storage
// is not enough to read a value.
const ITEMS = 'items';
const KEYS = 'keys';

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  database ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('orvane-secure', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(ITEMS);
      request.result.createObjectStore(KEYS);
    };
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => {
      database = undefined;
      reject(request.error);
    };
  });
  return database;
}

async function run<Result>(
  store: string,
  mode: IDBTransactionMode,
  action: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const transaction = (await openDatabase()).transaction(store, mode);
  const request = action(transaction.objectStore(store));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onerror = () => reject(transaction.error);
    transaction.onabort = () => reject(transaction.error);
  });
}

let key: Promise<CryptoKey> | undefined;

async function loadKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // Two windows may start at once: the first key stored is the key of both.
  await run(KEYS, 'readwrite', (store) => store.add(fresh, 'main')).catch(() => undefined);
  return run<CryptoKey>(KEYS, 'readonly', (store) => store.get('main'));
}

function getKey(): Promise<CryptoKey> {
  key ??= loadKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

interface SealedItem {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

export const secureStorage: typeof import('./secureStorage').secureStorage = {
  async getItem(name) {
    // The first start makes the key: a login must be stored at once, or a reload right after it would end it.
    const [item, itemKey] = await Promise.all([
      run<SealedItem | undefined>(ITEMS, 'readonly', (store) => store.get(name)),
      getKey(),
    ]);
    if (!item) return null;
    const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: item.iv }, itemKey, item.data);
    return new TextDecoder().decode(data);
  },

  async setItem(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), new TextEncoder().encode(text));
    await run(ITEMS, 'readwrite', (store) => store.put({ iv, data } satisfies SealedItem, name));
  },

  async removeItem(name) {
    await run(ITEMS, 'readwrite', (store) => store.delete(name));
  },
};
