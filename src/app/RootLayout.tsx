import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';

import { envConfig } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { queryKey as unreadStatusKey } from '@/data/notifications';
import { TappayLib } from '@/data/payment';
import { queryClient } from '@/data/queryClient';
import { getRailToday } from '@/data/rules/rail';
import { restoreStore, store } from '@/data/store';
import { setAppRunningState } from '@/data/store/app';
import { errorReports } from '@/platform/errorReports';
import { ScreenArea } from '@/platform/ScreenArea';
import { splash } from '@/platform/splash';
import { requestTrackingPermission } from '@/platform/trackingPermission';
import { iconFonts } from '@/ui/icons/fonts';
import { sendHeld } from '@/ui/widgets/undoNotice';
import { AppRoot } from './AppRoot';
import { InitializeConfig, SafeAreaInitializer } from './InitializeConfig';
import { registerAppsFlyer } from './registerAppsFlyer';
import { startNewDay } from './startNewDay';

splash.keep();
OvLocale.init();
ZuRivivere.init();
const restored = restoreStore();
// A font that fails to load doesn't keep the guest out.
const fontsLoaded = loadAsync(iconFonts).catch(() => undefined);
errorReports.start({ dsn: envConfig.SENTRY_DSN, environment: envConfig.ENV });

export function RootLayout() {
  const isReady = useLaunch();
  const isRestored = useRestored();
  useServices();

  if (!isReady) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ScreenArea>
        <KeyboardProvider>
          <ActionSheetProvider>
            <QueryClientProvider client={queryClient}>
              <Provider store={store}>
                {isRestored && (
                  <>
                    <InitializeConfig />
                    <SafeAreaInitializer />
                    <AppRoot />
                  </>
                )}
              </Provider>
            </QueryClientProvider>
          </ActionSheetProvider>
        </KeyboardProvider>
      </ScreenArea>
    </GestureHandlerRootView>
  );
}

/** Nothing is drawn before the icons can be. The launch picture stays until then, and `AppRoot` hides it. */
function useLaunch(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    fontsLoaded.then(() => setIsReady(true));
  }, []);
  return isReady;
}

function useRestored(): boolean {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    restored.finally(() => setIsRestored(true));
  }, []);
  return isRestored;
}

/** The day here, and the one in Taiwan: far away from there they begin at different hours, and either ends something. */
const getDays = () => `${inDays(0)} ${getRailToday()}`;

// Those of the first searches: on Android a message can start the app unseen, days before the guest opens it.
let days = getDays();

function noticeNewDay() {
  if (getDays() !== days) startNewDay();
  days = getDays();
}

function useServices() {
  useEffect(() => {
    noticeNewDay();
    const subscription = AppState.addEventListener('change', (state) => {
      store.dispatch(setAppRunningState(state));
      if (state === 'background') sendHeld();
      if (state !== 'active') return;
      queryClient.invalidateQueries({ queryKey: [unreadStatusKey] });
      queryClient.invalidateQueries({ queryKey: ['fetchNotificationList'] });
      noticeNewDay();
    });
    const unregisterAppsFlyer = registerAppsFlyer();
    requestTrackingPermission().catch(() => undefined);
    setUpPaymentGateway();
    return () => {
      subscription.remove();
      unregisterAppsFlyer();
    };
  }, []);
}

function setUpPaymentGateway() {
  try {
    TappayLib.setup({
      appId: envConfig.TAPPAY_APP_ID,
      appKey: envConfig.TAPPAY_APP_KEY,
      serverType: envConfig.TAPPAY_ENV,
    });
  } catch {
    // A build without the gateway says so when the guest wants to pay.
  }
}
