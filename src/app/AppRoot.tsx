import { useEffect, useState } from 'react';
import { ActivityIndicator, StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig, getIOSStatusBarHeight, getOs, isAndroid } from '@/core/config';
import { CURRENCY_OPTIONS, currencyMapByLocal, DEFAULT_LOCALE, useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { fetchAppVersion, fetchRemoteConfig, setAppCurrency } from '@/data/store/app';
import { loginWithToken } from '@/data/store/user';
import { giveBackUntouchedOrder } from '@/features/payment/blocks/giveBackUntouchedOrder';
import { AboveEverything } from '@/platform/AboveEverything';
import { AlertHost } from '@/platform/AlertHost';
import { errorReports } from '@/platform/errorReports';
import { reachability } from '@/platform/reachability';
import { splash } from '@/platform/splash';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { Notify } from '@/ui/widgets/Notify';
import { LoadingText, LoadingVeil, OfflineBand, OfflineText, Wrapper } from './AppRoot.styles';
import { Navigation } from './Navigation';
import { useForcedUpdate } from './useForcedUpdate';
import { useRefusedLogin } from './useRefusedLogin';

// Read before the safe area is known, so it goes by the phone's shape.
const iosStatusBarHeight = getIOSStatusBarHeight();

/** The root view: what is checked at each start, all screens, and what may lie above every one of them. */
export function AppRoot() {
  useStartUpChecks();
  useDefaultCurrency();
  useForcedUpdate();
  useRefusedLogin();

  return (
    <Wrapper>
      <Navigation urlPrefix={`${envConfig.DEEP_LINK_SCHEME}://`} />
      <Notify />
      <FlashNoticeWithButton />
      <LoadingOverlay />
      <OfflineBar />
      <AlertHost />
    </Wrapper>
  );
}

function useStartUpChecks() {
  const dispatch = useAppDispatch();
  const { isLoggedIn, token, loginType } = useAppSelector((state) => state.user);
  const [storedLogin] = useState({ isLoggedIn, token, loginType });

  useEffect(() => {
    const { isLoggedIn, token, loginType } = storedLogin;
    if (isLoggedIn && token) dispatch(loginWithToken({ token, loginType }));
    StatusBar.setHidden(false, 'fade');
    StatusBar.setBarStyle('light-content', true);
    // Without the file the app goes on as the newest version would.
    dispatch(fetchAppVersion()).catch(() => undefined);
    dispatch(fetchRemoteConfig('MAP_LIST_ENABLE'));
    giveBackUntouchedOrder();
    splash.hide();
  }, [dispatch, storedLogin]);
}

// A guard: the restored store always has a currency.
function useDefaultCurrency() {
  const dispatch = useAppDispatch();
  const locale = useAppSelector((state) => state.app.locale) ?? DEFAULT_LOCALE;
  const currency = useAppSelector((state) => state.app.currency);
  useEffect(() => {
    if (!currency) dispatch(setAppCurrency(currencyMapByLocal[locale.toLowerCase()] ?? CURRENCY_OPTIONS.TW));
  }, [currency, dispatch, locale]);
}

function LoadingOverlay() {
  const { t } = useLocale();
  const showLoading = useAppSelector((state) => state.app.showLoading);
  if (!showLoading) return null;
  return (
    <AboveEverything>
      <LoadingVeil testID="app-loading">
        <ActivityIndicator size="large" color="#1EA1D6" />
        <LoadingText>{t('check.wording.loading_please_wait')}</LoadingText>
      </LoadingVeil>
    </AboveEverything>
  );
}

function OfflineBar() {
  const { t } = useLocale();
  const insets = useSafeAreaInsets();
  const connectionType = useConnectionType();
  if (connectionType !== 'none' && connectionType !== 'unknown') return null;
  return (
    <AboveEverything>
      <OfflineBand testID="offline-bar" $height={24 + (isAndroid ? insets.top : iosStatusBarHeight)}>
        <OfflineText>{t('alert.wording.currently_offline')}</OfflineText>
      </OfflineBand>
    </AboveEverything>
  );
}

function useConnectionType(): string | undefined {
  const [type, setType] = useState<string>();
  useEffect(() => {
    try {
      return reachability.subscribe((state) => setType(state.type));
    } catch (error) {
      errorReports.captureException(error, {
        tags: { component: 'AppRoot', module: 'reachability', action: 'addEventListener' },
        extra: { platform: getOs() },
      });
      return undefined;
    }
  }, []);
  return type;
}
