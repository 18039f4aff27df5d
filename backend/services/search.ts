/*
 * Finds stays by place or around a point on the map and prices them for the wished dates. Both
 * searches go the same way: listed stays in the right place are matched against one reading of the
 * stock, then filtered, sorted, cut to a page and turned into rows. Choosing the place comes
 * before pricing, so offers are worked out only for stays that can appear. A match carries its
 * offers, cheapest plan and rating along, which filters, sorting and rows share.
 */
import type { Locale, Names } from '../basics.ts';
import { addDays, daysBetween, isDay } from '../clock.ts';
import { COUNTRIES, countryName, findCountry } from '../data/countries.ts';
import { FACILITY_FILTERS } from '../data/facilities.ts';
import { FILTER_GROUPS, PRICE_RANGE } from '../data/filters.ts';
import { partnerHash } from '../data/partners.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import { TAGS } from '../data/tags.ts';
import type { Db, Place, Stay } from '../db.ts';
import { createWish, LONGEST_STAY, readStock, type Stock, type Wish } from '../engine/availability.ts';
import { runningOwnCoupon } from '../engine/coupons.ts';
import { distanceKm } from '../engine/distance.ts';
import { roundMoney } from '../engine/money.ts';
import { findArea, findCity, findPlace } from '../engine/places.ts';
import { cheapestPlan, findOffers, isBookable, type PlanOffer, perRoomNight, type RoomOffer } from '../engine/price.ts';
import { isFreeNow } from '../engine/refunds.ts';
import { Answer, type Call, type Routes, readCount, readList, readNumber, refuse, withReply } from '../http.ts';

/**
 * Compared with the type of a stay and with the `bnbType` filter.
 */
const RAIL_BUNDLE = 17;
/** Spots and stations stand for the houses around them. */
const NEAR_KM = 5;

/** A stay that can be booked for the search, with what it would cost. */
interface Match {
  stay: Stay;
  offers: RoomOffer[];
  best: PlanOffer;
  rating: Rating;
}

export interface Rating {
  average: number;
  count: number;
}

/**
 * Looks up the rating of one stay in sums that were made beforehand.
 */
export type Ratings = (stayId: number) => Rating;

/**
 * Goes through the reviews once, so that a long list of stays does not mean a pass for each.
 * Unverified reviews are skipped. The result is a snapshot, and reviews added afterwards do not
 * count in it.
 */
export function readRatings(db: Db): Ratings {
  const sums = new Map<number, { total: number; count: number }>();
  for (const { stayId, rating, isVerified } of db.reviews.values()) {
    if (!isVerified) continue;
    const sum = sums.get(stayId) ?? { total: 0, count: 0 };
    sum.total += rating;
    sum.count += 1;
    sums.set(stayId, sum);
  }
  return (stayId) => {
    const { total, count } = sums.get(stayId) ?? { total: 0, count: 0 };
    // Two decimals, so a total of 13 from 3 reviews gives 4.33. A stay without reviews gets 0 and
    // not NaN.
    return { count, average: count ? Math.round((total / count) * 100) / 100 : 0 };
  };
}

/**
 * Fills in what the search leaves open: tomorrow as the first day and one night from there. A
 * check-out that is not after the check-in is replaced as well, so there is at least one night.
 * Days are compared as text.
 */
export function readWish({ query }: Pick<Call, 'query'>, today: string): Wish {
  const checkIn = isDay(query.checkInDate) ? query.checkInDate : addDays(today, 1);
  const checkOut = isDay(query.checkOutDate) && query.checkOutDate > checkIn ? query.checkOutDate : addDays(checkIn, 1);
  if (daysBetween(checkIn, checkOut) > LONGEST_STAY) refuse('CP01005');
  // At least one room is wished for, even when 0 is sent. `adults` is left out when the query has
  // none, so that createWish can decide.
  return createWish(checkIn, checkOut, {
    rooms: Math.max(1, readCount(query.quantity ?? query.roomQuantity)),
    ...(query.adult !== undefined && { adults: readCount(query.adult) }),
    childAges: readList(query.childAges).map(Number),
  });
}

/**
 * Ratings are read once for the whole list. A stay without a cheapest plan cannot be booked for
 * the wish and drops out.
 */
export function findMatches(call: Call, stock: Stock, stays: Stay[], wish: Wish): Match[] {
  const { db, member, currency } = call;
  const ratings = readRatings(db);
  return stays.flatMap((stay) => {
    const offers = findOffers(stock, stay, wish, { member, currency });
    const best = cheapestPlan(offers);
    return best ? [{ stay, offers, best, rating: ratings(stay.id) }] : [];
  });
}

/** One row of every list of stays. */
export function stayRow(call: Call, stay: Stay, wish: Wish, best: PlanOffer | undefined, rating: Rating) {
  const { db, locale, currency } = call;
  // The plan's prices are for the whole wish, while the list shows them per room and night.
  const perNight = (total: number) => perRoomNight(total, wish, currency);
  // Of two spots equally near, the earlier one in the list stays.
  const closest = stay.spots.reduce<Stay['spots'][number] | undefined>(
    (nearest, spot) => (nearest && nearest.km <= spot.km ? nearest : spot),
    undefined,
  );
  // Without a plan the row still stands, with prices of 0 and no free cancelling.
  return withReply(stay, {
    id: stay.id,
    name: stay.names[locale],
    image: stay.images[0]?.url ?? '',
    typeId: stay.type,
    typeName: stayTypeNames(stay.type)[locale],
    address: {
      area: toPart(stay.areaId, findArea(db, stay.areaId), locale),
      city: toPart(stay.cityId, findCity(db, stay.cityId), locale),
      country: { id: stay.countryId, name: countryName(stay.countryId, locale) },
    },
    location: { lat: stay.lat, lng: stay.lng },
    tags: [...stay.tags, ...stay.campaignTags].flatMap((code) => {
      const tag = TAGS[code];
      // Codes without a tag and hidden tags vanish from the row, though tag filters still find
      // stays by them.
      if (!tag || tag.isHidden) return [];
      const { priority } = tag;
      return [{ code, name: tag.names[locale], priority, info: { description: tag.descriptions[locale] } }];
    }),
    closestSpot: closest ? { name: db.places.get(closest.placeId)?.names[locale] ?? '', distance: closest.km } : null,
    numberOfReviews: rating.count,
    overallRating: rating.average,
    specialTag: stay.hostDiscount !== undefined || runningOwnCoupon(db, stay) !== undefined,
    freeCancel: best !== undefined && isFreeToCancel(db, stay, best, wish),
    instantBooking: stay.instantBooking,
    price: best ? perNight(best.shown.discountPrice) : 0,
    originalPrice: best ? perNight(best.shown.defaultPrice) : 0,
    hasMemberDiscountPrice: best?.shown.hasMemberDiscountPrice ?? false,
    memberDiscountPrice: best ? perNight(best.shown.memberDiscountPrice) : 0,
    partnerNameHash: partnerHash(stay.partner),
    isOffline: stay.isOffline,
  });
}

/**
 * A plan whose policy is not found counts as not free to cancel.
 */
function isFreeToCancel(db: Db, stay: Stay, { plan }: PlanOffer, wish: Wish): boolean {
  const policy = db.refundPolicies.get(String(plan.refundPolicyId));
  return policy !== undefined && isFreeNow(db, policy, wish, stay.timezone);
}

/**
 * A place that is not known keeps its id but gets an empty name.
 */
function toPart(id: number | undefined, place: Place | undefined, locale: Locale) {
  return { id: id ?? null, name: place?.names[locale] ?? '' };
}

/** Any of several kinds of house, room or check-in will do; of everything else a stay needs all that is ticked. */
const EITHER_WILL_DO = new Set(['bnbType', 'roomType', 'checkInType']);

/** What the guest ticked, by the query field that carries it. */
function passesFilters(call: Call, match: Match, wish: Wish): boolean {
  const { db, query } = call;
  const { stay, offers, rating } = match;
  // Plans with another status are left out, so their meals or free cancelling cannot make a stay
  // pass.
  const plans = offers.flatMap((offer) => offer.plans).filter(({ status }) => status === 0);
  const foods = plans.flatMap(({ plan }) => plan.foods);
  // What the house itself has, unless it is marked 'no', and what its bookable rooms have.
  const facilities = [
    ...Object.keys(stay.facilities).filter((id) => stay.facilities[Number(id)] !== 'no'),
    ...offers.filter(isBookable).flatMap(({ room }) => room.facilities),
  ];
  // A facility can stand for filter codes, so a stay passes by its facilities even if its own
  // filters do not name the code.
  const ownCodes = [
    ...Object.values(stay.filters).flat(),
    ...facilities.flatMap((id) => FACILITY_FILTERS[Number(id)] ?? []),
  ];

  // Each key is both the name of a query field and the test for its codes. A new field needs all
  // its ticked codes unless it is also put into EITHER_WILL_DO.
  const has: Record<string, (code: string) => boolean> = {
    hotFilter: (code) => {
      if (code === 'instantBooking') return stay.instantBooking;
      if (code === 'wellReview') return rating.average >= 4;
      if (code === 'breakfastIncluded') return foods.includes('breakfast');
      if (code === 'lessThen10minWalkToStation') {
        // Ten minutes on foot are taken as 0.8 km, and only spots whose id starts with 'subway'
        // count as stations.
        return stay.spots.some(({ placeId, km }) => placeId.startsWith('subway') && km <= 0.8);
      }
      // One plan that is free to cancel is enough, even if it is not the cheapest.
      if (code === 'freeCancel') return plans.some((plan) => isFreeToCancel(db, stay, plan, wish));
      return ownCodes.includes(code);
    },
    ratePlanOffer: (code) => foods.includes(code),
    bnbType: (code) => String(stay.type) === code,
    roomType: (code) => offers.some((offer) => isBookable(offer) && String(offer.room.type) === code),
    // A stay with check-in type 2 passes whichever type is ticked.
    checkInType: (code) => String(stay.checkInInfo.type) === code || stay.checkInInfo.type === 2,
    bnbServices: (code) => ownCodes.includes(code),
    specialEvents: (code) => ownCodes.includes(code),
  };
  // `some` is false for an empty list, so nothing ticked has to be let through explicitly; `every`
  // does that by itself.
  const isWanted = Object.entries(has).every(([field, test]) => {
    const codes = readList(query[field]);
    return EITHER_WILL_DO.has(field) ? codes.length === 0 || codes.some(test) : codes.every(test);
  });
  // All tags asked for must be there, each either as a tag of the stay or of a campaign.
  return isWanted && readList(query.tags).every((code) => stay.tags.includes(code) || stay.campaignTags.includes(code));
}

function passesPrice({ query, db, currency }: Call, match: Match, wish: Wish): boolean {
  const price = perRoomNight(match.best.shown.discountPrice, wish, currency);
  const { maxPrice } = priceRange(db, currency);
  const highest = readNumber(query.maxPrice, maxPrice);
  // The top of the range means "and above": if it ends at 10000, asking for 10000 also lets 12000
  // through, while asking for 9000 does not. Prices are compared per room and night, in the
  // currency shown.
  return price >= readNumber(query.minPrice, 0) && (highest >= maxPrice || price <= highest);
}

/**
 * The range is set in TWD and converted, both for the filter shown and for the test in
 * passesPrice, so the two agree on where the top is. An unknown currency counts with a rate of 1.
 */
function priceRange(db: Db, currency: string) {
  const rate = db.settings.rates[currency] ?? 1;
  const inCurrency = (twd: number) => roundMoney(twd * rate, currency);
  return {
    minPrice: inCurrency(PRICE_RANGE.minPrice),
    maxPrice: inCurrency(PRICE_RANGE.maxPrice),
    step: inCurrency(PRICE_RANGE.step),
  };
}

function filterOptions({ db, currency, locale }: Call) {
  // The first group alone carries the price range.
  const groups = FILTER_GROUPS.map(({ id, items }, index) => ({
    id,
    key: `list.filter.title.${id === 'popular' ? 'popular.filters' : id}`,
    items: items.map((item) => ({ ...item, key: `list.filter.checkbox.${item.id}` })),
    ...(index === 0 && priceRange(db, currency)),
  }));
  // Tags of type 2 are the campaigns. They get a group here and are left out of the tags that
  // searchStays lists.
  const campaigns = Object.entries(TAGS)
    .filter(([, tag]) => tag.type === 2)
    .map(([code, tag]) => ({ id: code, code, name: tag.names[locale] }));
  return [...groups, { id: 'campaign_tags', key: 'list.filter.title.campaign_tags', items: campaigns }];
}

/** Where a search looks: the places that its fields name. Undefined when one of them does not exist. */
interface Where {
  country?: number;
  city?: Place;
  place?: Place;
  stayId?: string;
  keyword?: string;
}

/**
 * Goes from the wide to the narrow: country, then city, then the field that `type` names. Each
 * place found narrows the next lookup, so a name that several countries share is found in the
 * right one. An unknown place gives undefined, while fields that are missing just leave the search
 * wider.
 */
function readWhere({ db, query }: Call): Where | undefined {
  const { type = '' } = query;
  const country = query.country ? COUNTRIES.find(({ code }) => code === query.country!.toUpperCase())?.id : undefined;
  if (query.country && country === undefined) return undefined;
  const where: Where = { ...(country !== undefined && { country }) };

  if (type === 'country') {
    // Such a search carries the country's code where the city stands otherwise.
    const named = query.city ? COUNTRIES.find(({ code }) => code === query.city!.toUpperCase())?.id : country;
    // Such a search looks at the country alone and drops the other fields.
    return named === undefined ? undefined : { country: named };
  }
  if (query.city) {
    const city = findPlace(db, 'city', query.city, { countryId: country });
    if (!city) return undefined;
    // Set before the narrower place is looked up, which uses the city's identifier.
    where.city = city;
  }
  // The type is the name of the field too: type 'area' reads `query.area`. Without a value there,
  // country and city are all there is to go by.
  const named = query[type];
  if (type === 'city' || !named) return where;
  if (type === 'bnb') return { ...where, stayId: named };
  if (type === 'random') return { ...where, keyword: named.toLowerCase() };
  const place = findPlace(db, type, named, { countryId: country, city: where.city?.identifier });
  return place && { ...where, place };
}

/**
 * Each part of `where` that is given must fit, so an empty one accepts any stay.
 */
function isThere(stay: Stay, { country, city, place, stayId, keyword }: Where): boolean {
  if (country !== undefined && stay.countryId !== country) return false;
  if (city && stay.cityId !== city.cityId) return false;
  if (stayId !== undefined && String(stay.id) !== stayId) return false;
  if (place?.type === 'area' && stay.areaId !== place.areaId) return false;
  // Areas and cities are matched by id; other places take in stays up to NEAR_KM away, the limit
  // included.
  if (place && place.type !== 'area' && place.type !== 'city' && kmTo(stay, place) > NEAR_KM) return false;
  // The keyword is sought in the names and addresses of all languages, so the guest need not type
  // in the language of the page. It arrives in lower case already.
  const texts = (names: Names) => Object.values(names).join(' ').toLowerCase();
  return !keyword || texts(stay.names).includes(keyword) || texts(stay.addresses).includes(keyword);
}

/**
 * A distance noted on the stay goes before the calculated one, so filter, sorting and row use the
 * same figure for such a spot.
 */
function kmTo(stay: Stay, place: Place): number {
  return stay.spots.find(({ placeId }) => placeId === place.id)?.km ?? distanceKm(stay, place);
}

/**
 * Sorts the given list itself, so callers pass one they made for the purpose. Without a known
 * order the score decides, highest first. Sorting by distance without a place leaves all equal,
 * and then the id decides.
 */
function sortMatches(matches: Match[], sortBy: string | undefined, place: Place | undefined): Match[] {
  const price = ({ best }: Match) => best.shown.discountPrice;
  const orders: Record<string, (a: Match, b: Match) => number> = {
    review: (a, b) => b.rating.average - a.rating.average || b.rating.count - a.rating.count,
    priceAsc: (a, b) => price(a) - price(b),
    priceDesc: (a, b) => price(b) - price(a),
    distance: (a, b) => (place ? kmTo(a.stay, place) - kmTo(b.stay, place) : 0),
  };
  const byScore = (a: Match, b: Match) => b.stay.score - a.stay.score;
  const order = orders[sortBy ?? ''] ?? byScore;
  // The id breaks ties, so that a stay does not show up on two pages or on none.
  return matches.sort((a, b) => order(a, b) || a.stay.id - b.stay.id);
}

/** Rail bundles are listed only when they are asked for, and then alone. */
function isListed(stay: Stay, { query }: Call): boolean {
  const wantsBundles = readList(query.bnbType).includes(String(RAIL_BUNDLE));
  // Both sides are compared as true or false: a bundle passes when bundles are wanted, any other
  // stay when they are not. Ticking bundles along with other types therefore still gives bundles
  // alone.
  return !stay.isOffline && (stay.type === RAIL_BUNDLE) === wantsBundles;
}

function describeWhere(call: Call, where: Where) {
  const { db, locale } = call;
  const { place } = where;
  // Missing levels are filled from below: a spot leads to its city, and the city to its country.
  const city = where.city ?? findCity(db, place?.cityId);
  const countryId = where.country ?? city?.countryId;
  const describe = (found: Place | undefined, id: number | string | undefined) => ({
    id: id ?? null,
    name: found?.names[locale] ?? '',
    defaultName: found?.names['en-us'] ?? '',
  });
  // Spots and stations share one field in the answer. Their number is the part of the id after the
  // first hyphen, so 'subway-12' gives 12.
  const isSight = place?.type === 'spot' || place?.type === 'subway';
  return {
    area: describe(place?.type === 'area' ? place : undefined, place?.areaId),
    city: describe(city, city?.cityId),
    country: {
      id: countryId ?? null,
      name: countryName(countryId, locale),
      defaultName: findCountry(countryId)?.name ?? '',
    },
    spot: describe(isSight ? place : undefined, isSight ? Number(place.id.split('-')[1]) : undefined),
  };
}

function searchStays(call: Call) {
  const { db, query, locale } = call;
  const where = readWhere(call);
  // Without a `status` the app reads this as "no such place".
  if (!where) return new Answer({ message: 'no such place' }, { status: 404 });

  const stock = readStock(db);
  // The default days start from today in Taipei, wherever the stays are.
  const wish = readWish(call, stock.clockIn('Asia/Taipei').today);
  const stays = [...db.stays.values()].filter((stay) => isListed(stay, call) && isThere(stay, where));
  // Kept apart from `matches`, because the tags offered below come from all bookable stays here
  // and so do not shrink as the guest ticks filters.
  const there = findMatches(call, stock, stays, wish);
  const matches = there.filter((match) => passesFilters(call, match, wish) && passesPrice(call, match, wish));

  const offset = readNumber(query.offset, 0);
  // The totals below count all matches, not just this page.
  const page = sortMatches(matches, query.sortBy, where.place).slice(offset, offset + readNumber(query.limit, 20));
  const codes = new Set(there.flatMap(({ stay }) => stay.tags));
  return {
    rows: page.map(({ stay, best, rating }) => stayRow(call, stay, wish, best, rating)),
    totalBnbs: matches.length,
    totalRooms: matches.reduce((total, { offers }) => total + offers.filter(isBookable).length, 0),
    matchType: query.type ?? '',
    tags: Object.entries(TAGS)
      .filter(([code, tag]) => codes.has(code) && tag.type !== 2 && !tag.isHidden)
      .map(([code, tag]) => ({ code, name: tag.names[locale] })),
    locationInfo: describeWhere(call, where),
    recommandSpot:
      matches.length > 0
        ? []
        : (where.place?.near ?? []).flatMap((id) => {
            const near = db.places.get(id);
            return near ? [{ name: near.names[locale], enName: near.names['en-us'] }] : [];
          }),
    advancedSearchOptions: filterOptions(call),
  };
}

function searchMap(call: Call) {
  const { db, query } = call;
  const lat = Number(query.lat);
  const lng = Number(query.lng);
  // A missing coordinate becomes NaN and is refused here, before any stay is measured against it.
  if (Number.isNaN(lat) || Number.isNaN(lng)) refuse('CP01005');
  // The radius is sent in metres: the default of 5000 is 5 km.
  const radiusKm = readNumber(query.radius, 5000) / 1000;

  const stock = readStock(db);
  const wish = readWish(call, stock.clockIn('Asia/Taipei').today);
  // Only the stays within the circle go on to be priced.
  const near = [...db.stays.values()].filter(
    (stay) => isListed(stay, call) && distanceKm(stay, { lat, lng }) <= radiusKm,
  );
  const matches = findMatches(call, stock, near, wish).filter(
    (match) => passesFilters(call, match, wish) && passesPrice(call, match, wish),
  );
  // The map has no pages and no order of its own, so the best scores fill the limit.
  return {
    rows: sortMatches(matches, undefined, undefined)
      .slice(0, readNumber(query.limit, 60))
      .map(({ stay, best, rating }) => stayRow(call, stay, wish, best, rating)),
    advancedSearchOptions: filterOptions(call),
  };
}

export const searchRoutes: Routes = {
  'GET /web-api/v1/bnbs/search': searchStays,
  'GET /web-api/v1/bnbs/map': searchMap,
};
