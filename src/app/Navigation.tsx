import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StatusBar } from 'react-native';

import { envConfig } from '@/core/config';
import { openUrl } from '@/data/links';
import { closeTopScreen, keysInFront, navigationRef, ROUTE_NAME_MAP } from '@/navigation';
import { analytics } from '@/platform/analytics';
import { addBackKeyListener } from '@/platform/backKey';
import { addLinkListener, getInitialLink } from '@/platform/launchLink';
import { segmentation } from '@/platform/segmentation';
import { openLinkPath } from './linkPaths';
import { RootStack } from './navigators/RootStack';
import { ROUTE_NAME_TO_PAGE_KEY } from './pageKeys';

const SAME_LINK_MS = 5000;

const WITHOUT_CLOCK = new Set<string>([ROUTE_NAME_MAP.PHOTO_PREVIEW, ROUTE_NAME_MAP.YOUTUBE_MODAL]);

const reportPage = (name = '') => segmentation.setCurrentPage(ROUTE_NAME_TO_PAGE_KEY[name] ?? '');

/** All screens, the one listener for links from outside, and the reports on which screen shows. */
export function Navigation({ urlPrefix }: { urlPrefix: string }) {
  const lastRouteName = useRef<string>(undefined);

  async function reportScreen() {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === lastRouteName.current) return;
    lastRouteName.current = name;
    reportPage(name);
    try {
      await analytics.logEvent('screen_view', { screen_name: name, screen_class: name });
    } catch {
      // Forgotten, so the next change reports it again.
      if (lastRouteName.current === name) lastRouteName.current = undefined;
      return;
    }
    // The report may come late, and a photo show by now.
    if (!WITHOUT_CLOCK.has(navigationRef.getCurrentRoute()?.name ?? '')) StatusBar.setHidden(false);
    StatusBar.setBarStyle('light-content', true);
  }

  useBackKey();
  useLinks(urlPrefix);

  // The container gets no link configuration: it would open links by itself beside `navigate`, and in the browser
  // write every route parameter into the address.
  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      onReady={() => reportPage(navigationRef.getCurrentRoute()?.name)}
      onStateChange={reportScreen}
    >
      <RootStack />
    </NavigationContainer>
  );
}

// A layout effect, so that every screen's own listener comes later and is asked first.
function useBackKey() {
  useLayoutEffect(
    () =>
      addBackKeyListener(() => {
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
        closeTopScreen();
        return true;
      }),
    [],
  );
}

function useLinks(urlPrefix: string) {
  useEffect(() => {
    let last = { url: '', ignoredUntil: 0 };
    async function receive(url: string | null) {
      // Apple's answer is for the login that waits for it.
      if (!url || url.startsWith(envConfig.APPLE_RETURN_URL)) return;
      const isOpened = openLinkPath(url, urlPrefix);
      // The system may deliver the launch link a second time, and hand back at once a link that no page here fits.
      if (url === last.url && Date.now() < last.ignoredUntil) return;
      const link = { url, ignoredUntil: Number.POSITIVE_INFINITY };
      last = link;
      // In this pause the opened page is drawn.
      await null;
      const page = keysInFront().join();
      // The router opens it once more, with the link's marketing fields, and would close what was opened since.
      const isWanted = () => !isOpened || keysInFront().join().startsWith(page);
      // A link in a scheme of the app's own, such as the way back from a login, would only come here again.
      await openUrl(url, !url.startsWith('http'), false, {}, isWanted).catch(() => undefined);
      // Read from the clock, for timers stand still while the guest is in another app.
      link.ignoredUntil = Date.now() + SAME_LINK_MS;
    }
    getInitialLink().then(receive);
    return addLinkListener(receive);
  }, [urlPrefix]);
}
