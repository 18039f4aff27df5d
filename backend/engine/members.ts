import { randomUUID } from 'node:crypto';

import { now } from '../clock.ts';
import { COUNTRY_ID } from '../data/countries.ts';
import type { Db, Member, Token } from '../db.ts';

const DAY_MS = 86_400_000;

/** Addresses are the same whatever their letters' case. */
export function findByEmail(db: Db, email: unknown): Member | undefined {
  const wanted = String(email ?? '').toLowerCase();
  return [...db.members.values()].find((member) => member.email.toLowerCase() === wanted);
}

/** A new member is greeted with a coupon. */
export function createMember(db: Db, fields: Pick<Member, 'email' | 'password'> & Partial<Member>): Member {
  const id = nextId(db.members.keys());
  const member: Member = {
    firstName: '',
    lastName: '',
    phoneCountryId: COUNTRY_ID.TW,
    phoneNumber: '',
    countryId: COUNTRY_ID.TW,
    avatar: '',
    loginMethod: 'orvane',
    affiliateId: '',
    contactEmail: fields.email,
    subscription: { email: true, sms: false },
    isBlacklisted: false,
    registeredAt: now(db),
    ...fields,
    id,
  };
  db.members.set(String(id), member);
  db.coupons.set(`NEW-${id}`, {
    id: `NEW-${id}`,
    promotionType: 2,
    type: 1,
    cost: 100,
    rate: 0,
    ownerId: id,
    quota: 1,
    perMember: 1,
    startDate: now(db),
    expireDate: now(db) + 90 * DAY_MS,
    usedBy: [],
  });
  return member;
}

export function logIn(db: Db, member: Member, loginType: Token['loginType']): Token {
  const token = { id: randomUUID(), memberId: member.id, revoked: false, loginAt: now(db), loginType };
  db.tokens.set(token.id, token);
  return token;
}

export function nextId(ids: Iterable<string>): number {
  return Math.max(0, ...[...ids].map(Number).filter(Number.isFinite)) + 1;
}
