import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface NetworkingModule extends TurboModule {
  clearCookies(callback: (hasCleared: boolean) => void): void;
}

/** The cookies that servers have set in answers to the app's requests. */
export const cookies = {
  /** Those held for an address. A phone keeps them to itself. */
  read: (_address: string): string | undefined => undefined,
  clear: (): void => TurboModuleRegistry.get<NetworkingModule>('Networking')?.clearCookies(() => undefined),
};
