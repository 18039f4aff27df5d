/*
 * Puts the list of reviews and the form to write one into a native stack that starts at the list,
 * with the shared header as default.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { backFromEdge, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

export function ReviewStack() {
  const { t } = useLocale();

  // Without a screenLayout the list keeps drawing under the form, and an error in either screen
  // passes on to a boundary above this stack.
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.REVIEW_LIST}
      screenOptions={{ ...routeHeader(), ...backFromEdge }}
    >
      <Stack.Screen
        name={ROUTE_NAME_MAP.REVIEW_LIST}
        getComponent={SCREENS.ReviewList}
        options={routeHeader({ title: t('menu.review_title.review'), isLine: false })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.REVIEW_FORM}
        getComponent={SCREENS.About}
        initialParams={{ title: t('member.review_write') }}
      />
    </Stack.Navigator>
  );
}
