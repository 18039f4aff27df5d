/*
 * Runs login, registration and the forgotten password as three screens of one native stack under a
 * shared header. Parameters carry the data: what the stack was opened with is passed on to the
 * login screen, and LoginHeader takes its title, buttons and look from the parameters of the route
 * it belongs to. A route with authHeader gets the AuthHeader, and login and registration then also
 * drop their animation. Closing the stack clears the login errors and the feature source.
 */
import { type ParamListBase, type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { forgetLoginErrors, resetLoginStatus } from '@/data/store/user';
import { AuthHeader } from '@/features/account/blocks/AuthHeader';
import { closeStack, navigate, ROUTE_NAME_MAP, useOnClose, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { paramsOf } from './headers';
import { SignUpButton, SignUpLabel } from './headers.styles';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** The member's way in: a modal above the app, or a card inside the More tab. */
export function LoginStack() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  // Whoever opens the stack without naming a screen speaks to the login screen.
  const { screen: _screen, params: _params, ...loginParams } = paramsOf(useRoute<RouteProp<ParamListBase>>());

  useOnClose(() => {
    // The last e-mail stays, for the next login.
    dispatch(forgetLoginErrors());
    clearAuthFeatureSource();
  });

  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.LOGIN}
      screenOptions={{ header: (props) => <LoginHeader {...props} /> }}
    >
      <Stack.Screen
        name={ROUTE_NAME_MAP.LOGIN}
        getComponent={SCREENS.Login}
        initialParams={{ ...loginParams, title: t('menu.header.title.sign_in') }}
        options={stillBetweenTabs}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.REGISTER}
        getComponent={SCREENS.RegisterContainer}
        initialParams={{ title: t('menu.header.title.signup') }}
        options={stillBetweenTabs}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.FORGET}
        getComponent={SCREENS.Forget}
        initialParams={{ title: t('menu.header.title.forget_password') }}
      />
    </Stack.Navigator>
  );
}

/**
 * With authHeader set, login and registration replace each other without a slide, so the header
 * they share seems to stay where it is. FORGET doesn't use this and keeps the default animation.
 */
const stillBetweenTabs = ({ route }: { route: { params?: object } }) =>
  ({ animation: paramsOf(route).authHeader ? 'none' : 'default' }) as const;

function LoginHeader({ route }: NativeStackHeaderProps) {
  // The hooks stand above the early return because authHeader is a parameter and may change, while
  // React needs the same hooks in the same order on each draw.
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const { authHeader, title = '', showLeft, isBack, modal = false, hasGrabber, isLoggedIn } = paramsOf(route);

  // This branch ignores the title, showLeft, isBack, modal and hasGrabber of the route. The title
  // is fixed, and the route's name tells the header which entry is selected.
  if (authHeader) {
    return (
      <AuthHeader
        isModal
        isLine={false}
        isBack={false}
        shadow={false}
        hasGrabber={isIOS}
        title={t('login.popup.title')}
        selectedNav={route.name}
        onLeftButtonPressed={() => {
          // Names the stack to close, where the plain header below leaves closing to the screen's
          // own close.
          closeStack(ROUTE_NAME_MAP.LOGIN_STACK);
          dispatch(resetLoginStatus());
        }}
      />
    );
  }

  // isLoggedIn is a route parameter here, not read from the store: without it the login screen
  // offers to sign up. On REGISTER and FORGET this is false.
  const canSignUp = !isLoggedIn && route.name === ROUTE_NAME_MAP.LOGIN;
  return (
    <Header
      title={title}
      showLeft={showLeft}
      isModal={modal}
      isBack={isBack}
      hasGrabber={hasGrabber}
      onLeftButtonPressed={screen.close}
      rightButton={
        canSignUp && (
          <SignUpButton
            testID="header-sign-up-btn"
            onPress={() =>
              navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
                screen: ROUTE_NAME_MAP.REGISTER,
                params: { from: ROUTE_NAME_MAP.MENU },
              })
            }
          >
            <SignUpLabel allowFontScaling={false}>{t('menu.button.sign_up')}</SignUpLabel>
          </SignUpButton>
        )
      }
    />
  );
}
