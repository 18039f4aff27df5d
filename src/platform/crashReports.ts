import { firebaseSdk } from './firebaseSdk';
import { quietly } from './phoneSdk';
import { removeSecrets } from './removeSecrets';

const loadCrashlytics = firebaseSdk('Crashlytics', () => {
  const sdk = require('@react-native-firebase/crashlytics') as typeof import('@react-native-firebase/crashlytics');
  return { sdk, crashlytics: sdk.getCrashlytics() };
});

/** Crashlytics. Reports never fail and nobody waits for them. */
export const crashReports = {
  recordError: (error: Error): void =>
    quietly(() => {
      const { sdk, crashlytics } = loadCrashlytics();
      sdk.recordError(crashlytics, removeSecrets(error));
    }),
  setUserId: (id: string): void =>
    quietly(() => {
      const { sdk, crashlytics } = loadCrashlytics();
      return sdk.setUserId(crashlytics, id);
    }),
  setAttributes: (attributes: Record<string, string>): void =>
    quietly(() => {
      const { sdk, crashlytics } = loadCrashlytics();
      return sdk.setAttributes(crashlytics, attributes);
    }),
  /** Ends the app, to try out the reporting. */
  crash: (): void =>
    quietly(() => {
      const { sdk, crashlytics } = loadCrashlytics();
      sdk.crash(crashlytics);
    }),
};
