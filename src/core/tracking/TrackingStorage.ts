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

/** Judges when its turn comes: a dead value may have been written anew by then. */
const removeIf = (isUnwanted: (entry: Entry, key: string) => boolean): Promise<void> =>
  inTurn(async () => {
    const entries = Object.entries(await read());
    await write(Object.fromEntries(entries.filter(([key, entry]) => !isUnwanted(entry, key))));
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
      removeIf(isDead);
      return null;
    }),

  getAll: (): Promise<Record<string, unknown>> =>
    inTurn(async () => {
      const entries = Object.entries(await read());
      const live = entries.filter(([, entry]) => !isDead(entry));
      if (live.length < entries.length) removeIf(isDead);
      return Object.fromEntries(live.map(([key, { value }]) => [key, value]));
    }),

  remove: (unwanted: string): Promise<void> => removeIf((_, key) => key === unwanted),
};
