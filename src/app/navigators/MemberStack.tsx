/*
 * Holds the menu, the login stack, a static page and the development screens, and starts at the
 * menu. The menu and LoginStack turn this navigator's header off; LoginStack draws one itself, and
 * two would stand above each other. The remaining screens take the default header.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ROUTE_NAME_MAP } from '@/navigation';
import { freezeCovered } from './freezeCovered';
import { backFromEdge, routeHeader } from './headers';
import { LoginStack } from './LoginStack';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** The More tab. */
export function MemberStack() {
  // LoginStack is passed as a component because it is imported above anyway, so asking for it
  // later would save nothing. STATIC and MARKDOWN get no title here; one can still come with the
  // parameters they are opened with.
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.MENU}
      screenOptions={{ ...routeHeader(), ...backFromEdge }}
      screenLayout={freezeCovered}
    >
      <Stack.Screen name={ROUTE_NAME_MAP.MENU} getComponent={SCREENS.Menu} options={{ headerShown: false }} />
      <Stack.Screen name={ROUTE_NAME_MAP.LOGIN_STACK} component={LoginStack} options={{ headerShown: false }} />
      <Stack.Screen name={ROUTE_NAME_MAP.STATIC} getComponent={SCREENS.About} />

      {/* For developers. */}
      <Stack.Screen
        name={ROUTE_NAME_MAP.TEST}
        getComponent={SCREENS.TestView}
        initialParams={{ title: 'Development' }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.MARKDOWN} getComponent={SCREENS.MarkdownView} />
      <Stack.Screen name={ROUTE_NAME_MAP.FONT} getComponent={SCREENS.FontView} initialParams={{ title: 'FontView' }} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.POPOVER_VIEW}
        getComponent={SCREENS.PopoverView}
        initialParams={{ title: 'Test Popover' }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.BUTTON_VIEW}
        getComponent={SCREENS.ButtonView}
        initialParams={{ title: 'Test Button' }}
      />
    </Stack.Navigator>
  );
}
