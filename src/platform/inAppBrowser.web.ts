import { openNewTab } from './openNewTab';
import { recordCall } from './recordCall';

// A tab of its own stands in for the sheet. Its page must not reach back into this one, so nobody here learns
// when it is closed.
export const inAppBrowser: typeof import('./inAppBrowser').inAppBrowser = {
  isAvailable: async () => true,
  open: async (url, options, onFailure) => {
    if (!/^https?:/i.test(url)) {
      onFailure?.(new Error(`Not a web address: ${url}`));
      return false;
    }
    recordCall('inAppBrowser', 'open', options ? [url, options] : [url]);
    openNewTab(url);
    return true;
  },
  close: async () => recordCall('inAppBrowser', 'close'),
};
