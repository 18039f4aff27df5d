/*
 * Gives each screen a key and a function that requires its module and returns the component. A
 * navigator takes the function as `getComponent`, so a module first runs when its route is drawn,
 * unless other code has required it before. Later calls find the module already loaded and return
 * the same component. `satisfies` checks the shape of every entry but keeps the exact keys, so a
 * misspelt SCREENS key does not compile. Props are typed as any: whether a route's parameters suit
 * its screen is not checked here.
 */
import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen reads its own parameters.
type LoadScreen = () => ComponentType<any>;

/**
 * Every screen of the app. Its code is loaded when its route first opens, so write a screen in as a function:
 *
 *   FavoriteList: () => require('@/features/member-lists/screens/FavoriteList').FavoriteList,
 *
 * A screen that stands under several routes (About is "Static" and "ReviewForm") is written in once.
 */
export const SCREENS = {
  // home
  IndexView: () => require('@/features/home/screens/IndexView').IndexView,
  // The path has to be a literal string. Metro gathers the modules for the bundle by reading these
  // calls, and could not follow a path put together at run time, so the entries cannot be made in
  // a loop.
  KeywordPicker: () => require('@/features/home/screens/KeywordPicker').KeywordPicker,
  // What require returns is untyped here, unlike in headers.tsx, where it is cast to the type of
  // its module. If an export is renamed, this still compiles and gives undefined once the route
  // opens. navigate.test.tsx does not notice either, since it puts a mock in place of the whole
  // table.
  PropertyPage: () => require('@/features/home/screens/PropertyPage').PropertyPage,
  // Hand an entry to `getComponent` uncalled. With brackets after it, the module would load while
  // the navigator is being set up.
  CityList: () => require('@/features/home/screens/CityList').CityList,

  // search
  DatePicker: () => require('@/features/search/screens/DatePicker').DatePicker,
  THSRDatePicker: () => require('@/features/search/screens/THSRDatePicker').THSRDatePicker,
  // The headings only group the entries. Keys share one namespace over all features, and
  // TypeScript refuses an object literal that has the same key twice.
  QuantityPicker: () => require('@/features/search/screens/QuantityPicker').QuantityPicker,
  // An error thrown while a module first runs appears when its route opens, not at the start of
  // the app, so a changed screen has to be opened to be tried.
  THSRQuantityPicker: () => require('@/features/search/screens/THSRQuantityPicker').THSRQuantityPicker,
  AdvancedSearch: () => require('@/features/search/screens/AdvancedSearch').AdvancedSearch,
  LandmarkPreference: () => require('@/features/search/screens/LandmarkPreference').LandmarkPreference,
  BnbSorting: () => require('@/features/search/screens/BnbSorting').BnbSorting,

  // stay-list
  BnbList: () => require('@/features/stay-list/screens/BnbList').BnbList,
  // As a property this leaves JavaScript's own Map alone, but taking it out with `const { Map } =
  // SCREENS` would hide that one in the scope.
  Map: () => require('@/features/stay-list/screens/Map').Map,
  MapList: () => require('@/features/stay-list/screens/MapList').MapList,
  Special: () => require('@/features/stay-list/screens/Special').Special,
  /** Route "SpecialFilter". */
  Filter: () => require('@/features/stay-list/screens/SpecialFilter').Filter,

  // stay-page
  /** Route "Bnb". */
  ViewPage: () => require('@/features/stay-page/screens/ViewPage').ViewPage,
  RoomInfo: () => require('@/features/stay-page/screens/RoomInfo').RoomInfo,
  BnbComment: () => require('@/features/stay-page/screens/BnbComment').BnbComment,
  PhotoList: () => require('@/features/stay-page/screens/PhotoList').PhotoList,
  PhotoPreview: () => require('@/features/stay-page/screens/PhotoPreview').PhotoPreview,

  // rooms and pricing
  PaidItem: () => require('@/features/rooms/screens/PaidItem').PaidItem,
  // Comes from the pricing folder, not from rooms as the entry above.
  CancellationPolicy: () => require('@/features/pricing/screens/CancellationPolicy').CancellationPolicy,

  // checkout
  /** Routes "Check" and "SubOrderCheck". */
  Check: () => require('@/features/checkout/screens/Check').Check,
  /** Route "OrderDetail" outside the order stack: the order's summary while it is being made. */
  OrderDetails: () => require('@/features/checkout/screens/OrderDetails').OrderDetails,
  CouponsModal: () => require('@/features/checkout/screens/CouponsModal').CouponsModal,

  // payment
  Payment: () => require('@/features/payment/screens/Payment').Payment,
  PrePayment: () => require('@/features/payment/screens/PrePayment').PrePayment,
  Success: () => require('@/features/payment/screens/Success').Success,
  // navigate.test.tsx expects this route in the order stack, above the order it belongs to, while
  // Payment is expected in MainStack.
  BalancePayment: () => require('@/features/payment/screens/BalancePayment').BalancePayment,
  TapPayThirdPartyPayment: () => require('@/features/payment/screens/TapPayThirdPartyPayment').TapPayThirdPartyPayment,
  /** Routes "ApplePayInstruction" and "PaymentRestriction". */
  PaymentInstruction: () => require('@/features/payment/screens/PaymentInstruction').PaymentInstruction,

  // orders
  OrderList: () => require('@/features/orders/screens/OrderList').OrderList,
  /** Route "OrderDetail" of the order stack: the member's order. */
  OrderDetail: () => require('@/features/orders/screens/OrderDetail').OrderDetail,
  MemberOrderReservationInfoDetail: () =>
    require('@/features/orders/screens/MemberOrderReservationInfoDetail').MemberOrderReservationInfoDetail,
  MemberOrderRouteDirection: () =>
    require('@/features/orders/screens/MemberOrderRouteDirection').MemberOrderRouteDirection,
  MemberOrderRatePlanInfoDetail: () =>
    require('@/features/orders/screens/MemberOrderRatePlanInfoDetail').MemberOrderRatePlanInfoDetail,
  OrderCancel: () => require('@/features/orders/screens/OrderCancel').OrderCancel,

  // account
  Menu: () => require('@/features/account/screens/Menu').Menu,
  // navigate.test.tsx expects the route "Login" in a LoginStack above the tabs as well as in one
  // inside the More tab, so what lies below it varies.
  Login: () => require('@/features/account/screens/Login').Login,
  // The key differs from the file and the export, which are both called Register. There is no
  // SCREENS.Register.
  RegisterContainer: () => require('@/features/account/screens/Register').Register,
  Forget: () => require('@/features/account/screens/Forget').Forget,
  PersonalSetting: () => require('@/features/account/screens/PersonalSetting').PersonalSetting,
  LanguageSetting: () => require('@/features/account/screens/LanguageSetting').LanguageSetting,
  CurrencySetting: () => require('@/features/account/screens/CurrencySetting').CurrencySetting,
  MemberProfile: () => require('@/features/account/screens/MemberProfile').MemberProfile,
  MemberCustomerInfo: () => require('@/features/account/screens/MemberCustomerInfo').MemberCustomerInfo,
  CustomerForm: () => require('@/features/account/screens/CustomerForm').CustomerForm,
  MessageManagement: () => require('@/features/account/screens/MessageManagement').MessageManagement,
  DeleteAccountRule: () => require('@/features/account/screens/DeleteAccountRule').DeleteAccountRule,
  DeleteAccountReason: () => require('@/features/account/screens/DeleteAccountReason').DeleteAccountReason,
  DeleteAccountVerify: () => require('@/features/account/screens/DeleteAccountVerify').DeleteAccountVerify,

  // member-lists
  LoginAnnouncement: () => require('@/features/member-lists/screens/LoginAnnouncement').LoginAnnouncement,
  // In the favorite tab a visitor gets LoginAnnouncement instead, so that tab does not load this
  // module until someone is logged in.
  FavoriteList: () => require('@/features/member-lists/screens/FavoriteList').FavoriteList,
  FavoriteDetail: () => require('@/features/member-lists/screens/FavoriteDetail').FavoriteDetail,
  ReviewList: () => require('@/features/member-lists/screens/ReviewList').ReviewList,
  Review: () => require('@/features/member-lists/screens/Review').Review,
  RatingModal: () => require('@/features/member-lists/screens/RatingModal').RatingModal,
  // Its gated stack hides the navigator's header, for members too, so a title can only come from
  // the screen itself.
  NotificationList: () => require('@/features/member-lists/screens/NotificationList').NotificationList,

  // rail
  THSRBnbList: () => require('@/features/rail/screens/THSRBnbList').THSRBnbList,
  THSRBnbPreCheck: () => require('@/features/rail/screens/THSRBnbPreCheck').THSRBnbPreCheck,
  THSRBnbAdvancedSearch: () => require('@/features/rail/screens/THSRBnbAdvancedSearch').THSRBnbAdvancedSearch,
  THSRBnbSort: () => require('@/features/rail/screens/THSRBnbSort').THSRBnbSort,
  THSRBnbCityPicker: () => require('@/features/rail/screens/THSRBnbCityPicker').THSRBnbCityPicker,

  // rail-addon
  THSRUpsellingPreCheck: () => require('@/features/rail-addon/screens/THSRUpsellingPreCheck').THSRUpsellingPreCheck,
  THSRUpsellingPreCheckDetail: () =>
    require('@/features/rail-addon/screens/THSRUpsellingPreCheckDetail').THSRUpsellingPreCheckDetail,
  THSRUpsellingCheckDetail: () =>
    require('@/features/rail-addon/screens/THSRUpsellingCheckDetail').THSRUpsellingCheckDetail,
  /** Route "THSRViewUpselling". */
  THSRUpsellingViewNotification: () =>
    require('@/features/rail-addon/screens/THSRUpsellingViewNotification').THSRUpsellingViewNotification,
  // In navigate.test.tsx this route lies below a payment when a stay is booked from there; the new
  // checkout is expected to close both.
  THSRUpsellingCheck: () => require('@/features/rail-addon/screens/THSRUpsellingCheck').THSRUpsellingCheck,

  // activities
  Activity: () => require('@/features/activities/screens/Activity').Activity,
  ActivityPackageView: () => require('@/features/activities/screens/ActivityPackageView').ActivityPackageView,
  // Date pickers are kept for each product, here and among the search, group and cruise screens.
  // The plain key DatePicker means the one from search.
  ActivityDatePicker: () => require('@/features/activities/screens/ActivityDatePicker').ActivityDatePicker,
  ActivityPackageModulePicker: () =>
    require('@/features/activities/screens/ActivityPackageModulePicker').ActivityPackageModulePicker,
  ActivityInfo: () => require('@/features/activities/screens/ActivityInfo').ActivityInfo,
  PackageInfo: () => require('@/features/activities/screens/PackageInfo').PackageInfo,

  // group-tours
  GroupList: () => require('@/features/group-tours/screens/GroupList').GroupList,
  GroupView: () => require('@/features/group-tours/screens/GroupView').GroupView,
  GroupDateList: () => require('@/features/group-tours/screens/GroupDateList').GroupDateList,
  // Sorting has an entry for each kind of list: BnbSorting, THSRBnbSort, this one and
  // SortingModal. The last names no product in its key but comes from the cruises folder.
  GroupSortPicker: () => require('@/features/group-tours/screens/GroupSortPicker').GroupSortPicker,
  GroupGuaranteePicker: () => require('@/features/group-tours/screens/GroupGuaranteePicker').GroupGuaranteePicker,
  GuaranteedExplanation: () => require('@/features/group-tours/screens/GuaranteedExplanation').GuaranteedExplanation,
  DailyInformation: () => require('@/features/group-tours/screens/DailyInformation').DailyInformation,
  FlightInfo: () => require('@/features/group-tours/screens/FlightInfo').FlightInfo,
  DeparturePicker: () => require('@/features/group-tours/screens/DeparturePicker').DeparturePicker,
  RegionPicker: () => require('@/features/group-tours/screens/RegionPicker').RegionPicker,
  GroupDatePicker: () => require('@/features/group-tours/screens/GroupDatePicker').GroupDatePicker,

  // cruises
  CruiseIndex: () => require('@/features/cruises/screens/CruiseIndex').CruiseIndex,
  CruiseBrand: () => require('@/features/cruises/screens/CruiseBrand').CruiseBrand,
  CruiseList: () => require('@/features/cruises/screens/CruiseList').CruiseList,
  CruiseView: () => require('@/features/cruises/screens/CruiseView').CruiseView,
  Journey: () => require('@/features/cruises/screens/Journey').Journey,
  /** Route "QuickViewJourney". */
  QuickViewModal: () => require('@/features/cruises/screens/QuickViewModal').QuickViewModal,
  /** Route "CruiseSortingModal". */
  SortingModal: () => require('@/features/cruises/screens/SortingModal').SortingModal,
  /** Route "CruiseFilterModal". */
  FilterModal: () => require('@/features/cruises/screens/FilterModal').FilterModal,
  // QuickViewModal, SortingModal and FilterModal above have routes named otherwise, so a search
  // for the route's name alone does not lead to these keys.
  AvailableDatesModal: () => require('@/features/cruises/screens/AvailableDatesModal').AvailableDatesModal,
  PortPicker: () => require('@/features/cruises/screens/PortPicker').PortPicker,
  RoutePicker: () => require('@/features/cruises/screens/RoutePicker').RoutePicker,
  // The cruise search has a route named "DatePicker" too, as navigate.test.tsx shows. Which entry
  // a route draws is decided by its navigator, not by a likeness of names.
  CruiseDatePicker: () => require('@/features/cruises/screens/CruiseDatePicker').CruiseDatePicker,

  // content
  /** Routes "Static" and "ReviewForm". */
  About: () => require('@/features/content/screens/About').About,
  // A module of its own, not a third route of About.
  AboutOrvane: () => require('@/features/content/screens/AboutOrvane').AboutOrvane,
  Terms: () => require('@/features/content/screens/Terms').Terms,
  ActivityTerms: () => require('@/features/content/screens/ActivityTerms').ActivityTerms,
  PrivacyPolicy: () => require('@/features/content/screens/PrivacyPolicy').PrivacyPolicy,
  // Belongs to the content folder; the packages of activities are ActivityPackageView and
  // PackageInfo.
  Package: () => require('@/features/content/screens/Package').Package,
  THSRPromotionPage: () => require('@/features/content/screens/THSRPromotionPage').THSRPromotionPage,
  /** Routes "MarkdownModalSheet" and "Markdown". */
  MarkdownView: () => require('@/features/content/screens/MarkdownView').MarkdownView,
  YoutubeModal: () => require('@/features/content/screens/YoutubeModal').YoutubeModal,
  LocaleAddressModal: () => require('@/features/content/screens/LocaleAddressModal').LocaleAddressModal,
  HumanTouch: () => require('@/features/content/screens/HumanTouch').HumanTouch,

  // developer
  TestView: () => require('@/features/developer/screens/TestView').TestView,
  // The developer screens are in the bundle of every build, because Metro follows each literal
  // require, even one inside a function. Their code still runs only when one of them is opened.
  FontView: () => require('@/features/developer/screens/FontView').FontView,
  PopoverView: () => require('@/features/developer/screens/PopoverView').PopoverView,
  ButtonView: () => require('@/features/developer/screens/ButtonView').ButtonView,

  // shared
  AndroidPicker: () => require('@/ui/form/AndroidPicker').AndroidPicker,
  // The file is named PopoverScreen and the export PopoverModal. It comes from the shared ui
  // folder and is not the developer screen PopoverView. In navigate.test.tsx the route "Popover"
  // opens over a picker within that picker's stack.
  PopoverModal: () => require('@/ui/popover/PopoverScreen').PopoverModal,
} satisfies Record<string, LoadScreen>;
