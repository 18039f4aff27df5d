import type { FastifyRequest } from 'fastify';

import type { Locale } from './basics.ts';
import type { Db, Member, Odd } from './db.ts';

/** What a service gets of a request. Texts that are empty count as not given; lists arrive as one comma text. */
export interface Call {
  db: Db;
  params: { id: string } & Record<string, string>;
  query: Record<string, string | undefined>;
  // biome-ignore lint/suspicious/noExplicitAny: bodies come from outside; each service checks what it reads.
  body: any;
  headers: FastifyRequest['headers'];
  locale: Locale;
  /** The asked currency, else TWD. */
  currency: string;
  /** Who asks: the owner of a valid member token, else nobody. */
  member: Member | undefined;
  /** This server as the browser calls it: "http://127.0.0.1:4000". */
  origin: string;
}

/**
 * The calls of a service: "GET /web-api/v1/member" and its answer. Answers below /web-api/ are put into that service's
 * envelope, `undefined` being no data; all others are sent as they stand.
 */
export type Routes = Record<string, (call: Call) => unknown>;

/** An answer that is no plain JSON with status 200. */
export class Answer {
  body: unknown;
  status: number;
  headers: Record<string, string>;

  constructor(body: unknown, { status = 200, headers = {} }: { status?: number; headers?: Record<string, string> }) {
    this.body = body;
    this.status = status;
    this.headers = headers;
  }
}

export function escapeHtml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');
}

export function page(html: string, status = 200): Answer {
  return new Answer(html, { status, headers: { 'content-type': 'text/html; charset=utf-8' } });
}

/** A refusal. The app compares the code, so it is a text even when it is all digits. */
export class Refusal extends Error {
  code: string;
  status: number;

  constructor(code: string, status = 400, message = REASONS[code] ?? 'The request was refused.') {
    super(message);
    this.code = code;
    this.status = status;
  }
}

const REASONS: Record<string, string> = {
  '402002': 'This price is no longer valid.',
  '402003': 'No price for these dates.',
  '402004': 'Sold out.',
  '402005': 'Just sold out.',
  '502019': 'It is too early to book these dates.',
  '601003': 'A booking is still open.',
  '601004': 'This account cannot be deleted.',
  '601005': 'The last trip ended less than 60 days ago.',
  '1801001': 'These rail tickets cannot be booked.',
  CP01001: 'Something went wrong.',
  CP01005: 'The request is not complete.',
  CP03001: 'This cancellation is no longer valid.',
  CP03002: 'This order can no longer be cancelled.',
  CP03005: 'No such order.',
  CP04001: 'No such property.',
  CP05001: 'The payment token is not valid.',
  CP07001: 'This email address is registered already.',
  CP07002: 'No such member.',
  CP07004: 'Wrong password.',
  CP07005: 'Please log in again.',
  CP07006: 'The sign-in with Apple has expired.',
  CP07008: 'Facebook gave no email address.',
  CP07009: 'Facebook did not confirm this login.',
  CP07011: 'The login could not be confirmed.',
  CP07012: 'The confirmation has expired.',
  CP07013: 'There is no such confirmation.',
  CP07014: 'Already a favourite.',
  CP07015: 'Not a favourite.',
  CP07016: 'No such property.',
  CP08001: 'No such activity.',
  CP11001: 'No such tour.',
  CP11002: 'This is no group tour.',
  CP14003: 'No such cruise.',
  CP14004: 'This is no cruise.',
  CP17004: 'The list of travellers is full.',
  CP17006: 'The questions for guests have changed.',
  CP22001: 'No such order.',
  CP22002: 'The order belongs to another account.',
  CP22003: 'Nothing can be added to this order.',
};

/** The payment service says everything with a number in the body, and all but one card processor with status 200. */
export function refusalBody(path: string, refusal: Refusal): { status: number; body: unknown } {
  if (path.startsWith('/payment-api/')) {
    return {
      status: path.includes('/braintree/') ? refusal.status : 200,
      body: { status_code: Number(refusal.code) || refusal.code, msg: refusal.message },
    };
  }
  return { status: refusal.status, body: { status: { code: refusal.code, msg: refusal.message } } };
}

export function refuse(code: string, status?: number, message?: string): never {
  throw new Refusal(code, status, message);
}

/** For unknown records. */
export function notFound(code: string): never {
  throw new Refusal(code, 404);
}

export function requireMember(call: Call): Member {
  return call.member ?? refuse('CP07005', 401);
}

export function findMember(db: Db, token: unknown): Member | undefined {
  const login = typeof token === 'string' ? db.tokens.get(token) : undefined;
  return login && !login.revoked ? db.members.get(String(login.memberId)) : undefined;
}

export function readList(text: string | undefined): string[] {
  return text ? text.split(',').filter((entry) => entry !== '') : [];
}

export function readNumber(text: string | undefined, otherwise: number): number {
  const number = Number(text);
  return text === undefined || Number.isNaN(number) ? otherwise : number;
}

const MOST = 1000;

/** So many guests, rooms or tickets; nobody books more than the most. */
export function readCount(value: unknown): number {
  const count = Math.max(0, Math.floor(Number(value)) || 0);
  return count <= MOST ? count : refuse('CP01005');
}

type Json = Record<string, unknown>;

/** Whether a page of another site has sent this, as any page in the developer's browser can. */
export function isFromElsewhere({ origin, host }: FastifyRequest['headers']): boolean {
  return origin !== undefined && origin !== `http://${host}`;
}

export function isRecord(value: unknown): value is Json {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Lays `changes` over a record, level by level. With `dropNulls`, null takes a field away. */
export function mergeDeep(record: Json, changes: Json, dropNulls = false): Json {
  const merged = { ...record };
  for (const [key, change] of Object.entries(changes)) {
    if (change === null && dropNulls) delete merged[key];
    else if (isRecord(change)) merged[key] = mergeDeep(isRecord(merged[key]) ? merged[key] : {}, change, dropNulls);
    else merged[key] = change;
  }
  return merged;
}

export function withReply<T extends object>(record: Odd, answer: T): T {
  return record.reply ? (mergeDeep(answer as Json, record.reply, true) as T) : answer;
}
