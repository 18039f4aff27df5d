/*
 * Opens the app's pages one after another to show that each comes to the front without an error.
 * The tables are trees: a key is what opens a page, and its value is the route to expect, with the
 * presses that lead deeper. visit follows such a tree down and steps back up, while the phone's
 * polling fails the walk on a reported fault or an error text. One walk goes as a visitor, one as
 * mei and one as zoe, each on a phone of its own.
 */
import { onPhones, type Phone } from './phone.ts';
import { logIn, logInAsMei, type Page, visit } from './steps.ts';

const VISITORS_PAGES: Record<string, Page> = {
  'list/tw/taipei-city/city/taipei-city': [
    'BnbList',
    {
      'list-filter-btn': 'AdvancedSearch',
      'list-sort-btn': 'BnbSorting',
      'map-button': ['MapList', { 'landmark-preference-btn': 'LandmarkPreference' }],
    },
  ],
  'view/1001': [
    'Bnb',
    {
      'photo-play': 'YoutubeModal',
      'campaign-tag': 'MarkdownModalSheet',
      'thsr-upselling-panel': 'THSRViewUpselling',
      'nearby-map-link': 'BnbMap',
      'all-reviews': 'BnbComment',
      'room-info-12': 'RoomInfo',
      'date-trigger-btn': 'DatePicker',
      'quantity-trigger-btn': 'QuantityPicker',
      'gallery-favorite-btn': ['Login', { 'login-forget': 'Forget', 'login-register-link': 'Register' }],
    },
  ],
  'view/1700': [
    'Bnb',
    {
      'photo-0': ['PhotoList', { 'photo-tile-2': 'PhotoPreview' }],
      'thsr-date-selector-btn': 'THSRDatePicker',
      'human-touch-action-btn': 'HumanTouch',
    },
  ],
  'property/family-friendly/country/tw': ['PropertyPage', { 'filter-btn': 'AdvancedSearch' }],
  'special/tw_fit?filters=stay,north': ['Special', { '"地區"': 'SpecialFilter' }],
  'activity/5001': [
    'Activity',
    { 'card-filter-others': 'ActivityDatePicker', 'activity-plan-info-50011': 'ActivityInfo' },
  ],
  'land-tour/item/5022': ['ActivityPackageView', { 'package-module-choose-btn-50221': 'ActivityPackageModulePicker' }],
  'group/list/region/11': [
    'GroupList',
    {
      'group-guarantee-btn': 'GroupGuaranteePicker',
      'group-sort-btn': 'GroupSortPicker',
      'group-dates-more': 'GroupDateList',
    },
  ],
  'group/7001': [
    'GroupView',
    {
      'guarantee-explanation-btn': 'GuaranteedExplanation',
      'tour-flights': 'FlightInfo',
      'itinerary-more-1': 'DailyInformation',
    },
  ],
  cruise: [
    'CruiseIndex',
    { 'destination-select-btn': ['PortPicker', { 'place-TWKEL': ['RoutePicker', { 'place-all': 'DatePicker' }] }] },
  ],
  'cruise/line/pearl': 'CruiseBrand',
  'cruise/list/port/JPTYO/route/all': [
    'CruiseList',
    {
      'cruise-filter-btn': 'CruiseFilterModal',
      'cruise-sort-btn': 'CruiseSortingModal',
      'cruise-card-9101-more-dates': 'AvailableDatesModal',
      'cruise-card-9101-itinerary-btn': 'QuickViewJourney',
    },
  ],
  'cruise/item/9001': 'CruiseView',
  'journey/msc': 'Journey',
  'package/ski': 'Package',
  thsr: 'THSRPromotionPage',
  'thsr/list/tainan-city': [
    'THSRBnbList',
    {
      'thsr-list-city-btn': 'THSRBnbCityPicker',
      'thsr-list-filter-btn': 'THSRBnbAdvancedSearch',
      'thsr-list-sort-btn': 'THSRBnbSort',
    },
  ],
};

/**
 * Shares 'view/1001' with the visitor's table but presses other things there. The quoted words are
 * English because the member's walk leaves the phone's language at its default.
 */
const MEMBERS_PAGES: Record<string, Page> = {
  'orders/T00000001': [
    'OrderDetail',
    {
      'order-location': 'BnbMap',
      'order-route': 'MemberOrderRouteDirection',
      'order-check-in-info': 'MemberOrderReservationInfoDetail',
      'question-popover': 'Popover',
    },
  ],
  'orders/T00000015': ['OrderDetail', { 'order-paid-item-0': 'MemberOrderRatePlanInfoDetail' }],
  'view/1001': ['Bnb', { '"Cancel will not be refunded"': 'CancellationPolicy', '"Welcome drink"': 'PaidItem' }],
  // An eSIM, a package, rail tickets, and a stay with trains.
  'orders/T00000010': 'OrderDetail',
  'orders/T00000011': 'OrderDetail',
  'orders/T00000012': 'OrderDetail',
  'orders/T00000013': 'OrderDetail',
  more: [
    'PersonalSetting',
    {
      'menu-language': 'Language',
      'menu-currency': 'Currency',
      'menu-profile': 'UserInfo',
      'menu-travellers': ['Passenger', { 'traveller-add': 'PassengerForm' }],
      'menu-marketing': 'MessageManagement',
    },
  ],
};

/**
 * The keys are the words on the tabs, pressed as text, so these pages are reached without a link.
 */
const TABS: Record<string, Page> = {
  Favorites: ['FavoriteList', { 'favorite-city-6': 'FavoriteDetail' }],
  Notifications: 'Notification',
  More: [
    'Menu',
    {
      'menu-wait-review': ['ReviewList', { 'write-review-T00000006': 'ReviewForm' }],
      'menu-about': ['AboutOrvane', { 'about-terms': 'Terms', 'about-privacy': 'PrivacyPolicy', 'about-us': 'Static' }],
      'menu-rating': 'Rating',
    },
  ],
};

/** From a link to the first step of a checkout. The last is an add-on to an order. */
const CHECKOUTS: Record<string, string[]> = {
  'activity/5006': ['activity-plan-select-btn-50061', 'activity-plan-book-btn-50061'],
  'group/7001': ['activity-plan-select-btn-71', 'package-quantity-plus', 'activity-plan-book-btn-71'],
  'cruise/item/9001': ['activity-plan-select-btn-90012', 'activity-plan-book-btn-90012'],
  'orders/T00000003': ['upselling-item-5006', 'activity-plan-select-btn-50061', 'activity-plan-book-btn-50061'],
};

/**
 * Keeps one link from passing for the next. Several orders in a row open OrderDetail, and without
 * Index in between, reach('OrderDetail') could be met by the page of the order before.
 */
async function goHome({ openLink, reach }: Phone) {
  openLink('orvane://home');
  await reach('Index');
}

/**
 * press goes ahead as soon as a match takes it. Without the rest, the second 'next-step' on the
 * way to deleting the account could land on the button that was just pressed.
 */
async function pressInTurn({ rest, press }: Phone, testIds: string[]) {
  for (const testId of testIds) {
    await rest();
    await press(testId);
  }
}

async function visitLinks(phone: Phone, pages: Record<string, Page>) {
  for (const [path, page] of Object.entries(pages)) {
    phone.openLink(`orvane://${path}`);
    await visit(phone, page);
    await goHome(phone);
  }
}

onPhones('a visitor opens every kind of page', async (phone) => {
  // Many pages exist in Chinese alone.
  phone.setLanguage('zh-TW');
  await phone.start();
  // start returns as soon as there is a current route, so this waits until the home page has cards
  // to show.
  await phone.shown(/^home-featured-card-/);
  await phone.press('home-search-tab-group');
  await visit(phone, [
    'Index',
    {
      'destination-select-btn': [
        'DeparturePicker',
        { 'departure-ALL': ['RegionPicker', { 'region-21-all': 'GroupDatePicker' }] },
      ],
    },
  ]);
  await visitLinks(phone, VISITORS_PAGES);
});

onPhones('a member opens her tabs, her orders, her settings and the other checkouts', async (phone) => {
  const { press } = phone;
  await logInAsMei(phone);
  // logIn ends on OrderList, which has these tabs. The rest after each press lets one list get its
  // answers before the next is asked for.
  for (const status of ['unpaid', 'success', 'past', 'canceled']) {
    await press(`tab-${status}`);
    await phone.rest();
  }
  for (const [text, page] of Object.entries(TABS)) {
    await press({ text });
    await visit(phone, page);
  }
  // The last of TABS leaves Menu in front, so the walk must change tabs before it can expect
  // Index.
  await press('tab-explore');
  await visit(phone, ['Index', { 'home-country-JP': 'Dest' }]);
  await visitLinks(phone, MEMBERS_PAGES);

  // The address opens an action sheet, which is a system dialog on an iPhone and not a route, so
  // this path does not fit into MEMBERS_PAGES.
  phone.openLink('orvane://orders/T00000001');
  await press('order-address');
  await phone.pressInSheet('Show the address in the local language');
  await phone.reach('LocaleAddressModal');
  await goHome(phone);

  for (const [path, presses] of Object.entries(CHECKOUTS)) {
    phone.openLink(`orvane://${path}`);
    await pressInTurn(phone, presses);
    await phone.reach('PersonalInfo');
    // Leads to the next step, or marks what is missing.
    await press('check-next-step');
    // No route is expected here, but rest looks for faults and error texts at every poll, so a
    // press that breaks the page still fails the walk.
    await phone.rest();
  }
});

onPhones('a member without orders comes as far as deleting the account', async (phone) => {
  await logIn(phone, 'zoe');
  phone.openLink('orvane://more');
  await pressInTurn(phone, ['menu-delete-account', 'delete-agree', 'next-step', 'delete-reason-radio-1', 'next-step']);
  await phone.reach('DeleteAccountVerify');
});
