import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { headerWithOwnWayBack, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** The favourite stays, opened above the tabs. */
export function FavoriteStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator initialRouteName={ROUTE_NAME_MAP.FAVORITE_LIST} screenOptions={headerWithOwnWayBack}>
      <Stack.Screen
        name={ROUTE_NAME_MAP.FAVORITE_LIST}
        getComponent={SCREENS.FavoriteList}
        options={routeHeader({ title: t('menu.favorite_title.favorite') })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.FAVORITE_DETAIL}
        getComponent={SCREENS.FavoriteDetail}
        options={routeHeader()}
      />
    </Stack.Navigator>
  );
}
