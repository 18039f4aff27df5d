import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { overlay, pickerHeader, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

const ownHeader = { headerShown: false };

/** The pickers of a stay search, full screen above the app. */
export function SearchStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator initialRouteName={ROUTE_NAME_MAP.KEYWORD_PICKER} screenOptions={pickerHeader}>
      <Stack.Screen
        name={ROUTE_NAME_MAP.KEYWORD_PICKER}
        getComponent={SCREENS.KeywordPicker}
        initialParams={{ title: t('list.placeholder.enter_destination') }}
        options={routeHeader({ isLine: false })}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.DATE_PICKER} getComponent={SCREENS.DatePicker} options={ownHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.THSR_DATE_PICKER} getComponent={SCREENS.THSRDatePicker} options={ownHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.QUANTITY_PICKER}
        getComponent={SCREENS.QuantityPicker}
        initialParams={{ title: t('searchbar.guest_details_title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_QUANTITY_PICKER}
        getComponent={SCREENS.THSRQuantityPicker}
        initialParams={{ title: t('view_block_inblock_select_room_number') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ANDROID_PICKER}
        getComponent={SCREENS.AndroidPicker}
        options={routeHeader({ transparent: true, isModal: true, isBack: false })}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.POPOVER} getComponent={SCREENS.PopoverModal} options={overlay} />
    </Stack.Navigator>
  );
}

/** The pickers of a group-tour search. */
export function GroupSearchStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator initialRouteName={ROUTE_NAME_MAP.DEPARTURE_PICKER} screenOptions={pickerHeader}>
      <Stack.Screen
        name={ROUTE_NAME_MAP.DEPARTURE_PICKER}
        getComponent={SCREENS.DeparturePicker}
        initialParams={{ title: t('git_choose_departure_point_title') }}
        options={routeHeader()}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.REGION_PICKER}
        getComponent={SCREENS.RegionPicker}
        initialParams={{ title: t('choose_poi_title') }}
        options={routeHeader({ isLine: false })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.GROUP_DATE_PICKER}
        getComponent={SCREENS.GroupDatePicker}
        options={ownHeader}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.POPOVER} getComponent={SCREENS.PopoverModal} options={overlay} />
    </Stack.Navigator>
  );
}

/** The pickers of a cruise search. */
export function CruiseSearchStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator initialRouteName={ROUTE_NAME_MAP.PORT_PICKER} screenOptions={pickerHeader}>
      <Stack.Screen
        name={ROUTE_NAME_MAP.PORT_PICKER}
        getComponent={SCREENS.PortPicker}
        initialParams={{ title: t('choose_port_title') }}
        options={routeHeader()}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ROUTE_PICKER}
        getComponent={SCREENS.RoutePicker}
        initialParams={{ title: t('choose_route_title') }}
        options={routeHeader({ isLine: false })}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.DATE_PICKER} getComponent={SCREENS.CruiseDatePicker} options={ownHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.POPOVER} getComponent={SCREENS.PopoverModal} options={overlay} />
    </Stack.Navigator>
  );
}
