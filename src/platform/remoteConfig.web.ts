/*
 * Reads flags from a JSON file and answers from them, then from the defaults, then with the empty
 * text.
 */
import { completeAddress } from './completeAddress';
import { manifestExtra } from './manifest';

let defaults: Record<string, unknown> = {};
let values: Record<string, unknown> = {};
let fetchedAt = Number.NEGATIVE_INFINITY;

export const remoteConfig: typeof import('./remoteConfig').remoteConfig = {
  setDefaults(added) {
    defaults = { ...defaults, ...added };
  },

  async fetchAndActivate(cacheSeconds) {
    if (Date.now() - fetchedAt < cacheSeconds * 1000) return;
    const response = await fetch(
      `${completeAddress(String(manifestExtra.envConfig?.CDN_URL))}/static/app/remote-flags.json`,
    );
    if (!response.ok) throw new Error(`The remote flags could not be read: ${response.status}`);
    values = await response.json();
    // Set only after a good answer, so a failed fetch keeps the former values and the next call
    // tries again.
    fetchedAt = Date.now();
  },

  getText(key) {
    // A flag of false or 0 counts as a value; only null or a missing key falls through.
    const value = values[key] ?? defaults[key] ?? '';
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  },
};
