import { ITEM_KEY } from './attributionValues';
import { GA_STANDARD_EVENT, TRACKING_EVENT } from './events';
import { TrackingStorage } from './TrackingStorage';
import { ZuRivivere } from './ZuRivivere';

/** The places from which a visitor comes to the login screen. */
export const MEMBER_ENTER_LOGIN_FROM = {
  REGISTER_POPUP_TAB: 'register_popup_tab',
  REGISTER_POPUP_LOGIN: 'register_popup_login',
  MEMBER_PAGE: 'member_page',
  CHECK_PAGE: 'check_page',
  ORDER_PAGE: 'order_page',
  ADD_FAV_PAGE: 'add_fav_page',
  NOTIFICATION_PAGE: 'notification_page',
  LIST_ADD_FAV: 'list_add_fav',
  LIST_MEMBER_PRICING: 'list_member_pricing',
  VIEW_ADD_FAV: 'view_add_fav',
  VIEW_MEMBER_PRICING: 'view_member_pricing',
  ACTIVITY_LIST_MEMBER_PRICING: 'activity_list_member_pricing',
  ACTIVITY_VIEW_MEMBER_PRICING: 'activity_view_member_pricing',
  CONTACT_US_CHECK_ORDER: 'contact_us_check_order',
  SUCCESS_PAGE_CHECK_ORDER: 'success_page_check_order',
  URI: 'uri',
} as const;

/** The places from which a visitor comes to the registration screen. */
export const MEMBER_ENTER_REGISTER_FROM = {
  LOGIN_POPUP_TAB: 'login_popup_tab',
  LOGIN_POPUP_REGISTER: 'login_popup_register',
  CHECK_PAGE: 'check_page',
  MEMBER_PAGE: 'member_page',
} as const;

/** The platform marker that opens the device facts in a purchase report. */
export const EXTINFO = { IOS: 'i2', ANDROID: 'a2' } as const;

// Kept on the device, so that a login after a restart still tells which feature brought it.
function enterFrom(event: string, previous_source: string | undefined) {
  TrackingStorage.set(ITEM_KEY.ENTERED_AUTH_FROM, previous_source).catch(() => undefined);
  ZuRivivere.logEvent(event, { previous_source });
}

async function succeed(event: string, method: string | null | undefined) {
  const previous_source = await TrackingStorage.get(ITEM_KEY.ENTERED_AUTH_FROM).catch(() => undefined);
  ZuRivivere.logEvent(event, { previous_source, method });
}

/** To be called before the login screen opens. A member price on the map names no source. */
export const trackEnteredLoginFrom = (previous_source?: string) =>
  enterFrom(TRACKING_EVENT.MEMBER_LOGIN_POPUP, previous_source);

/** To be called before the registration screen opens. */
export const trackEnteredRegisterFrom = (previous_source?: string) =>
  enterFrom(TRACKING_EVENT.MEMBER_REGISTER_POPUP, previous_source);

export const trackLoginSuccessFrom = (method?: string | null) => succeed(GA_STANDARD_EVENT.LOGIN, method);

export const trackRegisterSuccessFrom = (method?: string | null) => succeed(GA_STANDARD_EVENT.SIGN_UP, method);
