import * as WebBrowser from 'expo-web-browser';
import { AppState } from 'react-native';

export interface InAppBrowserOptions {
  showTitle?: boolean;
  toolbarColor?: string;
  controlsColor?: string;
  dismissButtonStyle?: 'done' | 'close' | 'cancel';
  readerMode?: boolean;
}

/** An iPhone answers while the page still slides away, and a dialog that closes just then may stay for good. */
const IOS_CLOSES_MS = 600;

// Android answers as soon as the page shows: it is closed when the app is back in front.
function waitForReturn(): Promise<void> {
  return new Promise((resolve) => {
    let hasLeft = AppState.currentState !== 'active';
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') hasLeft = true;
      else if (hasLeft) {
        subscription.remove();
        resolve();
      }
    });
  });
}

/** A web page that covers the whole app. No operation here ever fails. */
export const inAppBrowser = {
  async isAvailable(): Promise<boolean> {
    return true;
  },

  /** Waits until the traveller has closed the page. False when it could not be shown; `onFailure` hears why. */
  async open(url: string, options: InAppBrowserOptions = {}, onFailure?: (error: unknown) => void): Promise<boolean> {
    try {
      const result = await WebBrowser.openBrowserAsync(url, {
        ...options,
        // In any other, an iPhone keeps the app's white clock and battery, and the page's bar is white too.
        presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
        // In a task of its own, Android would bring back a page that was left open, in place of this one.
        createTask: false,
      });
      if (result.type === WebBrowser.WebBrowserResultType.OPENED) await waitForReturn();
      else await new Promise((resolve) => setTimeout(resolve, IOS_CLOSES_MS));
      return true;
    } catch (error) {
      onFailure?.(error);
      return false;
    }
  },

  /** Android cannot close the page from here; the traveller does. */
  async close(): Promise<void> {
    try {
      await WebBrowser.dismissBrowser();
    } catch {}
  },
};
