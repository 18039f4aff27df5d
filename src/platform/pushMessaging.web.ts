/*
 * Answers with a fixed token, granted permission and no launching notification; outside production
 * builds, window events play the presses.
 */
import { isProductionBuild } from './manifest';
import type { PushNotification } from './pushMessaging';

const PUSH_EVENT = 'orvane:push';

export const pushMessaging: typeof import('./pushMessaging').pushMessaging = {
  getToken: async () => 'browser-push-token',
  getInitialNotification: async () => null,
  onOpened(handler) {
    if (isProductionBuild) return () => undefined;
    const listener = (event: Event) => handler((event as CustomEvent<PushNotification>).detail);
    window.addEventListener(PUSH_EVENT, listener);
    // Removal needs the very function that was added, hence the `listener` constant.
    return () => window.removeEventListener(PUSH_EVENT, listener);
  },
  hasPermission: async () => true,
};
