import { phoneSdk } from './phoneSdk';

const loadLogger = phoneSdk(
  'The Facebook SDK',
  () => (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')).AppEventsLogger,
);

/** Facebook app events. */
export const socialEvents = {
  logEvent: async (name: string, parameters: Record<string, string | number>): Promise<void> =>
    loadLogger().logEvent(name, parameters),
};
