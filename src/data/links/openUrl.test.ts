/*
 * Feeds links to openUrl and checks three outcomes: the screen handed to navigate, the address
 * handed to openExternal, and what the criteria stores hold afterwards. Navigation and platform
 * calls are mocked, while the stores are the real ones. Nothing resets those stores between tests,
 * so a login, a currency or a search set by one test is still there in the next, and tests that
 * compare a search first put it in a known state. Dates are counted from today, so the
 * expectations move with the clock.
 */
import { dateLibrary } from '@/core/locale';
import { TrackingStorage } from '@/core/tracking';
import { api } from '@/data/http';
import { searchActions } from '@/data/store/search';
import { store } from '@/data/store/store';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { loginSuccess } from '@/data/store/user';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { followSearchDates, useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { isRouteOpen, keysInFront, navigate } from '@/navigation';
import { openExternal } from '@/platform/openExternal';
import { SITE_PATHS } from '../../../config/sitePaths';
import { openUrl } from './openUrl';

// The route names stay real because openUrl reads ROUTE_NAME_MAP from this module; the functions
// are replaced, so a test can record navigation and choose what seems to be in front.
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/routeNames'),
  closeSheet: jest.fn(),
  isBookingOpen: () => false,
  isRouteOpen: jest.fn(() => false),
  keysInFront: jest.fn(() => ['home']),
  navigate: jest.fn(),
}));
jest.mock('@/platform/openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('@/platform/affiliate', () => ({
  createAffiliateClient: () => ({ initWithDeepLink: async () => undefined }),
}));
// With isAvailable false, openUrl skips inAppBrowser.close(), which this mock doesn't have.
jest.mock('@/platform/inAppBrowser', () => ({ inAppBrowser: { isAvailable: async () => false } }));

const WEB = 'https://www.orvane.test/zh-tw';
/**
 * Day 0 is today and negative offsets lie in the past, in the same format the links use for their
 * dates.
 */
const day = (offset: number) => dateLibrary().add(offset, 'day').format('YYYY-MM-DD');

/**
 * Flattens the last navigate call into stack, screen and params. Without a call the defaults give
 * three undefined values, so the test fails on a readable comparison and not on a destructuring
 * error.
 */
const getOpened = () => {
  const [stack, { screen, params } = {} as never] = (jest.mocked(navigate).mock.calls.at(-1) ?? []) as unknown as [
    string,
    { screen: string; params: object },
  ];
  return [stack, screen, params];
};

/** Links of the app's own reach it always, pages of the site by a pattern alone, whose ".*" ends at the next slash. */
const isGivenToApp = (url: string) =>
  !url.startsWith(WEB) ||
  SITE_PATHS.some((path) => new RegExp(`^${path.replaceAll('.*/', '[^/]*/')}$`).test(new URL(url).pathname));

// This forgets recorded calls, but not the return values given to mocks. A "once" value that a
// test leaves unused would therefore reach the next test.
beforeEach(() => jest.clearAllMocks());

const inTaipei = { countryCode: 'tw', cityIdentifier: 'taipei-city' };
const taipei = { ...inTaipei, type: 'city', identifier: 'taipei-city' };

test.each<[string, string, object]>([
  ['orvane://bundle/item/7', 'ActivityPackageView', { activityId: '7' }],
  [`${WEB}/land-tour/item/8/?parentOrderId=P1`, 'ActivityPackageView', { activityId: '8', parentOrderId: 'P1' }],
  ['orvane://group/list/region/3/area/4?guaranteeStatus=1,4', 'GroupList', { filters: { guaranteeStatus: [1] } }],
  [`${WEB}/event/tw-coupon.html?x=1`, 'Special', { id: 'tw_campaign_gov_coupon' }],
  ['orvane://special/summer?DPL=false&filters=a#top', 'Special', { id: 'summer', filters: 'a', anchor: '#top' }],
  [`${WEB}/special/summer/`, 'Special', { id: 'summer', filters: null, anchor: '' }],
  ['orvane://view/123?utm_source=push', 'Bnb', { bnbId: '123', trackingObject: { utm_source: 'push' } }],
  [`${WEB}/view/taiwan/taipei/123/?lv=5`, 'Bnb', { bnbId: '123', lv: '5', trackingObject: { DPL: 'true' } }],
  ['orvane://tag/pool_spa/list/tw/taipei-city/area/xinyi?a=b', 'BnbList', { type: 'area', identifier: 'xinyi' }],
  ['orvane://list/tw/taipei-city/area/da%3Aan-district', 'BnbList', { type: 'area', identifier: 'da:an-district' }],
  [`${WEB}/tag/pool/list/tw/taipei-city/?adult=2`, 'BnbList', { ...taipei, tagString: 'pool' }],
  [`${WEB}/list/tw/taipei-city/city/taipei-city/`, 'BnbList', { ...taipei, tagString: '' }],
  ['orvane://cruise?segment=y', 'CruiseIndex', { segment: 'y' }],
  ['orvane://cruise/line/princess/?tab=x', 'CruiseBrand', { brand: 'princess', tab: 'x' }],
  [`${WEB}/cruise/line/ncl?tab=x`, 'CruiseBrand', { brand: 'ncl' }],
  ['orvane://cruise/list/port/2/route/?DPL=false&page=3', 'CruiseList', { page: 3 }],
  [`${WEB}/cruise/item/9?coupon=`, 'CruiseView', { activityId: '9' }],
  [
    'orvane://property/pool/country/TW?DPL=false',
    'PropertyPage',
    { countryCode: 'TW', tagString: 'pool', type: 'city' },
  ],
  [`${WEB}/property/pool/country/tw/city/taipei-city/area/xinyi`, 'PropertyPage', { ...inTaipei, type: 'area' }],
  ['orvane://package/cruise?mainTab=cruise-ncl', 'CruiseBrand', { brand: 'ncl' }],
  ['orvane://package/cruise?mainTab=constructor', 'CruiseIndex', {}],
  ['orvane://package/ski?mainTab=japan&mainTab=korea', 'Package', { type: 'ski', mainTab: 'korea' }],
  [`${WEB}/journey/okinawa?tab=2`, 'Journey', { type: 'okinawa', tab: '2' }],
  ['orvane://group/55', 'GroupView', { activityId: '55' }],
  ['orvane://thsr/list/tainan-city?x=1', 'THSRBnbList', {}],
  [`${WEB}/thsr/item/77?coupon=C`, 'Bnb', { bnbId: '77', coupon: 'C' }],
  [`${WEB}/thsr/?area=south#spa`, 'THSRPromotionPage', { area: 'south', hash: 'spa' }],
])('%s opens %s', async (url, screen, params) => {
  await openUrl(url);
  expect(getOpened()).toEqual(['MainStack', screen, expect.objectContaining(params)]);
  // A site address that SITE_PATHS doesn't cover would never reach openUrl from Android, so such a
  // row would prove nothing.
  expect(isGivenToApp(url)).toBe(true);
  // getOpened looks at the last call alone; the count rules out an earlier one.
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(openExternal).not.toHaveBeenCalled();
});

test.each<[string, string, string, object | undefined]>([
  ['', 'IndexStack', 'Index', { trackingObject: { DPL: 'true' } }],
  ['orvane://', 'IndexStack', 'Index', { trackingObject: { DPL: 'true' } }],
  ['orvane://Home?utm_source=a', 'IndexStack', 'Index', { trackingObject: { utm_source: 'a', DPL: 'true' } }],
  ['orvane://notification/system', 'TabStack', 'Notification', { tab: 'system' }],
  ['orvane://more', 'SettingStack', 'PersonalSetting', undefined],
  ['orvane://orders/success', 'OrderStack', 'OrderList', { initialStatus: 'success' }],
  [`${WEB}/orders/success/`, 'OrderStack', 'OrderList', { initialStatus: 'success' }],
])('"%s" opens %s', async (url, stack, screen, params) => {
  await openUrl(url);
  expect(getOpened()).toEqual([stack, screen, params]);
  expect(isGivenToApp(url)).toBe(true);
});

// The foreign hosts use paths the app knows, and must be turned away by host before the path is
// looked at. The mailto link isn't http, so it does get as far as openPage and finds no page
// there.
test.each([
  'https://news.example.com/more',
  'https://news.example.com/more-trains',
  'https://news.example.com/activity/7',
  `${WEB}/news/more-trains`,
  `${WEB}/activity/spring`,
  `${WEB}/orders/A1`,
  `${WEB}/event/unknown.html`,
  'mailto:help@orvane.test',
])('%s is opened outside, or not at all', async (url) => {
  await openUrl(url);
  expect(openExternal).toHaveBeenCalledWith(url);
  // The second argument forbids opening outside, so the count must stay at the one call made
  // above.
  await openUrl(url, true);
  expect(openExternal).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

test('every page of the site that Android gives to the app opens in it', async () => {
  jest.spyOn(api.bnb, 'fetchBnbType').mockResolvedValue({ status: { code: 1, msg: '' }, data: { type: 1 } });
  for (const pattern of SITE_PATHS) await openUrl(`https://www.orvane.test${pattern.replace(/\.?\.\*/g, 'x')}`);
  // Comparing the calls with an empty list makes a failure print the addresses that went outside.
  expect(jest.mocked(openExternal).mock.calls).toEqual([]);
  expect(navigate).toHaveBeenCalledTimes(SITE_PATHS.length);
});

test('a wallet return is left to the navigation, and a text that is no address fails', async () => {
  // No page opens for this link, and the word "prepayment" in it keeps openUrl from passing it to
  // openExternal.
  await openUrl('orvane://prepayment/tappay/line_pay');
  // The text comes back unchanged from the home check, then new URL throws, which the async
  // function turns into a rejection.
  await expect(openUrl('no address')).rejects.toThrow();
  expect(openExternal).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  [1, 'Activity'],
  [9, 'CruiseView'],
  [11, 'GroupView'],
  [23, 'ActivityPackageView'],
])('an activity of type %i opens %s', async (type, screen) => {
  jest.spyOn(api.bnb, 'fetchBnbType').mockResolvedValue({ status: { code: 1, msg: '' }, data: { type } });
  // The fourth argument must arrive among the params next to those read from the link.
  await openUrl(`${WEB}/activity/5`, false, false, { nextPage: 'Special' });
  expect(getOpened()).toEqual([
    'MainStack',
    screen,
    expect.objectContaining({ activityId: '5', isGroup: false, nextPage: 'Special' }),
  ]);
});

test('an activity whose type comes late opens over no other screen', async () => {
  jest.spyOn(api.bnb, 'fetchBnbType').mockResolvedValue({ status: { code: 1, msg: '' }, data: { type: 1 } });
  // The two answers are the screens in front before and after the wait for the type. As they
  // differ, the user has moved on and the page must not cover the new screen.
  jest.mocked(keysInFront).mockReturnValueOnce(['home']).mockReturnValueOnce(['search']);
  await openUrl(`${WEB}/activity/5`);
  expect(navigate).not.toHaveBeenCalled();
});

test('an order waits for the login', async () => {
  await openUrl('orvane://orders/A1');
  // The order's id and its screen travel with the login, so the target isn't lost on the way.
  const params = { authHeader: true, orderId: 'A1', nextPage: 'OrderDetail' };
  expect(getOpened()).toEqual(['AppStack', 'LoginStack', { screen: 'Login', params }]);
  // openUrl reads the login state from the store at each call, so the same order now opens
  // directly.
  store.dispatch(loginSuccess({ token: 't', member: { id: 1, email: 'ann@example.test' } }));
  await openUrl('orvane://orders/A1?x=1');
  expect(getOpened()).toEqual(['OrderStack', 'OrderDetail', { orderId: 'A1' }]);
});

test('a stay link may change the currency, and takes extra parameters along', async () => {
  await openUrl('orvane://view/5?currency=jpy', false, false, { nextPage: 'Special' });
  // The code is stored in capitals though the link has it in small letters.
  expect(store.getState().app.currency).toBe('JPY');
  expect(getOpened()[2]).toMatchObject({ nextPage: 'Special' });
});

test('a link that cannot be counted opens all the same', async () => {
  // The failure lasts for one call; openUrl swallows it and goes on to the page.
  jest.spyOn(TrackingStorage, 'set').mockRejectedValueOnce(new Error('full'));
  await openUrl('orvane://view/5?utm_source=a');
  expect(getOpened()[1]).toBe('Bnb');
});

test('a link that is no longer wanted is counted, but opens nothing', async () => {
  const count = jest.spyOn(TrackingStorage, 'set');
  // isWanted is asked after the tracking waits and before any page is chosen, hence a count
  // without a screen.
  await openUrl('orvane://view/5?utm_source=a', false, false, {}, () => false);
  expect(count).toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  expect(openExternal).not.toHaveBeenCalled();
});

// Each row lists what differs from the start values; {} means the query is ignored. An adult count
// of 61 gives way to people=3, while a usable adult=2 wins over it. One bad age drops the whole
// list: 19 is taken, 20 is not. Equal dates push the check-out on by a day, and an unreadable
// check-in drops the check-out as well, whereas a past one doesn't.
test.each<[string, object]>([
  [`check_in_date=${day(0)}`, { checkinDate: day(0), checkoutDate: day(1) }],
  [`check_in_date=${day(5)}&check_out_date=${day(8)}`, { checkinDate: day(5), checkoutDate: day(8) }],
  [`check_in_date=${day(5)}&check_out_date=${day(5)}`, { checkinDate: day(5), checkoutDate: day(6) }],
  [`check_in_date=soon&check_out_date=${day(9)}`, {}],
  // Without a usable check-in the search keeps its own, unless that lies behind the check-out.
  [`check_in_date=${day(-1)}&check_out_date=${day(4)}`, { checkoutDate: day(4) }],
  [`check_out_date=${day(1)}`, { checkinDate: day(0), checkoutDate: day(1) }],
  ['people=3&adult=2', { adult: 2 }],
  ['people=3&adult=61', { adult: 3 }],
  ['adult=x&quantity=31&childAges=', {}],
  ['childAges=3,5&quantity=2', { child: ['3', '5'], roomQuantity: 2 }],
  ['adult=1.5&quantity=0.5', {}],
  ['childAges=0,19', { child: ['0', '19'] }],
  ['childAges=3,20', {}],
  ['childAges=3,-3', {}],
  ['childAges=3,1.5', {}],
  ['childAges=3,', {}],
  [`childAges=${Array(16).fill(1)}`, {}],
])('a stay address with %s', async (query, changes) => {
  const start = { checkinDate: day(1), checkoutDate: day(2), adult: 1, child: [], roomQuantity: 1 };
  store.dispatch(searchActions.setCriteriaByTemp(start));
  // The rail search gets the same start, or rows that bring no dates would be compared with what
  // an earlier row left.
  followSearchDates(start.checkinDate, start.checkoutDate);
  await openUrl(`${WEB}/view/taiwan/taipei/1/?${query}`);
  const expected = { ...start, ...changes };
  expect(store.getState().search.criteria).toMatchObject(expected);
  // Stays with rail tickets have a search of their own.
  const { checkinDate: checkInDate, checkoutDate: checkOutDate } = expected;
  expect(useThsrCriteriaStore.getState().criteria).toMatchObject({ checkInDate, checkOutDate });
});

test.each([
  ['nothing stays staged', false, {}],
  ['an open picker keeps what it shows', true, { adult: 2 }],
])('after a link with a search %s', async (_, isPickerOpen, staged) => {
  // openUrl asks this once the link's search is committed, to decide whether the staged values may
  // go.
  jest.mocked(isRouteOpen).mockReturnValueOnce(isPickerOpen);
  store.dispatch(searchActions.clearTempCriteria());
  store.dispatch(searchActions.setTempCriteriaAdult(2));
  // The link's 5 is laid over the staged 2 for the commit. Left in place, the 2 would hide it,
  // unless an open picker is still showing it.
  await openUrl(`${WEB}/view/taiwan/taipei/1/?adult=5`);
  expect(store.getState().search.tempCriteria).toEqual(staged);
});

test('the address of a property page changes the search of that page alone', async () => {
  await openUrl(`${WEB}/property/pool/country/tw?adult=4`);
  expect(store.getState().propertySearch.criteria.adult).toBe(4);
  // No other link in these tests brings four adults, so a 4 here would have leaked from the
  // property page.
  expect(store.getState().search.criteria.adult).not.toBe(4);
});

// A past start date gives way to the check-in date, or to none. Group tours are looked at by
// month: the 15th becomes the 1st, but a 1st that is already over becomes today.
test.each([
  [`activity/5?activityStartDate=${day(3)}`, day(3)],
  [`activity/5?activityStartDate=${day(-1)}&check_in_date=${day(2)}`, day(2)],
  [`activity/5?activityStartDate=${day(-1)}`, undefined],
  [`group/5?activityStartDate=${dateLibrary().startOf('month').format('YYYY-MM-DD')}`, day(0)],
  [
    `group/5?activityStartDate=${dateLibrary().add(2, 'month').format('YYYY-MM')}-15`,
    `${dateLibrary().add(2, 'month').format('YYYY-MM')}-01`,
  ],
])('%s is looked at from %s', async (path, date) => {
  jest.spyOn(api.bnb, 'fetchBnbType').mockResolvedValue({ status: { code: 1, msg: '' }, data: { type: 1 } });
  await openUrl(`${WEB}/${path}`);
  expect(getOpened()[2]).toMatchObject({ activityStartDate: date });
});

// The search runs from day 10 to day 20. A start on day 12 fits and keeps the end; day 40 would
// leave an empty range, so the end moves to day 181; an end on day 5 pulls the start back to day
// 3.
test.each([
  ['begins within the search', `departureFrom=${day(12)}`, [12, 20]],
  ['begins after it', `departureFrom=${day(40)}`, [40, 181]],
  ['ends before it', `departureTo=${day(5)}`, [3, 5]],
])('a link to tours that %s finds some', async (_, query, days) => {
  useGroupCriteriaStore.getState().setCriteria({ departureFrom: day(10), departureTo: day(20) });
  await openUrl(`orvane://group/list/region/3?${query}`);
  const { departureFrom, departureTo } = useGroupCriteriaStore.getState().criteria;
  expect([departureFrom, departureTo]).toEqual(days.map(day));
});

test('list links fill the searches of their lists', async () => {
  // The airports are stored in an order of their own, not the link's. The end lies at day 181
  // because the link gives none that fits.
  await openUrl(`orvane://group/list/region/3?departure=TPE,TSA&departureFrom=${day(10)}`);
  expect(useGroupCriteriaStore.getState().criteria).toMatchObject({
    regionId: 3,
    poiId: null,
    departure: 'TSA,TPE',
    departureFrom: day(10),
    departureTo: day(181),
  });
  await openUrl('orvane://cruise/list/port/2/route/9?sortBy=priceDesc&companyIds=');
  // Port and route stay text, unlike the region's number above. An empty companyIds counts as no
  // choice, and the dates are filled in although the link has none.
  expect(useCruiseCriteriaStore.getState().criteria).toMatchObject({
    portId: '2',
    routeId: '9',
    startDate: day(3),
    endDate: day(90),
    companyIds: null,
    sortBy: 'priceDesc',
  });
  await openUrl(`${WEB}/thsr/list/tainan-city?x=1`);
  expect(useTHSRBnbListFilterStore.getState().searchCriteria.city).toBe('tainan-city');
});
