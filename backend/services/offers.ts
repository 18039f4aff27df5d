import { addDays, dayIn, now } from '../clock.ts';
import { COUNTRY_ID } from '../data/countries.ts';
import { RAIL_TICKET } from '../data/rail.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import type { Db, Order } from '../db.ts';
import { createWish, readStock, type Stock } from '../engine/availability.ts';
import { findItem, type Item, TYPE } from '../engine/items.ts';
import { lowestPriceOf } from '../engine/packages.ts';
import { cheapestPlan, findOffers } from '../engine/price.ts';
import { ticketQuota } from '../engine/rail.ts';
import type { Call } from '../http.ts';

const CHEAPEST_TICKET = 70;

function lowestPrice(stock: Stock, { stay, record }: Item): number {
  if (!stay) return 'packageIds' in record ? (lowestPriceOf(stock, record) ?? 0) : 0;
  const { today } = stock.clockIn(stay.timezone);
  const wish = createWish(addDays(today, 1), addDays(today, 2));
  const best = cheapestPlan(findOffers(stock, stay, wish, { member: undefined, currency: 'TWD' }));
  return best?.shown.discountPrice ?? 0;
}

type Asked = Pick<Call, 'db' | 'locale'>;

/** Everything that is offered after a booking, by product type. Only the Chinese app sells more than stays. */
export function allOffers({ db, locale }: Asked): [type: string, offers: { id: number }[]][] {
  const stock = readStock(db);
  return Object.entries(db.settings.offers).map(([type, ids]) => [
    type,
    ids.flatMap((id) => {
      const item = findItem(db, id);
      if (!item || (item.isActivity && locale !== 'zh-tw')) return [];
      return [
        {
          id: item.id,
          name: item.names[locale],
          image: item.images[0]?.url ?? '',
          amount: lowestPrice(stock, item),
          bnbTypeName: stayTypeNames(item.type)[locale],
          isSubProduct: item.isSubProduct,
          isGroup: item.type === TYPE.GROUP,
        },
      ];
    }),
  ]);
}

/** Where a guest is then; all our ships call at Japan. */
function destinationOf(db: Db, id: number): number | undefined {
  const item = findItem(db, id);
  const isCruise = item?.type === TYPE.CRUISE || item?.type === TYPE.CRUISE_PACKAGE;
  return isCruise ? COUNTRY_ID.JP : item?.countryId;
}

/** What can be added to one order: hotels of its own city, and abroad only what its country has. */
export function offersFor(call: Asked, order: Order, all = allOffers(call)): Record<string, object[]> {
  const { db, locale } = call;
  if (order.status === 'canceled' || order.status === 'incomplete' || order.kind === 'rail') return {};
  // The page of an unpaid order has none but rail tickets.
  const products = order.status === 'unpaid' ? [] : all;
  const destination = destinationOf(db, order.itemId);
  const cityId = findItem(db, order.itemId)?.cityId;
  const isWanted = ({ id }: { id: number }) =>
    id !== order.itemId &&
    (destination === COUNTRY_ID.TW || destinationOf(db, id) === destination) &&
    (!db.stays.has(String(id)) || findItem(db, id)?.cityId === cityId);
  const offers: [string, object[]][] = products.map(([type, list]) => [type, list.filter(isWanted)]);

  const stay = db.stays.get(String(order.itemId));
  const isAhead = order.checkOutDate > dayIn(stay?.timezone ?? 'Asia/Taipei', now(db));
  if (stay?.thsr && stay.type !== TYPE.RAIL_BUNDLE && isAhead) {
    const ticket = {
      id: TYPE.RAIL_ADD_ON,
      name: RAIL_TICKET[locale],
      image: '/cdn/img/rail/19/{size}/train.svg',
      amount: CHEAPEST_TICKET,
      bnbTypeName: stayTypeNames(TYPE.RAIL_ADD_ON)[locale],
      ...ticketQuota(db, order),
    };
    offers.push([String(TYPE.RAIL_ADD_ON), [ticket]]);
  }
  return Object.fromEntries(offers.filter(([, list]) => list.length > 0));
}
