/** Events of our own. A name with `{GA_EVENT_KEY}` is a template: the page's analytics key takes its place. */
export const TRACKING_EVENT = {
  PAGE_VIEW_INDEX_PAGE: 'Index_Index_Page',
  PAGE_VIEW_PROPERTY_PAGE: 'Property_Property_Page',
  PAGE_VIEW_LIST_PAGE: 'List_List_Page',
  PAGE_VIEW_VIEW_PAGE: 'View_View_Page',
  PAGE_VIEW_ACTIVITY_VIEW_PAGE: 'View_View_Page_Activity',
  PAGE_VIEW_GIT_VIEW_PAGE: 'View_View_Page_GIT',
  PAGE_VIEW_CHECK_PAGE: 'Check_Check_Page',
  PAGE_VIEW_CHECK_PAGE_UPSELLING: 'Check_Check_Page_upselling',
  PAGE_VIEW_SUCCESS_PAGE: 'Success_Success_Page',
  PAGE_VIEW_SPECIAL_PAGE: 'Special_Special_Page',
  PAGE_VIEW_PAYMENT_PAGE: 'Payment_Page',
  PAGE_VIEW_ORDER_LIST_PAGE: 'Order_List_Page',
  PAGE_VIEW_ORDER_DETAIL_PAGE: 'Order_Detail_Page',
  PAGE_VIEW_FAVORITE_LIST_PAGE: 'Wishlist_City_Overview_Page',
  PAGE_VIEW_FAVORITE_DETAIL_PAGE: 'Wishlist_City_List_Page',
  PAGE_VIEW_NOTIFICATION_PAGE: 'Notification_List_Page',
  PAGE_VIEW_MEMBER_PAGE: 'Member_Page',
  PAGE_VIEW_PERSONAL_SETTING_PAGE: 'Personal_Setting_Page',
  PAGE_VIEW_REVIEW_LIST_PAGE: 'Review_List_Page',
  PAGE_VIEW_PACKAGE_PAGE: 'Package_{GA_EVENT_KEY}',
  PAGE_VIEW_JOURNEY_PAGE: 'Journey_{GA_EVENT_KEY}',
  PAGE_VIEW_GIT_LIST_PAGE: 'List_List_Page_GIT',
  PAGE_VIEW_GIT_LIST_NO_RESULT_PAGE: 'Noresult_List_GIT',
  CLICK_SEARCH_BUTTON: 'Search_Click_Search',
  CLICK_BEBIT_TECH_PUSH_NOTIFICATION: 'BebitTech_click_push',
  CLICK_INDEX_SEARCH_GIT: 'Index_Click_Search_GIT',
  CLICK_SEARCH_CHANGE_CONDITION_GIT: 'Search_Change_Condition_GIT',
  CLICK_SEARCH_GIT_POI: 'Search_Click_GIT_POI',
  CLICK_SEARCH_GIT_DATE: 'Search_Click_GIT_Date',
  CLICK_GIT_LIST_PAGE_CARD: 'View_Item_GIT',
  CLICK_GIT_GUARANTEED_EXPLANATION: 'guaranteed_explanation_git',
  CLICK_GIT_VIEW_MORE_HIGHLIGHT: 'highlight_content_view_more',
  CLICK_GIT_ITINERARY_VIEW_MORE: 'itinerary_view_more_git',
  CLICK_CAMPAIGN_TAG_ACTIVITY: 'campaign_tag_activity',
  CLICK_CAMPAIGN_TAG_BNB: 'campaign_tag',
  LIST_OFFSET_CHANGE_GIT: 'List_Change_Page_GIT',
  LIST_CHANGE_SORTING_GIT: 'List_Change_Sorting_GIT',
  LIST_CLICK_GUARANTEED_FILTER: 'List_Click_Guaranteed_Filter',
  LIST_UNCLICK_GUARANTEED_FILTER: 'List_Unclick_Guaranteed_Filter',
  LIST_CLICK_GUARANTEED_INFO: 'List_Click_Guaranteed_Info',
  FLIGHT_DETAIL_GIT: 'flight_detail_git',
  FLIGHT_DETAIL_APP_GIT: 'flight_detail_app_git',
  CLICK_SEARCH_GIT_DEPARTURE: 'Search_Click_GIT_Departure',
  MEMBER_REGISTER_POPUP: 'Member_Register_Popup',
  MEMBER_LOGIN_POPUP: 'Member_Login_Popup',
  HIGHLIGHT_CONTENT_VIEW_PICTURE: 'highlight_content_view_picture',
  THSR_PRE_CHECK_CALCULATE_TOTAL_PRICE: 'calculate_total_price',
  THSR_PRE_CHECK_RETURN: 'return_to_last_page',
  THSR_SELECT_ADD_ONN_TYPE: 'select_add_on_type',
  PAGE_VIEW_THSR_LIST_PAGE: 'List_List_Page_THSR',
  CLICK_THSR_FILTER: 'List_filter_THSR',
  CLICK_SEARCH_CRUISE: 'Click_Search_Cruise',
  LIST_LIST_PAGE_CRUISE: 'List_List_Page_Cruise',
  PAGE_VIEW_CRUISE_LIST_NO_RESULT_PAGE: 'Noresult_List_Cruise',
  SEARCH_CRUISE_CLEAR_ROUTE: 'Search_Cruise_Clear_Route',
  SEARCH_CRUISE_CLEAR_PORT: 'Search_Cruise_Clear_Port',
  SEARCH_CLICK_CRUISE_DATE: 'Search_Click_Cruise_Date',
  VIEW_ITEM_CRUISE: 'View_Item_Cruise',
  VIEW_VIEW_PAGE_THSR: 'View_View_Page_THSR',
  CHECK_PAGE_HOLIDAY_SELECT_GUEST_INFO: 'Check_Page_Holiday_select_guest_info',
  CHECK_PAGE_UPSELLING_SELECT_GUEST_INFO: 'Check_Page_Upselling_select_guest_info',
  CHOOSE_PACKAGE_ACTIVITY: 'choose_package_activity',
  CRUISE_INDEX_PAGE: 'Cruise_Index_Page',
  CRUISE_BRAND_PAGE: 'Cruise_Brand_Page',
  JOIN_GROUP: 'join_group',
  WORKING_LEAD: 'working_lead',
} as const;

/** What the names made from a template look like. */
export const DYNAMIC_TRACKING_EVENT = {
  [TRACKING_EVENT.PAGE_VIEW_PACKAGE_PAGE]: '^Package_[^_]+$',
  [TRACKING_EVENT.PAGE_VIEW_JOURNEY_PAGE]: '^Journey_[^_]+$',
} as const;

/** Events that analytics knows by itself. */
export const GA_STANDARD_EVENT = {
  VIEW_PROMOTION: 'view_promotion',
  SELECT_PROMOTION: 'select_promotion',
  VIEW_ITEM_LIST: 'view_item_list',
  VIEW_ITEM: 'view_item',
  BEGIN_CHECKOUT: 'begin_checkout',
  ADD_PAYMENT_INFO: 'add_payment_info',
  PURCHASE: 'purchase',
  SEARCH: 'search',
  WORKING_LEAD: 'working_lead',
  JOIN_GROUP: 'join_group',
  CTA_CLICK: 'cta_click',
  SIGN_UP: 'sign_up',
  LOGIN: 'login',
  CONTACT_CUSTOMER_SERVICE: 'contact_customer_service',
} as const;

/** Parts of a notification that say nothing about where the traveller came from. */
export const OMNI_SEGMENT_DEFAULT_DATA_KEYS: readonly string[] = [
  'title',
  'text',
  'destination_url',
  'omnisegment_uid',
  'omnisegment_utid',
  'omnisegment_tuid',
  'omnisegment_tracking_url',
];

export const HIGHLIGHT_CONTENT_VIEW_PICTURE_GROUP = { RIGHT: 'right', LEFT: 'left', ENLARGE: 'enlarge' } as const;
export const UPSELLING_GROUP = { THSR: 'thsr', UPSELLING: 'upselling' } as const;
export const CREATIVE_NAME = { SUCCESS: 'success', ORDER_DETAIL: 'order detail' } as const;

const customNames = new Set<string>(Object.values(TRACKING_EVENT));
const customPatterns = Object.values(DYNAMIC_TRACKING_EVENT).map((pattern) => new RegExp(pattern));
const standardNames = new Set<string>(Object.values(GA_STANDARD_EVENT));

export const checkIsNewTrackingEvents = (name = ''): boolean =>
  customNames.has(name) || customPatterns.some((pattern) => pattern.test(name));

export const checkIsGAStandardEvents = (name = ''): boolean => standardNames.has(name);
