/*
 * Builds the answers behind the page of a stay: the stay itself, its rooms with their prices, the
 * days on which rooms are sold out, and lodging vouchers. For rooms, listRooms reads the stock and
 * the guest's wish once, groups the rooms asked for by stay, and has findOffers price each group.
 * The offers then become room records, while plans, paid items and refund policies go into lists
 * of their own, tied together by ids. The same stock and wish must reach every step, or prices,
 * inventory and dates in one answer could disagree.
 */
import type { Locale } from '../basics.ts';
import { addDays, dayIn, now, toSeconds } from '../clock.ts';
import { COUNTRY_ID, countryName, findCountry } from '../data/countries.ts';
import { type Facility, ROOM_FACILITIES, STAY_FACILITIES } from '../data/facilities.ts';
import { partnerHash } from '../data/partners.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import { TAGS } from '../data/tags.ts';
import type { Coupon, Db, Place, Plan, Room, Stay } from '../db.ts';
import { earliestCheckIn, readStock, type Stock, soldOutDays, type Wish } from '../engine/availability.ts';
import { judgeCoupon, runningOwnCoupon, VERDICT } from '../engine/coupons.ts';
import { convert } from '../engine/money.ts';
import { findArea, findCity } from '../engine/places.ts';
import { findOffers, isBookable, type PlanOffer, type RoomOffer, type Seller } from '../engine/price.ts';
import { dateRules, noRefundNights } from '../engine/refunds.ts';
import { type Call, escapeHtml, notFound, type Routes, readList, refuse, withReply } from '../http.ts';
import { dateRanges } from './previews.ts';
import { readWish } from './search.ts';

/**
 * nearbyPlaces marks each place with one of these two numbers, and stayRecord splits its list by
 * them.
 */
const STATION = 1;
const SPOT = 2;
/**
 * Both the search for sold-out days and the period of a voucher reach this many days ahead.
 */
const DAYS_SHOWN = 365;
const NO_RECEIPT = 1;

/**
 * An unknown place still gives a full record, with empty names, and a missing id becomes null. The
 * second name is the English one whatever the locale.
 */
export function addressPart(id: number | undefined, place: Place | undefined, locale: Locale) {
  return { id: id ?? null, name: place?.names[locale] ?? '', secName: place?.names['en-us'] ?? '' };
}

/** The own coupon of a stay or product while it runs; one named by a link also when it has ended, so that the page can say so. */
export function shownCoupon({ db, query, member, currency }: Call, seller: Seller): object | null {
  const named = query.couponCode ? db.coupons.get(query.couponCode) : undefined;
  // No amount to pay is known on this page, so Infinity stands in for it: no finite minimum can be
  // above that.
  const verdict = named && judgeCoupon(db, named.id, { item: seller, payable: Infinity, member });
  const isShown = verdict === VERDICT.ACCEPTED || verdict === VERDICT.EXPIRED;
  // A code in the address shuts out the seller's own coupon. If that code is unknown or gets any
  // verdict besides accepted or expired, the result is null and not the own coupon.
  const coupon = query.couponCode ? (isShown ? named : undefined) : runningOwnCoupon(db, seller);
  return coupon ? couponRecord(coupon, (twd) => convert(db, twd, currency), currency) : null;
}

/**
 * The caller passes the conversion in, so the amounts and the currency named beside them must
 * belong together. The rate is left as it is. A maxDiscount of 0 is still sent, as only undefined
 * leaves the field out.
 */
export function couponRecord(coupon: Coupon, inCurrency: (twd: number) => number, currency: string) {
  return {
    code: coupon.id,
    type: coupon.type,
    rate: coupon.rate,
    cost: inCurrency(coupon.cost),
    ...(coupon.maxDiscount !== undefined && { maxDiscount: inCurrency(coupon.maxDiscount) }),
    currency,
    endTimestamp: toSeconds(coupon.expireDate),
  };
}

/** Sights and stations around a stay, nearest first. */
export function nearbyPlaces(db: Db, stay: Stay, locale: Locale) {
  // Nothing is sorted here, so the order of the result is the order of stay.spots. Entries whose
  // place is not in the data drop out.
  return stay.spots.flatMap(({ placeId, km }) => {
    const place = db.places.get(placeId);
    if (!place) return [];
    const type = place.type === 'subway' ? STATION : SPOT;
    // The number is the part after the first dash, so an id ending in "-12" gives 12. An id
    // without a dash would give NaN.
    const id = Number(placeId.split('-')[1]);
    return [{ id, type, name: place.names[locale], lat: place.lat, lng: place.lng, distance: km }];
  });
}

function stayRecord(call: Call) {
  const { db, params, locale } = call;
  // Products are looked up before stays, so an id found in both would be answered as a product.
  const product = db.products.get(params.id);
  // The page hands products on to the pages made for them.
  if (product) {
    const { id, type, name } = product;
    return withReply(product, {
      id,
      name,
      bnbType: type,
      isActivity: true,
      isGroup: type === 11,
      address: {},
      images: [],
      spots: [],
      stations: [],
      propertyTags: {},
      facilities: {},
      roomIds: [],
      upselling: { thsr: { available: false } },
      ovCoupon: null,
    });
  }
  const stay = db.stays.get(params.id);
  // A stay that is offline gets the same answer as one that does not exist.
  if (!stay || stay.isOffline) notFound('CP04001');

  const nearby = nearbyPlaces(db, stay, locale);
  const typeNames = stayTypeNames(stay.type);
  // Codes missing from TAGS and hidden tags are dropped here, so the propertyTags built from this
  // list need no check of their own.
  const tagged = stay.tags.flatMap((code) => (TAGS[code] && !TAGS[code].isHidden ? [{ code, ...TAGS[code] }] : []));
  const instant = stay.instantBooking;

  // The currency here is the stay's own, while the amounts in ovCoupon are in the currency of the
  // call. Fields such as youtubeVideoId and thsr are left out when empty, not sent as null. Tax
  // numbers (isAllowUbn) need both a stay in Taiwan and an invoice type other than NO_RECEIPT.
  return withReply(stay, {
    id: stay.id,
    name: stay.names[locale],
    bnbType: stay.type,
    type: stay.type,
    bnbTypeName: typeNames[locale],
    bnbTypeNameEn: typeNames['en-us'],
    partnerNameHash: partnerHash(stay.partner),
    hostId: stay.host.id,
    host: { ubn: stay.host.ubn, businessName: stay.host.businessName },
    timezone: stay.timezone,
    currency: stay.currency,
    invoiceType: stay.invoiceType,
    instantBooking: instant,
    isInstantBooking: instant,
    isActivity: false,
    isGroup: false,
    isSubProduct: false,
    isAllowUbn: stay.countryId === COUNTRY_ID.TW && stay.invoiceType !== NO_RECEIPT,
    isAllowChild: true,
    canApply2022GovSubsidy800Bnb: stay.subsidy === 800,
    canApply2022GovSubsidy1300Bnb: stay.subsidy === 1300,
    maxScheduleMonths: stay.maxScheduleMonths,
    bookToday: stay.bookToday,
    address: {
      area: addressPart(stay.areaId, findArea(db, stay.areaId), locale),
      city: addressPart(stay.cityId, findCity(db, stay.cityId), locale),
      country: {
        id: stay.countryId,
        name: countryName(stay.countryId, locale),
        secName: findCountry(stay.countryId)?.name ?? '',
      },
      fullAddress: stay.addresses[locale],
      showPreciseLocation: stay.showsPosition,
    },
    location: { lat: stay.lat, lng: stay.lng },
    spots: nearby.filter(({ type }) => type === SPOT),
    stations: nearby.filter(({ type }) => type === STATION),
    images: stay.images.map(({ url, desc }) => ({ url, desc: desc[locale] })),
    ...(stay.youtubeVideoId && { youtubeVideoId: stay.youtubeVideoId }),
    propertyTags: Object.fromEntries(
      tagged.map(({ code, icon, names, descriptions, priority }) => [
        code,
        { code, icon, name: names[locale], info: { description: descriptions[locale] }, priority },
      ]),
    ),
    campaignTags: stay.campaignTags.flatMap((code) => {
      // An unknown code is skipped, and a tag without content in this locale gets an empty string.
      const tag = TAGS[code];
      return tag ? [{ code, info: { contentTitle: tag.names[locale], content: tag.content?.[locale] ?? '' } }] : [];
    }),
    facilities: Object.fromEntries(
      Object.entries(stay.facilities).flatMap(([id, owned], index) => {
        // The position counts entries that are skipped too: if the second of three ids is unknown,
        // the others get sort 100 and 98. Sort carries the order because an object with whole
        // numbers as keys lists them by size, not by insertion.
        const facility = STAY_FACILITIES[Number(id)];
        return facility
          ? [[id, { ...facilityRecord(facility, locale), ...facilityCost(owned), sort: 100 - index }]]
          : [];
      }),
    ),
    checkInInfo: stay.checkInInfo,
    houseRule: stay.houseRule,
    description: stay.descriptions[locale],
    legalId: stay.legalId,
    bnbStarRating: stay.starRating,
    upselling: { thsr: { available: stay.thsr !== undefined && stay.type !== 17 } },
    ...(stay.thsr && { thsr: stay.thsr }),
    roomIds: readStock(db)
      .roomsOf(stay.id)
      .map(({ id }) => id),
    coupon: null,
    ovCoupon: shownCoupon(call, stay),
  });
}

function facilityRecord({ group, names, icon }: Facility, locale: Locale) {
  const { type, typeSort } = group;
  return { type, typeSort, typeName: group.names[locale], name: names[locale], icon: `ov-icon-${icon}` };
}

/**
 * The four states spread over three flags: "yes" sets owned alone, "free" adds shouldPay, "paid"
 * adds isPaid as well, and "no" sets none. So isPaid is what tells "paid" from "free".
 */
function facilityCost(owned: 'yes' | 'free' | 'paid' | 'no') {
  return { owned: owned !== 'no', shouldPay: owned === 'free' || owned === 'paid', isPaid: owned === 'paid' };
}

/** Pictures of rooms and paid items come with their sizes filled in. */
export function sized(images: string[], size: string): string[] {
  // Only the first placeholder in an address is filled, and an address without one comes back
  // unchanged.
  return images.map((url) => url.replace('{size}', size));
}

function roomRecord(call: Call, stock: Stock, stay: Stay, offer: RoomOffer, wish: Wish) {
  const { db, locale, currency } = call;
  const { room } = offer;
  const inCurrency = (twd: number) => convert(db, twd, currency);
  // The key is the group object itself, so facilities fall together only if they refer to the same
  // object. A Map keeps insertion order, so groups stand in the order in which the room first
  // names them.
  const groups = new Map<Facility['group'], [number, Facility][]>();
  for (const id of room.facilities) {
    const facility = ROOM_FACILITIES[id];
    if (facility) groups.set(facility.group, [...(groups.get(facility.group) ?? []), [id, facility]]);
  }
  const isBundle = stay.type === 17;
  // Without this filter in the query the list is empty, and then no plan is marked as recommended.
  const wantedMeals = readList(call.query.sortWithOfferTypes);
  // The extra guest bands go out twice: as ranges, and as rawAgeSetting with one entry per age,
  // where a band from 3 to 5 gives entries for 3, 4 and 5, both ends included. Beds are half the
  // guests rounded up, so 3 guests make 2. A room without plans shows an original price of 0. An
  // offer that cannot be booked reads sold_out only when nothing is left, else not_bookable.
  return withReply(room, {
    id: room.id,
    bnbId: stay.id,
    name: escapeHtml(room.names[locale]),
    images: {
      md: sized(room.images, '370xauto'),
      lg: sized(room.images, '750xauto'),
      description: room.images.map(() => room.names[locale]),
    },
    people: stay.partner === 'RTX' ? room.maxPeople : room.people,
    maxPeopleCapacity: room.maxPeople,
    extraPeople: {
      maxCount: room.extra.maxCount,
      maxCountTotal: room.extra.maxCount * wish.rooms,
      age: room.extra.bands.map((band) => ({ ...band, fee: inCurrency(band.fee) })),
      rawAgeSetting: room.extra.bands.flatMap(({ from, to, fee }) =>
        Array.from({ length: to - from + 1 }, (_, index) => ({ age: from + index, fee: inCurrency(fee) })),
      ),
      ...(isBundle && { thsr: bundleGuests(room) }),
    },
    type: room.type,
    groupType: room.type,
    size: 9 * room.maxPeople + (room.id % 5),
    facilities: [...groups].map(([group, inGroup]) => ({
      type: group.type,
      typeName: group.names[locale],
      roomFacilities: inGroup.map(([id, { names, icon }]) => ({
        id,
        name: names[locale],
        icon: `ov-icon-${icon}`,
        owned: true,
        shouldPay: false,
        isPaid: false,
        // Two share a bed, and only beds are counted.
        quantity: Math.ceil((stay.partner ? room.maxPeople : room.people) / 2),
      })),
    })),
    hasMultiBedTypes: false,
    legalLicenseId: stay.legalId,
    cleanPolicy: { status: room.cleanFee > 0, fee: inCurrency(room.cleanFee) },
    showPeopleUnit: isBundle,
    packageDays: null,
    quota: { unavailable_reason: isBookable(offer) ? '' : offer.left === 0 ? 'sold_out' : 'not_bookable' },
    priceOverview: { originalRoomTotalPrice: inCurrency(offer.plans[0]?.price.list ?? 0) },
    ratePlans: offer.plans.map((planOffer) => ({
      ...planMeta(stock, stay, offer, planOffer, wish),
      // It shows as the best choice for the guest's filters, so there must be one that it meets.
      isRecommend: planOffer.plan.isRecommend && planOffer.plan.foods.some((food) => wantedMeals.includes(food)),
    })),
  });
}

/** How many guests a rail bundle holds; each of them has a ticket. */
function bundleGuests({ people, extra }: Room) {
  // Of these settings only the usual and the extra number of guests come from the room; the rest
  // are the same for each bundle.
  return {
    standardNoPerson: people,
    // The price holds the tickets of two.
    minNoPerson: 2,
    occupancySettings: {
      maxExtraPerson: extra.maxCount,
      extraAdultAvailable: true,
      extraChildAvailable: true,
      maxChildNotOccupyBed: 1,
    },
  };
}

/**
 * The part of a plan that depends on the room and the dates; roomRecord adds isRecommend to it.
 * The amounts in shown go out without conversion, because findOffers was already given the
 * currency. The inventory is that of the room, so the plans of one room all show the same number.
 */
function planMeta(stock: Stock, stay: Stay, { left }: RoomOffer, { plan, status, shown }: PlanOffer, wish: Wish) {
  // Any difference between the two prices counts, and both discount flags follow it. The member
  // price has a flag of its own and is null without it.
  const isReduced = shown.discountPrice !== shown.defaultPrice;
  return {
    id: plan.id,
    inventoryStatus: status,
    inventory: left,
    defaultPrice: shown.defaultPrice,
    discountPrice: shown.discountPrice,
    useDiscount: isReduced,
    usePartnerDiscount: isReduced,
    hasMemberDiscountPrice: shown.hasMemberDiscountPrice,
    memberDiscountPrice: shown.hasMemberDiscountPrice ? shown.memberDiscountPrice : null,
    cleanFee: shown.cleanFee,
    nights: wish.nights.length,
    minCheckInDate: earliestCheckIn(stock, stay, plan),
    // This partner says itself who sleeps in which room.
    ...(stay.partner === 'Halcyra' && wish.guests && { roomStaffings: wish.guests }),
    ...(shown.couponText && { ovCoupon: { displayText: shown.couponText } }),
  };
}

/** What all rooms share of a plan: neither its price nor its stock, which belong to the room. */
function planRecord({ locale }: Call, plan: Plan) {
  // The id is the same as in planMeta, which lets a reader of the answer join the two halves of a
  // plan.
  return withReply(plan, {
    id: plan.id,
    name: plan.names[locale],
    foods: plan.foods,
    bedTypeName: '',
    minStayDays: plan.minStay,
    maxStayDays: plan.maxStay,
    paidItemIds: plan.paidItemIds,
    refundPolicyId: plan.refundPolicyId,
    isDefault: false,
  });
}

/** The rooms asked for, in the order in which they stand in the data, each with its stay. */
function findRooms({ db, query }: Call): { stay: Stay; rooms: Room[] }[] {
  const asked = new Set(readList(query.roomIds));
  // An empty list is refused, but ids that match no room are passed over, so the result can be
  // empty.
  if (asked.size === 0) refuse('CP01005');
  const stays = new Map<Stay, Room[]>();
  // Going through the data and not through the ids asked for is what gives the order, and it makes
  // an id that is asked for twice count once. Ids in the query are text, hence the String around
  // the room's number.
  for (const room of db.rooms.values()) {
    const stay = asked.has(String(room.id)) ? db.stays.get(String(room.stayId)) : undefined;
    if (stay) stays.set(stay, [...(stays.get(stay) ?? []), room]);
  }
  return [...stays].map(([stay, rooms]) => ({ stay, rooms }));
}

export function listRooms(call: Call) {
  const { db, query, member, currency, locale } = call;
  const stock = readStock(db);
  // The wish is read before the stays are looked up, so its "today" is the one in Taipei and not
  // that of a stay's own timezone.
  const wish = readWish(call, stock.clockIn('Asia/Taipei').today);
  const found = findRooms(call).map(({ stay, rooms }) => ({
    stay,
    offers: findOffers(stock, stay, wish, { member, currency, couponCode: query.couponCode }, rooms),
  }));
  // Each plan keeps its stay beside it while the offers of all stays are flattened into one list.
  const planned = found.flatMap(({ stay, offers }) =>
    offers.flatMap((offer) => offer.plans.map(({ plan }) => ({ stay, plan }))),
  );
  const plans = planned.map(({ plan }) => plan);
  // Many plans can share a paid item or a policy. The sets make each of them appear once, and the
  // filters below then list them in the order of the data.
  const itemIds = new Set(plans.flatMap(({ paidItemIds }) => paidItemIds));
  const policyIds = new Set(plans.map(({ refundPolicyId }) => refundPolicyId));
  // The first stay found decides these for the whole answer. When no room was found, the timezone
  // falls back to Taipei, the lists come out empty and there is no partner mark.
  const { timezone = 'Asia/Taipei', partner, id } = found[0]?.stay ?? {};

  // Refund rules are worked out from the check-in day of the wish, so a policy's dates hold for
  // this search and not in general.
  return {
    rooms: found.flatMap(({ stay, offers }) => offers.map((offer) => roomRecord(call, stock, stay, offer, wish))),
    ratePlans: planned.map(({ plan }) => planRecord(call, plan)),
    paidItems: [...db.paidItems.values()]
      .filter((item) => itemIds.has(item.id))
      .map((item) =>
        withReply(item, {
          id: item.id,
          name: item.names[locale],
          ...(Object.keys(item.descriptionList).length > 0 && { descriptionList: item.descriptionList }),
          images: { lg: sized(item.images, '750xauto') },
        }),
      ),
    refundPolicies: [...db.refundPolicies.values()]
      .filter((policy) => policyIds.has(policy.id))
      .map((policy) =>
        withReply(policy, {
          id: policy.id,
          policies: dateRules(policy, wish.checkIn, timezone),
          nonrefundableDateRanges: dateRanges(noRefundNights(policy, wish.checkIn, wish.checkOut)),
        }),
      ),
    // The partner knows an offer again by this mark, which the same question always gets.
    ...(partner === 'RTX' && { rtxSessionId: `rtx-${id}-${wish.checkIn}-${wish.checkOut}-${wish.rooms}` }),
  };
}

export const stayRoutes: Routes = {
  'GET /web-api/v1/bnbs/:id': stayRecord,

  'GET /web-api/v1/rooms/unbookable-dates': (call) => {
    const stock = readStock(call.db);
    const found = findRooms(call);
    // Days are counted from today where the first stay is, or in Taipei if no room was found.
    const timezone = found[0]?.stay.timezone ?? 'Asia/Taipei';
    const { today } = stock.clockIn(timezone);
    const rooms = found.flatMap((each) => each.rooms);
    return { unbookableDates: soldOutDays(stock, rooms, today, DAYS_SHOWN) };
  },

  'GET /web-api/v1/lodging-voucher/:id': ({ db, params, query, locale }) => {
    const voucher = db.vouchers.get(params.id);
    // The stay is compared only when the query names one. A voucher of another stay gets the same
    // answer as an unknown voucher.
    if (!voucher || (query.bnbId && String(voucher.stayId) !== query.bnbId)) notFound('CP01005');
    // The app searches from this day on, which must not have passed in Taiwan.
    const startDate = [voucher.startDate, dayIn('Asia/Taipei', now(db))].sort()[1]!;
    // Dates written as year, month and day sort as text in order of time, so the second of the two
    // is the later. A voucher from 2025-01-10 asked for on 2025-03-02 starts on 2025-03-02, and
    // the end is counted from that day, not from the voucher's own date.
    return {
      id: Number(voucher.id),
      startDate,
      endDate: addDays(startDate, DAYS_SHOWN),
      nights: voucher.nights,
      exchangeTerms: voucher.exchangeTerms,
      rooms: voucher.roomIds.flatMap((id) => {
        // A room that is no longer in the data is left out, so the list can be shorter than the
        // voucher's own.
        const room = db.rooms.get(String(id));
        return room ? [{ id, name: room.names[locale] }] : [];
      }),
    };
  },
};
