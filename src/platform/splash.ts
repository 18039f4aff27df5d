import * as SplashScreen from 'expo-splash-screen';

/** The launch picture. A failure to hide it holds nothing back. */
export const splash = {
  keep: async (): Promise<void> => {
    await SplashScreen.preventAutoHideAsync().catch(() => undefined);
  },
  hide: async (): Promise<void> => {
    await SplashScreen.hideAsync().catch(() => undefined);
  },
};
