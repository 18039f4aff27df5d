import { StatusBar } from 'react-native';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { openExternal } from '@/platform/openExternal';

/** Shows a web page over the app and waits until it is closed. Never fails. */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    StatusBar.setBarStyle('dark-content', true);
    if (!(await inAppBrowser.isAvailable())) {
      openExternal(url);
      return;
    }
    const wasShown = await inAppBrowser.open(url, {
      showTitle: true,
      dismissButtonStyle: 'done',
      toolbarColor: '#FFFFFF',
      controlsColor: '#000000',
      readerMode: false,
    });
    if (wasShown) StatusBar.setBarStyle('light-content', true);
  } catch {
    // A page that does not open changes nothing for the traveller.
  }
}
