import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { freezeCovered } from './freezeCovered';
import { backFromEdge, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

export function AboutStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.ABOUT_ORVANE}
      screenOptions={{ ...routeHeader(), ...backFromEdge }}
      screenLayout={freezeCovered}
    >
      <Stack.Screen
        name={ROUTE_NAME_MAP.ABOUT_ORVANE}
        getComponent={SCREENS.AboutOrvane}
        initialParams={{ title: t('about_orvane.title') }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.STATIC} getComponent={SCREENS.About} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.TERMS}
        getComponent={SCREENS.Terms}
        initialParams={{ title: t('menu.options.term_condition') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ACTIVITY_TERMS}
        getComponent={SCREENS.ActivityTerms}
        initialParams={{ title: t('check.block_activity.terms_modal.title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PRIVACY_POLICY}
        getComponent={SCREENS.PrivacyPolicy}
        initialParams={{ title: t('menu.options.privacy') }}
      />
    </Stack.Navigator>
  );
}
