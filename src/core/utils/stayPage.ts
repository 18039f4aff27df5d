/** Facilities that a stay page names first. */
export const HIGHLIGHT_FACILITIES_IDS: readonly string[] = ['1', '6', '10', '150'];

export const TAB_BAR_HEIGHT = 52;
export const NAV_BAR_HEIGHT = 56;
export const PHOTO_GALLERY_HEIGHT = 240;
export const RATE_PLAN_SCROLL_OFFSET = 12;

export const FACILITY_TYPE_SAFETY_SECURITY = 6;
export const FACILITY_TYPE_ROOM_FEATURE = 8;
export const FACILITY_TYPE_BED = 10;

/** Months that a date calendar offers when its caller sets no limit. */
export const DEFAULT_MAX_SCHEDULE_MONTHS = 9;

export const PROMOTION_APPEARANCE = { CTA: 1, BANNER: 2 } as const;

/** The kind of a nearby place, by the server's number: a station or a sight. */
export const SPOT_TYPE = { 1: 'train', 2: 'map' } as const;

export const PAID_ITEM_TYPE = {
  MANDATORY_FEES: 'mandatoryFees',
  OPTIONAL_FEES: 'optionalFees',
  VALUE_ADDS: 'valueAdds',
} as const;

export const CHECK_IN_TYPE = { SELF_CHECK_IN: 0, FRONT_DESK_CHECK_IN: 1, SELF_CHECK_IN_WITH_FRONT_DESK: 2 } as const;

/** The sections of the stay page and their tabs. */
export const TAB_ITEM_MAP = {
  overview: 'overview',
  review: 'reviews',
  roomType: 'room_type',
  amenities: 'services_facilities',
  rules: 'check_in_details',
  cancellation: 'cancellation_policy',
  THSRNotice: 'THSR_important_information',
  THSRCancellation: 'THSR_Cancellation_Policy',
} as const;

export const VIEW_PAGE_TABS_BASE = [
  { id: TAB_ITEM_MAP.overview, label: 'view.tag.title.overview' },
  { id: TAB_ITEM_MAP.review, label: 'view.tag.title.review' },
  { id: TAB_ITEM_MAP.roomType, label: 'view.tag.title.room_type' },
  { id: TAB_ITEM_MAP.amenities, label: 'view.tag.title.amenities' },
  { id: TAB_ITEM_MAP.rules, label: 'view.tag.title.rules' },
] as const;
