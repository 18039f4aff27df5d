/*
 * Builds the parameter objects for requests about a stay, its rooms, the property list and the
 * group list, and works out who sleeps in each room of an order. The room and list builders share
 * the helpers for the price range, the split of events into campaigns and special events, and the
 * joined service codes, so a change to a helper reaches both. Optional values are mostly added by
 * spreading a condition: a falsy one spreads nothing, which leaves the key out altogether. Nothing
 * here sends a request or changes its input; the one outside state read is the current locale, and
 * the two list builders take even that as an argument.
 */
import { OvLocale } from '@/core/locale';
import type { AdvancedSearchOption } from '@/data/http';
import {
  DEPARTURE,
  GROUP_FILTERS,
  type GroupFilters,
  PRICERANGE_MAX,
  PRICERANGE_MIN,
} from '@/data/rules/groupAndCruise';
import { ADULT_AGE, BNB_LIST_LIMIT, BNB_SERVICES_LIST } from '@/data/rules/orderTables';
import type { SearchCriteria, SearchQuery } from '@/data/store/search/searchTypes';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';

type Id = number | string;

interface StayDates {
  checkInDate: string;
  checkOutDate: string;
}

export interface RoomQueryInput {
  /** Ids joined by ",". */
  roomIds: string;
  criteria: SearchCriteria;
  searchQuery: SearchQuery;
  currency: string;
  /**
   * Two entries matter: the first one can supply the ends of the price range, and the one with the
   * id campaign_tags lists the campaign codes.
   */
  advancedSearchOptions?: AdvancedSearchOption[];
  /**
   * When true, the sort hints are left out, and with them everything taken from searchQuery.
   */
  isFromFavorite?: boolean;
  lodgingVoucherId?: Id | null;
  coupon?: string | null;
  /**
   * When true, the dates come from thsrCriteria, and the dates, guests and room count in criteria
   * are ignored.
   */
  isTHSRHoliday?: boolean;
  thsrCriteria?: StayDates;
}

export interface BnbListQueryInput {
  offset: number;
  criteria: SearchCriteria;
  searchQuery: SearchQuery;
  locale: string;
  currency: string;
  advancedSearchOptions?: AdvancedSearchOption[];
}

export interface GroupListQueryInput {
  offset: number;
  locale: string;
  currency: string;
  isLoggedIn: boolean;
  groupCriteria: GroupCriteria;
  filters: GroupFilters;
  sortBy: string;
}

/** Who sleeps in each room of an order. */
export type PeopleDistribution = { adult: number; child: { age: number; count: number }[] }[];

/** Who the guest put into each room. */
export type OrderRoom = { adult: number; child: (number | string)[] }[];

/** The ends of the price slider: a search without a wish for the price stands at both. */
export function getPriceRange(criteria: SearchCriteria, options: AdvancedSearchOption[] = []): [number, number] {
  // Because of ||, a price of 0 counts as not given and the next source is tried: a
  // criteria.minPrice of 0 with a first option of 500 gives 500. Options after the first are not
  // looked at.
  return [
    criteria.minPrice || options[0]?.minPrice || PRICERANGE_MIN,
    criteria.maxPrice || options[0]?.maxPrice || PRICERANGE_MAX,
  ];
}

/** Special events come in one list, but the server takes those that are campaigns as tags. */
export function getSpecialEventsAndCampaignEvents(
  advancedSearchOptions: AdvancedSearchOption[] = [],
  searchQuery: Pick<SearchQuery, 'special_events'>,
) {
  const events = searchQuery.special_events ?? [];
  // Without a campaign_tags entry the list is empty, so every event counts as a special one. With
  // y as a campaign, the events x and y split into the tag y and the special event x.
  const campaigns = advancedSearchOptions.find(({ id }) => id === 'campaign_tags')?.items.map(({ code }) => code) ?? [];
  return {
    filteredCampaignTags: events.filter((code) => campaigns.includes(code)),
    filteredSpecialTags: events.filter((code) => !campaigns.includes(code)),
  };
}

/** The chosen codes of all service filters, in the order in which the guest's choices hold them. */
export function getAllBnbServices(searchQuery: SearchQuery): string {
  // Object.entries follows the order in which the keys were added, so camping ['k'] set before
  // bed_type ['b'] gives 'k,b'. A group without codes adds nothing, and no choice at all gives an
  // empty string.
  return Object.entries(searchQuery)
    .filter(([group]) => BNB_SERVICES_LIST.includes(group))
    .flatMap(([, codes]) => codes ?? [])
    .join(',');
}

/**
 * Sends the party as one total, where generateRoomQuery sends the adults and the children's ages
 * apart; the room count also has another key here, room_quantity.
 */
export function generateBnbQuery(
  criteria: SearchCriteria,
  currency: string,
  lodgingVoucherId?: Id | null,
  isTHSRHoliday?: boolean,
  thsrCriteria?: StayDates,
) {
  const { checkinDate, checkoutDate, adult, child, roomQuantity } = criteria;
  // The bundle's dates are spread last so that they replace those of the criteria, while the party
  // and room count stay. isTHSRHoliday therefore needs thsrCriteria with it, or both dates end up
  // undefined.
  return {
    currency,
    locale: OvLocale.getLocale(),
    ...(checkinDate && checkoutDate && { checkInDate: checkinDate, checkOutDate: checkoutDate }),
    ...(adult && { people: adult + (child?.length ?? 0) }),
    ...(roomQuantity && { room_quantity: roomQuantity }),
    ...(lodgingVoucherId && { lv: lodgingVoucherId }),
    ...(isTHSRHoliday && { checkInDate: thsrCriteria?.checkInDate, checkOutDate: thsrCriteria?.checkOutDate }),
  };
}

export function generateRoomQuery({
  roomIds,
  criteria,
  searchQuery,
  currency,
  advancedSearchOptions,
  isFromFavorite,
  lodgingVoucherId,
  coupon,
  isTHSRHoliday,
  thsrCriteria,
}: RoomQueryInput) {
  const { checkinDate, checkoutDate, adult, child, roomQuantity } = criteria;
  // A bundle's guests are chosen after its rooms are shown.
  const stay = isTHSRHoliday
    ? { checkInDate: thsrCriteria?.checkInDate, checkOutDate: thsrCriteria?.checkOutDate }
    : {
        ...(checkinDate && checkoutDate && { checkInDate: checkinDate, checkOutDate: checkoutDate }),
        ...(adult && { adult }),
        ...(child?.length && { childAges: child.join(',') }),
        ...(roomQuantity && { roomQuantity }),
      };
  // The sort hints affect only the order of rooms, so the stay, voucher and coupon are sent
  // whether or not the hints are.
  return {
    roomIds,
    currency,
    locale: OvLocale.getLocale(),
    ...stay,
    ...(!isFromFavorite && getSortHints(criteria, searchQuery, advancedSearchOptions)),
    ...(lodgingVoucherId && { lv: lodgingVoucherId }),
    ...(coupon && { couponCode: coupon }),
  };
}

/** What the guest filtered the list by, so that the rooms that fit come first. */
function getSortHints(criteria: SearchCriteria, searchQuery: SearchQuery, options?: AdvancedSearchOption[]) {
  const { filteredCampaignTags, filteredSpecialTags } = getSpecialEventsAndCampaignEvents(options, searchQuery);
  const { common, popular, property_type, checkin_info, room_type, room_offers, special_events } = searchQuery;
  const { sliderMin, sliderMax } = searchQuery;
  // The upper end is sent when either end has left this range: 900 to 15000 within 0 to 15000
  // gives 15000. With both ends at rest, or no sliderMax, it is null.
  const [minPrice, maxPrice] = getPriceRange(criteria, options);
  // The keys of activeTagByCode are the tag codes themselves; the values are not needed.
  const tags = Object.keys(criteria.activeTagByCode ?? {});
  // Campaign codes join the property tags and the remaining events join the offers: offer o with
  // events x and y, y being a campaign, gives 'y' and 'o,x'. An empty special_events array is
  // still truthy, so both keys are then present, possibly as empty strings.
  return {
    ...((tags.length || special_events) && { sortWithPropertyTags: [...tags, ...filteredCampaignTags].join(',') }),
    ...((room_offers?.length || special_events) && {
      sortWithOfferTypes: [...(room_offers ?? []), ...filteredSpecialTags].join(','),
    }),
    hotFilter: [...(common ?? []), ...(popular ?? [])].join(','),
    bnbType: property_type?.join(','),
    checkInType: checkin_info?.join(','),
    maxPrice: sliderMax && (sliderMin !== minPrice || sliderMax !== maxPrice) ? sliderMax : null,
    ...(room_type?.length && { sortWithRoomTypes: room_type.join(',') }),
    sortWithBnbServices: getAllBnbServices(searchQuery),
  };
}

export function generateBnbListQuery({
  offset,
  criteria,
  searchQuery,
  locale,
  currency,
  advancedSearchOptions,
}: BnbListQueryInput) {
  const { filteredCampaignTags, filteredSpecialTags } = getSpecialEventsAndCampaignEvents(
    advancedSearchOptions,
    searchQuery,
  );
  const { common, popular, room_offers, property_type, room_type, checkin_info, sliderMin, sliderMax } = searchQuery;
  // Each slider end is compared with its own end of the range, so 0 to 8000 within 0 to 15000
  // sends a null minimum and a maximum of 8000.
  const [minPrice, maxPrice] = getPriceRange(criteria, advancedSearchOptions);
  // Except for a country, this value also becomes the name of a parameter below, so a new list
  // type must not share its name with another key of the query.
  const { listType } = criteria;
  // The order of keys matters: for a city or country the computed key is city again, and the later
  // one wins. With city 'osaka' and identifier 'Taipei-City' the result is 'taipei-city'; moved
  // above the first city, it would be overwritten by 'osaka'.
  return {
    locale,
    currency,
    type: listType,
    country: criteria.countryCode,
    city: (criteria.city || criteria.autoCompleteItem?.city_identifier || '').toLowerCase(),
    // A city or country takes the place of the city above; any other kind goes under its own name.
    [listType === 'country' ? 'city' : listType]: (criteria.identifier ?? '').toLowerCase(),
    adult: criteria.adult,
    ...(criteria.child?.length && { childAges: criteria.child.join(',') }),
    quantity: criteria.roomQuantity,
    checkInDate: criteria.checkinDate,
    checkOutDate: criteria.checkoutDate,
    minPrice: sliderMin === minPrice ? null : sliderMin,
    maxPrice: sliderMax === maxPrice ? null : sliderMax,
    hotFilter: popular ? [...(common ?? []), ...popular].join(',') : common,
    ratePlanOffer: room_offers?.join(','),
    bnbType: property_type?.join(','),
    roomType: room_type?.join(','),
    checkInType: checkin_info?.join(','),
    bnbServices: getAllBnbServices(searchQuery),
    sortBy: criteria.sortBy,
    tags: [...Object.keys(criteria.activeTagByCode ?? {}), ...filteredCampaignTags].join(','),
    offset,
    limit: BNB_LIST_LIMIT,
    specialEvents: filteredSpecialTags.join(',') || null,
  };
}

/**
 * The staffings may lie on the plan or in its meta. Each inner list is one room and holds one age
 * per person.
 */
interface StaffedRoom {
  ratePlans?: {
    id: Id;
    roomStaffings?: (number | string)[][];
    meta?: { roomStaffings?: (number | string)[][] };
  }[];
}

/** A plan may say who sleeps where; otherwise the guest did. */
export function getPeopleDistribution(
  room: StaffedRoom | null | undefined,
  ratePlanId: Id | null | undefined,
  orderRoom: OrderRoom | null | undefined,
): PeopleDistribution {
  // Ids arrive as numbers or strings, so both sides are compared as text: 121 matches '121'.
  const plan = room?.ratePlans?.find(({ id }) => String(id) === String(ratePlanId));
  // Only null or undefined leads on to meta. An empty list on the plan itself is kept and then
  // sends the result to the guest's own spread below.
  const staffings = plan?.roomStaffings ?? plan?.meta?.roomStaffings;
  if (staffings?.length) {
    return staffings.map((people) => {
      const ages = people.map(Number);
      // Ages of ADULT_AGE and above are only counted, not listed: 30, 30, 5, 8, 5 becomes 2 adults
      // with two children of 5 and one of 8.
      const children = ages.filter((age) => age < ADULT_AGE);
      return { adult: ages.length - children.length, child: countByAge(children) };
    });
  }
  // Reversing puts the eldest first, so '8', '5', '5' gives one of 8 and then two of 5, the
  // opposite order to a plan's. A missing order gives an empty list.
  return (orderRoom ?? []).map(({ adult, child }) => ({ adult, child: countByAge(child.map(Number)).reverse() }));
}

/** Youngest first. */
function countByAge(ages: number[]) {
  // The set leaves one entry per age. The comparator is needed because a plain sort compares as
  // text and would put 10 before 5.
  return [...new Set(ages)]
    .sort((a, b) => a - b)
    .map((age) => ({ age, count: ages.filter((other) => other === age).length }));
}

export function generateGroupListQuery({
  offset,
  locale,
  currency,
  isLoggedIn,
  groupCriteria,
  filters,
  sortBy,
}: GroupListQueryInput) {
  const { listType, departureFrom, departureTo, regionId, poiId, departure } = groupCriteria;
  // A list is joined, so [1, 2] is sent as '1,2'; any value that is not an array leaves the key
  // out.
  const guaranteeStatus = filters[GROUP_FILTERS.GUARANTEE_STATUS];
  // A departure of DEPARTURE.ALL is expressed by leaving the key out, and so is a poiId of null or
  // 0. The regionId has no such condition and is passed on as it stands.
  return {
    locale,
    offset,
    currency,
    type: listType,
    startDate: departureFrom,
    endDate: departureTo,
    useMemberDiscount: isLoggedIn,
    regionId,
    ...(departure !== DEPARTURE.ALL && { departure }),
    ...(poiId && { poiId }),
    ...(Array.isArray(guaranteeStatus) && { [GROUP_FILTERS.GUARANTEE_STATUS]: guaranteeStatus.join(',') }),
    sortBy,
  };
}
