import { createHash, randomUUID } from 'node:crypto';

import { dayIn, daysBetween, now } from '../clock.ts';
import { COUNTRIES, countryName, findCountry } from '../data/countries.ts';
import type { Db, Member, Notification, Token } from '../db.ts';
import { createMember, findByEmail, logIn } from '../engine/members.ts';
import { orderStatus, ordersOf } from '../engine/orderStatus.ts';
import { Answer, type Call, type Routes, refuse, requireMember, withReply } from '../http.ts';

const MINUTE_MS = 60_000;

export function memberRecord(member: Member, { locale }: Pick<Call, 'locale'>): Record<string, unknown> {
  const country = findCountry(member.countryId);
  const registered = dayIn('Asia/Taipei', member.registeredAt);
  return withReply(member, {
    id: member.id,
    email: member.email,
    contactEmail: member.contactEmail,
    firstName: member.firstName,
    lastName: member.lastName,
    avatar: member.avatar,
    country: member.countryId,
    countryName: countryName(member.countryId, locale),
    countryNameEn: country?.name ?? '',
    countryIsoCode: country?.code.toLowerCase() ?? '',
    phoneCountryCode: findCountry(member.phoneCountryId)?.phone ?? '',
    phoneNumber: member.phoneNumber,
    registerDate: registered,
    registeredDate: registered,
    affiliateId: member.affiliateId,
    loginMethod: member.loginMethod,
    subscription: member.subscription,
  });
}

function welcome(call: Call, member: Member, loginType: Token['loginType']) {
  return { token: logIn(call.db, member, loginType).id, member: memberRecord(member, call) };
}

/** The simulated sign-ins name a member by the address before "@example.test"; an unknown one registers. */
function welcomeFriend(call: Call, key: string, loginType: 'facebook' | 'apple') {
  const email = `${key}@example.test`;
  const member =
    findByEmail(call.db, email) ??
    createMember(call.db, {
      email,
      password: randomUUID(),
      loginMethod: loginType === 'facebook' ? 'fb' : 'apple',
      ...(loginType === 'apple' && { contactEmail: '' }),
    });
  return welcome(call, member, loginType);
}

/** The state fits its key without being kept. */
function appleState(key: unknown): string {
  return createHash('sha256').update(`apple ${key}`).digest('hex').slice(0, 32);
}

function checkDeletion(db: Db, member: Member): void {
  if (member.isBlacklisted) refuse('601004');
  const orders = ordersOf(db, member.id);
  const statuses = new Set(orders.map((order) => orderStatus(db, order)));
  if (['confirming', 'unpaid', 'deposit', 'success'].some((status) => statuses.has(status as never))) refuse('601003');
  const today = dayIn('Asia/Taipei', now(db));
  const lastDays = orders
    .filter(({ status }) => status !== 'incomplete')
    .map(({ canceledAt, checkOutDate }) => (canceledAt ? dayIn('Asia/Taipei', canceledAt) : checkOutDate));
  if (lastDays.some((day) => daysBetween(day, today) < 60)) refuse('601005');
}

function noticeRecord(notice: Notification, { locale, origin }: Call) {
  return withReply(notice, {
    id: notice.id,
    isRead: notice.isRead,
    title: notice.titles[locale],
    body: notice.bodies[locale],
    timestamp: notice.timestamp,
    ...(notice.orderId && { orderId: notice.orderId }),
    ...(notice.link && { link: new URL(notice.link.replace('{locale}', locale), origin).href }),
  });
}

export const membersRoutes: Routes = {
  'POST /web-api/v1/member/login/email': (call) => {
    const member = findByEmail(call.db, call.body.email) ?? refuse('CP07002', 404);
    if (member.password !== call.body.password) refuse('CP07004');
    return welcome(call, member, 'email');
  },

  'POST /web-api/v1/member/register': (call) => {
    const { email, password } = call.body;
    if (typeof email !== 'string' || !email.includes('@') || !password) refuse('CP01005');
    if (findByEmail(call.db, email)) refuse('CP07001');
    return welcome(call, createMember(call.db, { email, password }), 'email');
  },

  'POST /web-api/v1/member/login/facebook': (call) => {
    const key = /^fb\.([\w.+-]+)$/.exec(String(call.body.token))?.[1] ?? refuse('CP07009');
    if (key === 'nomail') refuse('CP07008');
    return welcomeFriend(call, key, 'facebook');
  },

  'POST /web-api/v1/member/login/apple/state': ({ body }) => ({ state: appleState(body.key) }),
  'POST /web-api/v1/member/login/apple': (call) => {
    const { code, state, key } = call.body;
    if (state !== appleState(key)) refuse('CP07006');
    return welcomeFriend(call, /^apple\.([\w.+-]+)$/.exec(String(code))?.[1] ?? refuse('CP07006'), 'apple');
  },
  // Apple's page sends its answer here, and this leads back into the app.
  'POST /api/v1/auth/apple': ({ body }) => {
    const answer = new URLSearchParams({ code: body.code ?? '', state: body.state ?? '' });
    return new Answer('', { status: 303, headers: { location: `orvane://apple-sign-in?${answer}` } });
  },

  'POST /web-api/v1/member/logout': ({ db, headers }) => {
    const token = db.tokens.get(String(headers['x-member-token'] ?? ''));
    if (token) token.revoked = true;
  },

  'POST /web-api/v1/member/password/reset': ({ db, body, origin }) => {
    const member = findByEmail(db, body.email) ?? refuse('CP07002', 404, 'Member not found.');
    const id = randomUUID();
    const link = `${origin}/site/zh-tw/member/reset-password?token=${id}`;
    db.mails.set(id, { id, to: member.email, kind: 'resetPassword', link, at: now(db) });
  },

  'GET /web-api/v1/member': (call) => memberRecord(requireMember(call), call),

  'PUT /web-api/v1/member': (call) => {
    const member = requireMember(call);
    const { firstName, lastName, phone, contactEmail, subscription } = call.body;
    const country = COUNTRIES.find(({ code }) => code === String(phone?.region ?? '').toUpperCase());
    Object.assign(
      member,
      firstName !== undefined && { firstName },
      lastName !== undefined && { lastName },
      phone?.value !== undefined && { phoneNumber: String(phone.value) },
      country && { countryId: country.id, phoneCountryId: country.id },
      contactEmail !== undefined && { contactEmail },
      subscription && { subscription: { ...member.subscription, ...subscription } },
    );
    return memberRecord(member, call);
  },

  'GET /web-api/v1/member/delete-qualification': (call) => checkDeletion(call.db, requireMember(call)),

  'POST /web-api/v1/member/password/verify': (call) => {
    const member = requireMember(call);
    const { email, password } = call.body;
    const login = call.db.tokens.get(String(call.headers['x-member-token']))!;
    // Members of Facebook and Apple have no password: a login of the last minutes proves who they are.
    const isFreshLogin = login.loginType !== 'email' && now(call.db) - login.loginAt < 5 * MINUTE_MS;
    const isProven = password ? member.password === password : isFreshLogin;
    if (!isProven || findByEmail(call.db, email) !== member) refuse('CP07011');
    member.deletion = { token: randomUUID(), at: now(call.db) };
    return { deleteToken: member.deletion.token };
  },

  'DELETE /web-api/v1/member': (call) => {
    const { db, body } = call;
    const member = requireMember(call);
    if (!member.deletion || member.deletion.token !== body.deleteToken) refuse('CP07013');
    if (now(db) - member.deletion.at > 10 * MINUTE_MS) refuse('CP07012');
    checkDeletion(db, member);
    db.members.delete(String(member.id));
    for (const token of db.tokens.values()) if (token.memberId === member.id) token.revoked = true;
  },

  'GET /web-api/v1/member/notifications/status': (call) => {
    const { id } = requireMember(call);
    return {
      hasUnRead: [...call.db.notifications.values()].some((notice) => notice.memberId === id && !notice.isRead),
    };
  },
  'GET /web-api/v1/member/notifications': (call) => {
    const { id } = requireMember(call);
    const notices = [...call.db.notifications.values()].filter(({ memberId }) => memberId === id);
    notices.sort((a, b) => b.timestamp - a.timestamp || b.id - a.id);
    return { notifications: notices.map((notice) => noticeRecord(notice, call)) };
  },
  'PUT /web-api/v1/member/notifications/read': (call) => {
    const { id } = requireMember(call);
    const read = new Set((call.body.notificationIds ?? []).map(String));
    for (const notice of call.db.notifications.values()) {
      if (notice.memberId === id && read.has(String(notice.id))) notice.isRead = true;
    }
  },
};
