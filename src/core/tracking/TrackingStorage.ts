import { plainStorage } from '@/platform/plainStorage';

const ITEM = 'TrackingStorage';

interface Entry {
  value: unknown;
  /** Unix seconds; an entry without it never dies. */
  expires?: number;
}

type Entries = Record<string, Entry>;

async function read(): Promise<Entries> {
  const text = await plainStorage.getItem(ITEM);
  try {
    const entries = JSON.parse(text ?? '{}');
    // A damaged item counts as empty: the next value written replaces it.
    return typeof entries === 'object' && entries !== null && !Array.isArray(entries) ? entries : {};
  } catch {
    return {};
  }
}

const write = (entries: Entries) => plainStorage.setItem(ITEM, JSON.stringify(entries));

const isDead = (entry: Entry) => Boolean(entry.expires) && Date.now() > (entry.expires as number) * 1000;

let lastOperation: Promise<unknown> = Promise.resolve();

// Every operation reads and rewrites the one item, so they run one after the other.
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
}

const remove = (...keys: string[]): Promise<void> =>
  inTurn(async () => {
    const entries = await read();
    for (const key of keys) delete entries[key];
    await write(entries);
  }).catch(() => undefined);

/** Where the traveller came from and who they are to marketing: named values, each with its own end. */
export const TrackingStorage = {
  set: (key: string, value: unknown, { expires }: { expires?: number } = {}): Promise<void> =>
    inTurn(async () => write({ ...(await read()), [key]: { value, expires } })),

  /** Null for a value that has expired, nothing for one that never was. */
  get: (key: string): Promise<unknown> =>
    inTurn(async () => {
      const entry = (await read())[key];
      if (!entry || !isDead(entry)) return entry?.value;
      remove(key);
      return null;
    }),

  getAll: (): Promise<Record<string, unknown>> =>
    inTurn(async () => {
      const entries = Object.entries(await read());
      const dead = entries.filter(([, entry]) => isDead(entry)).map(([key]) => key);
      if (dead.length > 0) remove(...dead);
      return Object.fromEntries(entries.filter(([, entry]) => !isDead(entry)).map(([key, { value }]) => [key, value]));
    }),

  remove: (key: string): Promise<void> => remove(key),
};
