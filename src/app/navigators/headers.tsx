import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { doNothing } from '@/core/utils';
import { isBookingOpen, navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { Header } from '@/ui/widgets/Header';
import { Cross } from './headers.styles';

type HeaderInputs = Partial<ComponentProps<typeof Header>>;

/** The parameters a header may read; a screen may set them on its route at any time. */
// biome-ignore lint/suspicious/noExplicitAny: every route has its own.
export const paramsOf = (route: { params?: object }): Record<string, any> => route.params ?? {};

/** The plain header of a pushed screen. Its title is the route's own unless one is given. */
function RouteHeader({ route, inputs }: NativeStackHeaderProps & { inputs: HeaderInputs }) {
  const screen = useScreen();
  return <Header title={paramsOf(route).title ?? ''} onLeftButtonPressed={screen.close} {...inputs} />;
}

export function routeHeader(inputs: HeaderInputs = {}): NativeStackNavigationOptions {
  return { headerShown: true, header: (props) => <RouteHeader {...props} inputs={inputs} /> };
}

/** The sheet header of a modal screen: a close cross, and a grabber on iOS. */
export function modalHeader(inputs: HeaderInputs = {}): NativeStackNavigationOptions {
  return routeHeader({ isModal: true, isBack: false, hasGrabber: isIOS, ...inputs });
}

/** The left button calls what the screen has set as `handleGoBack`; without it, it goes back. */
export const headerWithOwnWayBack: NativeStackNavigationOptions = {
  headerShown: true,
  header: (props) => {
    const { handleGoBack } = paramsOf(props.route);
    return <RouteHeader {...props} inputs={handleGoBack ? { onLeftButtonPressed: () => handleGoBack() } : {}} />;
  },
};

/** Only a swipe from the screen's edge goes back. A newer iPhone would take others from photos, maps and web pages. */
export const backFromEdge: NativeStackNavigationOptions = { fullScreenGestureEnabled: false };

/** Lets the screen below show through. */
export const overlay: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'transparent' },
};

/** A photo or video on all of the screen. On Android it hides the status bar itself. */
export const fullScreenOverlay: NativeStackNavigationOptions = { ...overlay, statusBarHidden: isIOS || undefined };

/** In a search, a picker that continues a chain has a way back; one opened alone is closed. */
export const pickerHeader: NativeStackNavigationOptions = {
  headerShown: true,
  header: (props) => (
    <RouteHeader
      {...props}
      inputs={{
        title: paramsOf(props.route).title ?? props.route.name,
        isBack: paramsOf(props.route).initial === true,
      }}
    />
  ),
};

/** A list opened from the home screen leads back to it, one from a special page to the tabs, others one step back. */
function leaveList({ route, navigation }: NativeStackHeaderProps) {
  if (!navigation.isFocused()) return;
  const { nextPage } = paramsOf(route);
  // The tabs lie below an open booking, and would close it.
  if (!nextPage || isBookingOpen()) navigation.goBack();
  else navigate(nextPage === ROUTE_NAME_MAP.INDEX ? ROUTE_NAME_MAP.INDEX : ROUTE_NAME_MAP.TAB_STACK);
}

/** The search that is on, over the stay list and its map. Its code comes with the first list. */
export const searchHeader = (type: 'LIST' | 'MAP'): NativeStackNavigationOptions => ({
  header: (props) => {
    const { CriteriaNavHeader } =
      require('@/features/search/blocks/CriteriaNavHeader') as typeof import('@/features/search/blocks/CriteriaNavHeader');
    return <CriteriaNavHeader type={type} onLeftButtonPressed={() => leaveList(props)} />;
  },
});

/** The same over the list of group tours. */
export const groupSearchHeader: NativeStackNavigationOptions = {
  header: (props) => {
    const { GroupCriteriaNavHeader } =
      require('@/features/group-tours/blocks/GroupCriteriaNavHeader') as typeof import('@/features/group-tours/blocks/GroupCriteriaNavHeader');
    const { trackingObject } = paramsOf(props.route);
    return (
      <GroupCriteriaNavHeader
        type="LIST_GROUP"
        onLeftButtonPressed={() => leaveList(props)}
        trackingData={trackingObject}
      />
    );
  },
};

/** And over the list of cruises. */
export const cruiseSearchHeader: NativeStackNavigationOptions = {
  header: (props) => {
    const { CruiseCriteriaNavHeader } =
      require('@/features/cruises/blocks/CruiseCriteriaNavHeader') as typeof import('@/features/cruises/blocks/CruiseCriteriaNavHeader');
    return (
      <CruiseCriteriaNavHeader
        type="LIST_CRUISE"
        onLeftButtonPressed={() => leaveList(props)}
        trackingData={paramsOf(props.route).trackingObject}
      />
    );
  },
};

function CloseCross({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <Cross
      testID="header-close-btn"
      accessibilityRole="button"
      aria-label={t('alert.button.login_failed_close')}
      onPress={onPress}
    >
      <Icon name="times" size={24} color="#1EA1D6" gapWidth={0} style={{ width: 24, margin: 12 }} />
    </Cross>
  );
}

/** A cross that only the screen itself can answer, since leaving has a price there. */
function closedByScreen(handlerName: string, inputs: HeaderInputs): NativeStackNavigationOptions {
  return {
    headerShown: true,
    gestureEnabled: false,
    header: ({ route }) => (
      <Header
        {...inputs}
        showLeft={false}
        onLeftButtonPressed={doNothing}
        leftComponent={<CloseCross onPress={() => paramsOf(route)[handlerName]?.()} />}
      />
    ),
  };
}

function PaymentProgress() {
  const { CheckProgressBar } =
    require('@/features/checkout/blocks/CheckProgressBar') as typeof import('@/features/checkout/blocks/CheckProgressBar');
  return <CheckProgressBar step={3} />;
}

export const paymentHeader = closedByScreen('handleCancelOrderPress', {
  titleComponent: <PaymentProgress />,
  isAndroidCenterHeader: true,
});

/** The end of a booking: nothing leads back into it. */
export const confirmationHeader: NativeStackNavigationOptions = {
  header: () => {
    const { LogoHeader } =
      require('@/features/payment/blocks/LogoHeader') as typeof import('@/features/payment/blocks/LogoHeader');
    return <LogoHeader />;
  },
};

export const bankHeader = closedByScreen('handleCancelTransaction', {
  title: 'TapPay 3DS',
  isBack: false,
  isModal: true,
  transparent: true,
});
