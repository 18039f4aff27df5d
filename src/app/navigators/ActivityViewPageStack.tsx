import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { modalHeader, paramsOf } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** Package and flights of a tour or activity, as one modal with pages. */
export function ActivityViewPageStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ROUTE_NAME_MAP.PACKAGE_INFO}
        getComponent={SCREENS.PackageInfo}
        options={({ route }) =>
          modalHeader({
            title: paramsOf(route).isGroup
              ? t('view.git.block.inblock_selected.date')
              : t('view.activity.block.inblock_button.choose.package'),
          })
        }
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.FLIGHT_INFO}
        getComponent={SCREENS.FlightInfo}
        options={({ route }) =>
          modalHeader({
            title: t('view_git_block_inblock_flight_title'),
            isBack: paramsOf(route).isSecondModal !== false,
          })
        }
      />
    </Stack.Navigator>
  );
}
