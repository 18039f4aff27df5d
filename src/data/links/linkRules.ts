import { isIOS } from '@/core/config';
import { isSupportedCurrency } from '@/core/locale';
import { getActivityScreenText } from '@/core/utils';
import { api, decodeOnce } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { askAgain } from '@/data/queryClient';
import { PACKAGE_TYPE } from '@/data/rules/groupAndCruise';
import { setAppCurrency } from '@/data/store/app';
import { store } from '@/data/store/store';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { closeSheet, isBookingOpen, keysInFront, navigate, ROUTE_NAME_MAP, type RouteName } from '@/navigation';
import { applyCruiseList, applyGroupList } from './linkCriteria';
import { compileTemplate } from './template';
import { getSearchParams, getUrlHash } from './urls';

/** The marketing fields of a link, as the page it opens reports them. */
export type TrackingObject = Partial<
  Record<
    | 'cat_id'
    | 'link_pos'
    | 'aff_id'
    | 'utm_source'
    | 'utm_medium'
    | 'utm_campaign'
    | 'content_label'
    | 'aff_banner_id'
    | 'fbclid'
    | 'DPL',
    string
  >
>;

export interface OpenedLink {
  url: string;
  query: URLSearchParams;
  isWebLink: boolean;
  isWebHome: boolean;
  isLoggedIn: boolean;
  trackingObject: TrackingObject;
  /** The link as it came. */
  deepLinkValue: string | null | undefined;
  activityStartDate?: string;
  parentOrderId?: string;
  extraParams: object;
}

type Captures = Partial<Record<string, string>>;

interface LinkRule {
  /** How the app's own links write the page, and how the web site does. */
  app: string | null;
  web: string | null;
  accepts?: (captures: Captures) => boolean;
  open: (captures: Captures, link: OpenedLink) => unknown;
}

/** Campaigns of the web site to the special page that shows them in the app. */
const EVENT_PAGES: Record<string, string> = {
  taiwan_family_twminsu: 'tw_feature_kids_play',
  taiwan_villa_twminsu: 'tw_feature_entire_house',
  '2018_petminsu': 'tw_feature_pet_friendly',
  taiwan_frontbeach_twminsu: 'tw_feature_ocean_view',
  yilan_twfit: 'tw_fit_yilan',
  hualien_twfit: 'tw_fit_hualien',
  tainan_twfit: 'tw_fit_tainan',
  'tw-coupon': 'tw_campaign_gov_coupon',
  taichung_twfit: 'tw_fit_taichung',
};

/** Package pages of cruises live on as the pages of their cruise lines. */
const CRUISE_PACKAGE_BRANDS = new Map([
  ['cruise-princess', 'princess'],
  ['cruise-ncl', 'ncl'],
]);

const { MAIN_STACK, ORDER_STACK } = ROUTE_NAME_MAP;

function openIn(stack: RouteName, screen: RouteName, params?: object) {
  // The app stack's screen is the login, itself a sheet: an iPhone shows none while one of another stack is closing.
  if (isIOS && stack !== ROUTE_NAME_MAP.APP_STACK) closeSheet();
  // A notification tells of a change, and the order or the list may be open from before it.
  if (stack === ORDER_STACK) markOrdersStale();
  // What a link brings is known only now, so no type can vouch for it.
  navigate(stack, { screen, params } as never);
}

const open = (screen: RouteName, params?: object) => openIn(MAIN_STACK, screen, params);

/** The tabs lie below an open booking, and would close it: the guest finds the booking, and the tabs wait. */
function openTab(tab: RouteName, screen: RouteName, params?: object) {
  if (!isBookingOpen()) openIn(tab, screen, params);
}

function openStay({ bnbId }: Captures, { query, trackingObject, deepLinkValue, extraParams }: OpenedLink) {
  const lv = query.get('lv');
  const coupon = query.get('coupon');
  open(ROUTE_NAME_MAP.BNB, { bnbId, trackingObject, deepLinkValue, lv, coupon, ...extraParams });
}

/** The address of a city's own page names no place: the city then stands for it. */
const toPlace = ({ countryCode, cityIdentifier, type, identifier, tagString = '' }: Captures) => ({
  countryCode,
  cityIdentifier,
  type: type || 'city',
  identifier: identifier || cityIdentifier,
  tagString,
});

const toProductParams = (
  activityId: string | undefined,
  { trackingObject, deepLinkValue, activityStartDate, parentOrderId }: Omit<OpenedLink, 'query' | 'extraParams'>,
) => ({ activityId, trackingObject, deepLinkValue, activityStartDate, parentOrderId });

const openStayList: LinkRule['open'] = (captures, { trackingObject, extraParams }) =>
  open(ROUTE_NAME_MAP.BNB_LIST, { ...toPlace(captures), trackingObject, ...extraParams });

const PROPERTY_PAGE = '/property/{tagString}/country/{countryCode}[/city/{cityIdentifier}][/{type}/{identifier}]';

/** Of two links to activities, the last one opens, however late the first learns what kind it leads to. */
let newestActivity: string | undefined;

/** The first that fits an address opens it. */
const LINK_RULES: LinkRule[] = [
  {
    app: '/(?:sport-activity|land-tour|bundle)/item/[{activityId:digits}]',
    web: '/(?:sport-activity|land-tour|bundle)/item/[{activityId:digits}]',
    open: ({ activityId }, { activityStartDate, parentOrderId }) =>
      open(ROUTE_NAME_MAP.ACTIVITY_PACKAGE_VIEW, { activityId, activityStartDate, parentOrderId }),
  },
  {
    app: '//orders/{orderId}',
    web: null,
    // The list after a payment has this address too.
    accepts: ({ orderId }) => orderId !== 'success',
    open: ({ orderId }, { isLoggedIn }) =>
      isLoggedIn
        ? openIn(ORDER_STACK, ROUTE_NAME_MAP.ORDER_DETAIL, { orderId })
        : openIn(ROUTE_NAME_MAP.APP_STACK, ROUTE_NAME_MAP.LOGIN_STACK, {
            // Unless its screen is named, an open login keeps what it was opened for.
            screen: ROUTE_NAME_MAP.LOGIN,
            params: { authHeader: true, orderId, nextPage: ROUTE_NAME_MAP.ORDER_DETAIL },
          }),
  },
  {
    app: '//group/list/region/{regionId:digits}[/area/{areaId:digits}]',
    web: '/group/list/region/{regionId:digits}[/area/{areaId:digits}]',
    open: (captures, { query, trackingObject }) =>
      open(ROUTE_NAME_MAP.GROUP_LIST, { ...applyGroupList(captures, query), trackingObject }),
  },
  {
    app: '//event/{key}.html',
    web: '/event/{key}.html',
    accepts: ({ key = '' }) => Object.hasOwn(EVENT_PAGES, key),
    open: ({ key = '' }) => open(ROUTE_NAME_MAP.SPECIAL, { id: EVENT_PAGES[key] }),
  },
  {
    app: '//special/{id}',
    web: '/special/{id}/{}',
    open: ({ id }, { url, query, trackingObject }) =>
      open(ROUTE_NAME_MAP.SPECIAL, { id, filters: query.get('filters'), anchor: new URL(url).hash, trackingObject }),
  },
  {
    app: '//view/{bnbId:digits}',
    web: '/view/{}/{}/{bnbId:digits}',
    open: (captures, link) => {
      const currency = link.query.get('currency')?.toUpperCase();
      if (currency && isSupportedCurrency(currency)) store.dispatch(setAppCurrency(currency));
      openStay(captures, link);
    },
  },
  {
    app: '//tag/{tagString}/list/{countryCode}/{cityIdentifier}/{type}/{identifier}',
    web: '/tag/{tagString}/list/{countryCode}/{cityIdentifier}/{type}[/][{identifier}]',
    open: openStayList,
  },
  {
    app: '//cruise/line/{brand:some}[/]$',
    web: '/cruise/line/{brand:some}',
    open: ({ brand }, { query, trackingObject }) =>
      open(ROUTE_NAME_MAP.CRUISE_BRAND, {
        brand,
        segment: query.get('segment'),
        tab: query.get('tab'),
        trackingObject,
      }),
  },
  {
    app: '//cruise/list/port/{portId:some}/route/[{routeId:some}]',
    web: '/cruise/list/port/{portId:some}/route/[{routeId:some}]',
    open: (captures, { query, trackingObject }) => {
      applyCruiseList(captures, query);
      open(ROUTE_NAME_MAP.CRUISE_LIST, {
        ...(query.has('page') && { page: Number(query.get('page')) }),
        trackingObject,
      });
    },
  },
  {
    app: '//cruise/item/{activityId:digits}',
    web: '/cruise/item/{activityId:digits}',
    open: ({ activityId }, { query, extraParams, ...link }) =>
      open(ROUTE_NAME_MAP.CRUISE_VIEW, {
        ...extraParams,
        ...toProductParams(activityId, link),
        ...(query.get('coupon') && { coupon: query.get('coupon') }),
      }),
  },
  {
    app: '//cruise[/]$',
    web: '/cruise[/]$',
    open: (_, { query, trackingObject }) =>
      open(ROUTE_NAME_MAP.CRUISE_INDEX, { segment: query.get('segment'), tab: query.get('tab'), trackingObject }),
  },
  {
    app: '//list/{countryCode}/{cityIdentifier}/{type}/{identifier}',
    web: '/list/{countryCode}/{cityIdentifier}/{type}[/][{identifier}]',
    open: openStayList,
  },
  {
    app: `/${PROPERTY_PAGE}`,
    web: PROPERTY_PAGE,
    open: (captures, { trackingObject, extraParams }) =>
      open(ROUTE_NAME_MAP.PROPERTY_PAGE, { ...toPlace(captures), trackingObject, ...extraParams }),
  },
  {
    app: '//package/{type}',
    web: '/package/{type}',
    open: ({ type }, { url, query, trackingObject }) => {
      if (type !== PACKAGE_TYPE.CRUISE) {
        open(ROUTE_NAME_MAP.PACKAGE, { type, trackingObject, ...getSearchParams(url) });
        return;
      }
      const brand = CRUISE_PACKAGE_BRANDS.get(query.get('mainTab') ?? '');
      if (brand) open(ROUTE_NAME_MAP.CRUISE_BRAND, { brand, trackingObject });
      else open(ROUTE_NAME_MAP.CRUISE_INDEX, { trackingObject });
    },
  },
  {
    app: '//journey/{type}',
    web: '/journey/{type}',
    open: ({ type }, { url }) => open(ROUTE_NAME_MAP.JOURNEY, { type, ...getSearchParams(url) }),
  },
  {
    app: '//activity/{activityId:digits}',
    web: '/activity/{activityId:digits}',
    open: async ({ activityId = '' }, { extraParams, ...link }) => {
      newestActivity = activityId;
      const before = keysInFront().join();
      const { data } = await api.bnb.fetchBnbType(activityId);
      // The guest may have gone on. While the app starts, the first screens only come in.
      if (activityId !== newestActivity || !keysInFront().join().startsWith(before)) return;
      open(getActivityScreenText(data.type), {
        ...toProductParams(activityId, link),
        isGroup: false,
        ...extraParams,
      });
    },
  },
  {
    app: '//group/{activityId:digits}',
    web: '/group/{activityId:digits}',
    open: ({ activityId }, { extraParams, ...link }) =>
      open(ROUTE_NAME_MAP.GROUP_VIEW, { ...toProductParams(activityId, link), ...extraParams }),
  },
  {
    app: '//notification/system',
    web: '/notification/system',
    open: () => {
      // The list may be open from before the new notice.
      askAgain(['fetchNotificationList']);
      openTab(ROUTE_NAME_MAP.TAB_STACK, ROUTE_NAME_MAP.NOTIFICATION, { tab: 'system' });
    },
  },
  {
    app: '//more[/]$',
    web: '/more[/]$',
    open: () => openIn(ROUTE_NAME_MAP.SETTING_STACK, ROUTE_NAME_MAP.PERSONAL_SETTING),
  },
  {
    app: '//thsr/list/{city}',
    web: '/thsr/list/{city}',
    open: ({ city }, { trackingObject }) => {
      if (city) useTHSRBnbListFilterStore.getState().updateCityCriteria(city);
      open(ROUTE_NAME_MAP.THSR_BNB_LIST, { trackingObject });
    },
  },
  { app: '/thsr/item/{bnbId}', web: '/thsr/item/{bnbId}', open: openStay },
  {
    app: '/orders/success',
    web: '/orders/success',
    open: () => openIn(ORDER_STACK, ROUTE_NAME_MAP.ORDER_LIST, { initialStatus: 'success' }),
  },
  {
    app: '/thsr[/]$',
    web: '/thsr[/]$',
    open: (_, { url }) => open(ROUTE_NAME_MAP.THSR_PROMOTION_PAGE, { ...getSearchParams(url), hash: getUrlHash(url) }),
  },
];

const compiledRules = LINK_RULES.map(({ app, web, ...rule }) => ({
  ...rule,
  app: app === null ? null : compileTemplate(app),
  web: web === null ? null : compileTemplate(web),
}));

const webPropertyPage = compileTemplate(PROPERTY_PAGE);

export const isPropertyPage = (address: string): boolean => webPropertyPage.test(address);

/** Opens the app's page for a link. False when it has none. */
export async function openPage(link: OpenedLink): Promise<boolean> {
  // Neither the query nor the fragment is part of any name or id.
  const [address = ''] = link.url.split(/[?#]/, 1);
  for (const rule of compiledRules) {
    const match = address.match(rule[link.isWebLink ? 'web' : 'app'] ?? /$^/);
    const captures: Captures = { ...match?.groups };
    for (const [name, text] of Object.entries(captures)) captures[name] = text && decodeOnce(text);
    if (match && (rule.accepts?.(captures) ?? true)) {
      await rule.open(captures, link);
      return true;
    }
  }
  const { isWebHome, trackingObject } = link;
  if (isWebHome) openTab(ROUTE_NAME_MAP.INDEX_STACK, ROUTE_NAME_MAP.INDEX, { trackingObject });
  return isWebHome;
}
