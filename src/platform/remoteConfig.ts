import { firebaseSdk } from './firebaseSdk';

const loadConfig = firebaseSdk('Firebase Remote Config', () => {
  const sdk = require('@react-native-firebase/remote-config') as typeof import('@react-native-firebase/remote-config');
  return { sdk, config: sdk.getRemoteConfig() };
});

let defaults: Record<string, string | number | boolean> = {};

export const remoteConfig = {
  /** The values that hold until the service has answered. */
  setDefaults(values: Record<string, string | number | boolean>): void {
    defaults = { ...defaults, ...values };
  },

  /** Fetches the values, at most once in `cacheSeconds`, and puts them into force. */
  async fetchAndActivate(cacheSeconds: number): Promise<void> {
    const { sdk, config } = loadConfig();
    config.settings = { ...config.settings, minimumFetchIntervalMillis: cacheSeconds * 1000 };
    config.defaultConfig = defaults;
    await sdk.fetchAndActivate(config);
  },

  /** The value in force as text; an unknown key has the empty text. */
  getText(key: string): string {
    const { sdk, config } = loadConfig();
    return sdk.getString(config, key);
  },
};
