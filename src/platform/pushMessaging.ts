import { firebaseSdk } from './firebaseSdk';

export interface PushNotification {
  data?: Record<string, string>;
  messageId?: string;
}

const loadMessaging = firebaseSdk('Firebase Cloud Messaging', () => {
  const sdk = require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  return { sdk, messaging: sdk.getMessaging() };
});

export const pushMessaging = {
  /** The device's push token. Fails while the service gives none. */
  async getToken(): Promise<string> {
    const { sdk, messaging } = loadMessaging();
    return sdk.getToken(messaging);
  },

  /** The notification whose press launched the app, or null. */
  async getInitialNotification(): Promise<PushNotification | null> {
    try {
      const { sdk, messaging } = loadMessaging();
      return (await sdk.getInitialNotification(messaging)) as PushNotification | null;
    } catch {
      return null;
    }
  },

  /** Notifications pressed while the app runs in the background. */
  onOpened(handler: (notification: PushNotification) => void): () => void {
    try {
      const { sdk, messaging } = loadMessaging();
      return sdk.onNotificationOpenedApp(messaging, (message) => handler(message as PushNotification));
    } catch {
      return () => undefined;
    }
  },

  /** Whether the system lets the app show notifications. Reads it, never asks for it. */
  async hasPermission(): Promise<boolean> {
    const { sdk, messaging } = loadMessaging();
    return (await sdk.hasPermission(messaging)) > 0;
  },
};
