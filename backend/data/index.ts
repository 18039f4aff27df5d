import { byId, type Db } from '../db.ts';
import {
  createCmsSections,
  createCmsTabs,
  createIcons,
  createPromotions,
  createSpecialPages,
  createSpecialSections,
} from './content.ts';
import { COUNTRY_ID } from './countries.ts';
import { createCoupons, createVouchers } from './coupons.ts';
import { createFavorites, createMembers, createNotifications, createTokens, createTravellers } from './members.ts';
import { addOrders } from './orders.ts';
import { createPageFiles } from './pageFiles.ts';
import { createPlaces } from './places.ts';
import { createProductExtras, createProducts } from './products.ts';
import { createRegions } from './regions.ts';
import { createReviews } from './reviews.ts';
import { createPaidItems, createRefundPolicies, createStays } from './stays.ts';
import { answerToTestNumbers } from './testNumbers.ts';

/** All sample data. Everything is reckoned from `now`, so it never ages. */
export function createDb(now: number = Date.now()): Db {
  const members = createMembers(now);
  const places = createPlaces();
  const { stays, rooms, plans, calendar } = createStays(places, now);
  const sold = createProducts(now);
  const db: Db = {
    clock: { aheadMs: now - Date.now() },
    settings: {
      rates: { TWD: 1, USD: 1 / 30, JPY: 5, KRW: 40, THB: 1.1, HKD: 0.25, MYR: 0.15, RMB: 0.22, SGD: 0.04, EUR: 0.03 },
      // The part of a price that is tax: five per cent were added to the rest.
      taxes: { [COUNTRY_ID.TW]: 0.05 / 1.05 },
      minimumPayment: 30,
      travellerLimit: 30,
      paymentMinutes: 15,
      answerHours: 24,
      walletReturn: 'sdk',
      offers: { 2: [2001], 12: [5005], 13: [5006], 15: [5007], 22: [5022] },
    },
    versionFile: { current_version: '1.0.0', min_support_version: '1.0.0' },
    remoteFlags: { MAP_LIST_ENABLE: true },
    places: byId(places),
    stays: byId(stays),
    rooms: byId(rooms),
    plans: byId(plans),
    refundPolicies: byId(createRefundPolicies(now)),
    paidItems: byId([...createPaidItems(), ...createProductExtras()]),
    calendar: byId([...calendar, ...sold.calendar]),
    holds: new Map(),
    products: byId(sold.products),
    packages: byId(sold.packages),
    regions: byId(createRegions()),
    members: byId(members),
    tokens: byId(createTokens(members, now)),
    travellers: byId(createTravellers()),
    favorites: byId(createFavorites(now)),
    notifications: byId(createNotifications(now)),
    reviews: byId(createReviews(stays, now)),
    coupons: byId(createCoupons(now)),
    vouchers: byId(createVouchers(now)),
    quotes: new Map(),
    railChecks: new Map(),
    orders: new Map(),
    transactions: new Map(),
    cancellations: new Map(),
    promotions: byId(createPromotions()),
    icons: byId(createIcons()),
    cmsSections: byId(createCmsSections()),
    cmsTabs: byId(createCmsTabs()),
    specialPages: byId(createSpecialPages(stays, rooms)),
    specialSections: byId(createSpecialSections()),
    pageFiles: byId(createPageFiles()),
    visitors: new Map(),
    mails: new Map(),
  };
  addOrders(db, now);
  answerToTestNumbers(db);
  return db;
}

/** Services keep hold of the same `db`, so a reset refills it. */
export function resetDb(db: Db, now?: number): void {
  Object.assign(db, createDb(now));
}
