import { ROUTE_NAME_MAP, type RouteName } from './routeNames';

const R = ROUTE_NAME_MAP;

// Which navigator holds which routes, the root's own four left out. A name that stands in several navigators is
// listed once, under the one that is meant when it is opened from outside all of them.
const ROUTES_INSIDE: Partial<Record<RouteName, readonly RouteName[]>> = {
  AppStack: [
    R.TAB_STACK,
    R.MAIN_STACK,
    R.SETTING_STACK,
    R.ABOUT_STACK,
    R.ORDER_STACK,
    R.REVIEW_STACK,
    R.FAVORITE_STACK,
    R.APPLE_PAY_INSTRUCTION,
    R.PAYMENT_RESTRICTION,
    R.QUICK_VIEW_JOURNEY,
    R.REVIEW,
    R.TAP_PAY_THIRD_PARTY_PAYMENT,
    R.ANDROID_PICKER,
    R.CURRENCY,
    R.LOGIN_STACK,
    R.ACTIVITY_VIEW_PAGE_STACK,
    R.ADVANCED_SEARCH,
    R.THSR_BNB_ADVANCED_SEARCH,
    R.THSR_BNB_SORT,
    R.THSR_BNB_CITY_PICKER,
    R.LANDMARK_PREFERENCE,
    R.BNB_SORTING,
    R.CANCELLATION_POLICY,
    R.PAID_ITEM,
    R.ACTIVITY_INFO,
    R.ORDER_DETAIL,
    R.THSR_UPSELLING_PRE_CHECK_DETAIL,
    R.THSR_UPSELLING_CHECK_DETAIL,
    R.SPECIAL_FILTER,
    R.COUPONS_MODAL,
    R.GROUP_SORT_PICKER,
    R.GROUP_GUARANTEE_PICKER,
    R.LOCALE_ADDRESS_MODAL,
    R.GUARANTEED_EXPLANATION,
    R.DAILY_INFORMATION,
    R.ACTIVITY_PACKAGE_MODULE_PICKER,
    R.GROUP_DATE_LIST,
    R.CRUISE_SORTING_MODAL,
    R.CRUISE_FILTER_MODAL,
    R.AVAILABLE_DATES_MODAL,
    R.POPOVER,
    R.RATING,
    R.HUMAN_TOUCH,
  ],
  TabStack: [R.INDEX_STACK, R.ORDER, R.FAVORITE, R.NOTIFICATION, R.MEMBER_STACK],
  IndexStack: [R.INDEX],
  Order: [R.ORDER_LIST],
  Favorite: [R.FAVORITE_LIST],
  MemberStack: [R.MENU, R.STATIC, R.TEST, R.MARKDOWN, R.FONT, R.POPOVER_VIEW, R.BUTTON_VIEW],
  MainStack: [
    R.BNB_LIST,
    R.THSR_BNB_LIST,
    R.BNB,
    R.ROOM_INFO,
    R.CHECK,
    R.SUB_ORDER_CHECK,
    R.THSR_UPSELLING_CHECK,
    R.THSR_BNB_PRE_CHECK,
    R.THSR_UPSELLING_PRE_CHECK,
    R.PAYMENT,
    R.PRE_PAYMENT,
    R.SUCCESS,
    R.MARKDOWN_MODAL_SHEET,
    R.THSR_VIEW_UPSELLING,
    R.BNB_COMMENT,
    R.BNB_MAP,
    R.MAP_LIST,
    R.PHOTO_LIST,
    R.PHOTO_PREVIEW,
    R.PROPERTY_PAGE,
    R.DEST,
    R.SPECIAL,
    R.PACKAGE,
    R.JOURNEY,
    R.THSR_PROMOTION_PAGE,
    R.ACTIVITY,
    R.ACTIVITY_PACKAGE_VIEW,
    R.CRUISE_VIEW,
    R.GROUP_VIEW,
    R.ACTIVITY_DATE_PICKER,
    R.YOUTUBE_MODAL,
    R.GROUP_LIST,
    R.CRUISE_INDEX,
    R.CRUISE_BRAND,
    R.CRUISE_LIST,
  ],
  Check: [R.PERSONAL_INFO, R.CHECKIN_INFO],
  THSRUpsellingCheck: [
    R.THSR_UPSELLING_CHECK_CONTACT_INFO,
    R.THSR_UPSELLING_CHECK_BOOKING_INFO,
    R.THSR_UPSELLING_COUPONS_MODAL,
  ],
  SettingStack: [
    R.PERSONAL_SETTING,
    R.LANGUAGE,
    R.USER_INFO,
    R.PASSENGER,
    R.PASSENGER_FORM,
    R.MESSAGE_MANAGEMENT,
    R.DELETE_ACCOUNT_RULE,
    R.DELETE_ACCOUNT_REASON,
    R.DELETE_ACCOUNT_VERIFY,
  ],
  AboutStack: [R.ABOUT_ORVANE, R.TERMS, R.ACTIVITY_TERMS, R.PRIVACY_POLICY],
  OrderStack: [
    R.BALANCE_PAYMENT,
    R.MEMBER_ORDER_RESERVATION_INFO_DETAIL,
    R.MEMBER_ORDER_ROUTE_DIRECTION,
    R.MEMBER_ORDER_RATE_PLAN_INFO_DETAIL,
    R.ORDER_CANCEL,
  ],
  ReviewStack: [R.REVIEW_LIST, R.REVIEW_FORM],
  FavoriteStack: [R.FAVORITE_DETAIL],
  LoginStack: [R.LOGIN, R.REGISTER, R.FORGET],
  ActivityViewPageStack: [R.PACKAGE_INFO, R.FLIGHT_INFO],
  SearchStack: [R.KEYWORD_PICKER, R.DATE_PICKER, R.THSR_DATE_PICKER, R.QUANTITY_PICKER, R.THSR_QUANTITY_PICKER],
  GroupSearchStack: [R.DEPARTURE_PICKER, R.REGION_PICKER, R.GROUP_DATE_PICKER],
  CruiseSearchStack: [R.PORT_PICKER, R.ROUTE_PICKER],
};

const PARENT_OF = new Map(
  (Object.entries(ROUTES_INSIDE) as [RouteName, readonly RouteName[]][]).flatMap(([navigator, routes]) =>
    routes.map((route) => [route, navigator] as const),
  ),
);

/** The navigators from the root down to `name`, `name` last: "IndexStack" → AppStack, TabStack, IndexStack. */
export function pathFromRoot(name: RouteName): [RouteName, ...RouteName[]] {
  const path: [RouteName, ...RouteName[]] = [name];
  let parent = PARENT_OF.get(name);
  while (parent) {
    path.unshift(parent);
    parent = PARENT_OF.get(parent);
  }
  return path;
}
