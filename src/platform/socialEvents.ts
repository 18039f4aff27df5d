import { loadFacebookSdk } from './facebookSdk';

/** Facebook app events. */
export const socialEvents = {
  logEvent: async (name: string, parameters: Record<string, string | number>): Promise<void> =>
    loadFacebookSdk().AppEventsLogger.logEvent(name, parameters),
};
