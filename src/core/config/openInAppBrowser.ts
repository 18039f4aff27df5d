import { StatusBar } from 'react-native';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { openExternal } from '@/platform/openExternal';

const LOOK = {
  showTitle: true,
  dismissButtonStyle: 'done',
  toolbarColor: '#FFFFFF',
  controlsColor: '#000000',
  readerMode: false,
} as const;

/** Shows a web page over the app and waits until it is closed. Never fails: who wants to know gives `onFailure`. */
export async function openInAppBrowser(url: string, onFailure?: (error: unknown) => void): Promise<void> {
  try {
    StatusBar.setBarStyle('dark-content', true);
    if (!(await inAppBrowser.isAvailable())) {
      openExternal(url);
      return;
    }
    const wasShown = await inAppBrowser.open(url, LOOK, onFailure);
    if (wasShown) StatusBar.setBarStyle('light-content', true);
  } catch (error) {
    onFailure?.(error);
  }
}
