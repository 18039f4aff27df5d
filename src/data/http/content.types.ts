/** The answer to a page view: who the visitor is, and now and then a coupon for them. */
export interface TrackingReply {
  /**
   * Both ids are optional, so a reader must cope with a reply that has only one of them, or
   * neither.
   */
  travelerId?: string;
  windowHash?: string;
  /** Times in Unix seconds. */
  coupon?: { code: string; createTimestamp: number; expireTimestamp: number };
}

/**
 * Like the other interfaces here, this is gone at run time: it describes the data but does not
 * check it, so a wrong shape shows up only where a field is used.
 */
export interface IndexIcon {
  url: string;
  event: string;
  iconFileName: string;
  title: string;
  subTitle: string;
  isTestOnly?: boolean;
}

export interface IndexSpecialSection {
  title: string;
  trackingEventName: string;
  cards: { title: string; imageUrl: string; link: string }[];
}

export interface IndexSpecialData {
  sections: IndexSpecialSection[];
}

/**
 * Serves as a tab's main filter, a selector's option and a section's card filter. Its filterId has
 * the same name and type as the one in the tags of cards, sections and links, so the two can be
 * compared directly.
 */
export interface CardFilterOption {
  filterId: string;
  showText: string;
}

export interface SpecialSelector {
  title: string;
  options: CardFilterOption[];
}

/**
 * The main filter is required, but the selectors may be missing altogether, not just empty.
 */
export interface SpecialTab {
  mainFilter: CardFilterOption;
  selectors?: SpecialSelector[];
}

/**
 * Prices are text here, so they cannot be compared or summed without parsing. Both title and
 * bnbName are optional, so a card may have neither, and unlike a section's, its tags may be
 * absent.
 */
export interface SpecialCard {
  tags?: { filterId: string }[];
  imageUrl: string;
  title?: string;
  bnbName?: string;
  description: string;
  price?: string;
  priceDescription: string;
  /**
   * Written without a capital P, unlike priceDescription; the name has to match the key in the
   * data.
   */
  finalprice: string;
  link: string;
}

export interface SpecialSeeMoreLink {
  title: string;
  link: string;
  tags: { filterId: string }[];
}

export interface SpecialSection {
  title: string;
  description: string;
  tags: { filterId: string }[];
  cardFilterTitle?: string;
  /**
   * Required even when there is nothing to filter by, in which case it is an empty list; only its
   * title may be left out.
   */
  cardFilter: CardFilterOption[];
  cards: SpecialCard[];
  seeMoreLinks?: SpecialSeeMoreLink[];
}

export interface SpecialPageData {
  mainTitle: string;
  mainDescription: string;
  bannerImageUrl: string;
  tabs: SpecialTab[];
  sections: SpecialSection[];
  actionButtonUrlCountry?: string;
  actionButtonUrlPropertyTags?: string;
}

export interface FaqConfig {
  title?: string;
  /**
   * The typeId of a question has the type of the id here, but this list is optional even when
   * questions carry one.
   */
  types?: { id: string; name: string }[];
  /** Answers are markdown. */
  questionAndAnswer?: { question: string; answer: string; typeId: string; typeName?: string }[];
}

export interface PromotionCard {
  /**
   * A list, so one card can stand under several tabs.
   */
  parentTabIds: string[];
  title: string;
  description: string;
  url: string;
  label?: string;
  imageUrl: string;
  highlightText?: string;
  additionalText1?: string;
  additionalText2?: string;
}

/** The file of a package or journey page. */
export interface PromotionPageConfig {
  /**
   * No field of this page is required, so an empty object fits the type and each part needs its
   * own check before it is shown.
   */
  gaEventKey?: string;
  appHeaderTitle?: string;
  bannerCarousel?: { imageUrl: string; linkUrl: string }[];
  heading?: { title?: string; description?: string };
  mainTabs?: { id: string; name: string; url?: string }[];
  subTabs?: { id: string; name: string; parentTabIds: string[] }[];
  cards?: PromotionCard[];
  faq?: FaqConfig;
}

export interface JourneyPageData {
  title?: string;
  description?: string;
  /**
   * May be a number or a string, as may cruiseId, so a strict comparison needs both sides brought
   * to one type first.
   */
  bnbType?: number | string;
  cruiseId?: number | string;
  currency?: string;
  ext?: string;
  actionButton?: { text: string; linkUrl: string };
  banners?: {
    text?: string;
    textBackgroundColor?: string;
    mobileImageUrl?: string;
    imageUrl?: string;
    linkUrl?: string;
  }[];
  tabs?: { id: string; name: string }[];
  body?: JourneyBodyBlock[];
}

export interface JourneyBodyBlock {
  id: string;
  type: string;
  title?: string;
  description?: string;
  imageUrls?: string[];
  /**
   * Lets a block carry fields beyond those named above. They are typed unknown, so a reader has to
   * narrow them before use.
   */
  [field: string]: unknown;
}

export interface THSRPromotionCard {
  id: string | number;
  title: string;
  description: string;
  label: string;
  imageUrl: string;
  additionalText1?: string;
  additionalText2?: string;
  highlightText?: string;
  url: string;
  /**
   * Both prices are numbers, unlike the text prices of SpecialCard, so they can be compared
   * without parsing.
   */
  sellingPrice: number;
  originalPrice: number;
  subTabIds?: string[];
}

export interface THSRPromotionData {
  gaEventKey?: string;
  header?: { title?: string; description?: string; ext?: string };
  banners?: { imageUrl: string; linkUrl: string }[];
  mainTabs?: { id: string; title: string; url?: string }[];
  subTabs?: { id: string; name: string }[];
  cards?: THSRPromotionCard[];
  themedSections?: {
    id: string;
    title: string;
    subtitle: string;
    description?: string;
    /**
     * Has the same mixed type as a card's id. As 1 and '1' are not strictly equal, a lookup finds
     * a card only when both are written alike or converted first.
     */
    cardIds: (string | number)[];
    subTabIds: string[];
    moreLink?: string;
  }[];
  hotSpots?: { title?: string; spots?: { id: string; name: string; imageUrl: string; url: string }[] };
  faq?: FaqConfig;
}

/**
 * Shared by the cruise index page and the brand pages, for b2a, mice and lineGroup alike, so a
 * field added here appears in six places.
 */
export interface CruiseActionBlock {
  title?: string;
  description?: string;
  imageUrl?: string;
  btn?: string;
  url?: string;
}

export interface CurationCardData {
  title?: string;
  description?: string;
  url?: string;
  label?: string;
  imageUrl?: string;
  highlightText?: string;
  additionalText1?: string;
  additionalText2?: string;
}

export interface CurationTabData {
  tabId?: string;
  name?: string;
  cards?: CurationCardData[];
}

/**
 * Sections hold tabs and tabs hold cards, with each level optional, so a walk down to the cards
 * has to allow for a gap at any step.
 */
export interface CurationSectionData {
  secId?: string;
  name?: string;
  description?: string;
  tabs?: CurationTabData[];
}

export interface CruiseIndexPageData {
  heading?: { title?: string };
  banners?: { imageUrl: string; linkUrl: string }[];
  curateSections?: CurationSectionData[];
  brandSection?: {
    title?: string;
    description?: string;
    brands?: { name: string; url: string; imageUrl: string }[];
  };
  valueSection?: { title?: string; cards?: { title: string; content: string; imageUrl: string }[] };
  faq?: FaqConfig;
  b2a?: CruiseActionBlock;
  mice?: CruiseActionBlock;
  lineGroup?: CruiseActionBlock;
}

/** The cruise lines' pages, by line, in the order of their tabs. */
export type CruiseBrandPageData = Record<string, CruiseBrandEntry>;

/**
 * Only info is certain to be there. The order of the entries rests on the order of the record's
 * keys, which JavaScript keeps as inserted except for whole-number keys such as '12', which it
 * lists first.
 */
export interface CruiseBrandEntry {
  info: { mainTabId: string; name: string };
  heading?: { title?: string; description?: string; imageUrl?: string; logoImageUrl?: string };
  curateSections?: CurationSectionData[];
  faq?: FaqConfig;
  b2a?: CruiseActionBlock;
  mice?: CruiseActionBlock;
  lineGroup?: CruiseActionBlock;
}
