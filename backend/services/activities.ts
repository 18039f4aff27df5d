/*
 * Builds the full record of a product and the calendar of days on which it can be booked. Both
 * routes look the product up by the id in the path and refuse an unknown one with CP08001.
 * `productRecord` joins the product's own fields with the item found under the same id, and cruise
 * pages extend its result. The schedule reads the stock once, then asks each package for its
 * departures and prices.
 */
import { countryName, findCountry } from '../data/countries.ts';
import { partnerHash } from '../data/partners.ts';
import { CONTRACT } from '../data/products.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import type { Db, Product } from '../db.ts';
import { readStock } from '../engine/availability.ts';
import { daysOnSale, departureDays } from '../engine/departures.ts';
import { findItem, TYPE } from '../engine/items.ts';
import { findLowest, lowestPriceOn, packagesOf } from '../engine/packages.ts';
import { findCity } from '../engine/places.ts';
import { type Call, notFound, type Routes, withReply } from '../http.ts';
import { buyerOf } from './packages.ts';
import { addressPart } from './stays.ts';

interface Poi {
  id: number;
  name: string;
}

/** The region that a group tour goes to, with those of its places that the tour visits. */
function regionsOf(db: Db, { regionId, poiIds = [] }: Product): { name: string; pois: { name: string }[] }[] {
  // Looks through the sub-regions of all regions for the tour's own. A product whose region isn't
  // found gets an empty list, and without `poiIds` the region comes with no places.
  return [...db.regions.values()]
    .flatMap(({ subRegions }) => (subRegions ?? []) as { id: number; name: string; pois: Poi[] }[])
    .filter(({ id }) => id === regionId)
    .map(({ name, pois }) => ({
      name,
      pois: pois.filter(({ id }) => poiIds.includes(id)).map((poi) => ({ name: poi.name })),
    }));
}

/** An activity, group tour or cruise, which all pages show alike. */
export function productRecord({ db, locale }: Call, product: Product) {
  const item = findItem(db, product.id) ?? notFound('CP08001');
  const { days = 1, tags = [], highlights = [] } = product;
  const typeNames = stayTypeNames(product.type);
  // Absent lists are sent as empty ones, while an absent video, departure or journey is left out
  // altogether. Tags are split by type: 1 goes to the summary, 2 to the campaigns, where id 7
  // becomes `campaign-7`. In photo addresses `{size}` stays as literal text.
  return withReply(product, {
    id: product.id,
    name: product.name,
    type: {
      id: product.type,
      name: typeNames[locale],
      nameEn: typeNames['en-us'],
      isPackageMode: item.isPackageMode,
    },
    bnbType: product.type,
    hostId: item.host.id,
    host: { ubn: item.host.ubn, businessName: item.host.businessName },
    supplierDisplayName: item.host.businessName,
    partnerNameHash: partnerHash(item.partner),
    packageIds: product.packageIds,
    isActivity: true,
    isGroup: product.type === TYPE.GROUP,
    isSubProduct: item.isSubProduct,
    isSeaware: product.isSeaware ?? false,
    invoiceType: 1,
    instantBooking: item.instantBooking,
    activityDays: days,
    timezone: item.timezone,
    currency: item.currency,
    images: item.images,
    ...(product.youtubeVideoId && { youtubeVideoId: product.youtubeVideoId }),
    // The app's marks name lodgings.
    tags: [],
    address: {
      country: {
        id: item.countryId,
        name: countryName(item.countryId, locale),
        secName: findCountry(item.countryId)?.name ?? '',
      },
      city: addressPart(item.cityId, findCity(db, item.cityId), locale),
    },
    regions: regionsOf(db, product),
    ...(product.departure && { departure: product.departure }),
    summaryTags: tags.filter(({ type }) => type === 1).map(({ id, name }) => ({ id, name })),
    summaryContents: product.summary ?? [],
    campaignTags: tags
      .filter(({ type }) => type === 2)
      .map(({ id, name, description }) => ({
        code: `campaign-${id}`,
        info: { contentTitle: name, content: description },
      })),
    highlightContents: highlights.map(({ content, photos }) => ({
      content,
      photos: photos.map((description) => ({
        photoFileName: `${description}.svg`,
        description,
        url: `/cdn/img/tour/${product.id}-${description}/{size}/photo.svg`,
      })),
    })),
    ...(product.journey && { journey: product.journey }),
    dynamicContents: product.contents ?? [],
    contract: CONTRACT,
    upselling: { thsr: { available: false } },
    coupon: null,
  });
}

function findProduct({ db, params }: Call): Product {
  // Takes a product of any type, so the id of a cruise or group tour is answered here as well.
  return db.products.get(params.id) ?? notFound('CP08001');
}

/** Each day from the first departure to the last, with the least for which one can go. */
function listSchedule(call: Call) {
  const stock = readStock(call.db);
  const days = daysOnSale(stock);
  const packages = packagesOf(stock, findProduct(call));
  // Departures of all packages go into one list, which must be sorted because each package brings
  // its own run of days.
  const running = packages.flatMap((pack) => departureDays(stock, pack, days)).sort();
  // Without departures both ends are empty strings. No day is less than or equal to that, so the
  // schedule comes out empty.
  const [first = '', last = ''] = [running[0], running.at(-1)];
  return {
    dates: days
      .filter((day) => first <= day && day <= last)
      .map((date) => {
        // A day inside the span on which no package has a price stays in the list, not bookable
        // and with null prices.
        const prices = packages.map((pack) => lowestPriceOn(stock, pack, date, buyerOf(call)));
        // The least total and the least per person are sought apart, as they may come from
        // different packages. With one at 1,000 for one guest and one at 1,600 for two, the day
        // shows 1,000 and 800.
        const lowest = findLowest(prices);
        return {
          date,
          isBookable: lowest !== undefined,
          lowestPrice: lowest?.total ?? null,
          lowestPricePerPerson: findLowest(prices, 'perPerson')?.perPerson ?? null,
        };
      }),
  };
}

export const activityRoutes: Routes = {
  'GET /web-api/v1/activity/:id': (call) => productRecord(call, findProduct(call)),
  'GET /web-api/v1/activity/:id/schedule': listSchedule,
};
