import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { AboutStack } from './AboutStack';
import { ActivityViewPageStack } from './ActivityViewPageStack';
import { FavoriteStack } from './FavoriteStack';
import { backFromEdge, bankHeader, modalHeader, paramsOf, routeHeader } from './headers';
import { LoginStack } from './LoginStack';
import { MainStack } from './MainStack';
import { OrderStack } from './OrderStack';
import { ReviewStack } from './ReviewStack';
import { guardScreen } from './ScreenGuard';
import { SettingStack } from './SettingStack';
import { SCREENS } from './screens';
import { TabStack } from './TabStack';

const Stack = createNativeStackNavigator();

/** What the guest normally sees: the tabs, the feature stacks over them, and the overlays that all of them share. */
export function AppStack() {
  const { t } = useLocale();

  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.TAB_STACK}
      screenOptions={{ headerShown: false, ...backFromEdge }}
      screenLayout={guardScreen}
    >
      <Stack.Screen name={ROUTE_NAME_MAP.TAB_STACK} component={TabStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.MAIN_STACK} component={MainStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.SETTING_STACK} component={SettingStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.ABOUT_STACK} component={AboutStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.ORDER_STACK} component={OrderStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.REVIEW_STACK} component={ReviewStack} />
      <Stack.Screen name={ROUTE_NAME_MAP.FAVORITE_STACK} component={FavoriteStack} />

      <Stack.Screen
        name={ROUTE_NAME_MAP.APPLE_PAY_INSTRUCTION}
        getComponent={SCREENS.PaymentInstruction}
        initialParams={{ instructionKey: 'payment.apple_pay_instruction_content' }}
        options={() => routeHeader({ title: t('payment.apple_pay_title') })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PAYMENT_RESTRICTION}
        getComponent={SCREENS.PaymentInstruction}
        initialParams={{ instructionKey: 'member_order_payment_aftee_thsr' }}
        options={() =>
          routeHeader({
            title: t('member_order_payment_restriction_title', { paymentMethod: t('payment_aftee') }),
          })
        }
      />

      <Stack.Group
        screenOptions={{
          presentation: 'modal',
          ...routeHeader({ transparent: true, isModal: true, isBack: false }),
        }}
      >
        <Stack.Screen
          name={ROUTE_NAME_MAP.QUICK_VIEW_JOURNEY}
          getComponent={SCREENS.QuickViewModal}
          options={() => modalHeader({ title: t('cruise_list_card_itinerary_title'), hasGrabber: false })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.REVIEW}
          getComponent={SCREENS.Review}
          initialParams={{ title: t('menu.reviews_title.reviews') }}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT}
          getComponent={SCREENS.TapPayThirdPartyPayment}
          options={bankHeader}
        />
        <Stack.Screen name={ROUTE_NAME_MAP.ANDROID_PICKER} getComponent={SCREENS.AndroidPicker} />
        <Stack.Screen
          name={ROUTE_NAME_MAP.CURRENCY}
          getComponent={SCREENS.CurrencySetting}
          options={() => modalHeader({ title: t('menu.options.currency') })}
        />
        <Stack.Screen name={ROUTE_NAME_MAP.LOGIN_STACK} component={LoginStack} options={{ headerShown: false }} />
        <Stack.Screen
          name={ROUTE_NAME_MAP.ACTIVITY_VIEW_PAGE_STACK}
          component={ActivityViewPageStack}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.ADVANCED_SEARCH}
          getComponent={SCREENS.AdvancedSearch}
          options={() => modalHeader({ title: t('list.filter.title.advance_search') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_BNB_ADVANCED_SEARCH}
          getComponent={SCREENS.THSRBnbAdvancedSearch}
          options={() => modalHeader({ title: t('list.filter.title.advance_search') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_BNB_SORT}
          getComponent={SCREENS.THSRBnbSort}
          options={() => modalHeader({ title: t('sorting.title.sorting') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_BNB_CITY_PICKER}
          getComponent={SCREENS.THSRBnbCityPicker}
          options={() => modalHeader({ title: t('thsr.list_filter_city') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.LANDMARK_PREFERENCE}
          getComponent={SCREENS.LandmarkPreference}
          options={() => modalHeader({ title: t('map.landmark_preference_title') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.BNB_SORTING}
          getComponent={SCREENS.BnbSorting}
          options={() => modalHeader({ title: t('list.button.sorting') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.CANCELLATION_POLICY}
          getComponent={SCREENS.CancellationPolicy}
          options={() => modalHeader({ title: t('view.title.cancelation_policy') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.PAID_ITEM}
          getComponent={SCREENS.PaidItem}
          options={() => modalHeader({ title: t('view.title.plan_content') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.ACTIVITY_INFO}
          getComponent={SCREENS.ActivityInfo}
          options={() => modalHeader({ title: t('view.paiditem.modal_title') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.ORDER_DETAIL}
          getComponent={SCREENS.OrderDetails}
          options={() => modalHeader({ title: t('check.title.order_detail') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK_DETAIL}
          getComponent={SCREENS.THSRUpsellingPreCheckDetail}
          options={() => modalHeader({ title: t('pre-check_upselling_detail') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_DETAIL}
          getComponent={SCREENS.THSRUpsellingCheckDetail}
          options={() => modalHeader({ title: t('pre-check_upselling_detail') })}
        />
        <Stack.Screen name={ROUTE_NAME_MAP.SPECIAL_FILTER} getComponent={SCREENS.Filter} options={modalHeader()} />
        <Stack.Screen
          name={ROUTE_NAME_MAP.COUPONS_MODAL}
          getComponent={SCREENS.CouponsModal}
          options={() => ({ ...modalHeader({ title: t('check.coupon.title.apply_coupon') }), gestureEnabled: false })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.GROUP_SORT_PICKER}
          getComponent={SCREENS.GroupSortPicker}
          options={() => modalHeader({ title: t('sorting.title.sorting') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.GROUP_GUARANTEE_PICKER}
          getComponent={SCREENS.GroupGuaranteePicker}
          options={() => modalHeader({ title: t('git_list_guaranteed_filter_popup_title') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.LOCALE_ADDRESS_MODAL}
          getComponent={SCREENS.LocaleAddressModal}
          options={() => modalHeader({ title: t('member.property_address_local') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.GUARANTEED_EXPLANATION}
          getComponent={SCREENS.GuaranteedExplanation}
          options={modalHeader()}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.DAILY_INFORMATION}
          getComponent={SCREENS.DailyInformation}
          options={modalHeader()}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.ACTIVITY_PACKAGE_MODULE_PICKER}
          getComponent={SCREENS.ActivityPackageModulePicker}
          options={() => modalHeader({ title: t('view.activity.tag.title_choose.package'), hasGrabber: false })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.GROUP_DATE_LIST}
          getComponent={SCREENS.GroupDateList}
          options={({ route }) =>
            modalHeader({
              title: t('git_list_check_tour_popup_title', {
                start_date: paramsOf(route).departureFrom ?? '',
                end_date: paramsOf(route).departureTo ?? '',
              }),
              hasGrabber: false,
            })
          }
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.CRUISE_SORTING_MODAL}
          getComponent={SCREENS.SortingModal}
          options={() => modalHeader({ title: t('cruise_list_sort_title') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.CRUISE_FILTER_MODAL}
          getComponent={SCREENS.FilterModal}
          options={() => modalHeader({ title: t('cruise_list_filter_title') })}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.AVAILABLE_DATES_MODAL}
          getComponent={SCREENS.AvailableDatesModal}
          options={modalHeader()}
        />
      </Stack.Group>

      <Stack.Group
        screenOptions={{ presentation: 'transparentModal', contentStyle: { backgroundColor: 'transparent' } }}
      >
        <Stack.Screen name={ROUTE_NAME_MAP.POPOVER} getComponent={SCREENS.PopoverModal} />
        <Stack.Screen name={ROUTE_NAME_MAP.RATING} getComponent={SCREENS.RatingModal} options={{ animation: 'none' }} />
        <Stack.Screen name={ROUTE_NAME_MAP.HUMAN_TOUCH} getComponent={SCREENS.HumanTouch} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
