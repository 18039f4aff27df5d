import { envConfig } from '@/core/config';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN, COUNTRY } from '@/core/utils';
import { CRUISE_SUB_PRODUCT_LINE } from './groupAndCruise';

const {
  CONTACT_TEL_NUMBER,
  SPECIFIC_ACTIVITY_IDS,
  TW_STAY_MAAC_LINK,
  JP_STAY_MAAC_LINK,
  KR_STAY_MAAC_LINK,
  VILLA_MAAC_LINK,
  CRUISE_MAAC_LINK,
  FLY_CRUISE_MAAC_LINK,
  CHARTER_CRUISE_MAAC_LINK,
  SPORT_MAAC_LINK,
  GROUP_TOUR_MAAC_LINK,
  FIT_MAAC_LINK,
  SKI_MAAC_LINK,
  THSR_MAAC_LINK,
  MAAC_FALLBACK_LINK,
} = envConfig;

/** The ways to reach the agency's people. */
export const CONTACT_TYPE = { TEL: 'tel', LINE: 'line' } as const;

export type ContactType = (typeof CONTACT_TYPE)[keyof typeof CONTACT_TYPE];

export const CONTACT_TYPE_TO_I18N_KEY = {
  tel: 'human_touch_contact_button_tel',
  line: 'human_touch_contact_button_line',
} as const;

/** Which desk answers, by product type. */
export const CONTACT_TEL_EXT: Record<number, string> = {
  [BNB_TYPE.GROUP]: '8',
  [BNB_TYPE.CRUISE]: '6',
  [BNB_TYPE.CRUISE_PACKAGE]: '6',
  [BNB_TYPE.SPORT_ACTIVITIES]: '7',
  [BNB_TYPE.SKI]: '7',
};

// The comma makes the phone wait until the call is answered.
const withExtension = Object.fromEntries(
  Object.entries(CONTACT_TEL_EXT).map(([type, extension]) => [type, `${CONTACT_TEL_NUMBER},${extension}`]),
);

/** What to dial, by product type, and for all the others. */
export const CONTACT_TEL_DATA: Record<string | number, string> = {
  ...withExtension,
  [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE]: CONTACT_TEL_NUMBER,
  [BNB_TYPE.LAND_TOUR]: CONTACT_TEL_NUMBER,
  OTHER: CONTACT_TEL_NUMBER,
};

/** The desk of the few products that have one of their own. */
const SPECIFIC_ACTIVITY_EXT = '3001';

/** A resort partner whose guests are looked after by people of its own. */
export const CLUB_MED_DATA = {
  HOST_IDS: envConfig.CLUB_MED_HOST_IDS,
  LINE_LINK: envConfig.CLUB_MED_LINE_LINK,
  TEL_DATA: `${CONTACT_TEL_NUMBER.replaceAll('-', '')},8`,
} as const;

/** The key of a cruise's chat while its product line is not known. */
export const CRUISE_LINK_DEFAULT_KEY = 'default';

const STAY_LINKS = {
  [COUNTRY.TW]: TW_STAY_MAAC_LINK,
  [COUNTRY.JP]: JP_STAY_MAAC_LINK,
  [COUNTRY.KR]: KR_STAY_MAAC_LINK,
};
const CRUISE_LINKS = {
  [CRUISE_LINK_DEFAULT_KEY]: CRUISE_MAAC_LINK,
  [CRUISE_SUB_PRODUCT_LINE.CHARTER]: CHARTER_CRUISE_MAAC_LINK,
  [CRUISE_SUB_PRODUCT_LINE.FLY]: FLY_CRUISE_MAAC_LINK,
};

/** The LINE chat of each product type: one, or one for each country or product line. */
export const LINE_LINK: Record<string | number, string | Record<string | number, string>> = {
  [BNB_TYPE.BNB]: STAY_LINKS,
  [BNB_TYPE.HOTEL]: STAY_LINKS,
  [BNB_TYPE.ECONOMY_HOTEL]: STAY_LINKS,
  [BNB_TYPE.HOSTEL]: STAY_LINKS,
  [BNB_TYPE.SERVICE_APARTMENT]: STAY_LINKS,
  [BNB_TYPE.MOTEL]: STAY_LINKS,
  [BNB_TYPE.STAY_PACKAGES]: STAY_LINKS,
  [BNB_TYPE.VILLA]: VILLA_MAAC_LINK,
  [BNB_TYPE.CAMPGROUND]: TW_STAY_MAAC_LINK,
  [BNB_TYPE.CRUISE]: CRUISE_LINKS,
  [BNB_TYPE.CRUISE_PACKAGE]: CRUISE_LINKS,
  [BNB_TYPE.SPORT_ACTIVITIES]: SPORT_MAAC_LINK,
  [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE]: SPORT_MAAC_LINK,
  [BNB_TYPE.GROUP]: GROUP_TOUR_MAAC_LINK,
  [BNB_TYPE.WIFI_SIM_CARDS]: FIT_MAAC_LINK,
  [BNB_TYPE.TOUR_EXPERIENCE]: FIT_MAAC_LINK,
  [BNB_TYPE.TRANSPORTATION]: FIT_MAAC_LINK,
  [BNB_TYPE.ATTRACTION_TICKET]: FIT_MAAC_LINK,
  [BNB_TYPE.RESTAURANT_VOUCHER]: FIT_MAAC_LINK,
  [BNB_TYPE.SKI]: SKI_MAAC_LINK,
  [BNB_TYPE.THSR_BNB]: THSR_MAAC_LINK,
  [BNB_TYPE.THSR_UPSELLING]: THSR_MAAC_LINK,
  [BNB_TYPE.THSR_SELL]: THSR_MAAC_LINK,
  [BNB_TYPE.LAND_TOUR]: CHARTER_CRUISE_MAAC_LINK,
  OTHER: MAAC_FALLBACK_LINK,
};

/** The pages of the agency's web site that have a chat of their own, by its setting: two may hold the same address. */
const PAGES_BY_CHAT = {
  FLY_CRUISE_MAAC_LINK: `
    /zh-tw/journey/Diamond-Princess /zh-tw/journey/Disney_Adventure/ /zh-tw/journey/GDR/ /zh-tw/journey/NCL-jade/
    /zh-tw/journey/NCL-sun/ /zh-tw/journey/NCL/ /zh-tw/journey/Sun-Princess/ /zh-tw/journey/celebrity-cruise/
    /zh-tw/journey/celebrity-solstice/ /zh-tw/journey/discovery-princess/ /zh-tw/journey/ovation-of-the-seas/
    /zh-tw/journey/royal-princess/ /zh-tw/cruise/line/princess/ /zh-tw/cruise/line/ncl/ /zh-tw/cruise/line/stardream/
    /zh-tw/journey/star-princess/ /zh-tw/journey/sapphire-princess/ /zh-tw/journey/sky-princess/
    /zh-tw/journey/majestic-princess/ /zh-tw/journey/enchanted-princess/ /zh-tw/journey/crown-princess/
    /zh-tw/journey/grand-princess/ /zh-tw/journey/island-princess/ /zh-tw/journey/ruby-princess/
    /zh-tw/journey/NCL-epic/ /zh-tw/journey/NCL-encore/ /zh-tw/journey/Pride-of-America/ /zh-tw/journey/NCL-viva/
    /zh-tw/journey/NCL-star/ /zh-tw/journey/NCL-joy/ /zh-tw/journey/NCL-pearl/ /zh-tw/journey/NCL-dawn/
    /zh-tw/journey/NCL-bliss/ /zh-tw/journey/NCL-prima/ /zh-tw/journey/Disney-Treasure/ /zh-tw/journey/Disney-Wish/
    /zh-tw/journey/anthem-of-the-seas/ /zh-tw/journey/celebrity-edge/ /zh-tw/journey/celebrity-summit/
    /zh-tw/journey/celebrity-ascent/ /zh-tw/journey/celebrity-equinox/ /zh-tw/journey/celebrity-apex/
    /zh-tw/journey/celebrity-constellation/ /zh-tw/journey/celebrity-infinity/`,
  CHARTER_CRUISE_MAAC_LINK: `
    /zh-tw/journey/MSC/ /zh-tw/journey/costa/ /zh-tw/journey/mitsui-ocean-fuji/ /zh-tw/journey/resort-world-one`,
  SPORT_MAAC_LINK: `
    /zh-tw/journey/hakodate-marathon/ /zh-tw/journey/sapporo-marathon/ /zh-tw/package/sport-activities/`,
  CRUISE_MAAC_LINK: '/zh-tw/package/cruise/ /zh-tw/cruise/',
  FIT_MAAC_LINK: `
    /zh-tw/package/esim/ /zh-tw/package/fit-jp/ /zh-tw/package/fit-kr/ /zh-tw/package/fit-sg/ /zh-tw/package/fit-th/
    /zh-tw/package/fit/`,
  TW_FIT_MAAC_LINK: '/zh-tw/package/fit-tw/',
  THSR_MAAC_LINK: '/zh-tw/package/thsr-holiday /zh-tw/thsr/',
  TW_STAY_MAAC_LINK: '/zh-tw/special/tw_feature_camping',
  VILLA_MAAC_LINK: '/zh-tw/special/tw_feature_entire_house',
  GROUP_TOUR_MAAC_LINK: '/zh-tw/package/package-tour/',
  SKI_MAAC_LINK: '/zh-tw/package/ski/',
};

/** The LINE chat of a web page, by its path, which always ends in "/". */
export const LINE_TO_MAAC_MAP: ReadonlyMap<string, string> = new Map(
  Object.entries(PAGES_BY_CHAT).flatMap(([chat, pages]) =>
    pages
      .trim()
      .split(/\s+/)
      .map((path): [string, string] => [path.replace(/\/?$/, '/'), envConfig[chat as keyof typeof PAGES_BY_CHAT]]),
  ),
);

type Maybe<Value> = Value | null | undefined;

const isPartnerResort = (hostId: Maybe<number>) => hostId != null && CLUB_MED_DATA.HOST_IDS.includes(hostId);

type LineLinkInputs = {
  bnbType?: Maybe<number>;
  hostId?: Maybe<number>;
  countryId?: Maybe<number>;
  cruiseSubProductLine?: Maybe<string>;
};

/** The LINE chat for a product. */
export function getLineLink({ bnbType, hostId, countryId, cruiseSubProductLine }: LineLinkInputs): string {
  const entry = LINE_LINK[bnbType ?? ''];
  if (entry === undefined) return isPartnerResort(hostId) ? CLUB_MED_DATA.LINE_LINK : MAAC_FALLBACK_LINK;
  if (typeof entry === 'string') return entry;
  return (
    entry[cruiseSubProductLine ?? ''] ?? entry[countryId ?? ''] ?? entry[CRUISE_LINK_DEFAULT_KEY] ?? entry[COUNTRY.TW]!
  );
}

type ContactTelInputs = { bnbTypeId?: Maybe<number>; hostId?: Maybe<number>; activityId?: Maybe<number> };

/** What to dial about a product. */
export function getContactTelData({ bnbTypeId, hostId, activityId }: ContactTelInputs): string {
  if (isPartnerResort(hostId)) return CLUB_MED_DATA.TEL_DATA;
  if (activityId != null && SPECIFIC_ACTIVITY_IDS.includes(activityId)) {
    return `${CONTACT_TEL_NUMBER},${SPECIFIC_ACTIVITY_EXT}`;
  }
  return CONTACT_TEL_DATA[bnbTypeId ?? 'OTHER'] ?? CONTACT_TEL_NUMBER;
}

/** Where a contact button stands: over a list of results, or over a product. */
export const HUMAN_TOUCH_PAGE_TYPE = { LIST: 'LIST', VIEW: 'VIEW' } as const;

export type HumanTouchPageType = keyof typeof HUMAN_TOUCH_PAGE_TYPE;

/** In milliseconds. */
export const AUTO_TOOLTIP_DELAY = { LIST_PAGE: 10_000, VIEW_PAGE: 20_000 } as const;
export const AUTO_TOOLTIP_DISPLAY_DURATION = 7_000;

/** The products on whose pages the contact button stands. */
export const VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES: readonly number[] = [
  BNB_TYPE.CRUISE,
  BNB_TYPE.CRUISE_PACKAGE,
  BNB_TYPE.SPORT_ACTIVITIES,
  BNB_TYPE.GROUP,
  BNB_TYPE.WIFI_SIM_CARDS,
  BNB_TYPE.TOUR_EXPERIENCE,
  BNB_TYPE.TRANSPORTATION,
  BNB_TYPE.ATTRACTION_TICKET,
  BNB_TYPE.SKI,
  BNB_TYPE.THSR_BNB,
  BNB_TYPE.RESTAURANT_VOUCHER,
  BNB_TYPE.THSR_UPSELLING,
  BNB_TYPE.THSR_SELL,
  BNB_TYPE.SPORT_ACTIVITIES_PACKAGE,
  BNB_TYPE.STAY_PACKAGES,
];

export const HUMAN_TOUCH_TRACKING_EVENT = {
  LIST_CLICK_HUMAN_TOUCH: 'list_human_touch_contact_button',
  LIST_CLICK_HUMAN_TOUCH_TEL: 'list_human_touch_contact_button_tel',
  LIST_CLICK_HUMAN_TOUCH_LINE: 'list_human_touch_contact_button_line',
  LIST_CLICK_HUMAN_TOUCH_CLOSE: 'list_human_touch_contact_close',
  VIEW_CLICK_HUMAN_TOUCH: 'view_human_touch_contact_button',
  VIEW_CLICK_HUMAN_TOUCH_TEL: 'view_human_touch_contact_button_tel',
  VIEW_CLICK_HUMAN_TOUCH_LINE: 'view_human_touch_contact_button_line',
  VIEW_CLICK_HUMAN_TOUCH_CLOSE: 'view_human_touch_contact_close',
} as const;

type ContactEvent = { contactType: 'open' | 'close' | 'line' | 'phone'; bnbTypeId?: Maybe<number> };

const getBaseContactTrackingParams = ({ contactType, bnbTypeId }: ContactEvent) => ({
  item_category: BNB_TYPE_TO_TYPE_NAME_EN[bnbTypeId ?? 0] ?? '',
  contact_type: contactType,
});

export const getListContactTrackingParams = ({ gitPoi, ...event }: ContactEvent & { gitPoi?: Maybe<string> }) => ({
  ...getBaseContactTrackingParams(event),
  ...(gitPoi && { item_location3: gitPoi }),
});

export const getViewContactTrackingParams = ({
  activityId,
  ...event
}: ContactEvent & { activityId?: Maybe<number> }) => ({
  ...getBaseContactTrackingParams(event),
  ...(activityId && { item_id: activityId }),
});
