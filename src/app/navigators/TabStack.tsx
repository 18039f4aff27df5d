/*
 * Lays out the tabs for home, orders, favorites, notifications and more, with icon and label built
 * by looks. The navigator's layout guards a tab against errors; orders, favorites and
 * notifications replace it with one that also drops their content once another tab is chosen.
 * Orders and favorites forget on leaving which nested screen they were asked to open. The
 * notification state puts the dot on the bell, and a route parameter can hide the bar there.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';

import { isAndroid, isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useNotificationState } from '@/data/notifications';
import { ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { useTabletLayout } from '@/ui/widgets/useTabletLayout';
import { FavoriteStackWithLogin, NotificationWithLogin, OrderStackWithLogin } from './gatedTabs';
import { paramsOf } from './headers';
import { IndexStack } from './IndexStack';
import { MemberStack } from './MemberStack';
import { guardScreen, ScreenGuard } from './ScreenGuard';
import { Dot, IconWrapper, TabBarLabel } from './TabStack.styles';

// Else the browser only covers the tabs that aren't chosen: the keyboard and screen readers would still find them.
enableScreens();

const Tab = createBottomTabNavigator();

/** The five tabs, the first thing a guest sees. */
export function TabStack() {
  const { t } = useLocale();
  const { data: notifications } = useNotificationState();
  const insets = useSafeAreaInsets();
  const isTablet = useTabletLayout();

  // The bottom inset is counted once per platform. With an inset of 34, iOS gets a bar of 56 + 34
  // = 90, while Android keeps 56 and leaves 34 free as a margin below. A tabBarStyle in a screen's
  // own options replaces this object as a whole, so the hidden bar of the notification tab needs
  // nothing but its display.
  return (
    <Tab.Navigator
      screenLayout={guardScreen}
      screenOptions={{
        headerShown: false,
        tabBarLabelPosition: isTablet ? 'beside-icon' : 'below-icon',
        tabBarActiveTintColor: colors.primary[5],
        tabBarInactiveTintColor: colors.neutral[7],
        tabBarStyle: {
          height: 56 + (isIOS ? insets.bottom : 0),
          backgroundColor: colors.neutral[0],
          ...(isAndroid && { elevation: 0, paddingBottom: 0, marginBottom: insets.bottom }),
        },
      }}
    >
      <Tab.Screen
        name={ROUTE_NAME_MAP.INDEX_STACK}
        component={IndexStack}
        options={{ ...looks(isTablet, 'map-marker', t('menu.tab.home')), tabBarButtonTestID: 'tab-explore' }}
      />
      <Tab.Screen
        name={ROUTE_NAME_MAP.ORDER}
        component={OrderStackWithLogin}
        layout={discardedWhenLeft}
        listeners={forgetWhatWasAskedFor}
        options={{ ...looks(isTablet, 'file', t('menu.tab.order')), tabBarButtonTestID: 'tab-order' }}
      />
      <Tab.Screen
        name={ROUTE_NAME_MAP.FAVORITE}
        component={FavoriteStackWithLogin}
        layout={discardedWhenLeft}
        listeners={forgetWhatWasAskedFor}
        options={looks(isTablet, 'heart', t('menu.tab.favorite'))}
      />
      <Tab.Screen
        name={ROUTE_NAME_MAP.NOTIFICATION}
        component={NotificationWithLogin}
        layout={discardedWhenLeft}
        options={({ route }) => ({
          ...looks(isTablet, 'bell', t('notification_center.title.2'), notifications?.hasUnRead),
          ...(paramsOf(route).isTabBarHidden && { tabBarStyle: { display: 'none' } }),
        })}
      />
      <Tab.Screen
        name={ROUTE_NAME_MAP.MEMBER_STACK}
        component={MemberStack}
        options={{ ...looks(isTablet, 'user', t('menu.tab.more')), tabBarButtonTestID: 'tab-member' }}
      />
    </Tab.Navigator>
  );
}

/**
 * While the notifications are still loading, hasDot arrives as undefined and falls back to false,
 * so the bell starts without a dot.
 */
function looks(isTablet: boolean, icon: string, label: string, hasDot = false) {
  return {
    // The navigator calls this with the tint for the tab's state, so a chosen tab differs by its
    // solid icon as well as by its color.
    tabBarIcon: ({ focused, color }: { focused: boolean; color: string }) => (
      <IconWrapper $isTablet={isTablet}>
        {!!hasDot && <Dot testID="tab-dot" />}
        <Icon type={focused ? 'solid' : 'line'} name={icon} size={24} gapWidth={0} color={color} />
      </IconWrapper>
    ),
    tabBarLabel: ({ color }: { color: string }) => (
      <TabBarLabel $isTablet={isTablet} $color={color}>
        {label}
      </TabBarLabel>
    ),
  };
}

/**
 * A layout on a screen takes the place of the navigator's screenLayout, so the guard has to be
 * added again. It stands inside, so that a failure is discarded along with the content and the
 * next visit starts anew.
 */
const discardedWhenLeft = ({ children }: { children: ReactElement }) => (
  <DiscardedWhenLeft>
    <ScreenGuard>{children}</ScreenGuard>
  </DiscardedWhenLeft>
);

// Only another tab discards the content; a screen that opens above the tabs doesn't.
function DiscardedWhenLeft({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  // Reads the tab navigator's own state, where a screen above the tabs changes nothing. For
  // orders, at index 1, choosing the last tab sets index to 4, the keys differ and the content
  // unmounts.
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return isChosen ? children : null;
}

// The list that a cancelled order asked for must not come back with the next visit.
const forgetWhatWasAskedFor = ({ navigation }: { navigation: { setParams: (params: object) => void } }) => ({
  // The parameters live in the navigator's state and outlast the discarded content. setParams
  // merges, so both keys must be named as undefined; an empty object would leave them as they are.
  blur: () => navigation.setParams({ screen: undefined, params: undefined }),
});
