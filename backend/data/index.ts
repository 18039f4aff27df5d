import { byId, type Db } from '../db.ts';
import { COUNTRY_ID } from './countries.ts';
import { createMembers, createTokens } from './members.ts';

/** All sample data. Everything is reckoned from `now`, so it never ages. */
export function createDb(now: number = Date.now()): Db {
  const members = createMembers(now);
  return {
    clock: { aheadMs: now - Date.now() },
    settings: {
      rates: { TWD: 1, USD: 1 / 30, JPY: 5, KRW: 40, THB: 1.1, HKD: 0.25, MYR: 0.15, RMB: 0.22, SGD: 0.04, EUR: 0.03 },
      taxes: { [COUNTRY_ID.TW]: 0.05 },
      minimumPayment: 30,
      travellerLimit: 30,
      paymentMinutes: 15,
      answerHours: 24,
      walletReturn: 'sdk',
      offers: {},
    },
    versionFile: { current_version: '1.0.0', min_support_version: '1.0.0' },
    remoteFlags: { MAP_LIST_ENABLE: true },
    places: new Map(),
    stays: new Map(),
    rooms: new Map(),
    plans: new Map(),
    refundPolicies: new Map(),
    paidItems: new Map(),
    calendar: new Map(),
    holds: new Map(),
    products: new Map(),
    packages: new Map(),
    regions: new Map(),
    members: byId(members),
    tokens: byId(createTokens(members, now)),
    travellers: new Map(),
    favorites: new Map(),
    notifications: new Map(),
    reviews: new Map(),
    coupons: new Map(),
    vouchers: new Map(),
    quotes: new Map(),
    railChecks: new Map(),
    orders: new Map(),
    transactions: new Map(),
    cancellations: new Map(),
    promotions: new Map(),
    icons: new Map(),
    cmsSections: new Map(),
    cmsTabs: new Map(),
    specialPages: new Map(),
    specialSections: new Map(),
    pageFiles: new Map(),
    visitors: new Map(),
    mails: new Map(),
  };
}

/** Services keep hold of the same `db`, so a reset refills it. */
export function resetDb(db: Db, now?: number): void {
  Object.assign(db, createDb(now));
}
