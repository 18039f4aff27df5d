import type { RouteName } from './routeNames';

// The navigator that holds each route; the root holds the first four. A name that stands in several navigators has the
// one that is meant when it is opened from outside all of them.
const PARENT_OF: Record<RouteName, RouteName | undefined> = {
  AppStack: undefined,
  CruiseSearchStack: undefined,
  GroupSearchStack: undefined,
  SearchStack: undefined,

  TabStack: 'AppStack',
  MainStack: 'AppStack',
  SettingStack: 'AppStack',
  AboutStack: 'AppStack',
  OrderStack: 'AppStack',
  ReviewStack: 'AppStack',
  FavoriteStack: 'AppStack',
  ApplePayInstruction: 'AppStack',
  PaymentRestriction: 'AppStack',
  QuickViewJourney: 'AppStack',
  Review: 'AppStack',
  TapPayThirdPartyPayment: 'AppStack',
  AndroidPicker: 'AppStack',
  Currency: 'AppStack',
  LoginStack: 'AppStack',
  ActivityViewPageStack: 'AppStack',
  AdvancedSearch: 'AppStack',
  THSRBnbAdvancedSearch: 'AppStack',
  THSRBnbSort: 'AppStack',
  THSRBnbCityPicker: 'AppStack',
  LandmarkPreference: 'AppStack',
  BnbSorting: 'AppStack',
  CancellationPolicy: 'AppStack',
  PaidItem: 'AppStack',
  ActivityInfo: 'AppStack',
  OrderDetail: 'AppStack',
  THSRUpsellingPreCheckDetail: 'AppStack',
  THSRUpsellingCheckDetail: 'AppStack',
  SpecialFilter: 'AppStack',
  CouponsModal: 'AppStack',
  GroupSortPicker: 'AppStack',
  GroupGuaranteePicker: 'AppStack',
  LocaleAddressModal: 'AppStack',
  GuaranteedExplanation: 'AppStack',
  DailyInformation: 'AppStack',
  ActivityPackageModulePicker: 'AppStack',
  GroupDateList: 'AppStack',
  CruiseSortingModal: 'AppStack',
  CruiseFilterModal: 'AppStack',
  AvailableDatesModal: 'AppStack',
  Popover: 'AppStack',
  Rating: 'AppStack',
  HumanTouch: 'AppStack',

  IndexStack: 'TabStack',
  Order: 'TabStack',
  Favorite: 'TabStack',
  Notification: 'TabStack',
  MemberStack: 'TabStack',

  Index: 'IndexStack',
  OrderList: 'Order',
  FavoriteList: 'Favorite',

  Menu: 'MemberStack',
  Static: 'MemberStack',
  Test: 'MemberStack',
  Markdown: 'MemberStack',
  Font: 'MemberStack',
  PopoverView: 'MemberStack',
  ButtonView: 'MemberStack',

  BnbList: 'MainStack',
  THSRBnbList: 'MainStack',
  Bnb: 'MainStack',
  RoomInfo: 'MainStack',
  Check: 'MainStack',
  SubOrderCheck: 'MainStack',
  THSRUpsellingCheck: 'MainStack',
  THSRBnbPreCheck: 'MainStack',
  THSRUpsellingPreCheck: 'MainStack',
  Payment: 'MainStack',
  PrePayment: 'MainStack',
  Success: 'MainStack',
  MarkdownModalSheet: 'MainStack',
  THSRViewUpselling: 'MainStack',
  BnbComment: 'MainStack',
  BnbMap: 'MainStack',
  MapList: 'MainStack',
  PhotoList: 'MainStack',
  PhotoPreview: 'MainStack',
  PropertyPage: 'MainStack',
  Dest: 'MainStack',
  Special: 'MainStack',
  Package: 'MainStack',
  Journey: 'MainStack',
  THSRPromotionPage: 'MainStack',
  Activity: 'MainStack',
  ActivityPackageView: 'MainStack',
  CruiseView: 'MainStack',
  GroupView: 'MainStack',
  ActivityDatePicker: 'MainStack',
  YoutubeModal: 'MainStack',
  GroupList: 'MainStack',
  CruiseIndex: 'MainStack',
  CruiseBrand: 'MainStack',
  CruiseList: 'MainStack',

  PersonalInfo: 'Check',
  CheckinInfo: 'Check',

  THSRUpsellingCheckContactInfo: 'THSRUpsellingCheck',
  THSRUpsellingCheckBookingInfo: 'THSRUpsellingCheck',
  THSRUpsellingCouponsModal: 'THSRUpsellingCheck',

  PersonalSetting: 'SettingStack',
  Language: 'SettingStack',
  UserInfo: 'SettingStack',
  Passenger: 'SettingStack',
  PassengerForm: 'SettingStack',
  MessageManagement: 'SettingStack',
  DeleteAccountRule: 'SettingStack',
  DeleteAccountReason: 'SettingStack',
  DeleteAccountVerify: 'SettingStack',

  AboutOrvane: 'AboutStack',
  Terms: 'AboutStack',
  ActivityTerms: 'AboutStack',
  PrivacyPolicy: 'AboutStack',

  BalancePayment: 'OrderStack',
  MemberOrderReservationInfoDetail: 'OrderStack',
  MemberOrderRouteDirection: 'OrderStack',
  MemberOrderRatePlanInfoDetail: 'OrderStack',
  OrderCancel: 'OrderStack',

  ReviewList: 'ReviewStack',
  ReviewForm: 'ReviewStack',

  FavoriteDetail: 'FavoriteStack',

  Login: 'LoginStack',
  Register: 'LoginStack',
  Forget: 'LoginStack',

  PackageInfo: 'ActivityViewPageStack',
  FlightInfo: 'ActivityViewPageStack',

  KeywordPicker: 'SearchStack',
  DatePicker: 'SearchStack',
  THSRDatePicker: 'SearchStack',
  QuantityPicker: 'SearchStack',
  THSRQuantityPicker: 'SearchStack',

  DeparturePicker: 'GroupSearchStack',
  RegionPicker: 'GroupSearchStack',
  GroupDatePicker: 'GroupSearchStack',

  PortPicker: 'CruiseSearchStack',
  RoutePicker: 'CruiseSearchStack',
};

/** The navigators from the root down to `name`, `name` last: "IndexStack" → AppStack, TabStack, IndexStack. */
export function pathFromRoot(name: RouteName): [RouteName, ...RouteName[]] {
  const path: [RouteName, ...RouteName[]] = [name];
  let parent = PARENT_OF[name];
  while (parent) {
    path.unshift(parent);
    parent = PARENT_OF[parent];
  }
  return path;
}
