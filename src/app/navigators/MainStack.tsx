/*
 * Registers the lists, the lodging pages, the checkout, the photos, the activities, the groups and
 * the cruises in one native stack that starts at BNB_LIST. A screen's component is asked for
 * through getComponent, so only once that screen is needed. The navigator sets a default header; a
 * screen either overrides it through options or hands a title to its route through initialParams.
 * The layout freezeCovered wraps each screen, guards it against errors and can pause it while it
 * lies deep in the stack.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { freezeCovered } from './freezeCovered';
import {
  backFromEdge,
  confirmationHeader,
  cruiseSearchHeader,
  fullScreenOverlay,
  groupSearchHeader,
  paramsOf,
  paymentHeader,
  routeHeader,
  searchHeader,
} from './headers';
import { HeaderButton } from './headers.styles';
import { SCREENS } from './screens';

/**
 * Created once, outside the component: a navigator created during a draw would be a new component
 * type each time, and React would throw away the open screens with their state.
 */
const Stack = createNativeStackNavigator();

/**
 * A screen's own options win over the navigator's screenOptions, so this turns the header off
 * whatever the default says.
 */
const noHeader = { headerShown: false };
/**
 * Shared by MARKDOWN_MODAL_SHEET and THSR_VIEW_UPSELLING, and built once since neither the
 * language nor a route plays a part. Without the const assertion 'modal' would widen to string and
 * no longer fit the navigator's options. Both routes are also listed in SEE_THROUGH of
 * freezeCovered. A further sheet needs its name there too, else the screen below it can freeze,
 * though still visible, once something opens above the sheet.
 */
const sheet = { presentation: 'modal', ...routeHeader({ isModal: true, isBack: false, hasGrabber: isIOS }) } as const;

/** Everything on the road from a search result to a paid booking. */
export function MainStack() {
  // Titles are translated on each draw of this component, but only those in options reach a screen
  // that is already open.
  const { t } = useLocale();

  // Options given as a function are worked out from the route's parameters. For BNB, fromSearch
  // true makes gestureEnabled false, which freezeCovered also answers by stopping the swipe of the
  // stack around this one; a missing fromSearch leaves the swipe on. The comparisons are strict,
  // so the text 'true' doesn't count as true. BNB_COMMENT keeps the header's line unless isHalcyra
  // is true. The home button of BNB_MAP calls the onHomePress that came with the route and does
  // nothing where none was passed. CHECK and SUB_ORDER_CHECK are two routes to one component, so a
  // change to SCREENS.Check touches both.
  return (
    <Stack.Navigator
      initialRouteName={ROUTE_NAME_MAP.BNB_LIST}
      screenOptions={{ ...routeHeader(), ...backFromEdge }}
      screenLayout={freezeCovered}
    >
      <Stack.Screen name={ROUTE_NAME_MAP.BNB_LIST} getComponent={SCREENS.BnbList} options={searchHeader('LIST')} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_BNB_LIST}
        getComponent={SCREENS.THSRBnbList}
        options={routeHeader({ title: t('thsr_index') })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.BNB}
        getComponent={SCREENS.ViewPage}
        // The way back to a search is not always the screen below, which a swipe would lead to.
        options={({ route }) => ({ ...noHeader, gestureEnabled: paramsOf(route).fromSearch !== true })}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ROOM_INFO}
        getComponent={SCREENS.RoomInfo}
        initialParams={{ title: t('view.title.room_info') }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.CHECK} getComponent={SCREENS.Check} options={noHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.SUB_ORDER_CHECK} getComponent={SCREENS.Check} options={noHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_UPSELLING_CHECK}
        getComponent={SCREENS.THSRUpsellingCheck}
        options={noHeader}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK}
        getComponent={SCREENS.THSRBnbPreCheck}
        initialParams={{ title: t('pre_check_THSR_estimated_amount_calculation_button') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK}
        getComponent={SCREENS.THSRUpsellingPreCheck}
        initialParams={{ title: t('order_detail_add_on_button') }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.PAYMENT} getComponent={SCREENS.Payment} options={paymentHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PRE_PAYMENT}
        getComponent={SCREENS.PrePayment}
        initialParams={{ title: 'PrePayment' }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.SUCCESS} getComponent={SCREENS.Success} options={confirmationHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET} getComponent={SCREENS.MarkdownView} options={sheet} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.THSR_VIEW_UPSELLING}
        getComponent={SCREENS.THSRUpsellingViewNotification}
        options={sheet}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.BNB_COMMENT}
        getComponent={SCREENS.BnbComment}
        options={({ route }) =>
          routeHeader({ title: t('view.review.title.review'), isLine: paramsOf(route).isHalcyra !== true })
        }
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.BNB_MAP}
        getComponent={SCREENS.Map}
        options={({ route }) =>
          routeHeader({
            title: t('view.title.location'),
            isBack: paramsOf(route).modal === true,
            rightButton: (
              <HeaderButton testID="header-home-btn" onPress={() => paramsOf(route).onHomePress?.()}>
                <Icon name="home" size={24} color="#1EA1D6" gapWidth={16} />
              </HeaderButton>
            ),
          })
        }
      />
      <Stack.Screen name={ROUTE_NAME_MAP.MAP_LIST} getComponent={SCREENS.MapList} options={searchHeader('MAP')} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PHOTO_LIST}
        getComponent={SCREENS.PhotoList}
        initialParams={{ title: t('view.pic') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.PHOTO_PREVIEW}
        getComponent={SCREENS.PhotoPreview}
        options={fullScreenOverlay}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.PROPERTY_PAGE} getComponent={SCREENS.PropertyPage} options={noHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.DEST} getComponent={SCREENS.CityList} />
      {/* The one title that stays Chinese in every language. */}
      <Stack.Screen
        name={ROUTE_NAME_MAP.SPECIAL}
        getComponent={SCREENS.Special}
        initialParams={{ title: '主推特色旅宿' }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.PACKAGE} getComponent={SCREENS.Package} />
      <Stack.Screen name={ROUTE_NAME_MAP.JOURNEY} getComponent={SCREENS.Journey} />
      <Stack.Screen name={ROUTE_NAME_MAP.THSR_PROMOTION_PAGE} getComponent={SCREENS.THSRPromotionPage} />
      <Stack.Screen name={ROUTE_NAME_MAP.ACTIVITY} getComponent={SCREENS.Activity} options={noHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ACTIVITY_PACKAGE_VIEW}
        getComponent={SCREENS.ActivityPackageView}
        options={noHeader}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.CRUISE_VIEW} getComponent={SCREENS.CruiseView} options={noHeader} />
      <Stack.Screen name={ROUTE_NAME_MAP.GROUP_VIEW} getComponent={SCREENS.GroupView} options={noHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.ACTIVITY_DATE_PICKER}
        getComponent={SCREENS.ActivityDatePicker}
        options={noHeader}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.YOUTUBE_MODAL}
        getComponent={SCREENS.YoutubeModal}
        options={fullScreenOverlay}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.GROUP_LIST} getComponent={SCREENS.GroupList} options={groupSearchHeader} />
      <Stack.Screen
        name={ROUTE_NAME_MAP.CRUISE_INDEX}
        getComponent={SCREENS.CruiseIndex}
        initialParams={{ title: t('view.label.host_type_cruise') }}
      />
      <Stack.Screen
        name={ROUTE_NAME_MAP.CRUISE_BRAND}
        getComponent={SCREENS.CruiseBrand}
        initialParams={{ title: t('cruise_line_page_app_header') }}
      />
      <Stack.Screen name={ROUTE_NAME_MAP.CRUISE_LIST} getComponent={SCREENS.CruiseList} options={cruiseSearchHeader} />
    </Stack.Navigator>
  );
}
