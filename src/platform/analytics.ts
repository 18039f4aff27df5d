import { firebaseSdk } from './firebaseSdk';

const loadAnalytics = firebaseSdk('Firebase Analytics', () => {
  const sdk = require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');
  return { sdk, analytics: sdk.getAnalytics() };
});

/** Firebase Analytics. */
export const analytics = {
  async getAppInstanceId(): Promise<string | null> {
    const { sdk, analytics: instance } = loadAnalytics();
    return sdk.getAppInstanceId(instance);
  },
  async logEvent(name: string, parameters: Record<string, unknown>): Promise<void> {
    const { sdk, analytics: instance } = loadAnalytics();
    await sdk.logEvent(instance, name, parameters);
  },
  /** Null forgets the member. */
  async setUserId(id: string | null): Promise<void> {
    const { sdk, analytics: instance } = loadAnalytics();
    await sdk.setUserId(instance, id);
  },
};
