import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isIOS } from '@/core/config';
import { ROUTE_NAME_MAP } from '@/navigation';
import { AppStack } from './AppStack';
import { guardScreen } from './ScreenGuard';
import { CruiseSearchStack, GroupSearchStack, SearchStack } from './searchStacks';

const Stack = createNativeStackNavigator();

/** The app, and the three searches that open full screen above it. */
export function RootStack() {
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.APP_STACK}
      // On an iPhone the navigators decide on the status bar, and would take dark letters.
      screenOptions={{ headerShown: false, statusBarStyle: isIOS ? 'light' : undefined }}
      screenLayout={guardScreen}
    >
      <Stack.Screen name={ROUTE_NAME_MAP.APP_STACK} component={AppStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.SEARCH_STACK} component={SearchStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.GROUP_SEARCH_STACK} component={GroupSearchStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.CRUISE_SEARCH_STACK} component={CruiseSearchStack} />
    </Stack.Navigator>
  );
}
