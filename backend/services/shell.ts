/*
 * Answers calls that are tied to no single screen: app flags and version files, the type of a stay
 * or product, the country list and visitor tracking. Tracking stores the visitor first and then,
 * when asked, gives a coupon, which is kept both in db.coupons and on the visitor, where the next
 * call finds the day of the last one. Calls under /outside get fixed answers.
 */
import { randomUUID } from 'node:crypto';

import { dayIn, now, toSeconds } from '../clock.ts';
import { COUNTRIES, countryName } from '../data/countries.ts';
import type { Db, Visitor } from '../db.ts';
import { Answer, notFound, type Routes, withReply } from '../http.ts';

const DAY_MS = 86_400_000;

/** A visitor's coupon runs for a day, and there is one a day. */
function giveCoupon(db: Db, visitor: Visitor): Visitor['coupon'] {
  const today = dayIn('Asia/Taipei', now(db));
  // The visitor keeps this time in seconds and dayIn takes milliseconds, hence the factor. The day
  // changes at midnight in Taipei, so a coupon given at 23:50 does not hold back another at 00:10.
  const last = visitor.coupon && dayIn('Asia/Taipei', visitor.coupon.createTimestamp * 1000);
  if (last === today) return undefined;
  const code = `HELLO${db.visitors.size}${today.slice(5).replace('-', '')}`;
  db.coupons.set(code, {
    id: code,
    promotionType: 11,
    type: 1,
    cost: 100,
    rate: 0,
    quota: 1,
    perMember: 1,
    startDate: now(db),
    expireDate: now(db) + DAY_MS,
    usedBy: [],
  });
  const createTimestamp = toSeconds(now(db));
  // These are seconds, so a day adds 86,400, while the record in db.coupons keeps milliseconds.
  visitor.coupon = { code, createTimestamp, expireTimestamp: createTimestamp + DAY_MS / 1000 };
  return visitor.coupon;
}

/** What the app asks while it starts or runs, whichever screen is open. */
export const shellRoutes: Routes = {
  'GET /cdn/static/app/:file': ({ db, params }) => {
    if (params.file === 'remote-flags.json') return db.remoteFlags;
    if (/^(dev-)?app-version(-android)?\.json$/.test(params.file!)) return db.versionFile;
    return new Answer({ message: 'not found' }, { status: 404 });
  },

  'GET /web-api/v1/bnbs/:id/type': ({ db, params }) => {
    const record = db.stays.get(params.id) ?? db.products.get(params.id) ?? notFound('CP04001');
    return withReply(record, { type: record.type });
  },

  'GET /web-api/v1/configuration/country': ({ locale }) => ({
    countries: COUNTRIES.map(({ id, code, phone }) => ({
      id,
      isoCode: code,
      name: countryName(id, locale),
      phoneCountryCode: phone,
    })),
  }),

  'POST /api/v2/tracking/view/:id': ({ db, body }) => {
    const known = db.visitors.get(String(body.travelerId));
    const visitor = known ?? { id: String(body.travelerId || randomUUID()), windowHash: '' };
    // A hash that was sent wins over the stored one, and a new one is made when both are empty.
    visitor.windowHash = String(body.windowHash || visitor.windowHash || randomUUID());
    db.visitors.set(visitor.id, visitor);
    const coupon = Number(body.requestCoupon) === 1 ? giveCoupon(db, visitor) : undefined;
    return { travelerId: visitor.id, windowHash: visitor.windowHash, ...(coupon && { coupon }) };
  },

  'POST /web-api/v1/event/facebook-pixel': () => undefined,

  'GET /outside/location.json': () => ({ country_code: 'TW' }),
  // Whatever they are told, and however, they only listen.
  ...Object.fromEntries(
    ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'].map((method) => [
      `${method} /outside/*`,
      () => new Answer('ok', { headers: { 'content-type': 'text/plain' } }),
    ]),
  ),
};
