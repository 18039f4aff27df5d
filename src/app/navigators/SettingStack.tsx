/*
 * Starts at the personal settings and holds the screens reached from there: language, currency,
 * profile, passengers, messages and the three steps of deleting an account. They share the default
 * route header, and freezeCovered can pause those deep in the stack. The screens differ in how
 * they get their title: the first two through options, the others through the parameters of their
 * route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { freezeCovered } from './freezeCovered';
import { routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

export function SettingStack() {
  const { t } = useLocale();

  // Initial parameters enter a route as it is created, while options are worked out on each draw.
  // If the language changes while LANGUAGE lies above PERSONAL_SETTING, both titles change;
  // CURRENCY, opened afterwards, gets its title in the new language, but would keep the old one if
  // it were open already. Parameters passed on opening are laid over the initial ones, so
  // PASSENGER_FORM says "add" only until a caller brings another title.
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.PERSONAL_SETTING}
      screenOptions={routeHeader()}
      screenLayout={freezeCovered}
    >
      {/* These two name their title here, so that it follows a change of language while they are open. */}
      <Stack.Screen
        name={ROUTE_NAME_MAP.PERSONAL_SETTING}
        getComponent={SCREENS.PersonalSetting}
        options={routeHeader({ title: t('menu.personal_setting') })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.LANGUAGE}
        getComponent={SCREENS.LanguageSetting}
        options={routeHeader({ title: t('menu.options.language') })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.CURRENCY}
        getComponent={SCREENS.CurrencySetting}
        initialParams={{ title: t('menu.options.currency') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.USER_INFO}
        getComponent={SCREENS.MemberProfile}
        initialParams={{ title: t('personal_information.title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PASSENGER}
        getComponent={SCREENS.MemberCustomerInfo}
        initialParams={{ title: t('member_page_traveler_info_page_title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PASSENGER_FORM}
        getComponent={SCREENS.CustomerForm}
        initialParams={{ title: t('member_page_traveler_info_btn_add') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.MESSAGE_MANAGEMENT}
        getComponent={SCREENS.MessageManagement}
        initialParams={{ title: t('navigator.marketing_notification') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.DELETE_ACCOUNT_RULE}
        getComponent={SCREENS.DeleteAccountRule}
        initialParams={{ title: t('deleted_account.rule_page_title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.DELETE_ACCOUNT_REASON}
        getComponent={SCREENS.DeleteAccountReason}
        initialParams={{ title: t('deleted_account.reason_page_title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.DELETE_ACCOUNT_VERIFY}
        getComponent={SCREENS.DeleteAccountVerify}
        initialParams={{ title: t('deleted_account.verify_page_title') }}
      />
    </Stack.Navigator>
  );
}
