/*
 * Starts at the list of orders and puts the screens about a single order above it: its detail, the
 * balance payment, the check-in information, the directions, the rate plan and the cancellation.
 * They share headerWithOwnWayBack as their default header options, and most simply hand a
 * translated title to their route. The layout freezeCovered can pause the list while it lies deep
 * under others.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { freezeCovered } from './freezeCovered';
import { headerWithOwnWayBack, routeHeader } from './headers';
import { SCREENS } from './screens';

const Stack = createNativeStackNavigator();

/** The member's orders, opened above the tabs. */
export function OrderStack() {
  const { t } = useLocale();

  // Only the list has options of its own. They are laid over headerWithOwnWayBack key by key, so
  // whatever routeHeader doesn't set still comes from the default. ORDER_LIST > ORDER_DETAIL
  // leaves the list drawing; a third screen on top lets it freeze.
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.ORDER_LIST}
      screenOptions={headerWithOwnWayBack}
      screenLayout={freezeCovered}
    >
      <Stack.Screen
        name={ROUTE_NAME_MAP.ORDER_LIST}
        getComponent={SCREENS.OrderList}
        options={routeHeader({ title: t('menu.order_title.order'), isLine: false })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ORDER_DETAIL}
        getComponent={SCREENS.OrderDetail}
        initialParams={{ title: t('menu.order_title.order_detail') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.BALANCE_PAYMENT}
        getComponent={SCREENS.BalancePayment}
        initialParams={{ title: t('payment_tsp_rest_page_title') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.MEMBER_ORDER_RESERVATION_INFO_DETAIL}
        getComponent={SCREENS.MemberOrderReservationInfoDetail}
        initialParams={{ title: t('view.tab.checkin_info') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.MEMBER_ORDER_ROUTE_DIRECTION}
        getComponent={SCREENS.MemberOrderRouteDirection}
        initialParams={{ title: t('member.route_guide') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.MEMBER_ORDER_RATE_PLAN_INFO_DETAIL}
        getComponent={SCREENS.MemberOrderRatePlanInfoDetail}
        initialParams={{ title: t('member.rateplan_information') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ORDER_CANCEL}
        getComponent={SCREENS.OrderCancel}
        initialParams={{ title: t('member.cancel_order') }}
      />
    </Stack.Navigator>
  );
}
