/*
 * Builds three stacks that hold one screen each: the member's own list when the user is logged in,
 * an announcement when not. Each component calls useVerifiedLogin as it draws; this hook reads the
 * user state from the store and, after mount, sends the stored token off to be checked. The
 * member's screen does not wait for that answer, it shows as soon as the flag in the store is set.
 * When the flag changes, one Stack.Screen takes the place of the other under the same route name.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom } from '@/core/tracking';
import { doNothing } from '@/core/utils';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken } from '@/data/store/user';
import { ROUTE_NAME_MAP } from '@/navigation';
import { overlay, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** Each visit of a gated tab asks the server whether the stored login still holds. */
function useVerifiedLogin(): boolean {
  const dispatch = useAppDispatch();
  const { isLoggedIn, token, loginType } = useAppSelector((state) => state.user);
  // An effect event sees the token and login type of the latest draw, so the effect need not
  // depend on them. If it did, a login that stores a new token would start the next check by
  // itself.
  const verify = useEffectEvent(() => {
    // With the flag set but no token stored, nothing is sent and the member's screen stays.
    if (token) dispatch(loginWithToken({ token, loginType }));
  });
  // Runs on mount and when the flag changes, not on other draws. A change to false sends nothing.
  useEffect(() => {
    if (isLoggedIn) verify();
  }, [isLoggedIn]);
  // This is the flag as the store has it now; a refused token changes the screen only once it has
  // changed the store.
  return isLoggedIn;
}

// The announcement and the list share a route name; the key gives each a route, and parameters, of its own.
const VISITOR = 'visitor';
const MEMBER = 'member';

/**
 * The hook stands in the JSX condition but runs on every draw, so the order of hooks holds. For
 * members routeHeader comes after overlay, since its headerShown: true must win over the false
 * there.
 */
export function OrderStackWithLogin() {
  const { t } = useLocale();

  return (
    <Stack.Navigator>
      {useVerifiedLogin() ? (
        <Stack.Screen
          navigationKey={MEMBER}
          name={ROUTE_NAME_MAP.ORDER_LIST}
          getComponent={SCREENS.OrderList}
          options={{
            ...overlay,
            ...routeHeader({
              title: t('menu.order_title.order'),
              showLeft: false,
              onLeftButtonPressed: doNothing,
              isLine: false,
            }),
          }}
        />
      ) : (
        <Stack.Screen
          navigationKey={VISITOR}
          name={ROUTE_NAME_MAP.ORDER_LIST}
          getComponent={SCREENS.LoginAnnouncement}
          initialParams={{
            title: t('menu.order_title.order'),
            announcementText: t('order_list.announcement_1'),
            linkText: t('order_list.announcement_2'),
            noResultText: t('order_list.no_result'),
            // Only reports where the login was entered from; it does not open the login.
            onLoginPress: () => trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.ORDER_PAGE),
          }}
          options={overlay}
        />
      )}
    </Stack.Navigator>
  );
}

/**
 * Takes the transparent presentation without overlay's transparent content style, so the two are
 * not interchangeable here.
 */
export function FavoriteStackWithLogin() {
  const { t } = useLocale();

  return (
    <Stack.Navigator>
      {useVerifiedLogin() ? (
        <Stack.Screen
          navigationKey={MEMBER}
          name={ROUTE_NAME_MAP.FAVORITE_LIST}
          getComponent={SCREENS.FavoriteList}
          options={{
            presentation: 'transparentModal',
            ...routeHeader({
              title: t('menu.favorite_title.favorite'),
              showLeft: false,
              onLeftButtonPressed: doNothing,
            }),
          }}
        />
      ) : (
        <Stack.Screen
          navigationKey={VISITOR}
          name={ROUTE_NAME_MAP.FAVORITE_LIST}
          getComponent={SCREENS.LoginAnnouncement}
          initialParams={{
            title: t('menu.favorite_title.favorite'),
            announcementText: t('favorite.announcement_1'),
            linkText: t('favorite.announcement_2'),
            noResultText: t('favorite.no_result'),
            onLoginPress: () => trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.ADD_FAV_PAGE),
          }}
          options={{ presentation: 'transparentModal', headerShown: false }}
        />
      )}
    </Stack.Navigator>
  );
}

/**
 * overlay is set on the navigator and so hides the header for members and visitors alike.
 */
export function NotificationWithLogin() {
  const { t } = useLocale();

  return (
    <Stack.Navigator screenOptions={overlay}>
      {useVerifiedLogin() ? (
        <Stack.Screen
          navigationKey={MEMBER}
          name={ROUTE_NAME_MAP.NOTIFICATION}
          getComponent={SCREENS.NotificationList}
        />
      ) : (
        <Stack.Screen
          navigationKey={VISITOR}
          name={ROUTE_NAME_MAP.NOTIFICATION}
          getComponent={SCREENS.LoginAnnouncement}
          initialParams={{
            title: t('notification_center.title.1'),
            announcementText: t('notification_center.announcement_1'),
            linkText: t('notification_center.announcement_2'),
            onLoginPress: () => trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.NOTIFICATION_PAGE),
          }}
        />
      )}
    </Stack.Navigator>
  );
}
