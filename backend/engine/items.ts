import type { Id, Names } from '../basics.ts';
import { COUNTRY_ID, findCountry } from '../data/countries.ts';
import { translate } from '../data/productNames.ts';
import type { Db, Product, Stay } from '../db.ts';

export const TYPE = {
  CRUISE: 9,
  GROUP: 11,
  ESIM: 12,
  RAIL_BUNDLE: 17,
  RAIL_ADD_ON: 19,
  CRUISE_PACKAGE: 24,
} as const;

const PACKAGE_MODE = new Set([21, 22, 23, 24]);
/** Papers of these travellers are collected after booking. */
const WITH_COLLECTION = new Set<number>([TYPE.CRUISE, TYPE.GROUP, TYPE.CRUISE_PACKAGE]);

/** What stays and products have in common for whoever books them. */
export interface Item {
  id: number;
  type: number;
  names: Names;
  partner: string;
  host: Stay['host'];
  images: { url: string }[];
  cityId: number | undefined;
  areaId: number | undefined;
  countryId: number;
  timezone: string;
  currency: string;
  instantBooking: boolean;
  cardProcessor: Stay['cardProcessor'];
  customerFields: Stay['customerFields'];
  ownCoupon: string | undefined;
  isSubProduct: boolean;
  isActivity: boolean;
  isPackageMode: boolean;
  isNeedInfoCollection: boolean;
  stay: Stay | undefined;
  record: Stay | Product;
}

export function findItem(db: Db, id: Id): Item | undefined {
  const stay = db.stays.get(String(id));
  const product = db.products.get(String(id));
  if (stay) {
    const { names, partner, host, images, cityId, areaId, countryId, timezone, currency, instantBooking } = stay;
    return {
      ...{ names, partner, host, images, cityId, areaId, countryId, timezone, currency, instantBooking },
      ...kindOf(stay.type),
      id: stay.id,
      cardProcessor: stay.cardProcessor,
      customerFields: stay.customerFields,
      ownCoupon: stay.ownCoupon,
      isSubProduct: false,
      stay,
      record: stay,
    };
  }
  if (!product) return undefined;
  return {
    ...kindOf(product.type),
    id: product.id,
    names: translate(product.name),
    partner: product.partner ?? '',
    host: product.host ?? { id: product.id + 100_000, ubn: '', businessName: '' },
    images: product.images ?? [{ url: `/cdn/img/activity/${product.id}/{size}/cover.svg`, desc: product.name }],
    cityId: product.cityId,
    areaId: undefined,
    countryId: product.countryId ?? COUNTRY_ID.TW,
    timezone: findCountry(product.countryId ?? COUNTRY_ID.TW)?.timezone ?? 'Asia/Taipei',
    currency: 'TWD',
    instantBooking: product.instantBooking ?? true,
    cardProcessor: product.cardProcessor ?? 'tappay',
    customerFields: product.customerFields,
    ownCoupon: product.ownCoupon,
    isSubProduct: product.isSubProduct ?? false,
    stay: undefined,
    record: product,
  };
}

function kindOf(type: number) {
  return {
    type,
    isActivity: (type >= 9 && type <= 16) || type >= 18,
    isPackageMode: PACKAGE_MODE.has(type),
    isNeedInfoCollection: WITH_COLLECTION.has(type),
  };
}
