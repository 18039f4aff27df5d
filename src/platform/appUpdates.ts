import { requireOptionalNativeModule } from 'expo';

interface UpdatesModule {
  isEnabled: boolean;
  isEmbeddedLaunch: boolean;
  isEmergencyLaunch: boolean;
  updateId?: string | null;
  channel?: string | null;
  runtimeVersion?: string | null;
  /** An ISO time. */
  commitTime?: string | null;
  checkForUpdateAsync(): Promise<{ isAvailable?: boolean; manifest?: unknown }>;
}

const updates = requireOptionalNativeModule<UpdatesModule>('ExpoUpdates');

/** Updates of the app's own code without the store. A build may come without them. */
export const appUpdates = {
  getRunning: () => ({
    channel: updates?.channel || null,
    runtimeVersion: updates?.runtimeVersion || null,
    updateId: updates?.updateId || null,
    createdAt: updates?.commitTime || null,
    isEmbeddedLaunch: updates?.isEmbeddedLaunch ?? false,
    isEmergencyLaunch: updates?.isEmergencyLaunch ?? false,
    isEnabled: updates?.isEnabled ?? false,
  }),
  /** Whether a newer one waits. */
  check: async (): Promise<boolean> => {
    if (!updates) throw new Error('The update service (expo-updates) is not linked into this build.');
    const { isAvailable, manifest } = await updates.checkForUpdateAsync();
    return isAvailable ?? Boolean(manifest);
  },
};
