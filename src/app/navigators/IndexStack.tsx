/*
 * Gives the index view a native stack of its own, with the header turned off so that the view
 * fills the tab.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ROUTE_NAME_MAP } from '@/navigation';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** The Home tab. */
export function IndexStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ROUTE_NAME_MAP.INDEX} getComponent={SCREENS.IndexView} />
    </Stack.Navigator>
  );
}
