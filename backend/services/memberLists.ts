import { now } from '../clock.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import type { Db, Order, Stay, Traveller } from '../db.ts';
import { createWish, readStock } from '../engine/availability.ts';
import { nextId } from '../engine/members.ts';
import { orderStatus, ordersOf, type ShownStatus } from '../engine/orderStatus.ts';
import { findCity } from '../engine/places.ts';
import { cheapestPlan, findOffers } from '../engine/price.ts';
import { type Call, notFound, type Routes, readList, readNumber, refuse, requireMember } from '../http.ts';
import { reviewUrl } from './orderRecords.ts';
import { reviewRecord } from './reviews.ts';
import { readRatings, readWish, stayRow } from './search.ts';

function page<T>(records: T[], { query }: Call): T[] {
  const offset = readNumber(query.offset, 0);
  return records.slice(offset, offset + readNumber(query.limit, 20));
}

/** The member's saved stays, the latest first. */
function savedStays(db: Db, memberId: number): Stay[] {
  return [...db.favorites.values()]
    .filter((favorite) => favorite.memberId === memberId)
    .sort((a, b) => b.at - a.at || a.stayId - b.stayId)
    .flatMap(({ stayId }) => db.stays.get(String(stayId)) ?? []);
}

function savedCities(call: Call) {
  const { db, locale } = call;
  const stays = savedStays(db, requireMember(call).id);
  const cities = [...new Set(stays.map(({ cityId }) => cityId))].map((cityId) => {
    const inCity = stays.filter((stay) => stay.cityId === cityId);
    return {
      cityId,
      cityName: findCity(db, cityId)?.names[locale] ?? '',
      totalBnbs: inCity.length,
      bnbCoverImage: inCity[0]?.images[0]?.url.replace('{size}', '370xauto') ?? '',
    };
  });
  return { info: page(cities, call), totalCount: cities.length };
}

function savedInCity(call: Call) {
  const { db, query, member, currency } = call;
  const stays = savedStays(db, requireMember(call).id).filter(({ cityId }) => String(cityId) === query.cityId);
  const stock = readStock(db);
  const ratings = readRatings(db);
  const wish = readWish(call, stock.clockIn('Asia/Taipei').today);
  // A rail bundle is priced for one room with its standard guests.
  const bundleWish = createWish(wish.checkIn, wish.checkOut);
  const rows = page(stays, call).map((stay) => {
    const asked = stay.type === 17 ? bundleWish : wish;
    const best = stay.isOffline ? undefined : cheapestPlan(findOffers(stock, stay, asked, { member, currency }));
    return { ...stayRow(call, stay, asked, best, ratings(stay.id)), ...(!best && { availableBooking: false }) };
  });
  return { rows, totalBnbs: stays.length };
}

/** Trips that are over; rail tickets alone are nothing to review. */
function isReviewable(db: Db, order: Order): boolean {
  return order.kind !== 'rail' && orderStatus(db, order) === 'past';
}

function countOrders(call: Call) {
  const orders = ordersOf(call.db, requireMember(call).id);
  const count = (isCounted: (status: ShownStatus, order: Order) => boolean) => ({
    count: orders.filter((order) => isCounted(orderStatus(call.db, order), order)).length,
  });
  const withStatus = (wanted: ShownStatus) => count((status) => status === wanted);
  return {
    confirming: withStatus('confirming'),
    unpaid: withStatus('unpaid'),
    deposit: withStatus('deposit'),
    success: withStatus('success'),
    past: withStatus('past'),
    canceled: withStatus('canceled'),
    unreviewed: count((_status, order) => isReviewable(call.db, order) && !order.isReviewed),
    reviewed: count((_status, order) => isReviewable(call.db, order) && order.isReviewed),
  };
}

function listReviews(call: Call) {
  const { db, locale, query } = call;
  const isReviewed = query.isReviewed === '1';
  const orders = ordersOf(db, requireMember(call).id)
    .filter((order) => isReviewable(db, order) && order.isReviewed === isReviewed)
    .sort((a, b) => b.checkOutDate.localeCompare(a.checkOutDate) || a.id.localeCompare(b.id));
  const reviews = [...db.reviews.values()];
  return {
    totalCount: orders.length,
    orders: page(orders, call).map((order) => {
      const stay = db.stays.get(String(order.itemId));
      const review = reviews.find(({ orderId }) => orderId === order.id);
      return {
        order: {
          orderId: order.id,
          checkInDate: order.checkInDate,
          checkOutDate: order.checkOutDate,
          reviewUrl: reviewUrl(call, order.id),
          reviewType: isReviewed ? 'reviewed' : 'unreviewed',
        },
        bnb: {
          id: order.itemId,
          name: stay?.names[locale] ?? db.products.get(String(order.itemId))?.name ?? '',
          cityName: findCity(db, stay?.cityId)?.names[locale] ?? '',
          photoUrl: stay?.images[0]?.url ?? '',
          isActivity: stay === undefined,
          typeName: stay ? stayTypeNames(stay.type)[locale] : '',
        },
        ...(review && { review: reviewRecord(review, locale) }),
      };
    }),
  };
}

function ownTraveller(call: Call): Traveller {
  const { id } = requireMember(call);
  const traveller = call.db.travellers.get(call.params.id);
  return traveller?.memberId === id ? traveller : notFound('CP01005');
}

function travellerFields(body: Record<string, unknown>): Record<string, unknown> {
  const { id: _, memberId: __, ...fields } = body;
  return fields;
}

export const memberListRoutes: Routes = {
  'GET /web-api/v1/member/favorites/bnbs/ids': (call) => {
    const saved = new Set(savedStays(call.db, requireMember(call).id).map(({ id }) => id));
    return {
      bnbIds: readList(call.query.bnbIds)
        .map(Number)
        .filter((id) => saved.has(id)),
    };
  },
  'GET /web-api/v1/member/favorites/cities': savedCities,
  'GET /web-api/v1/member/favorites/bnbs': savedInCity,
  'POST /web-api/v1/member/favorites/bnb': (call) => {
    const { db, body } = call;
    const memberId = requireMember(call).id;
    const stay = db.stays.get(String(body.bnbId)) ?? notFound('CP07016');
    const id = `${memberId}-${stay.id}`;
    if (db.favorites.has(id)) refuse('CP07014');
    db.favorites.set(id, { id, memberId, stayId: stay.id, at: now(db) });
  },
  'DELETE /web-api/v1/member/favorites/bnb/:id': (call) => {
    const id = `${requireMember(call).id}-${call.params.id}`;
    if (!call.db.stays.has(call.params.id)) notFound('CP07016');
    if (!call.db.favorites.delete(id)) refuse('CP07015');
  },

  'GET /web-api/v1/member/orders/count': countOrders,
  'GET /web-api/v1/member/orders/reviews': listReviews,

  'GET /web-api/v1/member/customer-info-list': (call) => {
    const memberId = requireMember(call).id;
    return [...call.db.travellers.values()]
      .filter((traveller) => traveller.memberId === memberId)
      .map(({ memberId: _, ...record }) => record);
  },
  'POST /web-api/v1/member/customer-info': (call) => {
    const { db, body } = call;
    const memberId = requireMember(call).id;
    const held = [...db.travellers.values()].filter((traveller) => traveller.memberId === memberId).length;
    if (held >= db.settings.travellerLimit) refuse('CP17004');
    const id = nextId(db.travellers.keys());
    db.travellers.set(String(id), { ...travellerFields(body), id, memberId });
    return { id };
  },
  'PUT /web-api/v1/member/customer-info/:id': (call) => {
    Object.assign(ownTraveller(call), travellerFields(call.body));
  },
  'DELETE /web-api/v1/member/customer-info/:id': (call) => {
    call.db.travellers.delete(String(ownTraveller(call).id));
  },
};
