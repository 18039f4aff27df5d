import { deleteFromStorage, getDataFromStorage, PREV_STORE, saveToStorage } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { isJSON } from '@/core/utils';
import { KEPT_APP_FIELDS } from './app/appSlice';
import type { AppState } from './app/appTypes';
import type { RehydrateAction, RootState } from './types';
import { completeStoredUser } from './user/storedLogin';
import { KEPT_USER_FIELDS } from './user/userSlice';
import type { UserState } from './user/userTypes';

const STORE_ITEM = 'persist:root';

interface KeptStore {
  getState(): RootState;
  dispatch(action: RehydrateAction): unknown;
  subscribe(listener: () => void): unknown;
}

interface StoredSlices {
  app?: Partial<AppState>;
  user?: Partial<UserState>;
}

function pick<Item extends object>(item: Item, fields: readonly (keyof Item)[]): Partial<Item> {
  return Object.fromEntries(
    fields.filter((field) => Object.hasOwn(item, field)).map((field) => [field, item[field]]),
  ) as Partial<Item>;
}

async function readSlices(): Promise<StoredSlices | null> {
  const stored = await getDataFromStorage<StoredSlices>(STORE_ITEM);
  if (!stored || typeof stored !== 'object') return null;
  // An earlier version kept each slice as a text of its own.
  const read = <Slice>(slice: Slice): Slice => (typeof slice === 'string' && isJSON(slice) ? JSON.parse(slice) : slice);
  return { app: read(stored.app), user: read(stored.user) };
}

async function restore(store: KeptStore): Promise<void> {
  const stored = await readSlices();
  // On some phones protected items outlive the app: a new installation must not go on with the old one's payment.
  if (!stored) deleteFromStorage(PREV_STORE);
  const app = pick(stored?.app ?? {}, KEPT_APP_FIELDS);
  const user = pick(stored?.user ?? {}, [...KEPT_USER_FIELDS, 'token']);
  const action: RehydrateAction = {
    type: 'persist/REHYDRATE',
    key: 'root',
    payload: { app: { ...app, ...OvLocale.init(app) }, user: await completeStoredUser(user) },
  };
  store.dispatch(action);
}

/** Writes what the next start needs, once for all actions of a moment. The member's token never goes with it. */
function keepWriting(store: KeptStore): void {
  let written: RootState | undefined;
  let isPending = false;

  const write = () => {
    isPending = false;
    const state = store.getState();
    written = state;
    saveToStorage(STORE_ITEM, {
      app: pick(state.app, KEPT_APP_FIELDS),
      user: pick(state.user, KEPT_USER_FIELDS),
    });
  };
  const onChange = () => {
    const { app, user } = store.getState();
    if (isPending || (app === written?.app && user === written?.user)) return;
    isPending = true;
    queueMicrotask(write);
  };
  store.subscribe(onChange);
  onChange();
}

/** Brings back what the last run left and keeps it from then on. Nothing is drawn before this is done. */
export async function startPersistence(store: KeptStore): Promise<void> {
  await restore(store);
  keepWriting(store);
}
